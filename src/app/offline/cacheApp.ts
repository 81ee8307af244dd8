import { isDataSaverOn } from '@/toolkit/device/connection'
import { isShown } from '@/toolkit/device/screen'
import { topPage } from '@/toolkit/pages/focus'
import { nameOf } from '../nameOf'

/**
 * Delay in ms before anything is cached for offline use, long enough for the catalogue's first cards to slide in.
 * Waiting for the cards further down and for the prefetched demos, too, would take about twice as long.
 */
const CACHE_DELAY_MS = 3000

/** Resolves `CACHE_DELAY_MS` after the page has loaded. Never resolves in development, where nothing is cached. */
let pageSettled = new Promise<unknown>(() => {})

/** Whether a demo is open over the catalogue. Read from the URL only initially: later, the URL can lag behind. */
let isDemoOpen = location.hash !== ''
/**
 * The release for which this page was already reloaded: the URL of its entry script, preserved in `history.state`.
 * Reloading again for the same release would not load the missing code.
 */
let triedRelease: string | undefined

/** Caches the app, so that it also opens offline. */
export function cacheApp() {
  pageSettled = new Promise((resolve) => addEventListener('load', () => setTimeout(resolve, CACHE_DELAY_MS)))
  pageSettled.then(startWorker)
  triedRelease = history.state?.triedRelease
  addEventListener('vite:preloadError', reloadForMissingCode)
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

/** Caches an open demo with all its pictures, once it has been open for `CACHE_DELAY_MS`. */
export function cacheDemo(route: string) {
  isDemoOpen = true
  const timer = setTimeout(async () => {
    if (isDataSaverOn()) return
    // Register the worker again, since the first attempt may have failed for lack of a connection. Don't wait for the
    // result: it can take long, and the worker may be active already.
    pageSettled.then(() => navigator.serviceWorker?.register('sw.js').catch(() => {}))
    // On the first visit, the worker may still be installing.
    const worker = await navigator.serviceWorker?.ready
    const { demos, linkedDemos, pictureFolders } = await import('../demos')
    if (!Object.hasOwn(demos, route)) return
    for (const folder of [pictureFolders[route] ?? nameOf(route), linkedDemos[route]])
      if (folder) worker?.active?.postMessage({ opened: folder })
  }, CACHE_DELAY_MS)
  return () => {
    clearTimeout(timer)
    isDemoOpen = false
    triedRelease = undefined
  }
}

/**
 * Reloads the page if it needs code that could not be loaded. A new release may have removed the file from the server.
 * If the connection was lost, Firefox doesn't request the module again without a reload, even when the connection is
 * back.
 */
async function reloadForMissingCode() {
  // By the next frame, a page that needs the code is marked with `data-misses-code`. Code that was only being
  // prefetched needs no reload.
  await new Promise(requestAnimationFrame)
  const page = topPage()
  // `isShown` leaves out the catalogue's other tabs, which are part of the same page.
  const isCodeMissing = () => [...(page?.querySelectorAll('[data-misses-code]') ?? [])].some(isShown)
  if (!isCodeMissing() && !isDemoOpen) return
  const response = await fetch('./', { cache: 'no-store' }).catch(() => undefined)
  const [, release] = (response?.ok && (await response.text()).match(/<script[^>]* src="(.+?)"/)) || []
  if (!release || release === triedRelease) return
  // If an open demo lacks only optional code, such as a live map, reload only if the page's release is outdated: the
  // server may have deleted the rest of the demo's code, too.
  const isOutdated = release !== document.querySelector('script[src]')?.getAttribute('src')
  if (!isCodeMissing() && !(isOutdated && isDemoOpen)) return
  // Don't reload if the user has moved on to another page in the meantime: they would lose what they are doing there.
  if (page !== topPage()) return
  if (isDemoOpen && !location.hash) {
    // A pending `history.go()` to the demo's entry would cancel the reload, so wait for it.
    await new Promise((resolve) => addEventListener('popstate', resolve, { once: true }))
    if (!isDemoOpen) return
  }
  history.replaceState({ ...history.state, triedRelease: release }, '')
  location.reload()
}
