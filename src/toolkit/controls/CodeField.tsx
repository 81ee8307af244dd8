import type { Signal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { listenForSmsCode } from '@/toolkit/device/smsCode'
import { digits } from './Field'

interface CodeFieldProps {
  code: Signal<string>
  length?: number
  /** Told of every change; the code of a text message arrives here by itself. */
  onCode?: (code: string) => void
  class?: string
  /** One slot, with its line or box; `data-[current=true]:` names the one to be filled next, `data-[filled=true]:` those before it. */
  slotClass?: string
  /** Of a digit; an animation plays as it comes in. */
  digitClass?: string
}

/** A one-time code, a slot for each digit. */
export function CodeField({
  code,
  length = 6,
  onCode,
  class: className = 'gap-16',
  slotClass = 'border-b-2 border-primary',
  digitClass,
}: CodeFieldProps) {
  const fill = (text: string) => {
    code.value = digits(text).slice(0, length)
    onCode?.(code.value)
  }
  useEffect(() => listenForSmsCode(fill), [])
  return (
    // Digits run from left to right in every script.
    <label dir="ltr" class={`relative flex ${className}`}>
      <input
        class="absolute inset-0 z-1 cursor-text opacity-0"
        value={code}
        aria-label="One-time code"
        inputMode="numeric"
        autoComplete="one-time-code"
        enterKeyHint="done"
        maxLength={length}
        onInput={(event) => {
          fill(event.currentTarget.value)
          event.currentTarget.value = code.value
        }}
      />
      {Array.from({ length }, (_, slot) => (
        <span
          key={slot}
          data-current={slot === code.value.length}
          data-filled={slot < code.value.length}
          class={`flex h-36 w-0 grow items-center justify-center text-20 text-black ${slotClass}`}
        >
          {code.value[slot] && (
            <span key={code.value[slot]} class={digitClass}>
              {code.value[slot]}
            </span>
          )}
        </span>
      ))}
    </label>
  )
}
