import type { ComponentChild, ComponentChildren } from 'preact'
import { Field, type FieldProps } from '@/toolkit/controls/Field'
import { Screen } from '@/toolkit/controls/Screen'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import CallIcon from '~icons/ic/outline-call'
import MailIcon from '~icons/ic/outline-email'
import PersonIcon from '~icons/ic/outline-person'
import { RoundBackButton } from '../shared/Page'
import { pictureFiles } from '../shared/pictures'

interface FormFrameProps {
  /** Name of the drawing in the yellow header. */
  image: 'login' | 'forgot_password' | 'new_pass'
  showBackBtn?: boolean
  /** Classes of the yellow header. */
  titleClass?: string
  children: ComponentChildren
}

/**
 * A page with a drawing in a yellow header, and a form on a white sheet below it or, on a phone in landscape, beside
 * it. Nothing that is typed into the form is checked, stored or sent.
 */
export function FormFrame({ image, showBackBtn = true, titleClass, children }: FormFrameProps) {
  return (
    <Screen
      class="bg-primary sideways:flex-row"
      appBar={<AppbarImageDesign image={image} showBackBtn={showBackBtn} class={titleClass} />}
    >
      <main
        class="corner scroll-y beside edge-to-edge safe-sides border-s-0 sideways:ms-0 h-full bg-white pt-[7dvh] sideways:pt-12 pb-[calc(20px+var(--bottom-inset))]"
        data-preload={pictureFiles('rider')}
      >
        {children}
      </main>
    </Screen>
  )
}

interface AppbarImageDesignProps {
  image: string
  showBackBtn: boolean
  class?: string
}

function AppbarImageDesign({ image, showBackBtn, class: className = 'h-[24dvh]' }: AppbarImageDesignProps) {
  useStatusBar('dark', '--primary')
  return (
    <header
      class={`relative pt-[5dvh] sideways:h-full sideways:w-[calc(0.44*var(--safe-width))] sideways:px-[6vw] sideways:py-[20dvh] ${className}`}
    >
      <img src={`assets/images/fullApps/cabrova/${image}.svg`} alt="" class="size-full object-contain" />
      {showBackBtn && <RoundBackButton class="absolute start-[calc(6vw-9px)] top-[calc(7dvh-9px)]" />}
    </header>
  )
}

interface FormTitleProps {
  title: string
  children: ComponentChildren
}

export function FormTitle({ title, children }: FormTitleProps) {
  return (
    <div class="px-[8vw] text-center">
      <h1 class="text-24/32 font-bold text-on-primary">{title}</h1>
      <p class="pt-4 text-15 text-balance text-[#a2a2a2]">{children}</p>
    </div>
  )
}

const fieldIcons: Record<string, ComponentChild> = {
  email: <MailIcon class="text-24 text-on-primary/70" />,
  name: <PersonIcon class="text-24 text-on-primary/70" />,
  tel: <CallIcon class="text-24 text-on-primary/70" />,
}

interface FormFieldProps extends Pick<FieldProps, 'hint' | 'type' | 'passwordChar' | 'trailing'> {
  icon: ComponentChild
}

/** A text field with an icon. Its text isn't used. */
function FormField({ icon, ...field }: FormFieldProps) {
  return (
    <div class="mx-(--side)">
      <Field
        {...field}
        leading={<span class="flex w-32 shrink-0">{icon}</span>}
        class="h-48 border-b border-[#707070] focus-within:border-on-primary"
        inputClass="text-16 caret-[#a2a2a2] placeholder:text-[#767676]"
      />
    </div>
  )
}

export function EmailField() {
  return <FormField type="email" hint="rowan@example.com" icon={fieldIcons.email} />
}

export function NameField() {
  return <FormField hint="Enter Name" icon={fieldIcons.name} />
}

export function PhoneField() {
  return <FormField hint="9876543210" icon={fieldIcons.tel} />
}

/** A password field. Its eye icon is only decoration and doesn't reveal the text. */
export function PasswordField({ hint = '●●●●●●●' }: { hint?: string }) {
  return (
    <FormField
      passwordChar="●"
      hint={hint}
      icon={<img src="assets/images/fullApps/cabrova/pass_icon.svg" alt="" class="size-24" />}
      trailing={<img src="assets/images/fullApps/cabrova/eye_icon.svg" alt="" class="size-22" />}
    />
  )
}
