import { dateText, readDate, sameDay } from '@/toolkit/texts/dates'

/** When something was: the time for today, the day before it for earlier ones, and their year if it is another. */
export function momentText(moment: string, now = new Date()) {
  const date = readDate(moment.slice(0, 19), 'yyyy-MM-ddTHH:mm:ss')
  if (!date) return ''
  if (sameDay(date, now)) return dateText(date, 'h:mm a')
  return dateText(date, date.getFullYear() === now.getFullYear() ? 'dd MMM, h:mm a' : 'dd MMM yyyy, h:mm a')
}
