import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { HomePage } from '../home/HomePage'
import { BackArrow, WideButton } from '../shared/buttons'
import { getImagePath } from '../shared/images'

export function SuccessfulSecure() {
  useStatusBar('dark', '--background')
  const navigation = useNavigation()
  return (
    <main class="scroll-y size-full pt-[calc(var(--top-inset)+10px)] pb-[calc(20px+var(--bottom-inset))] text-center sideways:[--side:30px]">
      <BackArrow class="ms-(--side)" />
      <img
        src={getImagePath('success.jpg')}
        alt=""
        class="mx-auto mt-[clamp(0px,100dvh-560px,16dvh)] size-[min(300px,38dvh)] sideways:float-start sideways:ms-30 sideways:size-[min(40vw,52dvh)]"
      />
      <h1 class="px-20 pt-[5dvh] text-22/28 font-bold">Successfull Security Recover</h1> {/* sic */}
      <p class="px-(--side) pt-[3dvh] text-16/22">
        {/* sic */}
        You have successfull protected your wallet, Remember to keep your secret Recovery pharase safe, it is
        your responsibilty
      </p>
      <WideButton class="pt-[calc(3dvh+20px)]" onTap={() => navigation.push(() => <HomePage />)}>
        Get Started
      </WideButton>
    </main>
  )
}
