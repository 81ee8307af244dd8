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

/** The six weeks around a month. `weekStart` is 0 for Sunday, 1 for Monday. */
export function weeksAround(month: number, weekStart: number) {
  const first = firstOfMonth(month)
  const before = (first.getDay() - weekStart + 7) % 7
  return Array.from({ length: 42 }, (_, place) => addDays(first, place - before))
}

/** Where a key leads from a day, if it leads anywhere. */
export function dayByKey(key: string, day: Date, rightToLeft = false) {
  const forward = rightToLeft ? -1 : 1
  const days = { ArrowRight: forward, ArrowLeft: -forward, ArrowDown: 7, ArrowUp: -7 }[key]
  if (days) return addDays(day, days)
  const months = { PageDown: 1, PageUp: -1 }[key]
  if (!months) return undefined
  const month = monthOf(day) + months
  const lastDay = addDays(firstOfMonth(month + 1), -1).getDate()
  return addDays(firstOfMonth(month), Math.min(day.getDate(), lastDay) - 1)
}
