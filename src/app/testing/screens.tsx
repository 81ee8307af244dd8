import { type ComponentType, render } from 'preact'
import '@/app/app.css' // first: it says which layer of styles goes before which
import '@/toolkit/pieces.css' // before any demo's
import { demos } from '@/app/demos'
import { MyApp } from '@/app/MyApp'
import { nameOf } from '@/app/nameOf'
import { startFocusRing } from '@/toolkit/pages/focusRing'
import { startTouch } from '@/toolkit/touch/start'

/*
 * Begins inside a demo, for walks and while building: `screens.html#/fullApps/plumora#PlumoraHome` shows that screen
 * where the demo's entry would stand. Any view of the demo will do that needs nothing handed to it and has a file of its
 * own name.
 */
// The example that a new demo starts from; the catalogue doesn't have it.
demos['/fullApps/bakery'] = () => import('@/ui/fullApps/bakery/Bakery')

const files = import.meta.glob<Record<string, ComponentType>>('/src/ui/*/*/**/[A-Z]*.tsx')

const [, route = '', screen = ''] = location.hash.split('#')
const demo = demos[route]
const file = Object.keys(files).find(
  (path) => path.split('/')[4] === nameOf(route) && path.endsWith(`/${screen}.tsx`),
)
if (!demo || !file) throw new Error(`No screen ${screen} in ${route}`)

await demo() // brings the demo's styles
const View = (await files[file]?.())?.[screen]
if (!View) throw new Error(`${file} has no view ${screen}`)
demos[route] = async () => ({ View })

history.replaceState(null, '', `#${route}`)
startTouch()
startFocusRing()
render(<MyApp />, document.getElementById('app') as HTMLElement)
