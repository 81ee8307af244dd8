import { type Signal, useSignal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import EyeIcon from '~icons/ic/baseline-visibility'
import StruckEyeIcon from '~icons/ic/baseline-visibility-off'
import { Field, type FieldProps } from '../Field'
import { IconButton } from '../IconButton'

export interface PasswordFieldProps extends Omit<FieldProps, 'trailing' | 'type'> {
  /** Whether the text is hidden. Fields that share this signal hide and show their texts together. */
  hides?: Signal<boolean>
  /** Renders the eye icon of the button that shows and hides the text. */
  eye?: (hides: boolean) => ComponentChild
  eyeClass?: string
  /** Called on each tap on the eye. */
  onEye?: () => void
}

/** A field whose text is hidden until its eye is tapped. */
export function PasswordField({
  eye,
  eyeClass = '-me-12 text-black/54',
  passwordChar = '•',
  onEye,
  ...props
}: PasswordFieldProps) {
  const ownHides = useSignal(true)
  const { hides = ownHides, ...fieldProps } = props
  return (
    <Field
      {...fieldProps}
      passwordChar={hides.value ? passwordChar : undefined}
      trailing={
        <IconButton
          label={hides.value ? 'Show password' : 'Hide password'}
          class={eyeClass}
          leavesFocus
          onTap={() => {
            hides.value = !hides.value
            onEye?.()
          }}
        >
          {eye ? eye(hides.value) : hides.value ? <EyeIcon /> : <StruckEyeIcon />}
        </IconButton>
      }
    />
  )
}
