import type { ComponentChildren } from 'preact'
import { IconButton } from '@/toolkit/controls/IconButton'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import CloseIcon from '~icons/ic/baseline-clear'
import { Icon } from '../shared/Icon'
import { MainButton } from '../shared/MainButton'
import { Picture } from '../shared/pictures'

interface PremiumPageProps {
  title: string
  /** The prices and buttons. On a phone in landscape, they are beside the benefits in `children`. */
  offer: ComponentChildren
  children: ComponentChildren
}

/** A page with white text on a night-time picture, and a close button. */
export function PremiumPage({ title, offer, children }: PremiumPageProps) {
  useStatusBar('light')
  const navigation = useNavigation()
  return (
    <main class="relative size-full border-x-0 bg-black text-16/20 text-white">
      <Picture name="premium" class="size-full" />
      <div class="scroll-y absolute inset-0 bg-black/20 px-column-[calc(100vw/18)] sideways:px-[8vw] pt-[max(calc(100dvh/18-12px),var(--top-inset))] pb-[calc(20px+var(--bottom-inset))]">
        <IconButton label="Close" class="-ms-12" onTap={() => navigation.pop()}>
          <CloseIcon />
        </IconButton>
        <h1 class="pt-[calc(100dvh/28-12px)] font-heading text-28/34">{title}</h1>
        <div class="sideways:flex sideways:gap-40 sideways:*:w-1/2">
          <div>{children}</div>
          <div>{offer}</div>
        </div>
      </div>
    </main>
  )
}

export function Benefits({ children }: { children: readonly string[] }) {
  return (
    <ul class="ps-[calc(100vw/36)]">
      {children.map((benefit) => (
        <li key={benefit} class="flex items-center gap-15 pt-[calc(100dvh/45)]">
          <Icon name="check.svg" class="size-22" />
          {benefit}
        </li>
      ))}
    </ul>
  )
}

/** A button without effect: nothing is bought. */
export function ContinueButton({ class: className }: { class: string }) {
  return (
    <MainButton class={`mx-auto w-[calc(100vw*7/9)] max-w-full rounded-24 text-19 uppercase ${className}`}>
      Continue
    </MainButton>
  )
}
