import { useLayoutEffect } from 'preact/hooks'
import { useNavigation } from '@/toolkit/pages/navigation'
import { InitialsCard } from '../shared/InitialsCard'
import { PlumPage, PlumSheet } from '../shared/PlumPage'
import { age } from '../shared/RelativeDateFormat'
import { NotificationDetailActivity } from './NotificationDetailActivity'
import { notifications, readNotification, receiveNotifications, unreadnotificationids } from './notifications'

export function NotificationActivity() {
  const navigation = useNavigation()
  useLayoutEffect(receiveNotifications, [])
  return (
    <PlumPage title="Notification">
      <PlumSheet class="bg-[#f1f1f1] px-10 pt-17 pb-5">
        {notifications.map((notification, index) => (
          <InitialsCard
            key={notification.id}
            index={index}
            title={notification.title}
            text={notification.description}
            age={age(notification.date_created, 'dd-MM-yyyy hh:mm:ss')}
            class={unreadnotificationids.value.includes(notification.id) ? 'bg-[#e7f6fd]' : 'bg-[#e6e6e6]'}
            onTap={() => {
              readNotification(notification.id)
              navigation.push(() => <NotificationDetailActivity notification={notification} />)
            }}
          />
        ))}
      </PlumSheet>
    </PlumPage>
  )
}
