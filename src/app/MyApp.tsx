import { effect, useComputed, useSignalEffect } from '@preact/signals'
import { useMemo } from 'preact/hooks'
import { nameInAddress, useBrowserBack } from '@/toolkit/pages/history'
import { Navigator } from '@/toolkit/pages/Navigator'
import { Stack } from '@/toolkit/pages/stack'
import { titleOf } from '@/ui/screens/home/catalogue'
import { nameTab } from './nameTab'
import { keepDemo } from './offline/keepApp'
import { HOME, onGenerateRoute } from './routes'

/** The root application view: the catalogue, and over it whatever the user opens. */
export function MyApp() {
  const stack = useMemo(() => new Stack(onGenerateRoute, addressedPages(), undefined, HOME), [])
  useBrowserBack(stack, HOME, (name) => {
    stack.push(onGenerateRoute(name), stack.above(HOME))
  })
  const open = useComputed(() => stack.live.value.findLast((entry) => entry.route.name)?.route.name ?? HOME)
  // At once: a page without a heading is called as the tab is.
  useMemo(() => effect(() => nameTab(titleOf(open.value))), [])
  useSignalEffect(() => {
    if (open.value !== HOME) return keepDemo(open.value)
  })
  return <Navigator stack={stack} />
}

/** The catalogue, and over it the page that the address names. */
function addressedPages() {
  const name = nameInAddress()
  const home = onGenerateRoute(HOME)
  return name && name !== HOME ? [home, onGenerateRoute(name)] : [home]
}
