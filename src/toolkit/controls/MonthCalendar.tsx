import { type ReadonlySignal, useComputed, useSignal } from '@preact/signals'
import { useLayoutEffect, useMemo, useRef } from 'preact/hooks'
import type { Curve } from '@/toolkit/motion/curves'
import { dayOf, firstOfMonth, formatDate, monthOf, sameDay } from '@/toolkit/texts/dates'
import { directionSign } from '@/toolkit/touch/direction'
import OpenIcon from '~icons/ic/round-arrow-drop-down'
import BackIcon from '~icons/ic/round-chevron-left'
import ForwardIcon from '~icons/ic/round-chevron-right'
import { calendarDays, type DayRange, dayByKey, dayInMonth, nearestDay } from './calendarDays'
import { IconButton } from './IconButton'
import { Pager, usePager } from './Pager'

interface MonthCalendarProps {
  /** The selected day or range. For a range: `onChoose={(day) => (stay.value = rangeWith(stay.value, day))}`. */
  chosen?: Date | DayRange
  onChoose: (day: Date) => void
  /** The range of selectable days, including `first` and `last`. */
  first?: Date
  last?: Date
  /** The first day of the week: 0 for Sunday, 1 for Monday. Defaults to the `WEEK_START` of all calendars. */
  weekStart?: 0 | 1
  /** Classes of the whole calendar. Its height is divided among the weeks. */
  class?: string
  titleClass?: string
  /**
   * Classes of each day's circle. `aria-pressed:` styles the selected day, or the first and the last one of a range,
   * `aria-[current=date]:` today, and `data-outside:` the days of other months.
   */
  dayClass?: string
  /** Classes of the band that joins the days of a range. */
  rangeClass?: string
}

export const EARLIEST = new Date(1900, 0, 1)
export const LATEST = new Date(2100, 11, 31)

/**
 * Shows a month to select days from. The user gets to other months by a swipe, by the arrows, or by the list of years
 * that a tap on the title opens.
 */
export function MonthCalendar(props: MonthCalendarProps) {
  const { chosen, weekStart, titleClass = 'text-16 font-medium' } = props
  const first = dayOf(props.first ?? EARLIEST)
  const last = dayOf(props.last ?? LATEST)
  const range: DayRange = chosen instanceof Date ? { from: chosen } : (chosen ?? {})
  const clamp = (day: Date) => nearestDay(day, first, last)
  const pager = useMonths(monthOf(clamp(range.from ?? new Date())), monthOf(first), monthOf(last))
  const shownMonth = useComputed(() => Math.round(pager.position.value))
  const isYearListOpen = useSignal(false)
  const area = useRef<HTMLDivElement>(null)

  /**
   * Focuses a day and turns to its month. Does nothing if that month isn't rendered yet: the user may press keys faster
   * than the months change.
   */
  const goTo = (day: Date) => {
    const button = area.current?.querySelector<HTMLElement>(`[data-day="${day.getTime()}"]`)
    if (!button) return
    if (monthOf(day) !== shownMonth.peek()) pager.go(monthOf(day))
    button.focus({ preventScroll: true })
  }
  const moveFocus = (event: KeyboardEvent) => {
    const button = (event.target as Element).closest<HTMLElement>('[data-day]')
    if (!button) return
    const next = dayByKey(event.key, new Date(Number(button.dataset.day)), directionSign(button))
    if (!next) return
    event.preventDefault()
    goTo(clamp(next))
  }
  const choose = (day: Date) => {
    goTo(day)
    props.onChoose(day)
  }
  return (
    <div class={`flex flex-col ${props.class ?? 'h-336'}`}>
      <div class="flex shrink-0 items-center">
        <IconButton
          label="Previous month"
          disabled={shownMonth.value <= monthOf(first)}
          onTap={() => pager.turn(-1)}
        >
          <BackIcon class="rtl:-scale-x-100" />
        </IconButton>
        <button
          type="button"
          aria-expanded={isYearListOpen.value}
          class={`ink flex h-40 grow items-center justify-center whitespace-nowrap rounded-20 ps-20 ${titleClass}`}
          onClick={() => (isYearListOpen.value = !isYearListOpen.value)}
        >
          {formatDate(firstOfMonth(shownMonth.value), 'MMMM yyyy')}
          <OpenIcon class={`text-20 transition ${isYearListOpen.value ? 'rotate-180' : ''}`} />
        </button>
        <IconButton
          label="Next month"
          disabled={shownMonth.value >= monthOf(last)}
          onTap={() => pager.turn(1)}
        >
          <ForwardIcon class="rtl:-scale-x-100" />
        </IconButton>
      </div>
      {isYearListOpen.value ? (
        <Years
          from={first.getFullYear()}
          to={last.getFullYear()}
          chosen={Math.floor(shownMonth.value / 12)}
          onChoose={(year) => {
            pager.jump(year * 12 + (shownMonth.peek() % 12))
            isYearListOpen.value = false
            // Move the selected day to that year, too.
            if (chosen instanceof Date)
              props.onChoose(clamp(dayInMonth(year * 12 + chosen.getMonth(), chosen)))
          }}
        />
      ) : (
        <>
          <div class="grid shrink-0 grid-cols-7 text-center text-12 opacity-60" aria-hidden="true">
            {calendarDays(shownMonth.value, weekStart)
              .slice(0, 7)
              .map((day) => (
                <span key={day.getDay()}>{formatDate(day, 'EEE')}</span>
              ))}
          </div>
          {/* biome-ignore lint/a11y/noStaticElementInteractions: handles the keys pressed on the days inside */}
          <div ref={area} class="flex min-h-0 grow" onKeyDown={moveFocus}>
            <Pager pager={pager} class="grow overflow-clip" label="Month">
              {(pageIndex) => (
                <Month
                  {...props}
                  pageIndex={pageIndex}
                  position={pager.position}
                  range={range}
                  first={first}
                  last={last}
                  weekStart={weekStart}
                  onChoose={choose}
                />
              )}
            </Pager>
          </div>
        </>
      )}
    </div>
  )
}

