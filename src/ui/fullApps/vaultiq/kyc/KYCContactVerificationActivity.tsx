import { useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { EnDisButton } from '../shared/buttons'
import { PageBar } from '../shared/PlumPage'
import { KYCLevel1CompleteActivity } from './KYCLevel1CompleteActivity'
import { maskedNumber } from './maskedNumber'

/** Shows the phone number to which a code would be sent, then asks for that code. */
export function KYCContactVerificationActivity({ phoneNumber }: { phoneNumber: string }) {
  useStatusBar('dark', '--background')
  const asksForCode = useSignal(false)
  return (
    <main class="scroll-y relative size-full bg-background text-primary-container">
      <PageBar title="KYC Application" class="text-primary-container" />
      <div class="px-column-20 pt-[max(112px,calc(56px+var(--top-inset)))] pb-20 sideways:pt-[calc(56px+var(--top-inset))]">
        <h2 class="title-large pb-10 font-bold">Contact Verification</h2>
        {asksForCode.value ? (
          <VerifyOTP />
        ) : (
          <ConfirmNumber
            phoneNumber={phoneNumber}
            onVerify={() => {
              asksForCode.value = true
            }}
          />
        )}
      </div>
    </main>
  )
}

const ConfirmNumber = ({ phoneNumber, onVerify }: { phoneNumber: string; onVerify: () => void }) => (
  <>
    <p class="title-small text-balance text-primary-container/80">
      We will send a one time code to the phone number below:
    </p>
    <p class="mt-20 mb-40 min-h-46 rounded-10 border border-primary-container/80 px-12 py-12 text-16 shadow-[3px_3px_5px_#0000001f]">
      {maskedNumber(phoneNumber)}
    </p>
    <EnDisButton key="verify" onPress={onVerify}>
      VERIFY
    </EnDisButton>
  </>
)

function VerifyOTP() {
  const navigation = useNavigation()
  const code = useSignal('')
  return (
    <>
      <p class="title-small text-balance text-primary-container/80">
        If you are not receiving your OTP, please try removing your number from your network's DND list by
        texting "ALLOW" to 2442
      </p>
      <div class="pt-10 pb-40">
        <Field
          value={code}
          hint="Enter OTP"
          keyboard="numeric"
          class="flex h-52 items-center border-b border-primary-container/20"
          inputClass="text-18 placeholder:text-16 placeholder:font-bold placeholder:text-primary-container/50"
        />
      </div>
      <EnDisButton
        key="next"
        class={code.value.trim() ? 'text-white' : 'text-primary-container'}
        onPress={() => navigation.replace(() => <KYCLevel1CompleteActivity />)}
      >
        NEXT
      </EnDisButton>
    </>
  )
}
