import type { ComponentChildren } from 'preact'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { Picture } from '../shared/pictures'

interface SignInFrameProps {
  head: ComponentChildren
  children: ComponentChildren
  bottomWidget: ComponentChildren
}

/**
 * The layout of the login and sign-up pages: a form over a photo of a city at night, with other ways to sign in below
 * it or, on a phone in landscape, beside it.
 */
export function SignInFrame({ head, children, bottomWidget }: SignInFrameProps) {
  useStatusBar('light')
  return (
    <div class="relative size-full bg-[#0d1130] text-white">
      <Picture name="login" class="edge-to-edge absolute inset-0" />
      <div class="edge-to-edge absolute inset-0 bg-[#0d1130]/50" />
      <div class="scroll-y relative size-full">
        <div class="mx-auto flex min-h-full max-w-560 flex-col px-20 pt-(--top-inset) pb-(--bottom-inset) sideways:grid sideways:max-w-none sideways:grid-cols-2 sideways:gap-x-30">
          <div class="mt-auto pt-20 sideways:pt-5">{head}</div>
          <div class="mb-auto flex flex-col gap-15 pt-15 pb-20 sideways:row-span-2 sideways:my-auto sideways:gap-10 sideways:py-5">
            {children}
          </div>
          <div class="flex flex-col pt-10 text-center">{bottomWidget}</div>
        </div>
      </div>
    </div>
  )
}

interface FormHeadProps {
  greeting: string
  name: string
  subheading: string
  title: string
}

export function FormHead({ greeting, name, subheading, title }: FormHeadProps) {
  return (
    <div class="pb-5">
      <h1 class="headline-small text-(--heading)">
        {greeting} <b>{name}</b>
      </h1>
      <p>{subheading}</p>
      <h2 class="headline-small pt-30 font-bold sideways:pt-10">{title}</h2>
      <div class="mt-4 h-2 w-1/2 bg-(--heading)" />
    </div>
  )
}

/** Props for text fields on top of the photo, with white text and white borders. */
export const fieldStyles = {
  class:
    'min-h-52 rounded-10 border-[0.5px] border-white bg-black/15 py-5 ps-10 pe-10 focus-within:border-(--heading)',
  inputClass: 'text-16 caret-white placeholder:text-14 placeholder:text-white/90',
  messageClass: 'ps-10 pt-6 text-13 font-semibold text-[#ffb4ab]',
} as const

export function PrimaryButton({ children, onTap }: { children: string; onTap: () => void }) {
  return (
    <button
      type="button"
      class="ink title-medium rounded-15 bg-white py-18 text-center font-bold text-primary sideways:py-12"
      onClick={onTap}
    >
      {children}
    </button>
  )
}

export function SocialButtons() {
  return (
    <>
      <div class="flex items-center gap-10 before:h-px before:grow before:bg-white after:h-px after:grow after:bg-white">
        Or
      </div>
      <p class="pt-6">Signin with</p>
      <div class="flex font-bold">
        <button type="button" class="ink m-15 ms-0 grow basis-0 rounded-15 bg-secondary py-18 text-center">
          Facebook
        </button>
        <button type="button" class="ink m-15 me-0 grow basis-0 rounded-15 bg-[#dd4b39] py-18 text-center">
          Google
        </button>
      </div>
    </>
  )
}
