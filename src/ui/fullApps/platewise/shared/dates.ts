import { formatDate, parseDate, sameDay } from '@/toolkit/texts/dates'

/**
 * Returns a date and time as text: only the time if it was today, otherwise also the day, and the year if it isn't the
 * current one.
 */
export function momentText(moment: string, now = new Date()) {
  const date = parseDate(moment.slice(0, 19), 'yyyy-MM-ddTHH:mm:ss')
  if (!date) return ''
  if (sameDay(date, now)) return formatDate(date, 'h:mm a')
  return formatDate(date, date.getFullYear() === now.getFullYear() ? 'dd MMM, h:mm a' : 'dd MMM yyyy, h:mm a')
}
