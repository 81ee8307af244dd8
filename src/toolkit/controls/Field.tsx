import { type Signal, useSignal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { useId } from 'preact/hooks'
import { type Check, type CheckOptions, useCheck } from './form'
import { nextTabStop } from './tabStops'
import './password/marks.css'

export interface FieldProps extends CheckOptions {
  /** The text. May be left out if no other code reads it: the field then stores the text itself. */
  value?: Signal<string>
  /** Shown while the field is empty. Also the field's accessible name, unless `label` is set. */
  hint: string
  label?: string
  /** Whether the hint moves up, and so stays in view, while the field is focused or filled. */
  floats?: boolean
  /** Classes of the floating hint; `peer-[:focus,:not(:placeholder-shown)]:` styles it once it has moved up. */
  hintClass?: string
  leading?: ComponentChild
  trailing?: ComponentChild
  /** `email` is a text input with the e-mail keyboard: `type="email"` would trim spaces and make the caret jump. */
  type?: 'text' | 'tel' | 'email' | 'search'
  /** The on-screen keyboard, if not the default one for `type`. */
  keyboard?: 'numeric' | 'decimal' | 'email'
  /** Shows a text area of at least this many lines. A `max-h-…` class in `inputClass` limits its growth. */
  lines?: number
  /** Masks each character of the text with this one. `PasswordField` adds a button that reveals the text. */
  passwordChar?: '•' | '●' | '*' | '.'
  /** Returns the text without the characters that aren't allowed; `digits` is such a filter. */
  filter?: (text: string) => string
  /** Returns an error message if the text is invalid; `required('Enter your name')` is such a check. */
  check?: Check<string>
  /** Called after each edit by the user, with the filtered text. */
  onEdit?: (text: string) => void
  onSubmit?: () => void
  /** Whether Enter, shown as "next" on the on-screen keyboard, moves the focus to the next control. */
  nextOnEnter?: boolean
  /** What the on-screen keyboard capitalises automatically. */
  capitals?: 'words' | 'sentences'
  /** An error message shown under the field, instead of the one from `check`. */
  message?: string
  readOnly?: boolean
  disabled?: boolean
  /** Classes of the box: height, border, background. `focus-within:` styles it while the field is focused. */
  class?: string
  /** Classes of the text. `placeholder:` styles the hint. */
  inputClass?: string
  messageClass?: string
}

export const digits = (text: string) => text.replace(/\D/g, '')

export const required = (message: string) => (text: string) => (text ? undefined : message)

/** A text field. Keeps browsers from offering to save the typed text, even if it is a password. */
export function Field({ hint, leading, trailing, check, form, checkOn, ...props }: FieldProps) {
  const ownText = useSignal('')
  const value = props.value ?? ownText
  const inputId = useId()
  const messageId = useId()
  const error = useCheck(value, check, { form, checkOn })
  const message = props.message ?? error.value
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

function Input({ value, hint, floats, lines, passwordChar, filter, onEdit, onSubmit, ...props }: InputProps) {
  const edit = (input: HTMLInputElement | HTMLTextAreaElement) => {
    if (filter) applyFilter(input, filter)
    const text = input.value
    value.value = text
    onEdit?.(text)
  }
  const isEmail = props.type === 'email'
  const sharedProps = {
    class: `peer min-w-0 grow bg-transparent outline-none ${floats ? 'pt-16' : ''} ${props.inputClass ?? 'text-16 placeholder:text-black/60'}`,
    value,
    // A floating hint isn't a placeholder, but `:placeholder-shown` needs one to match an empty field.
    placeholder: floats ? ' ' : hint,
    id: props.id,
    'aria-label': props.label ?? hint,
    'aria-describedby': props['aria-describedby'],
    'aria-invalid': props['aria-invalid'],
    inputMode: props.keyboard ?? (isEmail ? 'email' : undefined),
    autoComplete: 'off',
    readOnly: props.readOnly,
    disabled: props.disabled,
    // The text may be Arabic or Hebrew, whatever the app's direction. A masked text has the app's direction.
    dir: passwordChar ? undefined : 'auto',
    onInput: (event: { currentTarget: HTMLInputElement | HTMLTextAreaElement }) => edit(event.currentTarget),
  } as const
  if (lines)
    return (
      <textarea
        {...sharedProps}
        ref={fitHeight}
        rows={lines}
        class={`field-sizing-content resize-none ${sharedProps.class}`}
        style={{ minHeight: `${lines}lh` }}
      />
    )
  const isPlain = isEmail || Boolean(passwordChar)
  return (
    <input
      {...sharedProps}
      {...({ type: isEmail ? 'text' : (props.type ?? 'text') } as { type: 'text' })}
      data-mark={passwordChar}
      spellcheck={isPlain ? false : undefined}
      autoCapitalize={isPlain ? 'off' : props.capitals}
      enterKeyHint={props.nextOnEnter ? 'next' : undefined}
      onKeyDown={(event) => {
        // Ignore an Enter that only confirms an IME's suggestion. In Safari, only `keyCode` 229 identifies it.
        if (event.key !== 'Enter' || event.isComposing || event.keyCode === 229) return
        onSubmit?.()
        if (!props.nextOnEnter) return
        // Otherwise, the same Enter would also press the next control if that is a button.
        event.preventDefault()
        nextTabStop(event.currentTarget)?.focus()
        ignoreRepeatedEnter()
      }}
    />
  )
}

/** Fits a text area to its initial text in browsers without `field-sizing`, such as Safari before 26.2. */
function fitHeight(textArea: HTMLTextAreaElement | null) {
  if (textArea?.value && !CSS.supports('field-sizing', 'content'))
    textArea.style.height = `${textArea.scrollHeight}px`
}

/**
 * Ignores further `keydown` events of an Enter that is held down. They would move the focus through the whole form and
 * press the button at its end.
 */
function ignoreRepeatedEnter() {
  const ignoreRepeat = (event: KeyboardEvent) => {
    if (event.key !== 'Enter' || !event.repeat) return
    event.preventDefault()
    event.stopPropagation()
  }
  // The first `keyup` may be that of a letter typed just before Enter.
  const stopIgnoring = ({ key }: KeyboardEvent) => {
    if (key !== 'Enter') return
    removeEventListener('keydown', ignoreRepeat, true)
    removeEventListener('keyup', stopIgnoring, true)
  }
  addEventListener('keydown', ignoreRepeat, true)
  addEventListener('keyup', stopIgnoring, true)
}

/** Removes the characters that `filter` rejects, and keeps the caret between the same characters as before. */
function applyFilter(input: HTMLInputElement | HTMLTextAreaElement, filter: (text: string) => string) {
  const text = filter(input.value)
  if (text === input.value) return
  const caret = filter(input.value.slice(0, input.selectionStart ?? undefined)).length
  // If only rejected characters were typed, the field's signal doesn't change, and nothing would re-render the input.
  input.value = text
  // In Safari, `setSelectionRange()` also focuses the field, which would be wrong after an autofill.
  if (input.matches(':focus')) input.setSelectionRange(caret, caret)
}
