import type { Signal } from '@preact/signals'
import { useEffect, useRef } from 'preact/hooks'
import { listenForSmsCode } from '@/toolkit/device/smsCode'
import { digits } from './Field'
import { nextStop } from './nextStop'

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

/** A one-time code, a slot for each digit. Once it is full, the focus goes on to what follows, mostly the button. */
export function CodeField({
  code,
  length = 6,
  onCode,
  class: className = 'gap-16',
  slotClass = 'border-b-2 border-primary',
  digitClass,
}: CodeFieldProps) {
  const input = useRef<HTMLInputElement>(null)
  const fill = (text: string) => {
    const before = code.peek()
    code.value = digits(text).slice(0, length)
    onCode?.(code.value)
    if (code.value.length === length && before.length < length) passFocusOn(input.current)
  }
  useEffect(() => listenForSmsCode(fill), [])
  return (
    // Digits run from left to right in every script.
    <label dir="ltr" class={`relative flex ${className}`}>
      <input
        ref={input}
        class="absolute inset-0 z-1 cursor-text opacity-0"
        value={code}
        aria-label="One-time code"
        inputMode="numeric"
        autoComplete="one-time-code"
        enterKeyHint="done"
        // No `maxLength`: it would cut "12 34 56" before the blanks are dropped.
        onInput={(event) => {
          fill(event.currentTarget.value)
          event.currentTarget.value = code.value
        }}
        // What is pasted is the whole code, whatever stood there.
        onPaste={(event) => {
          event.preventDefault()
          fill(event.clipboardData?.getData('text') ?? '')
        }}
        // The caret can't be seen: it stays behind the last digit.
        onClick={toEnd}
        onKeyUp={toEnd}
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

const toEnd = ({ currentTarget: input }: { currentTarget: HTMLInputElement }) => {
  if (input.selectionStart === input.selectionEnd)
    input.setSelectionRange(input.value.length, input.value.length)
}

/** The phone's keyboard goes with it, and uncovers the button. */
function passFocusOn(input: HTMLInputElement | null) {
  if (!input || document.activeElement !== input) return
  const next = nextStop(input)
  input.blur()
  next?.focus({ preventScroll: true, focusVisible: !matchMedia('(pointer: coarse)').matches })
}
