import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { Lottie } from '@/toolkit/pictures/Lottie'
import { goToMainPage } from '../home/MainHomePage'
import { MainButton } from '../shared/parts'

export function OrderPlace() {
  useStatusBar('dark', '--background')
  const navigation = useNavigation()
  return (
    <main class="flex size-full flex-col items-center justify-center px-20 font-poppins">
      <Lottie src="assets/images/fullApps/platewise/json/Order complete.json" class="h-[min(200px,36dvh)]" />
      <h1 class="pt-16 text-24 text-primary">Order Placed</h1>
      <p class="pt-6 pb-[min(40px,5dvh)] text-center text-18 whitespace-pre-line text-on-secondary">
        {'Your Order has been Placed\nSuccessfully'}
      </p>
      <MainButton onPress={() => goToMainPage(navigation)}>Continue Shopping</MainButton>
    </main>
  )
}
