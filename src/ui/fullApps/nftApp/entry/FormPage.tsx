import type { ComponentChildren } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import CloseIcon from '~icons/ic/baseline-close'
import { RoundButton } from '../shared/buttons'
import { getImagePath } from '../shared/images'

interface FormPageProps {
  /** Shown above the title. */
  head: ComponentChildren
  title: string
  text: string
  children: ComponentChildren
}

/** A page with a title and a form below it. On a phone in landscape, the form is beside the title. */
export function FormPage({ head, title, text, children }: FormPageProps) {
  useStatusBar('dark', '--background')
  return (
    <main class="scroll-y size-full pt-[calc(var(--top-inset)+10px)] pb-[calc(20px+var(--bottom-inset))] sideways:grid sideways:grid-cols-2 sideways:[--side:30px]">
      <div>
        <div class="flex min-h-40 px-(--side)">{head}</div>
        <Headline title={title} text={text} />
      </div>
      <div>{children}</div>
    </main>
  )
}

export function Headline({ title, text }: { title: string; text: string }) {
  return (
    <div class="shrink-0 px-(--side) pt-[5dvh]">
      <h1 class="text-26/32 font-bold">{title}</h1>
      <p class="pt-[1dvh] text-16/21 text-pretty">{text}</p>
    </div>
  )
}

/** A button that goes back to the sign-in page, closing all pages opened from there. */
export function CloseButton() {
  const navigation = useNavigation()
  return (
    <RoundButton label="Close" onTap={() => navigation.popUntil('loginPage')}>
      <CloseIcon />
    </RoundButton>
  )
}

export function SocialRow() {
  return (
    <div class="mt-[6dvh] flex justify-center gap-20">
      {['google.png', 'fbcircle.png', 'apple.png'].map((picture) => (
        <span key={picture} class="size-[7dvh] min-h-48 min-w-48 rounded-full bg-on-background p-5">
          <img src={getImagePath(picture)} alt="" class="size-full" />
        </span>
      ))}
    </div>
  )
}
