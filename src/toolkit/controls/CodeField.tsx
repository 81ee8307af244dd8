import { type Signal, useSignal } from '@preact/signals'
import { useEffect, useRef } from 'preact/hooks'
import { listenForSmsCode } from '@/toolkit/device/smsCode'
import { digits } from './Field'
import { nextStop } from './nextStop'

interface CodeFieldProps {
  /** That of a text message arrives by itself. */
  code: Signal<string>
  length?: number
  class?: string
  /**
   * One slot, with its line or box; `data-[current=true]:` names the one to be filled next, `data-[filled=true]:` those
   * before it. A hint in the empty ones: `data-[filled=false]:before:content-['0']`.
   */
  slotClass?: string
  /** Of a digit; an animation plays as it comes in. */
  digitClass?: string
}

/**
 * A one-time code, a slot for each digit; a tap on a digit lets another take its place, and a pasted code takes that of
 * all. Once the last slot is filled, the focus goes on to what follows, mostly the button.
 */
export function CodeField({
  code,
  length = 6,
  class: className = 'gap-16',
  slotClass = 'border-b-2 border-primary',
  digitClass,
}: CodeFieldProps) {
  const input = useRef<HTMLInputElement>(null)
  /** The slot that was gone to; else it is the first empty one. */
  const chosen = useSignal<number | undefined>(undefined)
  /** What is typed takes the place of that slot's digit; after a deletion it goes in before the one that slid there. */
  const typing = useSignal<'over' | 'before'>('over')
  const current = Math.min(chosen.value ?? length, code.value.length)
  const goTo = (slot: number, how: typeof typing.value = 'over') => {
    chosen.value = Math.max(0, slot)
    typing.value = how
    input.current?.setSelectionRange(chosen.value, chosen.value + (how === 'over' ? 1 : 0))
  }
  const fill = (text: string) => {
    code.value = digits(text).slice(0, length)
    // The code stays the same when a digit was dropped, and nothing would redraw the field.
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
        // No `maxLength`: it would cut "12 34 56" before the blanks are dropped.
        onInput={(event) => edit(event.currentTarget)}
        // What is pasted is the whole code, whatever stood there.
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
        // With Ctrl or Cmd they are the browser's, which moves only its own caret, or selects.
        onKeyUp={({ key, currentTarget }) => {
          const { selectionStart: from, selectionEnd: to } = currentTarget
          const moves = /Arrow|Home|End|Meta/.test(key) && Number(to) - Number(from) < 2
          // Quick fingers let it go only after the next key: a slot that is still the same stays as that one left it.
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

/** A digit that is about to be replaced is marked as a whole. */
const CARETS = {
  empty: 'h-20 w-1',
  before: 'mr-[0.9em] h-20 w-1',
  over: 'inset-0 rounded-[inherit] opacity-15',
}

/** The slot nearest to `x`, of those that can be gone to. */
function slotUnder(x: number, field: HTMLElement, length: number, filled: number) {
  const { left, width } = field.getBoundingClientRect()
  return Math.min(filled, Math.floor(((x - left) / width) * length))
}

/** The phone's keyboard goes with it, and uncovers the button. */
function passFocusOn(input: HTMLInputElement | null) {
  if (!input || document.activeElement !== input) return
  const next = nextStop(input)
  input.blur()
  next?.focus({ preventScroll: true, focusVisible: !matchMedia('(pointer: coarse)').matches })
}
