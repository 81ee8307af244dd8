import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { WideButton } from '../shared/WideButton'
import { InterestedActivity } from './InterestedActivity'

export function RegistrationSuccessfulActivity() {
  useStatusBar('light', '#f39742')
  const navigation = useNavigation()
  return (
    <main class="sunset scroll-y size-full text-white">
      <div class="mx-auto flex min-h-full max-w-600 flex-col justify-center sideways:max-w-none sideways:flex-row sideways:items-center sideways:px-20 sideways:*:w-1/2">
        <img src="assets/images/fullApps/amorly/logo_white.svg" alt="Amorly" class="mx-auto h-166 w-180" />
        <div>
          {/* sic, all four lines */}
          <h1 class="my-50 px-20 sideways:my-30 text-[min(22px,5.34vw)]/32 sideways:text-18/28">
            Congratulation!! <br />
            your account has been created <br />
            succesful. Continue to start <br />
            using app
          </h1>
          <WideButton white onTap={() => navigation.replace(() => <InterestedActivity />)}>
            Continue
          </WideButton>
        </div>
      </div>
    </main>
  )
}
