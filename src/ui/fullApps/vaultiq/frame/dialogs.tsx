import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'
import CloseIcon from '~icons/ic/baseline-close'
import { showQuestionDialog } from '../shared/questionDialog'

export function showRateUsDialog(navigation: Navigation) {
  return showDialog(navigation, () => <RateUs />, {
    label: 'Rate Us',
    class: 'overflow-hidden rounded-8 bg-white elevation-24',
  })
}

function RateUs() {
  const navigation = useNavigation()
  return (
    <div class="text-center">
      <button
        type="button"
        aria-label="Close"
        class="dims ms-auto flex size-48 items-center justify-center text-24 text-on-secondary"
        onClick={() => navigation.pop()}
      >
        <CloseIcon />
      </button>
      <img src="assets/images/fullApps/vaultiq/rateus.png" alt="" class="mx-auto w-240 sideways:w-120" />
      <h2 class="title-medium pt-20 font-bold text-black sideways:pt-8">Rate Your Experience</h2>
      <p class="title-small px-15 text-on-secondary">Recommend us to others by rating us</p>
      <div class="px-15 pt-25 pb-20 sideways:pt-12">
        <button
          type="button"
          class="ink h-44 w-full rounded-10 bg-primary text-center font-bold text-white"
          onClick={() => navigation.pop()}
        >
          Rate Us
        </button>
      </div>
    </div>
  )
}

export function showLogoutDialog(navigation: Navigation) {
  return showQuestionDialog(navigation, 'Logout', 'Are you sure , you want to Logout from Application ?')
}
