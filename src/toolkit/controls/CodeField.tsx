import { type Signal, useSignal } from '@preact/signals'
import { useEffect, useRef } from 'preact/hooks'
import { listenForSmsCode } from '@/toolkit/device/smsCode'
import { digits } from './Field'
import { nextStop } from './nextStop'

interface CodeFieldProps {
  /** The digits entered so far. Where supported, the code from a text message is filled in automatically. */
  code: Signal<string>
  length?: number
  class?: string
  /**
   * Classes of each slot, such as its line or box. `data-[current=true]:` styles the slot for the next digit,
   * `data-[filled=true]:` the slots with a digit. A hint for empty slots: `data-[filled=false]:before:content-['0']`.
   */
  slotClass?: string
  /** Classes of each digit. An animation set here plays when the digit appears. */
  digitClass?: string
}

/**
 * A field for a one-time code, with a slot for each digit. After a tap on a digit, typing overwrites it; pasting
 * replaces the whole code. Once the last slot is filled, the focus moves to the next control, usually the button.
 */
export function CodeField({
  code,
  length = 6,
  class: className = 'gap-16',
  slotClass = 'border-b-2 border-primary',
  digitClass,
}: CodeFieldProps) {
  const input = useRef<HTMLInputElement>(null)
  /** The slot with the caret, or `undefined` for the first empty slot. */
  const chosen = useSignal<number | undefined>(undefined)
  /** Whether a typed digit overwrites the one in the current slot or, after a deletion, is inserted before it. */
  const typing = useSignal<'over' | 'before'>('over')
  const current = Math.min(chosen.value ?? length, code.value.length)
  const goTo = (slot: number, how: typeof typing.value = 'over') => {
    chosen.value = Math.max(0, slot)
    typing.value = how
    input.current?.setSelectionRange(chosen.value, chosen.value + (how === 'over' ? 1 : 0))
  }
  const fill = (text: string) => {
    code.value = digits(text).slice(0, length)
    // If surplus characters were dropped, the signal may not have changed, and nothing would re-render the input.
    if (input.current) input.current.value = code.value
    chosen.value = undefined
    if (code.value.length === length) passFocusOn(input.current)
  }
  const edit = (field: HTMLInputElement) => {
    const typedTo = digits(field.value.slice(0, field.selectionStart ?? length)).length
    const text = digits(field.value)
    if (typedTo >= length || text.length > length) return fill(text)
    const deleted = text.length < code.value.length
    code.value = text
    field.value = text
    if (text.length === length) goTo(typedTo)
    else goTo(typedTo, deleted ? 'before' : typing.value)
  }
  useEffect(() => listenForSmsCode(fill), [])
  return (
    // Digits run from left to right in every script.
    <label dir="ltr" class={`group relative flex ${className}`}>
      <input
        ref={input}
        class="absolute inset-0 z-1 cursor-text opacity-0"
        value={code}
        aria-label="One-time code"
        inputMode="numeric"
        autoComplete="one-time-code"
        enterKeyHint="done"
        // No `maxLength`: it would truncate "12 34 56" before the spaces are removed.
        onInput={(event) => edit(event.currentTarget)}
        // Pasted text replaces the whole code, wherever the caret is.
        onPaste={(event) => {
          event.preventDefault()
          fill(event.clipboardData?.getData('text') ?? '')
        }}
        onClick={(event) => goTo(slotUnder(event.clientX, event.currentTarget, length, code.peek().length))}
        onKeyDown={(event) => {
          const to = { ArrowLeft: current - 1, ArrowRight: current + 1, Home: 0, End: length }[event.key]
          if (to === undefined) return
          event.preventDefault()
          goTo(Math.min(to, code.peek().length))
        }}
        // With Ctrl or Cmd, `onKeyDown` isn't called (see `scrollKeys.ts`): the browser moves its own caret or selects
        // text. Move the current slot to that caret.
        onKeyUp={({ key, currentTarget }) => {
          const { selectionStart: from, selectionEnd: to } = currentTarget
          const moves = /Arrow|Home|End|Meta/.test(key) && Number(to) - Number(from) < 2
          // If another key was pressed before this `keyup`, keep the `typing` mode that the other key has set.
          if (moves) goTo(Number(from), from === chosen.value ? typing.value : 'over')
        }}
        onBlur={() => (chosen.value = undefined)}
      />
      {Array.from({ length }, (_, slot) => (
        <span
          key={slot}
          aria-hidden="true"
          data-current={slot === current}
          data-filled={slot < code.value.length}
          class={`relative flex h-36 w-0 grow items-center justify-center text-20 text-black group-focus-within:data-[current=true]:before:content-none ${slotClass}`}
        >
          {slot === current && (
            <span
              class={`absolute hidden bg-current group-focus-within:block ${CARETS[code.value[slot] ? typing.value : 'empty']}`}
            />
          )}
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

/** Classes of the caret: a thin line, or a tint over the whole slot if its digit will be overwritten. */
const CARETS = {
  empty: 'h-20 w-1',
  before: 'mr-[0.9em] h-20 w-1',
  over: 'inset-0 rounded-[inherit] opacity-15',
}

/** Returns the slot at `x`, or the first empty slot if `x` is beyond it. */
function slotUnder(x: number, field: HTMLElement, length: number, filled: number) {
  const { left, width } = field.getBoundingClientRect()
  return Math.min(filled, Math.floor(((x - left) / width) * length))
}

/** Moves the focus to the next control, which closes the on-screen keyboard and so uncovers the button. */
function passFocusOn(input: HTMLInputElement | null) {
  if (!input || document.activeElement !== input) return
  const next = nextStop(input)
  input.blur()
  next?.focus({ preventScroll: true, focusVisible: !matchMedia('(pointer: coarse)').matches })
}
