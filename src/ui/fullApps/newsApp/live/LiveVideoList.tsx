import { IconButton } from '@/toolkit/controls/IconButton'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import DotIcon from '~icons/ic/baseline-fiber-manual-record'
import ShareIcon from '~icons/ic/baseline-share'
import NewArticleIcon from '~icons/ic/outline-add-box'
import BellIcon from '~icons/ic/outline-notifications'
import { NotificationList } from '../home/NotificationList'
import { ButtonClickAnimation } from '../shared/ButtonClickAnimation'
import { NewsAppBar } from '../shared/NewsAppBar'
import { Picture } from '../shared/pictures'
import { NewArticle } from '../writing/NewArticle'
import { type LiveVideo, livevideolist } from './liveVideos'
import { useOverlayHandler } from './OverlayHandlerProvider'

export function LiveVideoList() {
  const navigation = useNavigation()
  return (
    <Screen
      appBar={
        <NewsAppBar
          title="Live"
          leading={
            <IconButton label="Write Article" onTap={() => navigation.push(() => <NewArticle />)}>
              <NewArticleIcon />
            </IconButton>
          }
          actions={
            <IconButton label="Notifications" onTap={() => navigation.push(() => <NotificationList />)}>
              <BellIcon />
            </IconButton>
          }
        />
      }
    >
      <ul class="scroll-y grid size-full auto-rows-max grid-cols-[repeat(auto-fill,minmax(min(100%,380px),1fr))] gap-15 p-15">
        {livevideolist.map((video) => (
          <li key={video.imageUrl}>
            <VideoCard video={video} />
          </li>
        ))}
      </ul>
    </Screen>
  )
}

function VideoCard({ video }: { video: LiveVideo }) {
  const { insertOverlay } = useOverlayHandler()
  return (
    <ButtonClickAnimation
      label={video.title}
      class="rounded-10 bg-white elevation-2"
      onPress={() => insertOverlay(video)}
    >
      <Picture name={video.imageUrl} class="h-200 w-full rounded-t-15" />
      <div class="flex items-center gap-8 py-4 ps-12">
        <DotIcon class="text-15 text-error" />
        <span class="grow">{video.title}</span>
        <IconButton label="Share" class="relative z-2 text-secondary">
          <ShareIcon />
        </IconButton>
      </div>
    </ButtonClickAnimation>
  )
}
