import type { ReadonlySignal } from '@preact/signals'
import { useEffect, useRef } from 'preact/hooks'

interface LottieProps {
  /** URL of the Lottie file. */
  src: string
  class?: string
  /** The position to show, from 0 to 1. Without it, the animation plays by itself. */
  progress?: ReadonlySignal<number>
  loop?: boolean
  /** Called with the animation's duration in ms when it can be shown. */
  onReady?: (duration: number) => void
  label?: string
}

/** Shows an animation from a Lottie file. The Lottie library is loaded when the first animation is rendered. */
export function Lottie({ src, class: className, progress, loop = true, onReady, label }: LottieProps) {
  const element = useRef<HTMLDivElement>(null)
  useEffect(() => {
    let isCancelled = false
    let destroy = () => {}
    import('lottie-web/build/player/lottie_light').then(({ default: lottie }) => {
      if (isCancelled || !element.current) return
      const animation = lottie.loadAnimation({
        container: element.current,
        path: src,
        loop,
        autoplay: !progress,
      })
      let unsubscribe = () => {}
      animation.addEventListener('DOMLoaded', () => {
        if (progress)
          unsubscribe = progress.subscribe((position) =>
            animation.goToAndStop(position * (animation.totalFrames - 0.01), true),
          )
        onReady?.(animation.getDuration() * 1000)
      })
      destroy = () => {
        unsubscribe()
        animation.destroy()
      }
    })
    return () => {
      isCancelled = true
      destroy()
    }
  }, [src])
  return <div ref={element} class={className} role="img" aria-label={label} aria-hidden={!label} />
}
