import { useSignal } from '@preact/signals'
import { useMemo } from 'preact/hooks'
import { addDays, formatDate } from '@/toolkit/texts/dates'

const DAYS = 500
/** How many more days are rendered when the user scrolls near the end. */
const DAYS_PER_STEP = 40
const DAY_WIDTH = 60

/** A row of days, starting with today. Selecting a day only highlights it. */
export function DateTimeline() {
  const today = useMemo(() => new Date(), [])
  const selectedDay = useSignal(0)
  const renderedDays = useSignal(DAYS_PER_STEP)
  const renderMore = ({ currentTarget: row }: { currentTarget: HTMLElement }) => {
    const end = Math.abs(row.scrollLeft) / DAY_WIDTH + DAYS_PER_STEP
    if (end > renderedDays.value) renderedDays.value = Math.min(DAYS, renderedDays.value + DAYS_PER_STEP)
  }
  return (
    <div class="scroll-x -mx-[5vw] flex px-[5vw]" onScroll={renderMore}>
      {Array.from({ length: renderedDays.value }, (_, index) => (
        <Day
          key={index}
          date={addDays(today, index)}
          isSelected={selectedDay.value === index}
          onTap={() => {
            selectedDay.value = index
          }}
        />
      ))}
    </div>
  )
}

const Day = ({ date, isSelected, onTap }: { date: Date; isSelected: boolean; onTap: () => void }) => (
  <button
    type="button"
    aria-pressed={isSelected}
    class="flex h-[clamp(84px,12dvh,110px)] w-60 shrink-0 flex-col items-center justify-evenly rounded-10 text-11 font-medium uppercase aria-pressed:bg-black aria-pressed:text-white"
    onClick={onTap}
  >
    <span>{formatDate(date, 'MMM')}</span>
    <span class="text-24/30">{formatDate(date, 'd')}</span>
    <span>{formatDate(date, 'EEE')}</span>
  </button>
)
