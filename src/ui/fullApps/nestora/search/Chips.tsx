import type { Signal } from '@preact/signals'

interface ChipsProps {
  label: string
  /** The selected option, or an empty string if none is selected. */
  chosen: Signal<string>
  options: readonly string[]
  /** The only option that a second tap deselects. The others stay selected. */
  deselectable?: string
}

const counts = ['1', '2', '3', '4', '+5']

/** A row of options, of which at most one is selected. */
function Chips({
  label,
  chosen,
  options,
  deselectable,
  class: className,
  chipClass,
}: ChipsProps & { class: string; chipClass: string }) {
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset can't be laid out as freely
    <div class={`flex flex-wrap ${className}`} role="group" aria-label={label}>
      {options.map((option) => (
        <button
          key={option}
          type="button"
          aria-pressed={chosen.value === option}
          class={`ink rounded-10 bg-secondary text-center font-semibold transition-colors duration-150 aria-pressed:bg-primary aria-pressed:text-white ${chipClass}`}
          onClick={() => {
            chosen.value = option === deselectable && chosen.value === option ? '' : option
          }}
        >
          {option}
        </button>
      ))}
    </div>
  )
}

export function CountChips(props: Omit<ChipsProps, 'options'>) {
  return <Chips {...props} options={counts} class="justify-around" chipClass="size-50 text-14" />
}

export function LabelChips(props: ChipsProps) {
  return <Chips {...props} class="gap-15" chipClass="h-45 min-w-80 px-18 text-12" />
}
