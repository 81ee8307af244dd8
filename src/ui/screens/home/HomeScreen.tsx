import { useSignal } from '@preact/signals'
import { useLayoutEffect } from 'preact/hooks'
import { useAnimations } from '@/toolkit/motion/animation'
import { reducedMotion } from '@/toolkit/motion/reducedMotion'
import { useWait } from '@/toolkit/motion/wait'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import './catalogue.css'
import { usePrefetching } from './usePrefetching'
import { BottomNavigation, bottomNavItems } from './widgets/BottomNavigation'
import { FullAppsListContainer } from './widgets/FullAppsListContainer'
import {
  AnimatedScreenListContainer,
  GamesListContainer,
  SnippetsListContainer,
} from './widgets/sectionLists'

const pages = [
  FullAppsListContainer,
  AnimatedScreenListContainer,
  SnippetsListContainer,
  GamesListContainer,
] as const

/** Time in ms that the header and the bottom bar take to slide in. Has to match the animations in `catalogue.css`. */
const ENTRANCE = 500

/** The catalogue: four pages on the same gradient, and the bottom bar that switches between them. */
export function HomeScreen() {
  useStatusBar('dark', '#f1f6fa')
  const currentIndex = useSignal(0)
  /** The pages opened so far. A page is rendered when its button is first tapped, and stays mounted. */
  const openedPages = useSignal<ReadonlySet<number>>(new Set([0]))
  /** Whether the prerendered header and bottom bar have slid in. CSS moves them, even before the code has loaded. */
  const entered = useSignal(false)
  const wait = useWait()
  const scales = useAnimations(bottomNavItems.length, 400)
  const swings = useAnimations(bottomNavItems.length, 500)

  usePrefetching(currentIndex)

  useLayoutEffect(() => {
    const enter = async () => {
      if (!reducedMotion.matches) await wait(ENTRANCE)
      entered.value = true
      for (const button of [...scales, ...swings]) reducedMotion.matches ? button.set(1) : button.forward()
    }
    enter()
  }, [])

  /**
   * Shrinks the old and the new button, switches the page, and enlarges both again. Of several quick taps, only the
   * last one counts.
   */
  const changeBottomNavItem = async (index: number) => {
    openedPages.value = new Set(openedPages.value).add(index)
    scales[index]?.reverse()
    await scales[currentIndex.peek()]?.reverse()
    currentIndex.value = index
    swings[index]?.forward(0)
    for (const scale of scales) scale.forward()
  }

  return (
    <main class="relative size-full overflow-hidden border-x-0 bg-linear-to-b from-primary to-primary-container">
      {pages.map(
        (Page, index) =>
          openedPages.value.has(index) && (
            <div key={index} class={`absolute inset-0 ${index === currentIndex.value ? '' : 'invisible'}`}>
              <Page />
            </div>
          ),
      )}
      <BottomNavigation
        entered={entered.value}
        scales={scales}
        swings={swings}
        currentIndex={currentIndex.value}
        onTap={changeBottomNavItem}
      />
    </main>
  )
}
