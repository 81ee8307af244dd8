import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { GradientButton } from '../shared/buttons'
import { OutlineField } from '../shared/OutlineField'
import { SetAppbar } from '../shared/SetAppbar'
import { KYCContactVerificationActivity } from './KYCContactVerificationActivity'

export function KYCFirstLevelBVNVerification({ mobile }: { mobile: string }) {
  const navigation = useNavigation()
  return (
    <Screen appBar={<SetAppbar title="KYC Application" />} class="bg-background">
      <div class="scroll-y flex size-full flex-col px-column-10 py-10">
        <section class="my-auto space-y-15 rounded-8 bg-white px-12 py-15 elevation-1">
          <header class="flex gap-10">
            <span class="title-large flex size-44 shrink-0 items-center justify-center rounded-full bg-primary text-white">
              02
            </span>
            <div>
              <h2 class="title-medium flex flex-wrap items-center gap-8 font-bold text-primary">
                BVN Verification
                <span class="title-small rounded-5 bg-[#3b83fc] px-8 text-white">KYC Level 1</span>
              </h2>
              <p class="body-small pt-4">
                <span class="text-error">Note: </span>
                We do not have access to any of your banking information, we only use your BVN to confirm that
                the first and last name you provided is correct and you are who you say you are, this is to
                prevent fraudulent users.
              </p>
            </div>
          </header>
          <OutlineField
            label="Enter your BVN number to verify"
            hint="Enter your BVN number to verify"
            keyboard="numeric"
          />
          <GradientButton
            onTap={() => navigation.replace(() => <KYCContactVerificationActivity phoneNumber={mobile} />)}
          >
            Next
          </GradientButton>
        </section>
      </div>
    </Screen>
  )
}
