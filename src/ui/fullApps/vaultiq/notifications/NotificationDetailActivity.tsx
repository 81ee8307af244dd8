import { PlumPage } from '../shared/PlumPage'
import type { NotificationData } from './notifications'

export function NotificationDetailActivity({ notification }: { notification: NotificationData }) {
  return (
    <PlumPage title="Notification">
      <div class="edge-to-edge safe-sides flex h-full flex-col rounded-t-18 bg-[#f1f1f1] p-15">
        <h2 class="title-large font-bold text-primary">{notification.title}</h2>
        <p class="body-small font-medium text-deep-grey">{notification.date_created}</p>
        <hr class="mx-8 my-12 h-1 shrink-0 border-0 bg-on-secondary" />
        <p class="scroll-y min-h-0 grow text-black">{notification.description}</p>
      </div>
    </PlumPage>
  )
}
