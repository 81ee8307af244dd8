import { useComputed } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useEffect } from 'preact/hooks'
import { type AnimationControls, useAnimation } from '@/toolkit/motion/animation'
import { decelerate } from '@/toolkit/motion/curves'
import { Entrance } from '@/toolkit/motion/Entrance'
import { SlideAnimation as Slide, type SlideDirection } from '@/toolkit/motion/SlideAnimation'

interface SlideAnimationProps {
  slideDirection: SlideDirection
  /** Shared by all elements that slide in together. */
  animationController: AnimationControls
  class?: string
  children: ComponentChildren
}

/** Slides its children in during the second half of the controller's animation. */
export function SlideAnimation(props: SlideAnimationProps) {
  return <Slide position={10} itemCount={20} {...props} />
}

/** Fades in a list while it rises by 32 px. By default, `Entrance` would raise it by a third of its whole height. */
const riseOfRows = (p: number) => `opacity:${p};transform:translateY(${32 * (1 - decelerate(p))}px)`

/** Fades in all rows of a list together, once. Rows added later, such as by a search, aren't animated. */
export function RowsEntrance({ delay, children }: { delay: number; children: ComponentChildren }) {
  return (
    <Entrance delay={delay} moves={riseOfRows}>
      {children}
    </Entrance>
  )
}

/** Returns a controller for `Turning` that starts when the component is mounted. */
export function useTurn(duration: number) {
  const turn = useAnimation(duration)
  useEffect(() => {
    turn.forward()
  }, [])
  return turn
}

interface TurningProps {
  controller: AnimationControls
  turns?: number
  children: ComponentChildren
}

/** Rotates its children, usually an icon, while the controller runs. */
export function Turning({ controller, turns = 1, children }: TurningProps) {
  const style = useComputed(() => `transform:rotate(${turns * controller.progress.value}turn)`)
  return (
    <span class="flex" style={style}>
      {children}
    </span>
  )
}
