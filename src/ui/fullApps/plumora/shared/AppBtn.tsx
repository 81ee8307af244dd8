import { useComputed } from '@preact/signals'
import { Spinner } from '@/toolkit/controls/Spinner'
import { screenSize } from '@/toolkit/device/screen'
import { type AnimationControls, useAnimation } from '@/toolkit/motion/animation'
import { mix, part } from '@/toolkit/motion/curves'

/** Returns the controller of an `AppBtn`. `forward()` shrinks the button to a spinner, `reverse()` undoes that. */
export const useButtonController = () => useAnimation(2000)

/**
 * Returns the button's width in px. Early in the animation, it shrinks until only a spinner fits in. The full width is
 * 70 % of the screen's width, but on a tablet no more than on a large phone.
 */
const buttonWidth = (progress: number, screenWidth: number) =>
  mix(0.7 * Math.min(screenWidth, 480), 50, part(progress, 0, 0.15))

/** In px. A narrower button shows a spinner instead of its label. */
const MIN_LABEL_WIDTH = 75

interface AppBtnProps {
  title: string
  controller: AnimationControls
  onPressed: () => void
  /** Classes of the button, which set its height. */
  class?: string
}

/** The shop's main button: a pill that shrinks to a spinner when `controller` runs forward. */
export function AppBtn({ title, controller, onPressed, class: className = 'h-40' }: AppBtnProps) {
  const width = useComputed(() => buttonWidth(controller.progress.value, screenSize.value.width))
  const style = useComputed(() => `width:${width.value}px`)
  const showsLabel = useComputed(() => width.value > MIN_LABEL_WIDTH)
  return (
    <button
      type="button"
      aria-label={title}
      class="dims mx-auto flex min-h-44 items-center justify-center"
      onClick={onPressed}
    >
      <span
        class={`brand-gradient flex items-center justify-center overflow-hidden rounded-50 text-white ${className}`}
        style={style}
      >
        {showsLabel.value ? (
          <span class="title-large font-normal whitespace-nowrap">{title}</span>
        ) : (
          <Spinner class="size-32" />
        )}
      </span>
    </button>
  )
}
