import { useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { reducedMotion } from '@/toolkit/motion/reducedMotion'
import { useWait } from '@/toolkit/motion/wait'
import { useNavigation } from '@/toolkit/pages/navigation'
import { type FullApp, fullApps } from '../catalogue'
import { CardShadow } from './CardShadow'
import { CataloguePage } from './CataloguePage'

/** The complete demo apps, as cards that slide in one after another. */
export function FullAppsListContainer() {
  const navigation = useNavigation()
  const wait = useWait()
  /**
   * The number of cards to render. At first, only the cards of the first screen are rendered, so that the others don't
   * delay the first paint.
   */
  const count = useSignal(FIRST_SCREEN)
  useEffect(() => {
    wait(HEAD_START).then(() => {
      count.value = fullApps.length
    })
  }, [])
  return (
    <CataloguePage
      title="Applications"
      headerClass="header-enters"
      section="Full apps"
      requests="fullApps"
      unfinished={count.value < fullApps.length}
    >
      {fullApps.slice(0, count.value).map((app, index) => (
        <AppDetailsCard
          key={app.route}
          app={app}
          index={index}
          onPress={() => navigation.prefetch(app.route)}
          onTap={() => navigation.push(app.route)}
        />
      ))}
    </CataloguePage>
  )
}

/** The number of cards that a phone shows without scrolling. */
const FIRST_SCREEN = 6

/** Delay in ms before the first card slides in. */
const HEAD_START = 350

interface AppDetailsCardProps {
  app: FullApp
  index: number
  onPress: () => void
  onTap: () => void
}

function AppDetailsCard({ app, index, onPress, onTap }: AppDetailsCardProps) {
  const wait = useWait()
  const hasContent = useSignal(false)
  const entered = useSignal(false)
  useEffect(() => {
    if (reducedMotion.matches) {
      hasContent.value = true
      entered.value = true
      return
    }
    const enter = async () => {
      // Cards beyond the first screen are only created once `HEAD_START` has passed.
      if (index < FIRST_SCREEN) await wait(HEAD_START)
      await wait((innerWidth < 700 ? 250 : 125) * index)
      hasContent.value = true
      await wait(200)
      entered.value = true
    }
    enter()
  }, [])
  return (
    // CSS transitions stay smooth while the code renders the next cards or opens a demo.
    <div
      class={`relative my-10 h-120 transition-[opacity,translate] duration-500 ease-in-out motion-reduce:transition-none ${entered.value ? '' : 'translate-y-1/2 opacity-0'}`}
    >
      {(hasContent.value || index < FIRST_SCREEN) && (
        <CardFace app={app} hasContent={hasContent.value} onPress={onPress} onTap={onTap} />
      )}
    </div>
  )
}

interface CardFaceProps {
  app: FullApp
  /**
   * Whether to render the card's content, too. The content is rendered after the card, since browsers on phones take
   * long to render the first text in each font size.
   */
  hasContent: boolean
  onPress: () => void
  onTap: () => void
}

const CardFace = ({ app, hasContent, onPress, onTap }: CardFaceProps) => (
  <>
    <CardShadow class="h-[60%] shadow-[0_40px_30px_5px_#000000bf]" />
    <button
      type="button"
      class="ink flex size-full items-center justify-between rounded-15 bg-background px-20 py-12.5 text-primary"
      onPointerDown={onPress}
      onClick={onTap}
    >
      {hasContent && (
        <>
          <span>
            <span class="block text-21/25 font-semibold">{app.appTitle}</span>
            <span class="my-10 block h-5 w-40 rounded-2 bg-primary" />
            <span class="block text-14 text-on-secondary">
              <bdi>{app.totalScreens}+ Screens</bdi>
            </span>
          </span>
          <span class="flex size-70 shrink-0 items-center justify-center rounded-15 bg-primary/7.5 p-10">
            <img src={app.imageUrl} alt="" class="size-full object-contain" />
          </span>
        </>
      )}
    </button>
  </>
)
