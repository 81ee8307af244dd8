import { addDays, firstOfMonth, monthOf } from '@/toolkit/texts/dates'

/** The first and the last day of a stay. Without `to`, the user has yet to select the last day. */
export interface DayRange {
  from?: Date
  to?: Date
}

/**
 * Returns the range after a tap on `day`: the first tap sets its start, the second its end. A third tap, or one on a
 * day before the start, begins a new range.
 */
export function rangeWith({ from, to }: DayRange, day: Date): DayRange {
  return from && !to && day >= from ? { from, to: day } : { from: day }
}

/** Returns `day`, or the nearest day between `first` and `last` if it is outside that range. */
export function nearestDay(day: Date, first: Date, last: Date) {
  return day < first ? first : day > last ? last : day
}

/** The default first day of the week in all calendars: 0 for Sunday, 1 for Monday. */
const WEEK_START = 0

/** Returns the index of a day in its week, from 0 to 6. */
export const indexInWeek = (day: Date, weekStart = WEEK_START) => (day.getDay() - weekStart + 7) % 7

/** Returns the days of the six weeks that a calendar shows for a month. */
export function calendarDays(month: number, weekStart = WEEK_START) {
  const first = firstOfMonth(month)
  return Array.from({ length: 42 }, (_, index) => addDays(first, index - indexInWeek(first, weekStart)))
}

/** Returns the day to focus when `key` is pressed on `day`, if any. `forward` is -1 in right-to-left layouts. */
export function dayByKey(key: string, day: Date, forward = 1) {
  const days = { ArrowRight: forward, ArrowLeft: -forward, ArrowDown: 7, ArrowUp: -7 }[key]
  if (days) return addDays(day, days)
  const months = { PageDown: 1, PageUp: -1 }[key]
  return months && dayInMonth(monthOf(day) + months, day)
}

/** Returns the same day in another month, or that month's last day if it is shorter. */
export function dayInMonth(month: number, day: Date) {
  const lastDay = addDays(firstOfMonth(month + 1), -1).getDate()
  return addDays(firstOfMonth(month), Math.min(day.getDate(), lastDay) - 1)
}
