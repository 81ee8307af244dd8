import { dateText, readDate } from '@/toolkit/texts/dates'

const SECOND = 1000
const MINUTE = 60 * SECOND
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR

/** How long ago something was: "5 min ago", "yesterday"; once 48 weeks have passed, its date. */
export function relativeDate(date: Date) {
  const now = new Date()
  const elapsed = now.getTime() - date.getTime()
  const count = (unit: number) => (elapsed > 0 ? Math.floor(elapsed / unit) : 1)
  if (elapsed < MINUTE) return `${count(SECOND)} sec ago`
  if (elapsed < 45 * MINUTE) return `${count(MINUTE)} min ago`
  if (elapsed < DAY) return `${count(HOUR)} hour ago` // 0 until a whole one has passed
  if (elapsed < 2 * DAY) return 'yesterday'
  if (elapsed < 30 * DAY) return `${count(DAY)} Days ago`
  if (elapsed < 336 * DAY) return `${count(30 * DAY)} month ago`
  return dateText(date, date.getFullYear() === now.getFullYear() ? 'dd MMM' : 'dd/MM/yyyy')
}

/** The same for a written moment such as "2021-01-27 07:04:13". */
export function age(written: string, pattern = 'yyyy-MM-dd hh:mm:ss') {
  const date = readDate(written, pattern)
  return date ? relativeDate(date) : written
}
