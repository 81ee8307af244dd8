import { type ReadonlySignal, useSignalEffect } from '@preact/signals'
import { isDataSaverOn } from '@/toolkit/device/connection'
import { useNavigation, useOnTop } from '@/toolkit/pages/navigation'
import { animatedScreens, fullApps, games, snippets } from './catalogue'

const routes = [fullApps, animatedScreens, snippets, games].map((page) => page.map(({ route }) => route))

/**
 * Returns the delay in ms before a page's first demo is prefetched. On the first page, it is short enough that the demo
 * has loaded when its card appears. On the others, it is long enough for all animations to end first.
 */
const firstDelay = (index: number) => (index === 0 ? 200 : 800)

/**
 * Time in ms between two prefetches, in which the browser can respond to touches. On a phone, the cards of the first
 * page slide in at the same interval, so prefetching keeps up with them.
 */
const PAUSE = 250

/** Prefetches the code of the demos on the current page of the catalogue, one by one, while the browser is idle. */
export function usePrefetching(currentIndex: ReadonlySignal<number>) {
  const navigation = useNavigation()
  const onTop = useOnTop()
  useSignalEffect(() => {
    if (!onTop.value || isDataSaverOn()) return
    const remaining = [...(routes[currentIndex.value] ?? [])]
    const idle = window.requestIdleCallback ?? ((step: () => void) => step())
    let timer = setTimeout(function next() {
      const route = remaining.shift()
      if (!route) return
      idle(() => navigation.prefetch(route))
      timer = setTimeout(next, PAUSE)
    }, firstDelay(currentIndex.value))
    return () => clearTimeout(timer)
  })
}
