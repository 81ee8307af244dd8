import { BackGuard } from '@/toolkit/pages/BackGuard'
import { useNavigation } from '@/toolkit/pages/navigation'
import CheckIcon from '~icons/ic/outline-check-circle'
import { goToMainPage } from '../frame/MainActivity'
import { PlumPage } from '../shared/PlumPage'

/** Confirms that level 1 is complete. Going back always opens the main page, not the completed steps. */
export function KYCLevel1CompleteActivity() {
  const navigation = useNavigation()
  const onBackPress = () => {
    goToMainPage(navigation)
    return false
  }
  return (
    <BackGuard onBack={onBackPress}>
      <PlumPage title="KYC Application" top={112} onLeave={onBackPress} class="flex flex-col px-20 pb-20">
        <section class="scroll-y my-auto rounded-8 bg-white px-16 py-25 text-center text-balance text-black">
          <CheckIcon class="mx-auto mb-10 text-50 text-primary-container" />
          <h2 class="title-medium font-bold">Great job! you have completed the KYC process for Level 1!</h2>
          <p class="title-small pt-10 pb-20">
            Congratulations! You have unlocked KYC level 1 and a new unique bank account has been created for
            you to enable you send and recieve money in Nigeria {/* sic */}
          </p>
        </section>
      </PlumPage>
    </BackGuard>
  )
}
