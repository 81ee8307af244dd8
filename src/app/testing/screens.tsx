import { type ComponentType, render } from 'preact'
import '@/app/app.css' // first: it defines the order of the cascade layers
import '@/toolkit/componentClasses.css' // before any demo's style sheet
import { demos } from '@/app/demos'
import { MyApp } from '@/app/MyApp'
import { nameOf } from '@/app/nameOf'
import { startFocusRing } from '@/toolkit/pages/focusRing'
import { startTouch } from '@/toolkit/touch/start'

/*
 * Opens a demo at any of its screens, for end-to-end tests and during development:
 * `screens.html#/fullApps/plumora#PlumoraHome` shows `PlumoraHome` in place of the demo's first screen. This works for
 * every component that needs no props and is exported by a file of the same name.
 */
// The example to copy for a new demo. It isn't in the catalogue.
demos['/fullApps/bakery'] = () => import('@/ui/fullApps/bakery/Bakery')

const files = import.meta.glob<Record<string, ComponentType>>('/src/ui/*/*/**/[A-Z]*.tsx')

const [, route = '', screen = ''] = location.hash.split('#')
const demo = demos[route]
const file = Object.keys(files).find(
  (path) => path.split('/')[4] === nameOf(route) && path.endsWith(`/${screen}.tsx`),
)
if (!demo || !file) throw new Error(`No screen ${screen} in ${route}`)

await demo() // loads the demo's styles
const View = (await files[file]?.())?.[screen]
if (!View) throw new Error(`${file} has no view ${screen}`)
demos[route] = async () => ({ View })

history.replaceState(null, '', `#${route}`)
startTouch()
startFocusRing()
render(<MyApp />, document.getElementById('app') as HTMLElement)
