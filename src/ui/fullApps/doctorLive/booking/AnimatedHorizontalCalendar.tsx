import type { Signal } from '@preact/signals'
import { useEffect, useRef } from 'preact/hooks'
import { showDatePicker } from '@/toolkit/controls/DatePicker'
import { useController } from '@/toolkit/motion/controller'
import { fastOutSlowIn, mix } from '@/toolkit/motion/curves'
import { useNavigation } from '@/toolkit/pages/navigation'
import { addDays, dateText, sameDay } from '@/toolkit/texts/dates'
import { DoctorIcon } from '../DoctorIcon'

/** The week of the chosen day, from Sunday on, and a button for days further off. */
export function AnimatedHorizontalCalendar({ day }: { day: Signal<Date> }) {
  const strip = useRef<HTMLDivElement>(null)
  const scrollToEnd = useScrollToEnd(strip)
  const choose = (chosen: Date) => {
    day.value = chosen
    if (chosen.getDay() <= TUESDAY) scrollToEnd()
  }
  const sunday = addDays(day.value, -day.value.getDay())
  return (
    <div ref={strip} class="scroll-x -mx-[6vw] flex h-[max(13dvh,104px)] gap-8 px-[6vw] pt-8 pb-20">
      {[0, 1, 2, 3, 4, 5, 6].map((place) => {
        const date = addDays(sunday, place)
        return (
          <DayCell key={place} date={date} chosen={sameDay(date, day.value)} onTap={() => choose(date)} />
        )
      })}
      <PickerTile day={day.value} onPick={choose} />
    </div>
  )
}

const TUESDAY = 2

/** After a day at the start of the week, the strip shows what lies at its end. */
function useScrollToEnd(strip: { current: HTMLElement | null }) {
  const run = useController(1000)
  const from = useRef(0)
  useEffect(
    () =>
      run.progress.subscribe((progress) => {
        const area = strip.current
        if (!area || progress === 0) return
        const forward = getComputedStyle(area).direction === 'rtl' ? -1 : 1
        const end = forward * (area.scrollWidth - area.clientWidth)
        area.scrollLeft = mix(from.current, end, fastOutSlowIn(progress))
      }),
    [],
  )
  // A finger on the strip takes over.
  useEffect(() => {
    const area = strip.current
    area?.addEventListener('pointerdown', run.stop)
    return () => area?.removeEventListener('pointerdown', run.stop)
  }, [])
  return () => {
    from.current = strip.current?.scrollLeft ?? 0
    run.forward(0)
  }
}

const DayCell = ({ date, chosen, onTap }: { date: Date; chosen: boolean; onTap: () => void }) => (
  <button
    type="button"
    aria-label={dateText(date, 'EEEE, d MMMM')}
    aria-pressed={chosen}
    class={`ink flex w-[min(14vw-1px,72px)] shrink-0 flex-col items-center justify-center gap-2 rounded-8 border border-primary transition-colors ${chosen ? 'bg-primary text-white' : 'bg-white text-primary'}`}
    onClick={onTap}
  >
    <span class="text-12 font-semibold">{dateText(date, 'EEE')}</span>
    <span class="text-20 font-bold">{dateText(date, 'dd')}</span>
  </button>
)

/** Any day within thirty of today. */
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
      class="ink flex w-[min(14vw-1px,72px)] shrink-0 items-center justify-center rounded-8 bg-primary text-white"
      onClick={pick}
    >
      <DoctorIcon name="calender.svg" class="size-28" />
    </button>
  )
}
