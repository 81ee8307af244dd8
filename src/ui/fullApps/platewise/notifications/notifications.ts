export interface NotificationData {
  title: string
  body: string
  sentAt: string
}

const sentAt = '2021-02-18T11:50:31.000000Z'

export const notificationlist: readonly NotificationData[] = [
  { title: 'New Restaurant Arrived', body: 'New Restaurant Arrived in Platewise', sentAt },
  { title: 'Top Restaurant', body: 'Top Restaurant of this week.', sentAt },
  { title: 'Most Order Item', body: 'Most Order Item People Frequently Order.', sentAt },
]
