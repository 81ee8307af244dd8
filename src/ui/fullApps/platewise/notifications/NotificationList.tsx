import { PressButton } from '@/toolkit/controls/PressButton'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { momentText } from '../shared/dates'
import { PageBar } from '../shared/parts'
import { type NotificationData, notificationlist } from './notifications'

export function NotificationList() {
  return (
    <Screen appBar={<PageBar title="Notifications" />} class="bg-background">
      <div class="scroll-y flex size-full flex-col gap-14 px-column-16 py-16">
        {notificationlist.map((notification) => (
          <NotificationCard key={notification.title} notification={notification} />
        ))}
      </div>
    </Screen>
  )
}

function NotificationCard({ notification }: { notification: NotificationData }) {
  const navigation = useNavigation()
  const { title, body, sentAt } = notification
  const initials = title.split(' ', 2).map((word) => word[0])
  return (
    <PressButton
      class="sheet flex items-start gap-10 p-14"
      onPress={() => navigation.push(() => <NotificationDetailActivity notification={notification} />)}
    >
      <span class="flex size-28 shrink-0 items-center justify-center rounded-full bg-primary text-10 font-bold text-white">
        {initials}
      </span>
      <span class="min-w-0 grow">
        <span class="block truncate text-18/23 text-black">{title}</span>
        <span class="mt-2 line-clamp-2 text-14 text-black">{body}</span>
        <span class="block pt-2 text-12 text-on-secondary">{momentText(sentAt)}</span>
      </span>
    </PressButton>
  )
}

const NotificationDetailActivity = ({
  notification: { title, body, sentAt },
}: {
  notification: NotificationData
}) => (
  <Screen appBar={<PageBar title="Notifications" />} class="bg-background">
    <article class="scroll-y size-full px-column-20 py-20">
      <h2 class="text-18 text-primary">{title}</h2>
      <p class="pt-2 pb-10 text-14 text-on-secondary">{momentText(sentAt)}</p>
      <hr class="border-on-secondary/60" />
      <p class="pt-10 text-12/18 text-black">{body}</p>
    </article>
  </Screen>
)
