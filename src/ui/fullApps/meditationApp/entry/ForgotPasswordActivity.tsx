import type { ComponentChildren } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar, Screen } from '@/toolkit/controls/Screen'
import { Icon } from '../shared/Icon'
import { MainButton } from '../shared/MainButton'

/** Shows the phone number and the email address to which a new password could be sent. The button does nothing. */
export function ForgotPasswordActivity() {
  return (
    <Screen appBar={<AppBar class="bg-background" leading={<BackButton class="text-black" />} />}>
      <div class="scroll-y size-full px-column-[calc(100dvh/20)] pb-20">
        <h1 class="pt-15 pb-10 font-heading text-24/29 text-black">Forgot password?</h1>
        <p class="pt-15 pb-10 text-16/22 text-quiet">
          Select which contact details is should we use to reset your password.
        </p>
        <ContactCard icon="mobile_verification.svg" caption="vie SMS">
          <Dots count={8} gapAfter={4} />
          <span class="whitespace-pre">{' 210'}</span>
        </ContactCard>
        <ContactCard icon="mail_verification.svg" caption="vie Email">
          <Dots count={5} />
          <span class="truncate">dale@example.com</span>
        </ContactCard>
        <MainButton class="mt-[calc(100dvh/22.2)] w-full rounded-30">SEND</MainButton>
      </div>
    </Screen>
  )
}

interface ContactCardProps {
  icon: string
  caption: string
  children: ComponentChildren
}

const ContactCard = ({ icon, caption, children }: ContactCardProps) => (
  <section class="mt-20 flex items-center gap-[calc(100vw/25)] rounded-18 bg-[#c1c1d0] p-20 font-heading">
    <Icon name={icon} class="size-44" />
    <div class="min-w-0">
      <h2 class="pb-10 text-16/20 text-quiet">{caption}</h2>
      <p dir="ltr" class="flex w-fit max-w-full items-center text-15/20 text-black">
        {children}
      </p>
    </div>
  </section>
)

/**
 * Dots for the masked characters of a phone number or an email address. The wider gap after the dot with the index
 * `gapAfter` separates groups of digits.
 */
const Dots = ({ count, gapAfter }: { count: number; gapAfter?: number }) =>
  Array.from({ length: count }, (_, index) => (
    <span
      key={index}
      class={`size-8 shrink-0 rounded-full bg-black ${index === gapAfter ? 'me-12' : 'me-3'}`}
    />
  ))
