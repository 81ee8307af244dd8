import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { NoConnection } from '../shared/EmptyPage'
import { PageBar } from '../shared/PageBar'

/** Always says that there is no internet connection, even online: the demo has no videos to continue. */
export function ContinueWatchingActivity() {
  const navigation = useNavigation()
  return (
    <Screen appBar={<PageBar />}>
      <NoConnection
        picture="assets/images/fullApps/reelwick/svg/no_video.svg"
        button="Go Back"
        onTap={() => navigation.pop()}
      />
    </Screen>
  )
}
