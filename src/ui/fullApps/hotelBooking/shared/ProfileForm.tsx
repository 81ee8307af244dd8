import type { Signal } from '@preact/signals'
import { DropDown } from '@/toolkit/controls/DropDown'
import CalendarIcon from '~icons/ic/baseline-calendar-month'
import FemaleIcon from '~icons/ic/baseline-female'
import MailIcon from '~icons/ic/baseline-mail'
import MaleIcon from '~icons/ic/baseline-male'
import PersonIcon from '~icons/ic/baseline-person'
import PhoneIcon from '~icons/ic/baseline-phone-android'
import { AppButton } from './AppButton'
import { AppTextField } from './AppTextField'
import { Avatar } from './Avatar'
import { HotelPage } from './HotelPage'

export type Gender = 'Male' | 'Female'

const dropdownItems = ['Male', 'Female'] as const

interface ProfileFormProps {
  gender: Signal<Gender>
  onCreate: () => void
}

/** A form with the user's personal data, for signing up and for editing the profile. */
export function ProfileForm({ gender, onCreate }: ProfileFormProps) {
  return (
    <HotelPage title="Fill your profile" class="px-(--side) pt-20 short:pt-0">
      <Avatar />
      <div class="mt-20 short:mt-12">
        <GuestFields />
      </div>
      <div class="relative mb-20 text-on-secondary short:mb-12">
        <span class="pointer-events-none absolute inset-y-0 start-12 flex items-center text-25">
          {gender.value === 'Male' ? <MaleIcon /> : <FemaleIcon />}
        </span>
        <DropDown
          choices={dropdownItems}
          chosen={gender}
          hint="Gender"
          class="h-52 w-full rounded-15 border border-black/60 bg-secondary ps-49 pe-12 text-on-background"
          menuClass="rounded-15 bg-secondary elevation-8"
        />
      </div>
      <AppButton text="Create Account" onTap={onCreate} />
    </HotelPage>
  )
}

export function GuestFields() {
  return (
    <>
      <AppTextField hint="Full name" icon={<PersonIcon />} />
      <AppTextField hint="Nickname" icon={<PersonIcon />} />
      <AppTextField hint="Date of birth" icon={<CalendarIcon />} />
      <AppTextField hint="Email" icon={<MailIcon />} type="email" />
      <AppTextField hint="Phone number" icon={<PhoneIcon />} type="tel" />
    </>
  )
}
