import { isDataSaverOn } from '@/toolkit/device/connection'
import { isShown } from '@/toolkit/device/screen'
import { topPage } from '@/toolkit/pages/focus'
import { nameOf } from '../nameOf'

/**
 * Delay in ms before anything is cached for offline use, long enough for the catalogue's first cards to slide in. The
 * cards further down and the prefetched demos take about as long again.
 */
const REST = 3000

/** Resolves `REST` ms after the page has loaded. Never resolves in development, where nothing is cached. */
let rest = new Promise<unknown>(() => {})

/** Whether a demo is open over the catalogue. The URL says so, too, but sometimes a moment later. */
let isOpen = location.hash !== ''
/** The server's release that this page was already reloaded for. Reloading again would not load missing code. */
let triedRelease: string | undefined

/** Caches the app, so that it also opens offline. */
export function cacheApp() {
  rest = new Promise((begin) => addEventListener('load', () => setTimeout(begin, REST)))
  rest.then(startWorker)
  triedRelease = history.state?.triedRelease
  addEventListener('vite:preloadError', startAfresh)
}

async function startWorker() {
  const { serviceWorker } = navigator
  // Browsers support service workers only on secure origins.
  if (!serviceWorker) return
  const isFirstVisit = !serviceWorker.controller
  await serviceWorker.register('sw.js').catch(() => {})
  if (!isFirstVisit) return
  const { active } = await serviceWorker.ready
  active?.postMessage({ loaded: performance.getEntriesByType('resource').map((entry) => entry.name) })
}

/** Caches an open demo with all its pictures, once it has been open for `REST` ms. */
export function cacheDemo(route: string) {
  isOpen = true
  const timer = setTimeout(async () => {
    if (isDataSaverOn()) return
    // Register the worker again, since the first attempt may have failed for lack of a connection. Don't wait for the
    // result: it can take long, and the worker may be active already.
    rest.then(() => navigator.serviceWorker?.register('sw.js').catch(() => {}))
    // On the first visit, the worker may still be installing.
    const worker = await navigator.serviceWorker?.ready
    const { demos, linkedPictures, pictureFolders } = await import('../demos')
    if (!Object.hasOwn(demos, route)) return
    for (const opened of [pictureFolders[route] ?? nameOf(route), linkedPictures[route]])
      if (opened) worker?.active?.postMessage({ opened })
  }, REST)
  return () => {
    clearTimeout(timer)
    isOpen = false
    triedRelease = undefined
  }
}

/**
 * Reloads the page if it needs code that could not be loaded. A new release may have removed the file from the server.
 * And Firefox never requests a module again that has failed once, even when the connection is back.
 */
async function startAfresh() {
  // By the next frame, a page that needs the code is marked with `data-misses-code`. Code that was only being
  // prefetched needs no reload.
  await new Promise(requestAnimationFrame)
  const page = topPage()
  // `isShown` leaves out the catalogue's other tabs, which are part of the same page.
  const isMissed = () => [...(page?.querySelectorAll('[data-misses-code]') ?? [])].some(isShown)
  if (!isMissed() && !isOpen) return
  const answer = await fetch('./', { cache: 'no-store' }).catch(() => undefined)
  const [, release] = (answer?.ok && (await answer.text()).match(/<script[^>]* src="(.+?)"/)) || []
  if (!release || release === triedRelease) return
  // An open demo can do without optional code, unless its release is outdated: then no further code will load.
  const isOutdated = release !== document.querySelector('script[src]')?.getAttribute('src')
  if (!isMissed() && !(isOutdated && isOpen)) return
  // The user has moved on to another page in the meantime, and a reload would lose what they do there.
  if (page !== topPage()) return
  if (isOpen && !location.hash) {
    // A pending `history.go()` to the demo's entry would cancel the reload, so wait for it.
    await new Promise((arrived) => addEventListener('popstate', arrived, { once: true }))
    if (!isOpen) return
  }
  history.replaceState({ ...history.state, triedRelease: release }, '')
  location.reload()
}
