import type { Signal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { useId } from 'preact/hooks'

export interface FieldProps {
  value: Signal<string>
  /** Shown while the field is empty; its name for screen readers, too. */
  hint: string
  leading?: ComponentChild
  trailing?: ComponentChild
  type?: 'text' | 'tel' | 'email' | 'password' | 'search'
  /** Which keyboard opens, where the type does not say it. */
  keyboard?: 'numeric' | 'decimal' | 'text'
  /** Drops what may not be typed; `digits` is such a filter. */
  filter?: (text: string) => string
  /** Called with every text that the user leaves in the field. */
  onEdit?: (text: string) => void
  onSubmit?: () => void
  /** Under the field, in its place also while there is none. */
  message?: string
  readOnly?: boolean
  disabled?: boolean
  /** Of the box: height, outline, fill. `focus-within:` names what changes with the focus. */
  class?: string
  /** Of the text and, by `placeholder:`, of the hint. */
  inputClass?: string
}

export const digits = (text: string) => text.replace(/\D/g, '')

/** A line of text to fill in. */
export function Field({
  value,
  hint,
  leading,
  trailing,
  filter,
  onEdit,
  onSubmit,
  message,
  ...props
}: FieldProps) {
  const messageId = useId()
  const edit = (input: HTMLInputElement) => {
    const text = filter ? filter(input.value) : input.value
    // The value stays the same when a character was dropped, and nothing would redraw the field.
    if (text !== input.value) input.value = text
    value.value = text
    onEdit?.(text)
  }
  return (
    <div>
      <label
        class={`flex items-center gap-8 ${props.class ?? 'h-48 rounded-4 border border-black/38 px-12'}`}
      >
        {leading}
        <input
          {...({ type: props.type ?? 'text' } as { type: 'text' })}
          class={`min-w-0 grow bg-transparent outline-none ${props.inputClass ?? 'text-16 placeholder:text-black/60'}`}
          value={value}
          placeholder={hint}
          aria-label={hint}
          aria-describedby={message ? messageId : undefined}
          aria-invalid={message ? true : undefined}
          inputMode={props.keyboard}
          autoComplete="off"
          readOnly={props.readOnly}
          disabled={props.disabled}
          onInput={(event) => edit(event.currentTarget)}
          onKeyDown={(event) => event.key === 'Enter' && onSubmit?.()}
        />
        {trailing}
      </label>
      {message && (
        <p id={messageId} class="px-12 pt-4 text-12 text-error" role="alert">
          {message}
        </p>
      )}
    </div>
  )
}
