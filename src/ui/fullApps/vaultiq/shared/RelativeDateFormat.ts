import { formatDate, parseDate } from '@/toolkit/texts/dates'

const SECOND = 1000
const MINUTE = 60 * SECOND
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR

/** Returns how long ago a date was, such as "5 min ago" or "yesterday". After 48 weeks, returns the date itself. */
export function relativeDate(date: Date) {
  const now = new Date()
  const elapsed = now.getTime() - date.getTime()
  const count = (unit: number) => (elapsed > 0 ? Math.floor(elapsed / unit) : 1)
  if (elapsed < MINUTE) return `${count(SECOND)} sec ago`
  if (elapsed < 45 * MINUTE) return `${count(MINUTE)} min ago`
  if (elapsed < DAY) return `${count(HOUR)} hour ago` // intentionally "0 hour ago" after 45 to 59 minutes
  if (elapsed < 2 * DAY) return 'yesterday'
  if (elapsed < 30 * DAY) return `${count(DAY)} Days ago`
  if (elapsed < 336 * DAY) return `${count(30 * DAY)} month ago`
  return formatDate(date, date.getFullYear() === now.getFullYear() ? 'dd MMM' : 'dd/MM/yyyy')
}

/** Like `relativeDate`, but for a date as text, such as "2021-01-27 07:04:13". An invalid text is returned as it is. */
export function age(text: string, pattern = 'yyyy-MM-dd hh:mm:ss') {
  const date = parseDate(text, pattern)
  return date ? relativeDate(date) : text
}
