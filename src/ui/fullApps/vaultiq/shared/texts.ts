import { dateText } from '@/toolkit/texts/dates'

/** Before amounts in naira, and before those in US dollars. */
export const CURRENCYSYMBOL = '₦'
export const USCURRENCYSYMBOL = '$'

const dateOf = (seconds: string) => new Date(Number(seconds) * 1000)

/** "16/12/2020 05:38:25 AM" for a Unix time in seconds. */
export const displayDateTime = (seconds: string) => dateText(dateOf(seconds), 'dd/MM/yyyy hh:mm:ss a')

/** "Dec 16, 2020", without the year while it is still the same. */
export function displayDateTimeyearText(seconds: string) {
  const date = dateOf(seconds)
  return dateText(date, date.getFullYear() === new Date().getFullYear() ? 'MMM dd' : 'MMM dd, yyyy')
}

/** "LTCT" reads "Ltct". */
export const setFirstLetterUppercase = (text = '') =>
  text.slice(0, 1).toUpperCase() + text.slice(1).toLowerCase()

/** "wallet_topup" reads "Wallet Topup". */
export const setStatuswithSplit = (status = '') =>
  status.split('_').map(setFirstLetterUppercase).join(' ').trim()

const GREEN = '#00d285'
const ORANGE = '#ff9033'
const RED = '#d32f2f'
const statusColors: Record<string, string> = {
  pending: ORANGE,
  received: ORANGE,
  shipped: '#2e81ff',
  cancelled: RED,
  rejected: RED,
}

/** Green unless something is still to come or has gone wrong. */
export function statusColor(status: string) {
  const word = status.toLowerCase()
  if (word.includes('success')) return GREEN
  return statusColors[word] ?? (/Cancel|Timed Out/.test(status) ? RED : GREEN)
}
