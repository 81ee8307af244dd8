import { useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { CheckBox } from '@/toolkit/controls/choices'
import { Field } from '@/toolkit/controls/Field'
import MailIcon from '~icons/ic/outline-email'
import LockIcon from '~icons/ic/outline-lock'
import EyeIcon from '~icons/ic/outline-remove-red-eye'
import { getImagePath } from '../shared/getImagePath'

const fieldStyles = {
  class:
    'h-56 gap-12 rounded-20 border border-black/40 bg-primary/1 px-14 text-black/54 transition-colors focus-within:border-primary focus-within:text-primary',
  inputClass: 'text-16 text-black placeholder:font-bold placeholder:text-on-secondary',
}

export function EmailField() {
  return <Field {...fieldStyles} hint="Email" type="email" leading={<MailIcon class="text-24" />} />
}

/** A password field. Its eye icon is only decorative: the password always stays masked. */
export function HiddenField({ hint = 'Password' }: { hint?: string }) {
  return (
    <Field
      {...fieldStyles}
      hint={hint}
      passwordChar="•"
      leading={<LockIcon class="text-24" />}
      trailing={<EyeIcon class="text-24" />}
    />
  )
}

export function RememberRow() {
  const isTicked = useSignal(false)
  return (
    <div class="flex justify-center text-primary">
      <CheckBox on={isTicked}>Remeber Me</CheckBox> {/* sic */}
    </div>
  )
}

/** A short text between two horizontal lines. */
export function OrRow({ children, class: className }: { children: string; class: string }) {
  return (
    <p
      class={`flex w-full items-center gap-10 px-10 before:h-1 before:grow before:bg-black/40 after:h-1 after:grow after:bg-black/40 ${className}`}
    >
      {children}
    </p>
  )
}

export function SocialMediaRow() {
  return (
    <div class="flex w-full justify-evenly">
      {['fb.png', 'google.png', 'apple.png'].map((logo) => (
        <span
          key={logo}
          class="flex h-[max(7dvh,48px)] w-1/4 items-center justify-center rounded-10 border border-grey/25"
        >
          <img src={getImagePath(logo)} alt="" class="h-3/5" />
        </span>
      ))}
    </div>
  )
}

interface PromptProps {
  children: ComponentChildren
  link: string
  linkClass?: string
  onTap: () => void
}

/** A text with a link, from the sign-in page to the sign-up page or the other way round. */
export function Prompt({ children, link, linkClass = '', onTap }: PromptProps) {
  return (
    <p class="flex items-center justify-center pb-[calc(8px+var(--bottom-inset))] whitespace-pre">
      {children}
      <button type="button" class={`ink h-44 rounded-10 px-8 font-bold ${linkClass}`} onClick={onTap}>
        {link}
      </button>
    </p>
  )
}
