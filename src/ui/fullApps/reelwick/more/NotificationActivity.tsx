import { Disclosure } from '@/toolkit/controls/Disclosure'
import { Screen } from '@/toolkit/controls/Screen'
import { AccountActions } from '../shared/AccountActions'
import { PageBar } from '../shared/PageBar'
import { notificationList } from './notifications'

export function NotificationActivity() {
  return (
    <Screen appBar={<PageBar title="Notification" actions={<AccountActions class="opacity-60" />} />}>
      <div class="scroll-y size-full px-column-0">
        {notificationList.map(({ title, subtitle, items }) => (
          <Disclosure
            key={title}
            headClass="min-h-72 px-20"
            head={
              <span class="flex flex-col gap-2">
                <span class="text-16">{title}</span>
                <span class="text-14 text-secondary">{subtitle}</span>
              </span>
            }
          >
            <ul class="px-20 pb-12">
              {items.map(({ text, time, marked }) => (
                <li key={text} class="flex gap-12 border-b border-white/10 py-12">
                  <span class={`mt-6 size-8 shrink-0 rounded-full ${marked ? 'bg-[#f44336]' : ''}`} />
                  <span class="flex flex-col gap-4">
                    <span class="line-clamp-2 text-15/20">{text}</span>
                    <span class="text-13 text-secondary">{time}</span>
                  </span>
                </li>
              ))}
            </ul>
          </Disclosure>
        ))}
      </div>
    </Screen>
  )
}
