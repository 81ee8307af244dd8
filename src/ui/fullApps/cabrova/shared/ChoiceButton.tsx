import type { ComponentChildren } from 'preact'

interface ChoiceButtonProps {
  chosen: boolean
  onChoose: () => void
  /** File name of one of the demo's SVG icons, shown before the label. */
  icon?: string
  class?: string
  children: ComponentChildren
}

/** One of several options in a row: pale yellow with a yellow border if selected, otherwise white with a black one. */
export function ChoiceButton({ chosen, onChoose, icon, class: className = '', children }: ChoiceButtonProps) {
  return (
    <button
      type="button"
      aria-pressed={chosen}
      class={`ink flex h-40 shrink-0 items-center justify-center gap-8 rounded-8 border border-black/70 bg-white px-14 text-14 font-medium text-on-primary transition-colors aria-pressed:border-primary aria-pressed:bg-[#fcf8e5] ${className}`}
      onClick={onChoose}
    >
      {icon && <img src={`assets/images/fullApps/cabrova/${icon}`} alt="" class="size-18" />}
      {children}
    </button>
  )
}
