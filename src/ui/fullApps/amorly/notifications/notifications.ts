import { personNamed } from '../shared/people'

interface NotificationViewModel {
  picture: string
  name: string
  text: string
  time: string
}

export const notificationViewList: readonly NotificationViewModel[] = [
  { ...personNamed('Jonah'), text: 'Like your photo', time: '5:45 PM' },
  { ...personNamed('Freya'), text: 'Like your photo', time: '11:12 AM' },
  { ...personNamed('Zoe'), text: 'Like your photo', time: 'Today' },
  { ...personNamed('Maya'), text: 'Like your photo', time: 'Yesterday' },
]

interface NotificationPendingModel {
  picture: string
  name: string
  text: string
}

export const notificationPendingList: readonly NotificationPendingModel[] = [
  { ...personNamed('Nico'), text: 'Send you request' }, // sic, all four
  { ...personNamed('Robin'), text: 'Send you request' },
  { ...personNamed('Ella'), text: 'Send you request' },
  { ...personNamed('Lina'), text: 'Send you request' },
]
