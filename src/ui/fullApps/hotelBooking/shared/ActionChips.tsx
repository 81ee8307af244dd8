import type { Signal } from '@preact/signals'
import { ChoiceChip } from '@/toolkit/controls/choices'
import StarIcon from '~icons/ic/baseline-star'

interface ChipRowProps {
  labels: readonly string[]
  isSelected: (index: number) => boolean
  onPressed: (index: number) => void
  showStar?: boolean
  /** Classes of the row. A negative margin and an equal padding let it scroll across the full width of the page. */
  class?: string
}

interface ActionChipsProps extends Pick<ChipRowProps, 'labels' | 'class'> {
  /** Index of the selected chip. */
  chosen: Signal<number>
}

/** A row of chips, one of which is selected. */
export function ActionChips({ chosen, ...row }: ActionChipsProps) {
  return (
    <ChipRow
      {...row}
      isSelected={(index) => index === chosen.value}
      onPressed={(index) => {
        chosen.value = index
      }}
    />
  )
}

/** A row of chips that scrolls horizontally. */
export function ChipRow({ labels, isSelected, onPressed, showStar, ...props }: ChipRowProps) {
  return (
    <div class={`scroll-x flex gap-10 ${props.class ?? '-mx-(--side) px-(--side)'}`}>
      {labels.map((label, index) => (
        <ChoiceChip
          key={index}
          chosen={isSelected(index)}
          onChoose={() => onPressed(index)}
          class="flex h-35 shrink-0 items-center gap-5 border-2 border-primary px-15 font-bold text-on-secondary transition-colors aria-pressed:bg-primary aria-pressed:text-white"
        >
          {showStar && <StarIcon class="text-20" />}
          {label}
        </ChoiceChip>
      ))}
    </div>
  )
}
