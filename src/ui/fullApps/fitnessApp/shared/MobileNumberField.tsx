import { CountryPicker, Flag } from '@/toolkit/controls/CountryPicker'
import { Field } from '@/toolkit/controls/Field'

/** A field for a phone number, with a country picker for the dial code. `class` sets its border and background. */
export function MobileNumberField({ class: className }: { class: string }) {
  return (
    <div class={`flex h-56 items-center gap-10 overflow-hidden pe-18 ${className}`}>
      <CountryPicker initial="IN" class="flex h-full shrink-0 items-center gap-10 ps-18 pe-5 text-16">
        {({ code, dialCode }) => (
          <>
            <Flag code={code} />
            {dialCode}
          </>
        )}
      </CountryPicker>
      <div class="min-w-0 grow">
        <Field
          hint="999-999-999"
          label="Mobile number"
          type="tel"
          class="h-56"
          inputClass="w-full text-16 placeholder:text-black/60"
        />
      </div>
    </div>
  )
}
