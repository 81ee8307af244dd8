import type { Signal } from '@preact/signals'

interface ChoiceButtonProps {
  /** The label of the selected button. */
  chosen: Signal<string>
  children: string
}

/** A button for one of several answers. The selected one has the brand's gradient. */
export function ChoiceButton({ chosen, children: label }: ChoiceButtonProps) {
  const isChosen = chosen.value === label
  return (
    <button
      type="button"
      aria-pressed={isChosen}
      class={`ink w-full rounded-10 py-15 sideways:py-10 text-center text-20/30 font-bold blushes ${isChosen ? 'warm text-white' : 'bg-white'}`}
      onClick={() => {
        chosen.value = label
      }}
    >
      {label}
    </button>
  )
}
