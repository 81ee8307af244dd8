import { type ReadonlySignal, useSignalEffect } from '@preact/signals'
import { savesData } from '@/toolkit/device/connection'
import { useNavigation, useOnTop } from '@/toolkit/pages/navigation'
import { animatedScreens, fullApps, games, snippets } from './catalogue'

const routes = [fullApps, animatedScreens, snippets, games].map((page) => page.map(({ route }) => route))

/**
 * ms until a page's first demo is fetched. On the first page it is there when its card comes in; on the others nothing
 * moves any more by then.
 */
const startAfter = (index: number) => (index === 0 ? 200 : 800)

/** ms between two demos: the pace of the cards, whose demos come with them. In between a finger is answered. */
const PAUSE = 250

/** Fetches the code of a catalogue page's demos one by one, while nobody needs the processor. */
export function usePrepared(currentIndex: ReadonlySignal<number>) {
  const navigation = useNavigation()
  const onTop = useOnTop()
  useSignalEffect(() => {
    if (!onTop.value || savesData()) return
    const waiting = [...(routes[currentIndex.value] ?? [])]
    const idle = window.requestIdleCallback ?? ((step: () => void) => step())
    let timer = setTimeout(function next() {
      const route = waiting.shift()
      if (!route) return
      idle(() => navigation.prepare(route))
      timer = setTimeout(next, PAUSE)
    }, startAfter(currentIndex.value))
    return () => clearTimeout(timer)
  })
}
