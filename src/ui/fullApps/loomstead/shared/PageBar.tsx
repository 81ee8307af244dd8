import type { ComponentChild } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
import { IconButton } from '@/toolkit/controls/IconButton'
import { AppBar } from '@/toolkit/controls/Screen'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import CloseIcon from '~icons/ic/round-close'
import type { Entrance } from './entrance'

interface PageBarProps {
  title: string
  leading?: ComponentChild
  actions?: ComponentChild
}

/** The app bar of the shop's pages, with a thin line below it. */
export function PageBar(props: PageBarProps) {
  return <AppBar centered {...props} class="border-b border-secondary/50 bg-background" />
}

/** A back button that slides in from above, for pages with an entrance animation. */
export function BackArrow({ entrance }: { entrance: Entrance }) {
  return (
    <SlideAnimation {...entrance.slide(1, 'fromTop')}>
      <BackButton class="text-heading" />
    </SlideAnimation>
  )
}

/** An app bar with nothing but a close button. */
export function CloseBar({ entrance }: { entrance: Entrance }) {
  const navigation = useNavigation()
  const close = (
    <SlideAnimation {...entrance.slide(1, 'fromTop')}>
      <IconButton label="Close" class="text-heading" onTap={() => navigation.pop()}>
        <CloseIcon />
      </IconButton>
    </SlideAnimation>
  )
  return <AppBar class="bg-background" leading={close} />
}
