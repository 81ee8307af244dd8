import { type Picture, portrait } from '../shared/pictures'

export interface NotificationViewModel extends Picture {
  name: string
  text: string
  time: string
}

export const notificationViewList: readonly NotificationViewModel[] = [
  { name: 'Jonah', text: 'Like your photo', time: '5:45 PM', ...portrait('d') },
  { name: 'Freya', text: 'Like your photo', time: '11:12 AM', ...portrait('j') },
  { name: 'Zoe', text: 'Like your photo', time: 'Today', ...portrait('b') },
  { name: 'Maya', text: 'Like your photo', time: 'Yesterday', ...portrait('c') },
]

export interface NotificationPendingModel {
  name: string
  text: string
}

export const notificationPendingList: readonly NotificationPendingModel[] = [
  { name: 'Nico', text: 'Send you request' }, // sic, all four
  { name: 'Robin', text: 'Send you request' },
  { name: 'Ella', text: 'Send you request' },
  { name: 'Lina', text: 'Send you request' },
]
