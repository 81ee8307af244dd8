import { batch, useComputed, useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { screenSize } from '@/toolkit/device/screen'
import { useAnimation } from '@/toolkit/motion/animation'
import { easeIn, easeInOut, easeOut, mix, part } from '@/toolkit/motion/curves'
import { useNavigation, useOnTop } from '@/toolkit/pages/navigation'
import { BottomPage, type BottomPageProps } from './BottomPage'
import { heartBeat, type Tab, tabCentres, traceAt } from './heartBeat'

const tabs: readonly { tab: Tab; label: string; icon: string }[] = [
  { tab: 1, label: 'Home', icon: 'navi.home.svg' },
  { tab: 2, label: 'Favorites', icon: 'navi.fav.svg' },
  { tab: 3, label: 'Messages', icon: 'navi.chat.svg' },
  { tab: 4, label: 'Settings', icon: 'navi.setting.svg' },
]

/**
 * The floating tab bar. When its page opens, and when the user goes back to it, a trace like that of a heart monitor
 * runs from the previous tab to the page's own tab.
 */
export function HeartBeatAppBar({ from, to }: BottomPageProps) {
  const navigation = useNavigation()
  const isOnTop = useOnTop()
  const animation = useAnimation(1000)
  const activated = useSignal(from)
  /** The tab that the trace runs to. Equal to `activated` unless the trace is moving. */
  const nextActivated = useSignal(from)

  const startAnimation = async (target: Tab) => {
    const tabsApart = Math.abs(target - activated.peek())
    if (!tabsApart || animation.running) return
    nextActivated.value = target
    await animation.to(1, 700 + 100 * tabsApart)
    batch(() => {
      activated.value = target
      animation.set(0)
    })
  }
  const navigateToScreen = async (tab: Tab) => {
    await navigation.push(() => <BottomPage from={activated.peek()} to={tab} />, { animation: 'none' })
    // The pushed page has closed. Animate only if this page is visible now: it may have closed as well, or another page
    // may have replaced the pushed one.
    if (!isOnTop.peek() || animation.running) return
    activated.value = tab
    startAnimation(to)
  }
  useEffect(() => {
    startAnimation(to)
  }, [])

  const opacityOf = (tab: Tab) => {
    const progress = animation.progress.value
    if (tab === activated.value) return mix(1, 0.5, part(progress, 0, 0.5, easeIn))
    if (tab === nextActivated.value) return mix(0.5, 1, part(progress, 0.5, 1, easeOut))
    return 0.5
  }
  const centreOf = (tab: Tab) => tabCentres[tab] * screenSize.value.width
  const points = useComputed(() => heartBeat(centreOf(activated.value), centreOf(nextActivated.value)))
  const trace = useComputed(() => traceAt(points.value, easeInOut(animation.progress.value)))
  return (
    <nav
      data-bottom-bar
      class="absolute inset-x-[10vw] bottom-[calc(15px+var(--bottom-inset))] h-70 rounded-40 bg-primary px-[2.5vw] text-white shadow-[0_8px_24px_#15142940]"
    >
      <div class="relative h-full">
        {tabs.map(({ tab, label, icon }) => (
          <button
            key={tab}
            type="button"
            aria-label={label}
            aria-current={tab === to ? 'page' : undefined}
            class="absolute inset-y-0 w-[18vw] -translate-x-[calc(var(--forward)*50%)]"
            style={`inset-inline-start:${tabCentres[tab] * 100}vw`}
            onClick={() => navigateToScreen(tab)}
          >
            <TabIcon icon={icon} opacity={() => opacityOf(tab)} />
          </button>
        ))}
        <svg
          class="pointer-events-none absolute start-0 top-54 h-6 w-full overflow-visible rtl:-scale-x-100"
          aria-hidden="true"
        >
          <path
            d={useComputed(() => trace.value.line)}
            fill="none"
            stroke="currentColor"
            stroke-width="4"
            stroke-linecap="round"
            stroke-linejoin="round"
          />
          <circle
            cx={useComputed(() => trace.value.head)}
            r={useComputed(() => trace.value.radius)}
            fill="currentColor"
          />
        </svg>
      </div>
    </nav>
  )
}

const TabIcon = ({ icon, opacity }: { icon: string; opacity: () => number }) => (
  <img
    src={`assets/images/fullApps/nestora/${icon}`}
    alt=""
    class="mx-auto -mt-8 size-24"
    style={useComputed(() => `opacity:${opacity()}`)}
  />
)
