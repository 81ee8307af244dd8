import type { ComponentChildren } from 'preact'
import { required } from '@/toolkit/controls/Field'
import { type Form, useForm } from '@/toolkit/controls/form'
import { type AnimationControls, useAnimation } from '@/toolkit/motion/animation'
import { Entrance } from '@/toolkit/motion/Entrance'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import TickIcon from '~icons/ic/round-check'
import { DoctorHomeScreen } from '../home/DoctorHomeScreen'
import { Button, FieldLabel } from '../shared/DoctorDesignConfig'
import { Logo } from '../shared/Logo'
import { SlideAnimation } from '../shared/motion'
import { PasswordFieldWithBoxShadow, TextFieldWithBoxShadow } from '../shared/TextFieldWithBoxShadow'

interface SignFormProps {
  title: string
  /** The error message for an empty password. */
  passwordMessage: string
  action: string
  onSubmit: () => void
  /** Duration of the slide animation in ms. The Facebook and Google buttons slide in during its second half. */
  slideDuration: number
  /** Placed below the main button, above the buttons for Facebook and Google. */
  link?: ComponentChildren
  /** The link from the sign-in page to the sign-up page, or vice versa. */
  children: ComponentChildren
}

/**
 * The form of both the sign-in and the sign-up page. Both fields are required, but any text is accepted. On a phone in
 * landscape, the fields are placed beside the rest of the page.
 */
export function SignForm({
  title,
  action,
  onSubmit,
  passwordMessage,
  link,
  children,
  ...props
}: SignFormProps) {
  useStatusBar('dark')
  const form = useForm()
  const slide = useAnimation(props.slideDuration)
  return (
    <main class="scroll-y size-full px-column-[6vw] pt-[max(12dvh,var(--top-inset))] pb-[calc(20px+var(--bottom-inset))] sideways:grid sideways:grid-cols-2 sideways:content-center-safe sideways:gap-x-40 sideways:px-[6vw] sideways:pt-(--top-inset) sideways:pb-(--bottom-inset) sideways:*:nth-2:row-span-2 sideways:*:nth-2:self-center">
      <div>
        <Entrance delay={100} class="flex justify-center">
          <Logo class="size-[20dvh]" />
        </Entrance>
        <Entrance delay={200} class="my-16">
          <h1 class="text-center text-22 font-bold">{title}</h1>
        </Entrance>
      </div>
      <div>
        <Credentials form={form} passwordMessage={passwordMessage} />
        <Entrance delay={450}>
          <RememberMe />
        </Entrance>
        <Entrance delay={500} class="mt-8">
          <Button onTap={() => form.validate() && onSubmit()}>{action}</Button>
        </Entrance>
      </div>
      <div>
        {link}
        <Entrance delay={550} class="my-12 text-center text-on-background">
          or continue with
        </Entrance>
        <Entrance delay={600}>
          <FbGoogleBtn controller={slide} />
        </Entrance>
        <Entrance delay={700} class="mt-12 flex items-center justify-center text-12 text-secondary">
          {children}
        </Entrance>
      </div>
    </main>
  )
}

function Credentials({ form, passwordMessage }: { form: Form; passwordMessage: string }) {
  return (
    <>
      <Entrance delay={300} class="flex flex-col gap-6">
        <FieldLabel>Email</FieldLabel>
        <TextFieldWithBoxShadow
          hint="Email"
          keyboard="email"
          check={required('Enter valid email')}
          form={form}
        />
      </Entrance>
      <Entrance delay={400} class="flex flex-col gap-6">
        <FieldLabel>Password</FieldLabel>
        <PasswordFieldWithBoxShadow hint="Password" check={required(passwordMessage)} form={form} />
      </Entrance>
    </>
  )
}

/** A checkbox without effect. Nothing is remembered, so its state is never read. */
export function RememberMe({ checked = true }: { checked?: boolean }) {
  return (
    <label class="flex h-40 w-fit cursor-pointer items-center gap-10">
      <span class="relative flex size-20 text-18 text-white">
        <input
          type="checkbox"
          defaultChecked={checked}
          class="peer absolute inset-0 appearance-none rounded-5 border border-primary transition-colors checked:bg-primary"
        />
        <TickIcon class="pointer-events-none relative m-auto scale-0 transition-transform peer-checked:scale-100" />
      </span>
      Remember me
    </label>
  )
}

/** Two buttons that open the home page directly, without a sign-in. */
function FbGoogleBtn({ controller }: { controller: AnimationControls }) {
  const navigation = useNavigation()
  const enter = () => navigation.replace(() => <DoctorHomeScreen />)
  return (
    <div class="flex gap-16">
      <SlideAnimation slideDirection="fromLeft" animationController={controller} class="grow basis-0">
        <ServiceButton name="Facebook" icon="fb.svg" onTap={enter} />
      </SlideAnimation>
      <SlideAnimation slideDirection="fromRight" animationController={controller} class="grow basis-0">
        <ServiceButton name="Google" icon="google.svg" onTap={enter} />
      </SlideAnimation>
    </div>
  )
}

const ServiceButton = ({ name, icon, onTap }: { name: string; icon: string; onTap: () => void }) => (
  <button
    type="button"
    class="ink flex h-60 w-full items-center justify-center gap-10 rounded-10 border border-grey/20 bg-white font-bold text-black"
    onClick={onTap}
  >
    <img src={`assets/images/fullApps/doctorapp/${icon}`} alt="" class="size-30" />
    {name}
  </button>
)

export function LinkButton({ onTap, children }: { onTap: () => void; children: ComponentChildren }) {
  return (
    <button type="button" class="ink rounded-8 px-10 py-12 text-14 font-bold text-primary" onClick={onTap}>
      {children}
    </button>
  )
}
