import type { Signal } from '@preact/signals'
import { Field, type FieldProps } from '@/toolkit/controls/Field'
import { PasswordField } from '@/toolkit/controls/password/PasswordField'
import { Icon } from '../shared/Icon'

/** Returns the props that style an underlined field. Its label moves up while the field is focused or filled. */
const underlined = (icon: string) =>
  ({
    floats: true,
    leading: <Icon name={icon} />,
    class: 'my-5 h-52 gap-12 rounded-t-4 border-b border-line',
    hintClass:
      'translate-y-9 text-15/20 font-heading text-black peer-[:focus,:not(:placeholder-shown)]:translate-y-0 peer-[:focus,:not(:placeholder-shown)]:scale-80',
    inputClass: 'font-heading text-15 text-black',
  }) satisfies Partial<FieldProps>

export function ShowEmail(props: { value?: Signal<string>; type?: 'email' }) {
  return <Field {...underlined('mail.svg')} {...props} hint="Email" />
}

export function ShowName() {
  return <Field {...underlined('name.svg')} hint="Name" />
}

export function ShowPassword({ hint = 'Password', value }: { hint?: string; value?: Signal<string> }) {
  return (
    <PasswordField {...underlined('password.svg')} hint={hint} eyeClass="-me-12 text-black" value={value} />
  )
}
