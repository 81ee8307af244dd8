import { Screen } from '@/toolkit/controls/Screen'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useEntrance } from '../shared/entrance'
import { BackArrow, PageBar } from '../shared/PageBar'

interface NotificationModel {
  title: string
  time: string
  image: string
}

const notificationList: readonly NotificationModel[] = [
  {
    title: 'Your order 2 Accent Chairs has been shipped!',
    time: '15 mins ago',
    image: 'noti_cart.svg',
  },
  {
    title: 'Special Big Sale up to 50% Off all product today?', // sic
    time: '24 mins ago',
    image: 'noti_discount.svg',
  },
  {
    title: 'Your order 6 Alvarado Lounge Chair has been shipped!',
    time: 'Yesterday',
    image: 'noti_cart.svg',
  },
  {
    title: 'Your order 20 Alvarado Lounge Chair has been shipped!',
    time: '15 jan, 2019',
    image: 'noti_cart.svg',
  },
  {
    title:
      'Kitchen Island Pros and Coins/10 Inspiring Empty - Nest Makeovers/ where to Save Money on a Land...', // sic
    time: '16 jan,2019',
    image: 'noti_doc.svg',
  },
]

/** The latest notifications. They can't be cleared: "Clear all" does nothing. */
export function NotificationActivity() {
  const entrance = useEntrance(11)
  const { slide } = entrance
  const clearAll = (
    <SlideAnimation {...slide(1, 'fromTop')}>
      <button type="button" class="ink h-44 rounded-8 px-12 text-13 font-medium text-accent">
        Clear all
      </button>
    </SlideAnimation>
  )
  return (
    <Screen
      appBar={<PageBar title="Notification" leading={<BackArrow entrance={entrance} />} actions={clearAll} />}
    >
      <div class="scroll-y size-full pb-(--bottom-inset)">
        {notificationList.map((notification, index) => (
          <SlideAnimation key={notification.title} {...slide(index, 'fromBottom', notificationList.length)}>
            <NotificationRow notification={notification} />
          </SlideAnimation>
        ))}
      </div>
    </Screen>
  )
}

const NotificationRow = ({ notification: { title, time, image } }: { notification: NotificationModel }) => (
  <article class="flex gap-16 px-column-20 pt-16">
    <span class="flex size-44 shrink-0 items-center justify-center rounded-full bg-white">
      <img src={`assets/images/fullApps/loomstead/${image}`} alt="" class="size-24" />
    </span>
    <div class="grow border-b border-secondary/50 pb-16">
      <h2 class="text-15/21 text-heading">{title}</h2>
      <p class="pt-4 text-13/18 text-quiet">{time}</p>
    </div>
  </article>
)
