import NoNotificationsIcon from '~icons/ic/outline-notifications-off'
import { LightBar } from '../shared/LightBar'
import { NotificationList } from './notifications'

export function NotificationsMobile({ onBack }: { onBack: () => void }) {
  if (NotificationList.length === 0) return <NoNotifications />
  return (
    <div class="scroll-y px-safe size-full">
      <LightBar title="Notification" onBack={onBack} />
      <ul class="px-column-16 pb-[calc(90px+var(--bottom-inset))]">
        {NotificationList.map(({ date, title, message }, index) => (
          <li key={index} class="space-y-10 border-b border-black/12 py-12">
            <p class="text-12/15 text-primary">{date}</p>
            <h2 class="text-15/20">{title}</h2>
            <p class="text-15/21 text-on-surface">{message}</p>
          </li>
        ))}
      </ul>
    </div>
  )
}

const NoNotifications = () => (
  <div class="flex size-full flex-col">
    <LightBar title="Notification" />
    <div class="flex grow flex-col items-center justify-center px-20 pb-115 text-center font-nunito">
      <NoNotificationsIcon class="text-75 text-on-surface" />
      <h2 class="mt-22 text-28/36">No Notifications</h2>
      {/* sic */}
      <p class="mt-25 text-center text-18/25 text-black">
        We'll notify you when we have any updates about yur course
      </p>
    </div>
  </div>
)
