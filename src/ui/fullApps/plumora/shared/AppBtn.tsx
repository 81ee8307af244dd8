import { useComputed } from '@preact/signals'
import { ProgressRing } from '@/toolkit/controls/ProgressRing'
import { screenSize } from '@/toolkit/device/screen'
import { type Controller, useController } from '@/toolkit/motion/controller'
import { mix, part } from '@/toolkit/motion/curves'

/** Runs the squeeze of an `AppBtn`: forward to a spinner, in reverse back to the label. */
export const useButtonController = () => useController(2000)

/** The button's width: from most of the screen, or of a tablet's column, down to a circle early in the run. */
const squeeze = (progress: number, screenWidth: number) =>
  mix(0.7 * Math.min(screenWidth, 480), 50, part(progress, 0, 0.15))

/** Below this width the label gives way to the spinner. */
const LABEL_ROOM = 75

interface AppBtnProps {
  title: string
  controller: Controller
  onPressed: () => void
  /** Its height. */
  class?: string
}

/** The shop's main button: a pill that shrinks to a spinner while its controller runs. */
export function AppBtn({ title, controller, onPressed, class: className = 'h-40' }: AppBtnProps) {
  const width = useComputed(() => squeeze(controller.progress.value, screenSize.value.width))
  const style = useComputed(() => `width:${width.value}px`)
  const labelled = useComputed(() => width.value > LABEL_ROOM)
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
        {labelled.value ? (
          <span class="title-large font-normal whitespace-nowrap">{title}</span>
        ) : (
          <ProgressRing class="size-32" />
        )}
      </span>
    </button>
  )
}
