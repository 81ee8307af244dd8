import { savesData } from '@/toolkit/device/connection'
import { nameOf } from '../nameOf'

/** ms after loading until the catalogue has made its entrance and the network is free. */
const REST = 3000

/** Puts the app on the device, so that it also opens without a network. */
export function keepApp() {
  addEventListener('load', () => setTimeout(startWorker, REST))
  // The script of the release that this page was loaded anew for: a cache on the way may still give it the old one.
  const fledFrom = history.state?.fledFrom
  addEventListener('vite:preloadError', () => startAfresh(fledFrom))
}

async function startWorker() {
  const { serviceWorker } = navigator
  // Browsers offer it on secure addresses only.
  if (!serviceWorker) return
  const isFirstVisit = !serviceWorker.controller
  await serviceWorker.register('sw.js').catch(() => {})
  if (!isFirstVisit) return
  const { active } = await serviceWorker.ready
  active?.postMessage({ loaded: performance.getEntriesByType('resource').map((entry) => entry.name) })
}

/** A demo that the user stays with is put on the device with all its pictures. */
export function keepDemo(route: string) {
  if (savesData()) return
  const timer = setTimeout(async () => {
    // On the first visit it may still be at work on the app itself.
    const worker = await navigator.serviceWorker?.ready
    const { demos, linkedPictures, pictureFolders } = await import('../demos')
    if (!Object.hasOwn(demos, route)) return
    for (const opened of [pictureFolders[route] ?? nameOf(route), linkedPictures[route]])
      if (opened) worker?.active?.postMessage({ opened })
  }, REST)
  return () => clearTimeout(timer)
}

/** Code that this page wants later may be gone from the server, when a new release has come out meanwhile. */
async function startAfresh(fledFrom?: string) {
  // What was fetched ahead in the catalogue, nobody misses yet.
  if (!location.hash) return
  const script = document.querySelector('script[src]')?.getAttribute('src') ?? ''
  const page = await fetch('./', { cache: 'no-store' }).catch(() => undefined)
  const outdated = page?.ok && !(await page.text()).includes(script)
  if (!outdated || fledFrom === script) return
  history.replaceState({ ...history.state, fledFrom: script }, '')
  location.reload()
}
