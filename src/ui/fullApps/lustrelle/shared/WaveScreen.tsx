import type { ComponentChildren } from 'preact'
import { Screen } from '@/toolkit/controls/Screen'
import { SalonAppBar } from './SalonAppBar'

interface WaveScreenProps {
  title: string
  /** Classes of the content: its padding at the sides and at the bottom, and its layout. */
  class: string
  children: ComponentChildren
}

/** A page whose content scrolls out of view under a plum wave at the top. */
export function WaveScreen({ title, class: className, children }: WaveScreenProps) {
  return (
    <Screen appBar={<SalonAppBar title={title} />} behindBars>
      <div class={`scroll-y size-full scroll-pt-(--bar) pt-[calc(var(--bar)+5px)] ${className}`}>
        {children}
      </div>
    </Screen>
  )
}
