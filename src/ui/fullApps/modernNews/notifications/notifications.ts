import { signal } from '@preact/signals'

export interface NotificationModel {
  id: string
  type: 'category' | 'comment' | 'like'
  message: string
  date: string
  image: string
  /** Empty if a tap on the notification opens no article. */
  newsId: string
}

export const wedding = 'Two film stars are to marry in a palace by the lake this weekend'
export const vaccinated = 'Coronavirus live updates: Over 1 crore Indians vaccinated for Covid-19'
export const petrol = "Petrol, Diesel Prices Cut For First Time In Over A Year. Here's Why"
const detained = 'Detained leaders are to appear before a court in the capital'

export const notificationList: readonly NotificationModel[] = [
  {
    id: '1',
    type: 'category',
    message: wedding,
    date: '01-May-2021 03:12 PM',
    image: 'entertainmentNotification1.jpg',
    newsId: '1',
  },
  {
    id: '2',
    type: 'category',
    message: vaccinated,
    date: '01-May-2021 01:59 PM',
    image: 'worldNotification2.jpg',
    newsId: '2',
  },
  {
    id: '3',
    type: 'category',
    message: petrol,
    date: '01-May-2021 01:59 PM',
    image: 'topNewsNotification1.jpg',
    newsId: '3',
  },
  {
    id: '4',
    type: 'category',
    message: wedding,
    date: '01-May-2021 01:59 PM',
    image: 'entertainmentNotification2.jpg',
    newsId: '4',
  },
]

/**
 * The user's personal notifications. Deleted ones stay deleted until the app is closed, but pull-to-refresh restores
 * those that were deleted since the tab was opened.
 */
export const userNotificationList = signal<readonly NotificationModel[]>([
  {
    id: '1',
    type: 'comment',
    message: detained,
    date: '01-May-2021 03:47 PM',
    image: 'worldNotification1.jpg',
    newsId: '',
  },
  {
    id: '2',
    type: 'comment',
    message: wedding,
    date: '01-May-2021 03:12 PM',
    image: 'entertainmentNotification1.jpg',
    newsId: '',
  },
  {
    id: '3',
    type: 'like',
    message: vaccinated,
    date: '01-May-2021 01:59 PM',
    image: 'worldNotification2.jpg',
    newsId: '',
  },
  {
    id: '4',
    type: 'like',
    message: petrol,
    date: '01-May-2021 01:59 PM',
    image: 'topNewsNotification1.jpg',
    newsId: '',
  },
  {
    id: '5',
    type: 'comment',
    message: wedding,
    date: '01-May-2021 01:59 PM',
    image: 'entertainmentNotification2.jpg',
    newsId: '',
  },
])
