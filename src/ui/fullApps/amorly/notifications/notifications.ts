export interface NotificationViewModel {
  picture: string
  name: string
  text: string
  time: string
}

export const notificationViewList: readonly NotificationViewModel[] = [
  { name: 'Jonah', text: 'Like your photo', time: '5:45 PM', picture: 'profile_d' },
  { name: 'Freya', text: 'Like your photo', time: '11:12 AM', picture: 'profile_j' },
  { name: 'Zoe', text: 'Like your photo', time: 'Today', picture: 'profile_b' },
  { name: 'Maya', text: 'Like your photo', time: 'Yesterday', picture: 'profile_c' },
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
