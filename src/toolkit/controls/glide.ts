import { useController } from '@/toolkit/motion/controller'

/** A place, in px, that follows the finger and glides on by itself once let go. */
export function useGlide() {
  const run = useController(0)
  return { at: run.progress, hold: (place: number) => run.to(place, 0), to: run.to }
}
