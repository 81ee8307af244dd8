import { stills } from '../movies/films'

interface Notification {
  text: string
  time: string
  /** Whether the notification has a red dot. */
  marked: boolean
}
interface NotificationGroup {
  title: string
  subtitle: string
  items: readonly Notification[]
}

export const notificationList: readonly NotificationGroup[] = [
  {
    title: 'Henrike Solberg',
    subtitle: 'Most Recommend Movie',
    items: [
      { text: `Like ${stills[20].name} Movie`, time: 'Just now', marked: true },
      { text: `Like ${stills[3].name} Movie`, time: 'Yesterday 17:14', marked: false },
    ],
  },
  {
    title: 'Tomasz Wieland',
    subtitle: 'This Month Top Movie',
    items: [
      { text: `Like ${stills[15].name} Movie`, time: 'Yesterday 12:14', marked: true },
      { text: `Like ${stills[7].name} Movie`, time: 'Yesterday 17:14', marked: false },
    ],
  },
]
