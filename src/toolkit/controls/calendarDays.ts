import { addDays, firstOfMonth, monthOf } from '@/toolkit/texts/dates'

/** From the first to the last day of a stay; without `to` it is still being chosen. */
export interface DayRange {
  from?: Date
  to?: Date
}

/** The range after a tap on a day: the first tap starts it, the second ends it, the next one starts anew. */
export function rangeWith({ from, to }: DayRange, day: Date): DayRange {
  return from && !to && day >= from ? { from, to: day } : { from: day }
}

/** The day itself, or the nearest one between `first` and `last`. */
export function nearestDay(day: Date, first: Date, last: Date) {
  return day < first ? first : day > last ? last : day
}

/** The day that calendars begin a week with, if they don't say another: 0 for Sunday, 1 for Monday. */
const WEEK_START = 0

/** How many days of its week lie before a day. */
export const placeInWeek = (day: Date, weekStart = WEEK_START) => (day.getDay() - weekStart + 7) % 7

/** The six weeks around a month. */
export function weeksAround(month: number, weekStart = WEEK_START) {
  const first = firstOfMonth(month)
  return Array.from({ length: 42 }, (_, place) => addDays(first, place - placeInWeek(first, weekStart)))
}

/** Where a key leads from a day, if it leads anywhere. `forward` is -1 where one reads from the right. */
export function dayByKey(key: string, day: Date, forward = 1) {
  const days = { ArrowRight: forward, ArrowLeft: -forward, ArrowDown: 7, ArrowUp: -7 }[key]
  if (days) return addDays(day, days)
  const months = { PageDown: 1, PageUp: -1 }[key]
  return months && dayIn(monthOf(day) + months, day)
}

/** The same day in another month, or that month's last. */
export function dayIn(month: number, day: Date) {
  const lastDay = addDays(firstOfMonth(month + 1), -1).getDate()
  return addDays(firstOfMonth(month), Math.min(day.getDate(), lastDay) - 1)
}
