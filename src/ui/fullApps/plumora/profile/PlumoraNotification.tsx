import { TabOrPage } from '../home/TabOrPage'
import { Picture } from '../shared/pictures'
import { notifications } from './notifications'

export function PlumoraNotification({ withAppBar }: { withAppBar: boolean }) {
  return (
    <TabOrPage title="Notifications" withAppBar={withAppBar}>
      {notifications.length === 0 && (
        <p class="flex h-full items-center justify-center">No Notification Found..!!</p>
      )}
      {notifications.map((item) => (
        <article
          key={item.picture}
          class="m-4 flex items-center gap-8 rounded-4 bg-white p-8 shadow-[0_1px_3px_#ff819c33]"
        >
          <div class="grow">
            <p class="text-primary">{item.date}</p>
            <h2 class="py-8 font-bold">{item.title}</h2>
            <p>{item.desc}</p>
          </div>
          <Picture
            name={item.picture}
            class="h-[clamp(50px,100dvh/12,80px)] w-[min(100vw/6,80px)] shrink-0 rounded-3"
          />
        </article>
      ))}
    </TabOrPage>
  )
}
