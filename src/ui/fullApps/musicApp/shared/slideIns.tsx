import type { ComponentChildren } from 'preact'
import { decelerate } from '@/toolkit/motion/curves'
import { Entrance } from '@/toolkit/motion/Entrance'

interface AnimationProps {
  /** Time in ms before the animation starts. */
  delay: number
  children: ComponentChildren
}

const slide = (axis: 'X' | 'Y', percent: number) => (p: number) =>
  `opacity:${p};transform:translate${axis}(${percent * (1 - decelerate(p))}%)`

const fromRight = slide('X', 35)
const fromAbove = slide('Y', -100)

export function AnimationFromRightSide(props: AnimationProps) {
  return <Entrance {...props} duration={500} moves={fromRight} />
}

/** Slides its content in from above, in spite of its name. */
export function AnimationFromBottomSide(props: AnimationProps) {
  return <Entrance {...props} duration={500} moves={fromAbove} />
}
