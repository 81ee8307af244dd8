import { useController } from '@/toolkit/motion/controller'

/** A place, in px or rows, that follows the finger and glides on by itself once let go. */
export function useGlide(first = 0) {
  const run = useController(0, { value: first })
  return { at: run.progress, hold: (place: number) => run.to(place, 0), to: run.to }
}
