import { Pager, usePager } from '@/toolkit/controls/Pager'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { ButtonWithShadowNew } from '../shared/buttons'
import { PageDots } from '../shared/PageDots'
import { LoginActivity } from './LoginActivity'

interface IntroPage {
  image: string
  title?: string
  description: string
}

const pages: readonly IntroPage[] = [
  {
    image: 'image_a.png',
    title: 'Sell Crypto',
    description: 'You can sell your\ncryptocurrencies automatically\nand get paid in seconds',
  },
  {
    image: 'image_b.png',
    title: 'No Waiting',
    description: 'Zero Human Input and Zero Wait Time for your Orders',
  },
  {
    image: 'image_c.png',
    title: 'No Fees',
    description: 'Never pay for wallet fees\nnever again when you sell your Paxful bitcoin', // sic
  },
  {
    image: 'image_d.png',
    description: 'It is a fully automated cryptocurrences trading \nplatform in Nigeria', // sic
  },
]

export function IntroSliderActivity() {
  useStatusBar('dark', '--background')
  const navigation = useNavigation()
  const pager = usePager(pages.length)
  const current = pager.page.value
  const isLast = current === pages.length - 1
  const proceed = () =>
    isLast ? navigation.replace(() => <LoginActivity />) : pager.jump(pager.page.peek() + 1)
  return (
    <main class="flex size-full flex-col overflow-hidden bg-background">
      <Pager pager={pager} class="min-h-0 grow" label="Introduction">
        {(index) => <PageData {...(pages[index] as IntroPage)} />}
      </Pager>
      <div class="px-column-30 pb-[calc(30px+var(--bottom-inset))] sideways:pb-[calc(12px+var(--bottom-inset))]">
        <PageDots count={pages.length} current={current} />
        <ButtonWithShadowNew onPress={proceed}>{isLast ? 'Get Started' : 'Next'}</ButtonWithShadowNew>
      </div>
    </main>
  )
}

const PageData = ({ image, title, description }: IntroPage) => (
  <section class="flex size-full flex-col items-center justify-end px-20 pb-32 text-center whitespace-pre-line sideways:flex-row sideways:items-center sideways:justify-center sideways:gap-40 sideways:pb-0">
    <img
      src={`assets/images/fullApps/vaultiq/${image}`}
      alt=""
      class="h-[calc(100vw-60px)] max-h-[55dvh] min-h-0 shrink object-contain sideways:w-2/5"
    />
    <div>
      {title && <h1 class="headline-small pt-10 font-poppins text-28 text-primary-container">{title}</h1>}
      <p class="py-[10vw] text-balance font-poppins text-14/20 text-primary landscape:py-16">{description}</p>
    </div>
  </section>
)
