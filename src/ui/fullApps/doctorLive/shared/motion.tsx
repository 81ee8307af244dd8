import { useComputed } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useEffect } from 'preact/hooks'
import { type Controller, useController } from '@/toolkit/motion/controller'
import { decelerate } from '@/toolkit/motion/curves'
import { Entrance } from '@/toolkit/motion/Entrance'
import { SlideAnimation as Slide, type SlideDirection } from '@/toolkit/motion/SlideAnimation'

interface SlideAnimationProps {
  slideDirection: SlideDirection
  /** Shared by all that comes in together. */
  animationController: Controller
  class?: string
  children: ComponentChildren
}

/** Comes in during the second half of its controller's run. */
export function SlideAnimation(props: SlideAnimationProps) {
  return <Slide position={10} itemCount={20} {...props} />
}

/** Up by a third of one row. The usual entrance would take a third of the whole list. */
const riseOfRows = (p: number) => `opacity:${p};transform:translateY(${32 * (1 - decelerate(p))}px)`

/** Lets all rows of a list in together, once. Those that a search or a switch brings later are simply there. */
export function RowsEntrance({ delay, children }: { delay: number; children: ComponentChildren }) {
  return (
    <Entrance delay={delay} moves={riseOfRows}>
      {children}
    </Entrance>
  )
}

/** Runs once, as the page opens; `Turning` goes round with it. */
export function useTurn(duration: number) {
  const turn = useController(duration)
  useEffect(() => {
    turn.forward()
  }, [])
  return turn
}

interface TurningProps {
  controller: Controller
  turns?: number
  children: ComponentChildren
}

/** Turns its icon round while the controller runs. */
export function Turning({ controller, turns = 1, children }: TurningProps) {
  const style = useComputed(() => `transform:rotate(${turns * controller.progress.value}turn)`)
  return (
    <span class="flex" style={style}>
      {children}
    </span>
  )
}
