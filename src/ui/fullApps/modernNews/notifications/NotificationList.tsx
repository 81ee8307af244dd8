import { type Signal, useSignal } from '@preact/signals'
import { useRef } from 'preact/hooks'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { PullToRefresh } from '@/toolkit/controls/PullToRefresh'
import { TabStrip } from '@/toolkit/controls/TabStrip'
import { useNavigation } from '@/toolkit/pages/navigation'
import CheckIcon from '~icons/ic/baseline-check-circle'
import DeleteIcon from '~icons/ic/baseline-delete'
import MessageIcon from '~icons/ic/baseline-message'
import { text } from '../language/texts'
import { imagePath } from '../news/News'
import { openNews } from '../reader/openNews'
import { Icon } from '../shared/Icon'
import { PageTitle } from '../shared/NewsPage'
import { type NotificationModel, notificationList, userNotificationList } from './notifications'
import { articleAbout } from './stories'

type Ids = readonly string[]

export function NotificationList() {
  const pager = usePager(2)
  const selectedIds = useSignal<Ids>([])
  return (
    <div class="flex size-full flex-col pt-[calc(20px+var(--top-inset))]">
      <PageTitle class="py-10 text-center">{text('notification_lbl')}</PageTitle>
      <div class="mx-column-15 flex items-center justify-between border-b-[1.5px] border-on-background/30 pb-1">
        <TabStrip
          tabs={[text('personal_lbl'), text('news_lbl')]}
          chosen={pager.chosen}
          position={pager.position}
          class="h-40 w-[55.5vw] max-w-360"
          tabClass="title-small grow basis-0 truncate text-center font-semibold tracking-[0.5px] opacity-70 transition-colors aria-selected:text-primary aria-selected:opacity-100"
          lineClass="h-3 px-10 bg-primary bg-clip-content"
        />
        {selectedIds.value.length > 0 && <DeleteButton selectedIds={selectedIds} />}
      </div>
      <Pager
        pager={pager}
        class="min-h-0 grow overflow-hidden"
        onPage={() => {
          selectedIds.value = []
        }}
      >
        {(index) => (index ? <NewsNotifications /> : <PersonalNotifications selectedIds={selectedIds} />)}
      </Pager>
    </div>
  )
}

/**
 * Deletes the selected notifications. The button is placed beside the tabs, so that it doesn't push a row away from
 * under the user's finger when it appears.
 */
function DeleteButton({ selectedIds }: { selectedIds: Signal<Ids> }) {
  const deleteNotification = () => {
    userNotificationList.value = userNotificationList.value.filter(
      ({ id }) => !selectedIds.value.includes(id),
    )
    selectedIds.value = []
  }
  return (
    <button
      type="button"
      aria-label="Delete"
      class="ink -my-2 flex size-44 items-center justify-center rounded-full text-24 text-primary"
      onClick={deleteNotification}
    >
      <DeleteIcon />
    </button>
  )
}

const card =
  'ink mt-5 mb-10 flex w-full items-start rounded-10 bg-surface p-10 lifted transition-shadow duration-150'
const list = 'scroll-y size-full px-column-15 pt-10 pb-[calc(10px+var(--bar))]'

function PersonalNotifications({ selectedIds }: { selectedIds: Signal<Ids> }) {
  const initialList = useRef(userNotificationList.peek()).current
  const refresh = () => {
    userNotificationList.value = initialList
  }
  const toggle = (id: string) => {
    const others = selectedIds.value.filter((other) => other !== id)
    selectedIds.value = selectedIds.value.includes(id) ? others : [...others, id]
  }
  return (
    <div class={list}>
      <PullToRefresh onRefresh={refresh} class="min-h-full" discClass="bg-surface text-primary elevation-4">
        {userNotificationList.value.map(({ id, type, message, date }) => {
          const isSelected = selectedIds.value.includes(id)
          return (
            <button key={id} type="button" aria-pressed={isSelected} class={card} onClick={() => toggle(id)}>
              {isSelected && <CheckIcon class="text-22 text-primary" />}
              <span class="ms-10 flex text-22 text-soft">
                {type === 'comment' ? <MessageIcon /> : <Icon name="likefilled_button.svg" class="size-22" />}
              </span>
              <Message text={message} date={date} />
            </button>
          )
        })}
      </PullToRefresh>
    </div>
  )
}

function NewsNotifications() {
  const navigation = useNavigation()
  const open = (notification: NotificationModel) => {
    if (notification.newsId) openNews(navigation, articleAbout(notification), [])
  }
  if (!notificationList.length) return <p class="pt-56 text-center">{text('noti_nt_avail')}</p>
  return (
    <div class={list}>
      <PullToRefresh onRefresh={() => {}} class="min-h-full" discClass="bg-surface text-primary elevation-4">
        {notificationList.map((notification) => (
          <button key={notification.id} type="button" class={card} onClick={() => open(notification)}>
            <img
              src={`${imagePath}${notification.image || 'read.png'}`}
              alt=""
              class="size-80 shrink-0 rounded-5 object-cover"
            />
            <Message text={notification.message} date={notification.date} />
          </button>
        ))}
      </PullToRefresh>
    </div>
  )
}

const Message = ({ text, date }: { text: string; date: string }) => (
  <span class="ms-13 me-8 min-w-0">
    <span class="line-clamp-2 text-15/20 font-semibold tracking-[0.1px] opacity-90">{text}</span>
    <span class="mt-8 block text-11/14 opacity-70">{date}</span>
  </span>
)
