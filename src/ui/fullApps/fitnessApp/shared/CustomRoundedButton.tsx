import { useSignal } from '@preact/signals'

interface CustomRoundedButtonProps {
  title: string
  onTap?: () => void
  /** Whether the button has a light background, for secondary actions such as "Back". */
  light?: boolean
  /** Classes of the button: its size and margins. */
  class: string
  /** Classes of the coloured box inside the button: its corners and font size. */
  boxClass?: string
}

/** A button that shrinks when it is first pressed, and stays small until its page is closed. */
export function CustomRoundedButton({
  title,
  onTap,
  light = false,
  boxClass = 'rounded-20 text-20',
  ...props
}: CustomRoundedButtonProps) {
  const isPressed = useSignal(false)
  const colorClass = light ? 'bg-primary/10 text-primary' : 'bg-primary text-white [--ink-opacity:0.25]'
  return (
    // Only the box inside shrinks. The button keeps its size, so that a tap on its very edge still counts.
    <button
      type="button"
      class={`min-h-44 shrink-0 ${props.class}`}
      onPointerDown={() => {
        isPressed.value = true
      }}
      onClick={onTap}
    >
      <span
        class={`ink flex size-full min-h-[inherit] items-center justify-center text-center transition-transform duration-10 ${isPressed.value ? 'scale-90' : ''} ${colorClass} ${boxClass}`}
      >
        {title}
      </span>
    </button>
  )
}

interface BackNextRowProps {
  onBack: () => void
  onNext: () => void
  /** Height of the buttons. */
  class: string
  boxClass?: string
}

/** The buttons "Back" and "Next" at the bottom of a page or a sheet. */
export function BackNextRow({ onBack, onNext, class: height, boxClass }: BackNextRowProps) {
  return (
    <div class="mx-auto flex w-(--form) justify-evenly pb-[calc(25px+var(--bottom-inset))] sideways:pb-[calc(10px+var(--bottom-inset))]">
      <CustomRoundedButton
        title="Back"
        light
        onTap={onBack}
        class={`w-2/5 sideways:max-h-48 ${height}`}
        boxClass={boxClass}
      />
      <CustomRoundedButton
        title="Next"
        onTap={onNext}
        class={`w-2/5 sideways:max-h-48 ${height}`}
        boxClass={boxClass}
      />
    </div>
  )
}
