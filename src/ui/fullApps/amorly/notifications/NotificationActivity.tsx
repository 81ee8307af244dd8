import type { ComponentChildren } from 'preact'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { PageBar } from '../shared/PageBar'
import { Avatar } from '../shared/Photo'
import { MatchActivity } from './MatchActivity'
import { notificationPendingList, notificationViewList } from './notifications'

export function NotificationActivity() {
  const navigation = useNavigation()
  return (
    <Screen appBar={<PageBar title="Notifications" />}>
      <div class="scroll-y size-full px-column-10 pb-35">
        <ul class="divide-y divide-on-background/15 py-10">
          {notificationViewList.map((like) => (
            <NotificationRow key={like.name} name={like.name} text={like.text} picture={like.picture}>
              <span class="text-14 text-on-secondary">{like.time}</span>
            </NotificationRow>
          ))}
        </ul>
        <h2 class="px-10 pt-20 text-20/28 font-bold">Pending Request</h2>
        <ul class="divide-y divide-on-background/15 py-10">
          {notificationPendingList.map((request) => (
            <NotificationRow
              key={request.name}
              name={request.name}
              text={request.text}
              picture={request.picture}
            >
              <button
                type="button"
                class="ink warm rounded-50 px-20 py-10 text-10/14 font-bold text-white"
                onClick={() => navigation.push(() => <MatchActivity friend={request.picture} />)}
              >
                Accept
              </button>
            </NotificationRow>
          ))}
        </ul>
      </div>
    </Screen>
  )
}

interface NotificationRowProps {
  name: string
  text: string
  picture: string
  /** Shown at the end of the row: a time or a button. */
  children: ComponentChildren
}

const NotificationRow = ({ name, text, picture, children }: NotificationRowProps) => (
  <li class="flex items-center gap-15 px-10 py-12">
    <Avatar name={picture} />
    <span class="grow">
      <strong class="mb-5 block text-16/20">{name}</strong>
      <span class="block text-14/18 text-on-secondary">{text}</span>
    </span>
    {children}
  </li>
)
