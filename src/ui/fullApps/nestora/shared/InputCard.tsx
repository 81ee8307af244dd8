import { useSignal } from '@preact/signals'
import { Field, type FieldProps } from '@/toolkit/controls/Field'

type InputCardProps = Pick<FieldProps, 'hint' | 'type' | 'passwordChar'> & { label: string }

/** A text field on a white card, with its label above. What is typed isn't checked, stored or sent. */
export function InputCard({ label, ...field }: InputCardProps) {
  const text = useSignal('')
  return (
    <Field
      {...field}
      value={text}
      label={label}
      leading={<span class="w-full text-14/18">{label}</span>}
      class="soft-shadow cursor-text flex-wrap gap-y-4 rounded-10 bg-white p-10"
      inputClass="text-16/22 placeholder:text-quiet"
    />
  )
}

const PASSWORD_HINT = '**************'

export function PasswordCard({ label = 'Password' }: { label?: string }) {
  return <InputCard label={label} hint={PASSWORD_HINT} passwordChar="*" />
}

/** A text field with its label above and a thin line below. */
export function LineField({
  label,
  hint = PASSWORD_HINT,
  passwordChar,
}: Partial<InputCardProps> & { label: string }) {
  const text = useSignal('')
  return (
    <Field
      value={text}
      hint={hint}
      label={label}
      passwordChar={passwordChar}
      leading={<span class="w-full text-16 font-semibold">{label}</span>}
      class="mx-[max(7vw,50%-240px)] cursor-text flex-wrap gap-y-6 border-b border-line pb-6"
      inputClass="text-14/20 font-semibold placeholder:text-[#565656]"
    />
  )
}
