import { CountryPicker, Flag } from '@/toolkit/controls/CountryPicker'
import { digits, Field, type FieldProps } from '@/toolkit/controls/Field'
import { PasswordField } from '@/toolkit/controls/password/PasswordField'
import MailIcon from '~icons/ic/outline-email'
import PhoneIcon from '~icons/ic/outline-phone'

const underlined =
  'h-48 border-b border-black/40 focus-within:border-primary focus-within:shadow-[0_1px_0_var(--primary)]'

/** An underlined text field. Its text isn't used: anything is accepted, even an empty field. */
export function FormField(field: FieldProps) {
  return <Field {...field} class={underlined} />
}

export function EmailField() {
  return <FormField hint="Email Address" type="email" trailing={<MailIcon class="text-24 text-primary" />} />
}

export function PassField({ hint = 'Password' }: { hint?: string }) {
  return <PasswordField hint={hint} class={underlined} eyeClass="-me-12 text-primary" />
}

/** A phone number field, with a picker for the dial code in front of it. */
export function MobileField() {
  return (
    <div class={`flex items-center ${underlined}`}>
      <CountryPicker
        initial="IN"
        searchHint="Select country code"
        searchClass="bg-black/5 text-heading"
        class="flex h-full w-90 shrink-0 items-center gap-8 text-16"
      >
        {({ code, dialCode }) => (
          <>
            <Flag code={code} />
            {dialCode}
          </>
        )}
      </CountryPicker>
      <div class="min-w-0 grow">
        <Field
          hint="Mobile Number"
          type="tel"
          keyboard="numeric"
          filter={digits}
          class="h-46"
          trailing={<PhoneIcon class="text-24 text-primary" />}
        />
      </div>
    </div>
  )
}
