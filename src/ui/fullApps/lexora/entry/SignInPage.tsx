import type { ComponentChildren } from 'preact'
import { Field, type FieldProps } from '@/toolkit/controls/Field'
import { PasswordField } from '@/toolkit/controls/password/PasswordField'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import { homePictures } from '../courses/courses'
import { GradientButton } from '../shared/GradientButton'
import { TitleBar } from '../shared/TitleBar'

interface SignInPageProps {
  title: string
  subtitle: string
  children: ComponentChildren
  /** Shown below the fields or, on a phone in landscape, beside them. */
  footer: ComponentChildren
  /** Class that aligns the form vertically if it is shorter than the page. By default, the form is centred. */
  class?: string
}

/** The layout of the sign-in and sign-up pages. */
export function SignInPage({
  title,
  subtitle,
  children,
  footer,
  class: className = 'justify-center',
}: SignInPageProps) {
  return (
    <main class="flex size-full flex-col" data-preload={homePictures}>
      <TitleBar title={title} />
      <div class="scroll-y min-h-0 grow">
        <div
          class={`flex min-h-full flex-col px-column-20 pb-[calc(20px+var(--bottom-inset))] sideways:flex-row sideways:items-center sideways:gap-40 sideways:px-50 ${className}`}
        >
          <div class="sideways:w-1/2">
            <p class="pt-25 pb-35 text-center font-nunito text-24/32 text-on-surface sideways:pt-0 sideways:pb-15 sideways:text-18/24">
              {subtitle}
            </p>
            {children}
          </div>
          <div class="flex flex-col sideways:w-1/2">{footer}</div>
        </div>
      </div>
    </main>
  )
}

export function InputBox({ children }: { children: ComponentChildren }) {
  return <div class="card shrink-0 overflow-hidden">{children}</div>
}

const row = {
  class: 'h-61 ps-10',
  inputClass: 'h-full text-20 text-black placeholder:font-bold placeholder:text-on-surface',
}

/** A text field that is a row of an `InputBox`. Its text isn't used. */
export function InputRow(field: FieldProps) {
  return <Field {...field} {...row} />
}

/** A password field. The button that reveals the password reads "SHOW" or "HIDE" instead of having an eye icon. */
export function PasswordRow() {
  return (
    <PasswordField
      hint="Password"
      passwordChar="*"
      {...row}
      eye={(hides) => <span class="text-18">{hides ? 'SHOW' : 'HIDE'}</span>}
      eyeClass="h-full w-auto rounded-none px-10 text-on-surface"
    />
  )
}

export function Continue({ onPress }: { onPress: () => void }) {
  return (
    <GradientButton class="h-65 w-full gap-65 ps-65" onPress={onPress}>
      CONTINUE
      <TintedIcon src="assets/images/fullApps/lexora/continue.svg" class="size-26 rtl:-scale-x-100" />
    </GradientButton>
  )
}

interface TextLinkProps {
  onTap?: () => void
  children: string
  class?: string
}

/** A button that looks like a line of text. Without `onTap`, it does nothing. */
export function TextLink({ onTap, children, class: className = 'text-18 text-primary' }: TextLinkProps) {
  return (
    <button
      type="button"
      class={`ink mx-auto min-h-40 rounded-8 px-16 text-center ${className}`}
      onClick={onTap}
    >
      {children}
    </button>
  )
}
