import { signal } from '@preact/signals'

export interface NotificationData {
  id: string
  title: string
  description: string
  date_created: string
}

export const notifications: readonly NotificationData[] = [
  {
    id: '1',
    title: 'Top Cryptocurrency Gainers in the Last 24 Hours',
    description: 'Ethereum Meta: $0.000005616 - up by 15,314.23 per cent',
    date_created: '06-04-2020 02:58:57',
  },
  {
    id: '2',
    title: 'Cryptocurrency market value',
    description: 'Cryptocurrency market value tops $3 trillion for first time, bitcoin reaches fresh peak ',
    date_created: '04-04-2020 02:51:37',
  },
  {
    id: '3',
    title: 'RSS Body',
    description: 'Crypto Transactions Should Be Recognised as Asset Class, Regulated Centrally.',
    date_created: '04-04-2020 08:24:29',
  },
  {
    id: '4',
    title: 'Bitcoin Saga',
    description: 'Bitcoin falls by almost 20% over the last 14 days, should you worry?',
    date_created: '03-04-2020 12:54:14',
  },
  {
    id: '5',
    title: 'Top cryptocurrency news on November 07',
    description: 'Major developments on Bitcoin, NFTs & investment',
    date_created: '03-04-2020 12:53:37',
  },
]

/** Ids of the unread notifications. A notification received twice is listed twice, and reading it removes one entry. */
export const unreadnotificationids = signal<readonly string[]>([])

/** Marks two notifications as newly received. Called each time the list is opened. */
export function receiveNotifications() {
  unreadnotificationids.value = [...unreadnotificationids.value, '1', '2']
}

export function readNotification(id: string) {
  const index = unreadnotificationids.value.indexOf(id)
  unreadnotificationids.value = unreadnotificationids.value.filter((_, n) => n !== index)
}

export function markAllAsRead() {
  unreadnotificationids.value = []
}
