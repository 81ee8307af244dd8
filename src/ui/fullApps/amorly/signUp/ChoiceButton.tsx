import type { Signal } from '@preact/signals'

interface ChoiceButtonProps {
  /** The label of the one chosen. */
  chosen: Signal<string>
  children: string
}

/** One of several answers; the chosen one wears the brand's colours. */
export function ChoiceButton({ chosen, children: label }: ChoiceButtonProps) {
  const isChosen = chosen.value === label
  return (
    <button
      type="button"
      aria-pressed={isChosen}
      class={`ink w-full rounded-10 py-15 flat:py-10 text-center text-20/30 font-bold blushes ${isChosen ? 'warm text-white' : 'bg-white'}`}
      onClick={() => {
        chosen.value = label
      }}
    >
      {label}
    </button>
  )
}
