import type { Signal } from '@preact/signals'
import { useEffect, useLayoutEffect, useRef } from 'preact/hooks'
import { indexInWeek } from '@/toolkit/controls/calendarDays'
import { showDatePicker } from '@/toolkit/controls/DatePicker'
import { useAnimation } from '@/toolkit/motion/animation'
import { fastOutSlowIn, mix } from '@/toolkit/motion/curves'
import { useNavigation } from '@/toolkit/pages/navigation'
import { addDays, formatDate, sameDay } from '@/toolkit/texts/dates'
import { directionSign } from '@/toolkit/touch/direction'
import { DoctorIcon } from '../shared/DoctorIcon'

/** Shows the week of the selected day, followed by a button that opens a date picker for other days. */
export function AnimatedHorizontalCalendar({ day }: { day: Signal<Date> }) {
  const strip = useRef<HTMLDivElement>(null)
  useDayInView(strip, day.value)
  const choose = (chosen: Date) => {
    day.value = chosen
  }
  return (
    <div ref={strip} class="scroll-x -mx-[6vw] flex h-[max(13dvh,104px)] gap-8 px-[6vw] pt-8 pb-20">
      {[0, 1, 2, 3, 4, 5, 6].map((index) => {
        const date = addDays(day.value, index - indexInWeek(day.value))
        return (
          <DayCell key={index} date={date} chosen={sameDay(date, day.value)} onTap={() => choose(date)} />
        )
      })}
      <PickerTile day={day.value} onPick={choose} />
    </div>
  )
}

/**
 * Space to leave between the selected day and the screen's edge, in px. It is wide enough to show part of the
 * neighbouring day, as a hint that the strip can be scrolled.
 */
const MARGIN = 30

/**
 * Scrolls the selected day into view. When the user selects one of the first three days of the week, that day moves
 * towards the leading edge, so that as many of the following days as possible are visible.
 */
function useDayInView(strip: { current: HTMLElement | null }, day: Date) {
  const animation = useAnimation(1000)
  const scrollRange = useRef({ from: 0, to: 0 })
  useEffect(
    () =>
      animation.progress.subscribe((progress) => {
        const { from, to } = scrollRange.current
        if (strip.current && progress > 0) strip.current.scrollLeft = mix(from, to, fastOutSlowIn(progress))
      }),
    [],
  )
  // Stop the scroll animation when the user touches the strip.
  useEffect(() => {
    const area = strip.current
    area?.addEventListener('pointerdown', animation.stop)
    return () => area?.removeEventListener('pointerdown', animation.stop)
  }, [])
  const isInitialized = useRef(false)
  useLayoutEffect(() => {
    const area = strip.current
    const cell = area?.querySelector('[aria-pressed=true]')
    if (!area || !cell) return
    const sign = directionSign(area)
    const [areaRect, cellRect] = [area.getBoundingClientRect(), cell.getBoundingClientRect()]
    const scrollPosition = sign * area.scrollLeft
    const cellOffset = sign > 0 ? cellRect.left - areaRect.left : areaRect.right - cellRect.right
    const maxPosition = Math.min(area.scrollWidth - area.clientWidth, scrollPosition + cellOffset - MARGIN)
    const minPosition = scrollPosition + cellOffset + cellRect.width + MARGIN - area.clientWidth
    const scrollsToEnd = isInitialized.current && indexInWeek(day) < 3
    const to =
      sign *
      (scrollsToEnd ? maxPosition : Math.max(0, Math.min(maxPosition, Math.max(minPosition, scrollPosition))))
    scrollRange.current = { from: area.scrollLeft, to }
    if (!isInitialized.current) area.scrollLeft = to
    else if (to !== area.scrollLeft) animation.forward(0)
    isInitialized.current = true
  }, [day])
}

const DayCell = ({ date, chosen, onTap }: { date: Date; chosen: boolean; onTap: () => void }) => (
  <button
    type="button"
    aria-label={formatDate(date, 'EEEE, d MMMM')}
    aria-pressed={chosen}
    class={`ink flex w-[min(14vw-5px,72px)] shrink-0 flex-col items-center justify-center gap-2 rounded-8 border border-primary transition-colors ${chosen ? 'bg-primary text-white' : 'bg-white text-primary'}`}
    onClick={onTap}
  >
    <span class="text-12 font-semibold">{formatDate(date, 'EEE')}</span>
    <span class="text-20 font-bold">{formatDate(date, 'dd')}</span>
  </button>
)

/** A button that opens a date picker for the 30 days before and after today. */
function PickerTile({ day, onPick }: { day: Date; onPick: (day: Date) => void }) {
  const navigation = useNavigation()
  const pick = async () => {
    const today = new Date()
    const picked = await showDatePicker(navigation, {
      initial: day,
      first: addDays(today, -30),
      last: addDays(today, 30),
    })
    if (picked) onPick(picked)
  }
  return (
    <button
      type="button"
      aria-label="Another day"
      class="ink flex w-[min(14vw-5px,72px)] shrink-0 items-center justify-center rounded-8 bg-primary text-white"
      onClick={pick}
    >
      <DoctorIcon name="calender.svg" class="size-28" />
    </button>
  )
}
