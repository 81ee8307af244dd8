import type { ComponentChildren } from 'preact'
import { CountryPicker, Flag } from '@/toolkit/controls/CountryPicker'
import { digits, Field, type FieldProps } from '@/toolkit/controls/Field'
import LockIcon from '~icons/ic/outline-lock'
import PhoneIcon from '~icons/ic/outline-phone'
import { homeSliderList, mensFashion } from '../products/products'
import { pictureFiles } from '../shared/pictures'

/** The first pictures on the home page. They load as soon as an element with this `data-preload` value is touched. */
export const homePictures = pictureFiles(...homeSliderList.slice(0, 1), ...mensFashion.slice(0, 4))

/** The white card that holds a form's rows. */
export function FormCard({ children }: { children: ComponentChildren }) {
  return (
    <section
      class="mx-column-20 my-10 flex flex-col gap-16 rounded-20 bg-white p-20 elevation-1 sideways:gap-8 sideways:py-12"
      data-preload={homePictures}
    >
      {children}
    </section>
  )
}

export function Logo({ class: className }: { class: string }) {
  return (
    <img
      src="assets/images/fullApps/plumora/plumorawhitelogo.svg"
      alt="Plumora"
      class={`mx-auto w-80 shrink-0 sideways:hidden ${className}`}
    />
  )
}

/** An outlined text field of the login, sign-up and password forms. */
export function FormField({ class: className = 'h-44 rounded-7', ...field }: FieldProps) {
  return <Field {...field} class={`border border-black px-10 focus-within:border-primary ${className}`} />
}

interface SetCountryCodeProps {
  /** Classes of the box, such as its height and rounded corners. */
  class?: string
  flagClass?: string
  dialClass?: string
  dialogClass?: string
}

export function SetCountryCode({
  flagClass = 'h-40 w-20',
  dialClass,
  dialogClass,
  ...props
}: SetCountryCodeProps) {
  return (
    <CountryPicker
      initial="IN"
      searchHint="Select country code"
      searchClass="bg-primary text-white"
      dialogClass={dialogClass}
      class={`flex w-full items-center border border-[#909090] ${props.class ?? 'h-40 rounded-7'}`}
    >
      {(country) => (
        <span class="flex items-center">
          <Flag code={country.code} class={`mx-5 ${flagClass}`} />
          <span class={`p-5 ${dialClass ?? ''}`}>{country.dialCode}</span>
          <span class="line-clamp-3 p-2">{country.name}</span>
        </span>
      )}
    </CountryPicker>
  )
}

export function SetMobileNo() {
  return (
    <FormField
      hint="Mobile number"
      nextOnEnter
      type="tel"
      keyboard="numeric"
      filter={digits}
      leading={<PhoneIcon class="w-30 text-20 text-black/60" />}
    />
  )
}

export function SetPass({ shown = false }: { shown?: boolean }) {
  return (
    <FormField
      hint="Password"
      passwordChar={shown ? undefined : '•'}
      leading={<LockIcon class="w-30 text-20 text-black/60" />}
    />
  )
}

interface LinkRowProps {
  text: string
  link: string
  onTap?: () => void
  /** Classes of the question, such as its font size and colour. */
  class?: string
}

/** A question, such as "Already a customer?", followed by a link. */
export function LinkRow({ text, link, onTap, class: className = 'text-[#7f7f7f]' }: LinkRowProps) {
  return (
    <p class={`text-center ${className}`}>
      <bdi>{text}</bdi>
      <button type="button" class="ink -my-14 rounded-4 py-14 text-primary underline" onClick={onTap}>
        {link}
      </button>
    </p>
  )
}
