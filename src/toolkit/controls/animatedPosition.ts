import { useAnimation } from '@/toolkit/motion/animation'

/** Returns a `position` in any unit. Call `setPosition` while the user drags, and `animateTo` after the release. */
export function useAnimatedPosition(initial = 0) {
  const animation = useAnimation(0, { value: initial })
  return {
    position: animation.progress,
    setPosition: (position: number) => animation.to(position, 0),
    animateTo: animation.to,
  }
}
