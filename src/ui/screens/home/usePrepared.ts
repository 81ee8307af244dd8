import { type ReadonlySignal, useSignalEffect } from '@preact/signals'
import { savesData } from '@/toolkit/device/connection'
import { useNavigation, useOnTop } from '@/toolkit/pages/navigation'
import { animatedScreens, fullApps, games, snippets } from './catalogue'

const routes = [fullApps, animatedScreens, snippets, games].map((page) => page.map(({ route }) => route))

/** ms until the cards in view stand still: on the first page they come in one after another. */
const restAfter = (index: number) => (index === 0 ? 2600 : 800)

/** ms between two demos, so that a finger that comes down meanwhile is answered. */
const PAUSE = 200

/** Once a page of the catalogue rests, fetches the code of its demos one by one, while nobody needs the processor. */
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
    }, restAfter(currentIndex.value))
    return () => clearTimeout(timer)
  })
}
