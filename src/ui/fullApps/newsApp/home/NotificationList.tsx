import { Screen } from '@/toolkit/controls/Screen'
import { ButtonClickAnimation } from '../shared/ButtonClickAnimation'
import { NewsAppBar } from '../shared/NewsAppBar'
import { Picture } from '../shared/pictures'
import { svgFolder } from '../shared/svgFolder'

interface NotificationData {
  name: string
  time: string
  isLiked: boolean
  isFollowing: boolean
  imageUrl: string
}

const notificationlist: readonly NotificationData[] = [
  {
    name: 'Marisol Venn',
    time: '10 minutes ago',
    isLiked: true,
    isFollowing: false,
    imageUrl: 'notification1',
  },
  {
    name: 'Harbour Post Staff',
    time: '2 hours ago',
    isLiked: false,
    isFollowing: true,
    imageUrl: 'notification2',
  },
  {
    name: 'Ilka Brandmoor',
    time: '1 days ago', // sic
    isLiked: true,
    isFollowing: false,
    imageUrl: 'notification3',
  },
  {
    name: 'Tobias Wrenfield',
    time: '2 days ago',
    isLiked: false,
    isFollowing: true,
    imageUrl: 'notification4',
  },
]

export function NotificationList() {
  return (
    <Screen appBar={<NewsAppBar title="Notification" />}>
      <ul class="scroll-y size-full px-column-0 pt-8 pb-[calc(15px+var(--bottom-inset))]">
        {notificationlist.map((notification) => (
          <li key={notification.name}>
            <Notification {...notification} />
          </li>
        ))}
      </ul>
    </Screen>
  )
}

const Notification = ({ name, time, isLiked, isFollowing, imageUrl }: NotificationData) => (
  <ButtonClickAnimation class="flex items-center gap-10 px-15 py-10">
    <Picture name={imageUrl} class="size-50 shrink-0 rounded-full" />
    <div class="min-w-0 grow">
      <p class="body-small text-on-background">
        <b class="title-medium text-black">{name}</b>{' '}
        {isLiked ? 'liked your article' : isFollowing && 'following you'}
      </p>
      <p class="body-small text-on-background">{time}</p>
    </div>
    {isFollowing && <img src={`${svgFolder}follow.svg`} alt="" class="size-[calc(100vw/12)] max-h-40" />}
  </ButtonClickAnimation>
)
