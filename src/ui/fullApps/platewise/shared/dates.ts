import { formatDate, parseDate, sameDay } from '@/toolkit/texts/dates'

/** Returns a date and time as text. The date is left out if it is today, and the year if it is the current one. */
export function momentText(moment: string, now = new Date()) {
  const date = parseDate(moment.slice(0, 19), 'yyyy-MM-ddTHH:mm:ss')
  if (!date) return ''
  if (sameDay(date, now)) return formatDate(date, 'h:mm a')
  return formatDate(date, date.getFullYear() === now.getFullYear() ? 'dd MMM, h:mm a' : 'dd MMM yyyy, h:mm a')
}
