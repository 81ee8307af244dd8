import { useSignal } from '@preact/signals'
import type { ComponentChild, ComponentChildren } from 'preact'
import { Field, type FieldProps } from '@/toolkit/controls/Field'
import { PasswordField } from '@/toolkit/controls/password/PasswordField'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import PasswordIcon from '~icons/ic/baseline-password'
import EmailIcon from '~icons/ic/outline-email'
import { ShowDown } from '../shared/entrances'
import { RoundPicture } from '../shared/RoundPicture'
import { validateEmail } from './validateEmail'

/**
 * The layout of the login, registration and password pages. In portrait, the children are stacked. On a phone in
 * landscape, the second child, which is the form, is beside the others.
 */
export function EntryPage({ children }: { children: ComponentChildren }) {
  useStatusBar('light', '--background')
  return (
    <main class="scroll-y size-full px-column-20 pt-[calc(var(--top-inset)+10px)] pb-[calc(var(--bottom-inset)+10px)] sideways:grid sideways:grid-cols-2 sideways:content-center-safe sideways:gap-x-40 sideways:px-40 sideways:*:nth-2:row-span-2 sideways:*:nth-2:self-center">
      {children}
    </main>
  )
}

export function Brand() {
  return <p class="text-24 font-bold text-primary">Vocanta</p>
}

const box =
  'h-(--control) gap-[calc(var(--phone)*0.05)] rounded-12 border border-secondary/50 ps-20 pe-10 focus-within:border-primary'
const inputClass = 'h-full text-16 placeholder:text-secondary/60'
const Leading = ({ children }: { children: ComponentChild }) => (
  <span class="text-24 text-secondary/60">{children}</span>
)

/** An outlined text field that starts with an icon. */
export function FieldBox({ leading, ...field }: FieldProps) {
  return <Field {...field} class={box} inputClass={inputClass} leading={<Leading>{leading}</Leading>} />
}

/** Reports an invalid email address when the field loses focus. This doesn't disable the page's buttons. */
export function EmailField() {
  const email = useSignal('')
  const message = useSignal<string | undefined>(undefined)
  return (
    <div
      class="relative"
      onFocusOut={() => {
        message.value = email.value ? validateEmail(email.value) : undefined
      }}
    >
      <FieldBox
        value={email}
        hint="E-mail"
        keyboard="email"
        leading={<EmailIcon />}
        message={message.value}
        // Placed in the gap below the field, so that the message doesn't move the next control, which the user may
        // be about to tap.
        messageClass="absolute px-20 text-12/13 text-error"
        onEdit={() => {
          message.value = undefined
        }}
      />
    </div>
  )
}

export function PasswordBox({ hint }: { hint: string }) {
  return (
    <PasswordField
      hint={hint}
      class={box}
      inputClass={inputClass}
      leading={
        <Leading>
          <PasswordIcon />
        </Leading>
      }
      eyeClass="text-secondary"
    />
  )
}

export function PrimaryButton({ children, onTap }: { children: string; onTap: () => void }) {
  return (
    <button
      type="button"
      class="ink h-(--control) w-full rounded-12 bg-primary text-center text-18 font-bold text-secondary/70"
      onClick={onTap}
    >
      {children}
    </button>
  )
}

const companies = [
  { name: 'Apple', picture: 'apple.png' },
  { name: 'Google', picture: 'google.png' },
  { name: 'Facebook', picture: 'fbcircle.png' },
]

interface OrContinueWithProps {
  /** Delay of the entrance animation in ms. The logos of the other sign-in services appear 100 ms later. */
  delay: number
  onChoose?: () => void
  class: string
}

export function OrContinueWith({ delay, onChoose, class: className }: OrContinueWithProps) {
  return (
    <>
      <ShowDown
        delay={delay}
        class={`flex items-center justify-center gap-10 text-14 text-secondary/40 ${className}`}
      >
        <Line />
        <span class="shrink-0">Or continue with</span>
        <Line />
      </ShowDown>
      <ShowDown delay={delay + 100} class="flex h-[14dvh] min-h-80 items-center justify-center gap-20">
        {companies.map(({ name, picture }) => {
          const logo = <RoundPicture name={picture} class="size-full" />
          const circle = 'size-[calc(var(--phone)*0.14)] rounded-full bg-secondary p-10'
          if (!onChoose)
            return (
              <span key={name} class={circle}>
                {logo}
              </span>
            )
          return (
            <button key={name} type="button" aria-label={name} class={`dims ${circle}`} onClick={onChoose}>
              {logo}
            </button>
          )
        })}
      </ShowDown>
    </>
  )
}

const Line = () => <span class="h-1 w-[calc(var(--phone)*0.25)] bg-secondary/40" />

/** A question, such as "Have an account?", and a link to the page for that case. */
export function LinkRow({ text, link, onTap }: { text: string; link: string; onTap: () => void }) {
  return (
    <p class="text-center text-14 whitespace-pre text-secondary/70">
      {text}
      <button type="button" class="ink -my-14 rounded-4 py-14 text-primary" onClick={onTap}>
        {link}
      </button>
    </p>
  )
}
