import { useSignal } from '@preact/signals'
import { DropDown } from '@/toolkit/controls/DropDown'
import { type CheckOptions, useCheck } from '@/toolkit/controls/form'
import { DoctorIcon } from './DoctorIcon'
import { boxShadow, MessageSpace } from './TextFieldWithBoxShadow'

const genders = ['Male', 'Female']

export function GenderDropDown(options: CheckOptions) {
  const gender = useSignal<string | undefined>(undefined)
  const message = useCheck(gender, (chosen) => (chosen ? undefined : 'Please select gender'), options)
  return (
    <MessageSpace>
      <DropDown
        choices={genders}
        chosen={gender}
        hint="Gender"
        menuClass="rounded-20 px-5 bg-white elevation-8"
        icon={<DoctorIcon name="gender.svg" class="size-22 text-grey" />}
        class={`h-[max(6dvh,48px)] w-full rounded-30 ps-20 pe-14 text-16 text-black ${gender.value ? 'font-semibold' : ''} ${boxShadow}`}
      />
      {message.value && (
        <p class="px-20 pt-3 text-12/16 text-error" role="alert">
          {message}
        </p>
      )}
    </MessageSpace>
  )
}
