import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { EmptyPage } from '../shared/EmptyPage'
import { PageBar } from '../shared/PageBar'
import { YellowButton } from '../shared/YellowButton'

/** There is never anything to continue. */
export function ContinueWatchingActivity() {
  const navigation = useNavigation()
  return (
    <Screen appBar={<PageBar />}>
      <EmptyPage
        picture={
          <img src="assets/images/fullApps/reelwick/svg/no_video.svg" alt="" class="w-240 flat:w-130" />
        }
      >
        <p>Nothing to continue</p>
        <YellowButton onTap={() => navigation.pop()} class="w-200">
          Go Back
        </YellowButton>
      </EmptyPage>
    </Screen>
  )
}
