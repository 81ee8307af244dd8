import { type Signal, useSignal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { useId } from 'preact/hooks'
import { type Check, type CheckOptions, useCheck } from './form'
import { nextStop } from './nextStop'
import './password/marks.css'

export interface FieldProps extends CheckOptions {
  /** What is typed. Left out where nobody reads it: the field then keeps it to itself. */
  value?: Signal<string>
  /** Shown while the field is empty; its name for screen readers, too, unless there is a better one. */
  hint: string
  label?: string
  /** The hint moves up once the field is entered or filled, and stays in view. */
  floats?: boolean
  /** Where the floating hint is and, by `peer-[:focus,:not(:placeholder-shown)]:`, where it moves to. */
  hintClass?: string
  leading?: ComponentChild
  trailing?: ComponentChild
  /** `email` is a plain text with its keyboard: the browser's own would trim each blank and let the caret jump. */
  type?: 'text' | 'tel' | 'email' | 'search'
  /** Which keyboard opens, where the type does not say it. */
  keyboard?: 'numeric' | 'decimal' | 'email'
  /** Takes several lines. So many are shown at least; it grows with its text, up to a `max-h-` of `inputClass`. */
  lines?: number
  /** Hides the text behind this mark. `PasswordField` also has the eye that shows it. */
  mark?: '•' | '●' | '*' | '.'
  /** Drops what may not be typed; `digits` is such a filter. */
  filter?: (text: string) => string
  /** Tells what is wrong with the text; `needed('Enter your name')` is such a check. */
  check?: Check<string>
  /** Called with every text that the user leaves in the field. */
  onEdit?: (text: string) => void
  onSubmit?: () => void
  /** The keyboard's Enter reads "next", and leads on to what follows. */
  leadsOn?: boolean
  /** What the phone's keyboard begins with a capital by itself. */
  capitals?: 'words' | 'sentences'
  /** Under the field, in its place also while there is none; goes before that of `check`. */
  message?: string
  readOnly?: boolean
  disabled?: boolean
  /** Of the box: height, outline, fill. `focus-within:` names what changes with the focus. */
  class?: string
  /** Of the text and, by `placeholder:`, of the hint. */
  inputClass?: string
  messageClass?: string
}

export const digits = (text: string) => text.replace(/\D/g, '')

export const needed = (message: string) => (text: string) => (text ? undefined : message)

/** A text to fill in. It stays in the page: no browser is asked to remember it, not even a password. */
export function Field({ hint, leading, trailing, check, form, when, ...props }: FieldProps) {
  const ownText = useSignal('')
  const value = props.value ?? ownText
  const inputId = useId()
  const messageId = useId()
  const found = useCheck(value, check, { form, when })
  const message = props.message ?? found.value
  const input = (
    <Input
      {...props}
      value={value}
      hint={hint}
      id={inputId}
      aria-describedby={message ? messageId : undefined}
      aria-invalid={message ? true : undefined}
    />
  )
  return (
    <div>
      <label htmlFor={inputId} class={`flex items-center gap-8 ${props.class ?? boxClass(props)}`}>
        {leading}
        {props.floats ? (
          <span class="relative flex min-w-0 grow">
            {input}
            <FloatingHint class={props.hintClass}>{hint}</FloatingHint>
          </span>
        ) : (
          input
        )}
        {trailing}
      </label>
      {message && (
        <p id={messageId} class={props.messageClass ?? 'px-12 pt-4 text-12 text-error'} role="alert">
          {message}
        </p>
      )}
    </div>
  )
}

const boxClass = ({ lines, floats }: Partial<FieldProps>) =>
  `rounded-4 border border-black/38 px-12 ${lines ? 'py-12' : floats ? 'h-56' : 'h-48'}`

const FloatingHint = ({
  children,
  class:
    className = 'translate-y-8 text-16 text-black/60 peer-[:focus,:not(:placeholder-shown)]:translate-y-0 peer-[:focus,:not(:placeholder-shown)]:scale-75',
}: {
  children: string
  class?: string
}) => (
  <span
    aria-hidden="true"
    class={`pointer-events-none absolute start-0 top-0 origin-[var(--start)_top] truncate transition duration-150 ${className}`}
  >
    {children}
  </span>
)

type InputProps = Omit<FieldProps, keyof CheckOptions | 'check' | 'value'> & {
  value: Signal<string>
  id: string
  'aria-describedby'?: string
  'aria-invalid'?: true
}

function Input({ value, hint, floats, lines, mark, filter, onEdit, onSubmit, ...props }: InputProps) {
  const edit = (input: HTMLInputElement | HTMLTextAreaElement) => {
    if (filter) keepFiltered(input, filter)
    const text = input.value
    value.value = text
    onEdit?.(text)
  }
  const isAddress = props.type === 'email'
  const shared = {
    class: `peer min-w-0 grow bg-transparent outline-none ${floats ? 'pt-16' : ''} ${props.inputClass ?? 'text-16 placeholder:text-black/60'}`,
    value,
    // A blank one tells the styles whether the field is empty.
    placeholder: floats ? ' ' : hint,
    id: props.id,
    'aria-label': props.label ?? hint,
    'aria-describedby': props['aria-describedby'],
    'aria-invalid': props['aria-invalid'],
    inputMode: props.keyboard ?? (isAddress ? 'email' : undefined),
    autoComplete: 'off',
    readOnly: props.readOnly,
    disabled: props.disabled,
    // What is typed may be Arabic or Hebrew. The marks that hide it run like the app.
    dir: mark ? undefined : 'auto',
    onInput: (event: { currentTarget: HTMLInputElement | HTMLTextAreaElement }) => edit(event.currentTarget),
  } as const
  if (lines)
    return (
      <textarea
        {...shared}
        ref={showWhole}
        rows={lines}
        class={`field-sizing-content resize-none ${shared.class}`}
        style={{ minHeight: `${lines}lh` }}
      />
    )
  const isPlain = isAddress || Boolean(mark)
  return (
    <input
      {...shared}
      {...({ type: isAddress ? 'text' : (props.type ?? 'text') } as { type: 'text' })}
      data-mark={mark}
      spellcheck={isPlain ? false : undefined}
      autoCapitalize={isPlain ? 'off' : props.capitals}
      enterKeyHint={props.leadsOn ? 'next' : undefined}
      onKeyDown={(event) => {
        // An Enter that only ends an input method's word; Safari tells it by its old code alone.
        if (event.key !== 'Enter' || event.isComposing || event.keyCode === 229) return
        onSubmit?.()
        if (!props.leadsOn) return
        // Else the same Enter would press what it leads to, if that is a button.
        event.preventDefault()
        nextStop(event.currentTarget)?.focus()
        dropRepeats()
      }}
    />
  )
}

/** Where a browser can't fit a field to its text, such as Safari before 26.2, all of its first text shows even so. */
function showWhole(area: HTMLTextAreaElement | null) {
  if (area?.value && !CSS.supports('field-sizing', 'content')) area.style.height = `${area.scrollHeight}px`
}

/** A key that is held down has done its work: it would run through the form, and press the button at its end. */
function dropRepeats() {
  const drop = (event: KeyboardEvent) => {
    if (event.key !== 'Enter' || !event.repeat) return
    event.preventDefault()
    event.stopPropagation()
  }
  // The last letter's key may be let go before.
  const end = ({ key }: KeyboardEvent) => {
    if (key !== 'Enter') return
    removeEventListener('keydown', drop, true)
    removeEventListener('keyup', end, true)
  }
  addEventListener('keydown', drop, true)
  addEventListener('keyup', end, true)
}

/** Drops what may not be typed, and leaves the caret between the characters where it was. */
function keepFiltered(input: HTMLInputElement | HTMLTextAreaElement, filter: (text: string) => string) {
  const text = filter(input.value)
  if (text === input.value) return
  const caret = filter(input.value.slice(0, input.selectionStart ?? undefined)).length
  // The value stays the same when a character was dropped, and nothing would redraw the field.
  input.value = text
  // Safari would take the focus to a field that a browser fills in by itself.
  if (input.matches(':focus')) input.setSelectionRange(caret, caret)
}
