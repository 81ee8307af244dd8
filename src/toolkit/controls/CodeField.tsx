import { type Signal, useSignal } from '@preact/signals'
import { useEffect, useRef } from 'preact/hooks'
import { listenForSmsCode } from '@/toolkit/device/smsCode'
import { digits } from './Field'
import { nextTabStop } from './tabStops'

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
 * replaces the whole code. Typing or pasting the last digit focuses the next control, usually the submit button.
 */
export function CodeField({
  code,
  length = 6,
  class: className = 'gap-16',
  slotClass = 'border-b-2 border-primary',
  digitClass,
}: CodeFieldProps) {
  const input = useRef<HTMLInputElement>(null)
  /** `undefined` stands for the first empty slot. */
  const caretSlot = useSignal<number | undefined>(undefined)
  /** Whether a typed digit overwrites the one in the current slot or, after a deletion, is inserted before it. */
  const typingMode = useSignal<'over' | 'before'>('over')
  const current = Math.min(caretSlot.value ?? length, code.value.length)
  const moveCaret = (slot: number, mode: typeof typingMode.value = 'over') => {
    caretSlot.value = Math.max(0, slot)
    typingMode.value = mode
    input.current?.setSelectionRange(caretSlot.value, caretSlot.value + (mode === 'over' ? 1 : 0))
  }
  const fill = (text: string) => {
    code.value = digits(text).slice(0, length)
    // If surplus characters were dropped, the signal may not have changed, and nothing would re-render the input.
    if (input.current) input.current.value = code.value
    caretSlot.value = undefined
    if (code.value.length === length) focusNextControl(input.current)
  }
  const edit = (field: HTMLInputElement) => {
    const caret = digits(field.value.slice(0, field.selectionStart ?? length)).length
    const text = digits(field.value)
    if (caret >= length || text.length > length) return fill(text)
    const deleted = text.length < code.value.length
    code.value = text
    field.value = text
    if (text.length === length) moveCaret(caret)
    else moveCaret(caret, deleted ? 'before' : typingMode.value)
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
        onClick={(event) =>
          moveCaret(slotUnder(event.clientX, event.currentTarget, length, code.peek().length))
        }
        onKeyDown={(event) => {
          const slot = { ArrowLeft: current - 1, ArrowRight: current + 1, Home: 0, End: length }[event.key]
          if (slot === undefined) return
          event.preventDefault()
          moveCaret(Math.min(slot, code.peek().length))
        }}
        // `scrollKeys.ts` stops `keydown` events with Alt, Ctrl or Cmd before they reach `onKeyDown`. The browser then
        // moves the caret itself, for example on Cmd+Left, so update the current slot on `keyup`.
        onKeyUp={({ key, currentTarget }) => {
          const { selectionStart: from, selectionEnd: to } = currentTarget
          const mayHaveMoved = /Arrow|Home|End|Meta/.test(key) && Number(to) - Number(from) < 2
          // If Backspace was pressed before this key was released, keep the `typingMode` that Backspace has set.
          if (mayHaveMoved) moveCaret(Number(from), from === caretSlot.value ? typingMode.value : 'over')
        }}
        onBlur={() => (caretSlot.value = undefined)}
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
              class={`absolute hidden bg-current group-focus-within:block ${CARET_CLASSES[code.value[slot] ? typingMode.value : 'empty']}`}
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

/** The caret is a thin line, or a tint over the whole slot if its digit will be overwritten. */
const CARET_CLASSES = {
  empty: 'h-20 w-1',
  before: 'mr-[0.9em] h-20 w-1',
  over: 'inset-0 rounded-[inherit] opacity-15',
}

/** Returns the slot at `x`, or the first empty slot if `x` is beyond it. */
function slotUnder(x: number, field: HTMLElement, length: number, filledCount: number) {
  const { left, width } = field.getBoundingClientRect()
  return Math.min(filledCount, Math.floor(((x - left) / width) * length))
}

/** Focuses the next control. This also closes the on-screen keyboard, which may cover the submit button. */
function focusNextControl(input: HTMLInputElement | null) {
  if (!input || document.activeElement !== input) return
  const next = nextTabStop(input)
  input.blur()
  next?.focus({ preventScroll: true, focusVisible: !matchMedia('(pointer: coarse)').matches })
}
