import { mix } from '@/toolkit/motion/curves'

/** Styles while a card is dragged: the bag grows and moves inwards, and the stack moves down to make room for it. */
export const dragStyles = {
  bag: (p: number) =>
    `transform:translate(calc(var(--forward)*${20 * p}px),${30 * p}px) scale(${mix(2, 4, p)})`,
  stack: (p: number) => `transform:translateY(${25 * p}dvh)`,
}
