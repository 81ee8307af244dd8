/** Formatters for the fields of a pattern. Longer fields come first, because `FIELD` matches the first that fits. */
const FIELDS: Record<string, (date: Date) => string> = {
  yyyy: (date) => digits(date.getFullYear(), 4),
  yy: (date) => digits(date.getFullYear() % 100),
  y: (date) => String(date.getFullYear()),
  MMMM: (date) => monthName(date),
  MMM: (date) => monthName(date).slice(0, 3),
  MM: (date) => digits(date.getMonth() + 1),
  M: (date) => String(date.getMonth() + 1),
  EEEE: (date) => weekdayName(date),
  EEE: (date) => weekdayName(date).slice(0, 3),
  dd: (date) => digits(date.getDate()),
  d: (date) => String(date.getDate()),
  HH: (date) => digits(date.getHours()),
  H: (date) => String(date.getHours()),
  hh: (date) => digits(date.getHours() % 12 || 12),
  h: (date) => String(date.getHours() % 12 || 12),
  mm: (date) => digits(date.getMinutes()),
  ss: (date) => digits(date.getSeconds()),
  a: (date) => (date.getHours() < 12 ? 'AM' : 'PM'),
}
const FIELD = new RegExp(Object.keys(FIELDS).join('|'), 'g')

const digits = (value: number, count = 2) => String(value).padStart(count, '0')

// Hard-coded, because the browser's first `Intl` call for such names is slow and would delay the page that shows them.
const MONTHS = 'January February March April May June July August September October November December'.split(
  ' ',
)
const WEEKDAYS = 'Sunday Monday Tuesday Wednesday Thursday Friday Saturday'.split(' ')
const monthName = (date: Date) => MONTHS[date.getMonth()] ?? ''
const weekdayName = (date: Date) => WEEKDAYS[date.getDay()] ?? ''

/** Formats a date: `formatDate(date, 'EEE, dd MMM yyyy hh:mm a')` returns "Mon, 02 Mar 2026 09:05 AM". */
export function formatDate(date: Date, pattern: string) {
  return pattern.replace(FIELD, (field) => FIELDS[field]?.(date) ?? field)
}

/**
 * Parses a date in numbers, such as "2021-01-27 13:04:13", as local time. Returns undefined if the text as a whole
 * doesn't match the pattern, or if there is no such day.
 */
export function parseDate(text: string, pattern: string) {
  const fields: string[] = []
  const regexSource = pattern.replace(/([yMdHhms])\1*/g, (_, field: string) => {
    fields.push(field.toLowerCase() === 'h' ? 'h' : field)
    return '(\\d+)'
  })
  const numbers = text
    .match(new RegExp(`^${regexSource}$`))
    ?.slice(1)
    .map(Number)
  if (!numbers) return undefined
  const [year = 1970, month = 1, day = 1, ...time] = ['y', 'M', 'd', 'h', 'm', 's'].map(
    (field) => numbers[fields.indexOf(field)],
  )
  const [hours = 0, minutes = 0, seconds = 0] = time
  const date = new Date(year, month - 1, day, hours, minutes, seconds)
  const exists = date.getMonth() === month - 1 && date.getDate() === day
  return exists ? date : undefined
}

/** Formats a duration in seconds as players do: "03:30", "1:02:03". Drops fractions of a second and a minus sign. */
export function formatDuration(seconds: number) {
  const whole = Math.floor(Math.abs(seconds))
  const [hours, minutes] = [Math.floor(whole / 3600), Math.floor(whole / 60) % 60]
  return `${hours ? `${hours}:` : ''}${digits(minutes)}:${digits(whole % 60)}`
}

/**
 * Returns midnight at the start of the day `count` days later. Days of 23 or 25 hours, when the clocks change, also
 * count as one day.
 */
export function addDays(date: Date, count: number) {
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + count)
}

/** Returns midnight at the start of the date's day. */
export const dayOf = (date: Date) => addDays(date, 0)

export const sameDay = (a: Date, b: Date) => dayOf(a).getTime() === dayOf(b).getTime()

/** Returns the number of months since the year 0, so that months can be compared, added and subtracted. */
export const monthOf = (date: Date) => date.getFullYear() * 12 + date.getMonth()

export const firstOfMonth = (month: number) => new Date(Math.floor(month / 12), month % 12)
