import { mix } from '@/toolkit/motion/curves'

/** A card has been lifted: the bag swells and moves in, and the stack makes room for it. */
export const lifted = {
  bag: (p: number) =>
    `transform:translate(calc(var(--forward)*${20 * p}px),${30 * p}px) scale(${mix(2, 4, p)})`,
  stack: (p: number) => `transform:translateY(${25 * p}dvh)`,
}
