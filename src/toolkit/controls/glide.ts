import { useAnimation } from '@/toolkit/motion/animation'

/** Returns a position `at`, in px or rows. `hold` moves it along with a finger, `to` animates it after the release. */
export function useGlide(first = 0) {
  const run = useAnimation(0, { value: first })
  return { at: run.progress, hold: (place: number) => run.to(place, 0), to: run.to }
}
