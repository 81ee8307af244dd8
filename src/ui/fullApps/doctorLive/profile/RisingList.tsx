import type { ComponentChildren } from 'preact'
import { Screen } from '@/toolkit/controls/Screen'
import { useAnimation } from '@/toolkit/motion/animation'
import { Entrance } from '@/toolkit/motion/Entrance'
import { AppBar } from '../shared/DoctorDesignConfig'
import { SlideAnimation } from '../shared/motion'

/** A page whose rows rise and fade in together. */
export function RisingList({ title, children }: { title: string; children: ComponentChildren }) {
  const slide = useAnimation(500)
  return (
    <Screen appBar={<AppBar title={title} />}>
      <div class="scroll-y size-full px-[6vw] pb-20">
        <Entrance delay={100}>
          <SlideAnimation slideDirection="fromBottom" animationController={slide}>
            {children}
          </SlideAnimation>
        </Entrance>
      </div>
    </Screen>
  )
}
