import { formatDate } from '@/toolkit/texts/dates'

/** The symbols shown before amounts in naira and in US dollars. */
export const CURRENCYSYMBOL = '₦'
export const USCURRENCYSYMBOL = '$'

const dateOf = (seconds: string) => new Date(Number(seconds) * 1000)

/** Formats a Unix time in seconds as "16/12/2020 05:38:25 AM". */
export const displayDateTime = (seconds: string) => formatDate(dateOf(seconds), 'dd/MM/yyyy hh:mm:ss a')

/** Formats a Unix time in seconds as "Dec 16, 2020", or only as "Dec 16" for a date in the current year. */
export function displayDateTimeyearText(seconds: string) {
  const date = dateOf(seconds)
  return formatDate(date, date.getFullYear() === new Date().getFullYear() ? 'MMM dd' : 'MMM dd, yyyy')
}

/** Capitalises only the first letter: "LTCT" becomes "Ltct". */
export const setFirstLetterUppercase = (text = '') =>
  text.slice(0, 1).toUpperCase() + text.slice(1).toLowerCase()

/** Turns a status into words: "wallet_topup" becomes "Wallet Topup". */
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

/** Returns the colour of a status: green, unless the order or payment is still in progress or has failed. */
export function statusColor(status: string) {
  const word = status.toLowerCase()
  if (word.includes('success')) return GREEN
  return statusColors[word] ?? (/Cancel|Timed Out/.test(status) ? RED : GREEN)
}
