import { useNavigation } from '@/toolkit/pages/navigation'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import { HomeActivityMobile } from '../home/HomeActivityMobile'
import { GradientButton } from '../shared/GradientButton'
import { TitleBar } from '../shared/TitleBar'

export function PaymentSuccessActivityMobile() {
  const navigation = useNavigation()
  return (
    <main class="flex size-full flex-col">
      <TitleBar title="Payment Methods" />
      <div class="scroll-y min-h-0 grow">
        <div class="flex min-h-full flex-col items-center justify-center px-column-20 pb-56 text-center font-nunito sideways:flex-row sideways:gap-40 sideways:px-60 sideways:pb-20">
          <TintedIcon
            src="assets/images/fullApps/lexora/payment_success.svg"
            class="h-170 w-190 text-primary"
          />
          <div class="w-full">
            {/* sic */}
            <h2 class="mt-15 text-center text-38/48 whitespace-pre-line">{'Payment\nSuccessfull'}</h2>
            <p class="my-65 sideways:my-30 text-center text-14 text-on-secondary">
              Payment ID: 979416, 09 Mar, 2021 - 12:02 pm
            </p>
            <GradientButton onPress={() => navigation.replace(() => <HomeActivityMobile />)}>
              Goto Home
            </GradientButton>
          </div>
        </div>
      </div>
    </main>
  )
}
