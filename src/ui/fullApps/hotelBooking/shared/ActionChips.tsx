import { ChoiceChip } from '@/toolkit/controls/choices'
import StarIcon from '~icons/ic/baseline-star'

interface ActionChipsProps {
  labels: readonly string[]
  isSelected: (index: number) => boolean
  onPressed: (index: number) => void
  showStar?: boolean
  /** Of the row: how far it reaches beyond its place, to scroll from edge to edge. */
  class?: string
}

/** A row of chips that scrolls sideways. */
export const ActionChips = ({ labels, isSelected, onPressed, showStar, ...props }: ActionChipsProps) => (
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
