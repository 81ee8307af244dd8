import type { ComponentChildren } from 'preact'
import { Screen } from '@/toolkit/controls/Screen'
import { SalonAppBar } from './SalonAppBar'

interface WaveScreenProps {
  title: string
  /** Room at the sides and below, and how the content is laid out. */
  class: string
  children: ComponentChildren
}

/** A page that scrolls away under the plum wave. */
export function WaveScreen({ title, class: className, children }: WaveScreenProps) {
  return (
    <Screen appBar={<SalonAppBar title={title} />} behindBars>
      <div class={`scroll-y size-full scroll-pt-(--bar) pt-[calc(var(--bar)+5px)] ${className}`}>
        {children}
      </div>
    </Screen>
  )
}
