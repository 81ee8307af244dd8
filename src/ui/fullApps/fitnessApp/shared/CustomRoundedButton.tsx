import { useSignal } from '@preact/signals'

interface CustomRoundedButtonProps {
  title: string
  onTap?: () => void
  /** Pale, for the other way: "Back". */
  light?: boolean
  /** Its size. */
  class: string
  /** Of the box that is seen: corners, letters. */
  boxClass?: string
}

/** Shrinks under the first touch and stays so for as long as its page lives. */
export function CustomRoundedButton({
  title,
  onTap,
  light = false,
  boxClass = 'rounded-20 text-20',
  ...props
}: CustomRoundedButtonProps) {
  const isPressed = useSignal(false)
  const look = light ? 'bg-primary/10 text-primary' : 'bg-primary text-white [--ink-opacity:0.25]'
  return (
    // Its touch area keeps its size, so that a tap on the very edge counts as well.
    <button
      type="button"
      class={`min-h-44 shrink-0 ${props.class}`}
      onPointerDown={() => {
        isPressed.value = true
      }}
      onClick={onTap}
    >
      <span
        class={`ink flex size-full min-h-[inherit] items-center justify-center text-center transition-transform duration-10 ${isPressed.value ? 'scale-90' : ''} ${look} ${boxClass}`}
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

/** The two ways out at the foot of a page or a sheet. */
export function BackNextRow({ onBack, onNext, class: height, boxClass }: BackNextRowProps) {
  return (
    <div class="mx-auto flex w-(--form) justify-evenly pb-[calc(25px+var(--bottom-inset))] flat:pb-[calc(10px+var(--bottom-inset))]">
      <CustomRoundedButton
        title="Back"
        light
        onTap={onBack}
        class={`w-2/5 flat:max-h-48 ${height}`}
        boxClass={boxClass}
      />
      <CustomRoundedButton
        title="Next"
        onTap={onNext}
        class={`w-2/5 flat:max-h-48 ${height}`}
        boxClass={boxClass}
      />
    </div>
  )
}
