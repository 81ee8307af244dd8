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

/** The bar of the shop's pages: a thin line divides it from them. */
export function PageBar(props: PageBarProps) {
  return <AppBar centered {...props} class="border-b border-secondary/50 bg-background" />
}

/** Comes in from above where its page builds itself up. */
export function BackArrow({ entrance }: { entrance: Entrance }) {
  return (
    <SlideAnimation {...entrance.slide(1, 'fromTop')}>
      <BackButton class="text-heading" />
    </SlideAnimation>
  )
}

/** A bar with nothing but a cross. */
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
