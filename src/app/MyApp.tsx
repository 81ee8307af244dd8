import { effect, useComputed, useSignalEffect } from '@preact/signals'
import { useMemo } from 'preact/hooks'
import { routeNameInUrl, useBrowserBack } from '@/toolkit/pages/history'
import { Navigator } from '@/toolkit/pages/Navigator'
import { Stack } from '@/toolkit/pages/stack'
import { titleOf } from '@/ui/screens/home/catalogue'
import { nameTab } from './nameTab'
import { cacheDemo } from './offline/cacheApp'
import { HOME, onGenerateRoute } from './routes'

/** The app's root component: the catalogue, and on top of it the pages that the user opens. */
export function MyApp() {
  const stack = useMemo(() => new Stack(onGenerateRoute, initialRoutes(), undefined, HOME), [])
  useBrowserBack(stack, HOME, (name) => {
    stack.push(onGenerateRoute(name), stack.above(HOME))
  })
  const openRoute = useComputed(
    () => stack.openEntries.value.findLast((entry) => entry.route.name)?.route.name ?? HOME,
  )
  // Set the title before the first page renders: a page without a heading takes its accessible name from it.
  useMemo(() => effect(() => nameTab(titleOf(openRoute.value))), [])
  useSignalEffect(() => {
    if (openRoute.value !== HOME) return cacheDemo(openRoute.value)
  })
  return <Navigator stack={stack} />
}

/** Returns the catalogue's route, and after it the route that the URL names, if any. */
function initialRoutes() {
  const name = routeNameInUrl()
  const home = onGenerateRoute(HOME)
  return name && name !== HOME ? [home, onGenerateRoute(name)] : [home]
}
