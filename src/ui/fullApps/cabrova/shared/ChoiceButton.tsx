import type { ComponentChildren } from 'preact'

interface ChoiceButtonProps {
  chosen: boolean
  onChoose: () => void
  /** An SVG of the taxi's, before the label. */
  icon?: string
  class?: string
  children: ComponentChildren
}

/** One of a row: pale yellow in a yellow line once chosen, white in a black line until then. */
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
