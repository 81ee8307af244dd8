import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'
import { CustomRoundedButton } from '../shared/CustomRoundedButton'
import { getImagePath } from '../shared/getImagePath'
import { Page } from '../shared/Page'
import { HiddenField, RememberRow } from './formParts'

export function NewPasswordScreen() {
  const navigation = useNavigation()
  return (
    <Page class="scroll-y">
      <div class="mx-auto flex min-h-full w-(--form) flex-col justify-center px-20 sideways:w-full sideways:flex-row sideways:items-center pt-[calc(10px+var(--top-inset))] pb-[calc(25px+var(--bottom-inset))]">
        <img
          src={getImagePath('password.jpg')}
          alt=""
          class="mx-auto h-[40dvh] w-[84%] object-contain sideways:h-[60dvh] sideways:w-1/2"
        />
        <div class="sideways:w-1/2">
          <h1 class="mb-[3dvh] text-18">Create Your New Password,</h1>
          <div class="mb-[1dvh] space-y-[2dvh]">
            <HiddenField />
            <HiddenField hint="confirm -Password" /> {/* sic */}
          </div>
          <RememberRow />
          <CustomRoundedButton
            title="Continer" // sic
            class="mx-auto mt-[1dvh] h-[8dvh] w-full"
            onTap={() => showSuccess(navigation)}
          />
        </div>
      </div>
    </Page>
  )
}

/** Opens a dialog that the user can close with its button or by going back, but not by tapping outside it. */
const showSuccess = (navigation: Navigation) =>
  showDialog(navigation, () => <SuccessCard />, {
    dismissible: false,
    label: 'Congratulations',
    class: 'scroll-y w-[calc(100vw-80px)] rounded-32 bg-white px-24 py-34',
  })

function SuccessCard() {
  const navigation = useNavigation()
  return (
    <div class="flex flex-col items-center text-center">
      <img src={getImagePath('done.png')} alt="" class="mb-[3.5dvh] h-[15dvh]" />
      <h2 class="mb-[1.5dvh] text-25/33 font-bold tracking-[0.8px] text-primary">Congratulations</h2>
      <p class="mb-[1.5dvh] whitespace-pre-wrap">{'Your account  ready  to use' /* sic */}</p>
      <CustomRoundedButton
        title="Go To HomePage"
        class="h-[6dvh] w-full"
        boxClass="rounded-20 text-15"
        onTap={() => navigation.replace('fitnesshomepage')}
      />
    </div>
  )
}