/**
 * Returns a pager whose positions are months, as counted by `monthOf`, from `firstMonth` to `lastMonth`. It is endless:
 * its three pages are reused for all months.
 */
function useMonths(initialMonth: number, firstMonth: number, lastMonth: number) {
  const pager = usePager(3, { first: initialMonth, endless: true })
  return useMemo(() => {
    const clampMonth = (month: number) => Math.min(lastMonth, Math.max(firstMonth, month))
    return {
      ...pager,
      go: (month: number, duration?: number, curve?: Curve) => pager.go(clampMonth(month), duration, curve),
      /** Adds `months` to the month that the pager is still moving to, so that quick taps add up. */
      turn: (months: number) => pager.go(clampMonth(pager.target() + months)),
      jump: (month: number) => pager.jump(clampMonth(month)),
    }
  }, [firstMonth, lastMonth])
}

interface MonthProps extends Pick<MonthCalendarProps, 'dayClass' | 'rangeClass'> {
  /** From 0 to 2: the pager has three pages, whose months change while they are off screen. */
  pageIndex: number
  position: ReadonlySignal<number>
  range: DayRange
  first: Date
  last: Date
  weekStart?: number
  onChoose: (day: Date) => void
}

function Month({ pageIndex, position, range, first, last, weekStart, onChoose, ...props }: MonthProps) {
  const {
    dayClass = 'rounded-full aria-pressed:bg-primary aria-pressed:text-on-primary aria-[current=date]:inset-ring aria-[current=date]:inset-ring-primary disabled:text-current/25 enabled:not-aria-pressed:data-outside:text-current/45',
    rangeClass = 'bg-primary/15',
  } = props
  const month = useComputed(() => pageIndex + Math.round((position.value - pageIndex) / 3) * 3).value
  const isVisible = useComputed(() => Math.round(position.value) === month).value
  const today = dayOf(new Date())
  const { from, to = from } = range
  const isEnd = (day: Date) => [from, to].some((end) => end && sameDay(day, end))
  const days = calendarDays(month, weekStart)
  const daysOfMonth = days.filter((day) => monthOf(day) === month && day >= first && day <= last)
  /** The only day in the tab order, which gets the focus when the user tabs into the month. */
  const tabStop = daysOfMonth.find(isEnd) ?? daysOfMonth.find((day) => sameDay(day, today)) ?? daysOfMonth[0]
  return (
    <div class="grid size-full grid-cols-7 grid-rows-6">
      {days.map((day) => {
        const outside = monthOf(day) !== month
        return (
          <div key={day.getTime()} class="relative flex items-center justify-center">
            {from && to && day >= dayOf(from) && day <= to && !sameDay(from, to) && (
              <span
                class={`absolute inset-y-1/12 ${sameDay(day, from) ? 'start-1/2' : 'start-0'} ${sameDay(day, to) ? 'end-1/2' : 'end-0'} ${rangeClass}`}
              />
            )}
            <button
              type="button"
              // `before:` extends the touch area beyond the circle, to the whole cell.
              class={`z-1 aspect-square h-5/6 text-center before:absolute before:inset-0 ${dayClass}`}
              disabled={day < first || day > last}
              onClick={() => onChoose(day)}
              aria-pressed={isEnd(day)}
              aria-current={sameDay(day, today) ? 'date' : undefined}
              {...(outside
                ? { 'data-outside': true, 'aria-hidden': true, tabIndex: -1 }
                : {
                    'data-day': day.getTime(),
                    'aria-label': formatDate(day, 'EEEE, d MMMM yyyy'),
                    tabIndex: isVisible && day === tabStop ? 0 : -1,
                  })}
            >
              {day.getDate()}
            </button>
          </div>
        )
      })}
    </div>
  )
}

interface YearsProps {
  from: number
  to: number
  chosen: number
  onChoose: (year: number) => void
}

function Years({ from, to, chosen, onChoose }: YearsProps) {
  const list = useRef<HTMLDivElement>(null)
  useLayoutEffect(() => {
    const year = list.current?.querySelector<HTMLElement>('[aria-pressed=true]')
    if (!list.current || !year) return
    list.current.scrollTop = year.offsetTop - (list.current.offsetHeight - year.offsetHeight) / 2
    year.focus({ preventScroll: true })
  }, [])
  return (
    <div ref={list} class="scroll-y relative grid min-h-0 grow auto-rows-[48px] grid-cols-3 content-start">
      {Array.from({ length: to - from + 1 }, (_, index) => from + index).map((year) => (
        <button
          key={year}
          type="button"
          aria-pressed={year === chosen}
          class="ink m-4 rounded-20 text-center aria-pressed:bg-primary aria-pressed:text-on-primary"
          onClick={() => onChoose(year)}
        >
          {year}
        </button>
      ))}
    </div>
  )
}
