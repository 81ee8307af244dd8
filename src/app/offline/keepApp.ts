import { savesData } from '@/toolkit/device/connection'
import { isShown } from '@/toolkit/device/screen'
import { pageInFront } from '@/toolkit/pages/focus'
import { nameOf } from '../nameOf'

/**
 * ms after loading until the cards in sight have come in. Those further down, and the demos that are fetched ahead, take
 * about as long again.
 */
const REST = 3000

/** Ends that long after loading; never in development, where nothing is put on the device. */
let rest = new Promise<unknown>(() => {})

/** Whether a demo lies over the catalogue. The address tells it too, but now and then a moment later. */
let isOpen = location.hash !== ''
/** The server's release that this page was loaded anew for. If the demo still misses code, that would not help twice. */
let triedRelease: string | undefined

/** Puts the app on the device, so that it also opens without a network. */
export function keepApp() {
  rest = new Promise((begin) => addEventListener('load', () => setTimeout(begin, REST)))
  rest.then(startWorker)
  triedRelease = history.state?.triedRelease
  addEventListener('vite:preloadError', startAfresh)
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
  isOpen = true
  const timer = setTimeout(async () => {
    if (savesData()) return
    // A line that failed may have put an end to the first attempt. Who has the app already does not wait for this one.
    rest.then(() => navigator.serviceWorker?.register('sw.js').catch(() => {}))
    // On the first visit it may still be at work on the app itself.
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
 * Code that this page wants later may be gone from the server, when a new release has come out meanwhile. And what did
 * not come for want of a connection, Firefox never asks for again.
 */
async function startAfresh() {
  // By the next frame a page shows what it misses. Nobody misses what was only fetched ahead.
  await new Promise(requestAnimationFrame)
  const page = pageInFront()
  // The catalogue's other tabs are not in view, but of the same page.
  const isMissed = () => [...(page?.querySelectorAll('[data-misses-code]') ?? [])].some(isShown)
  if (!isMissed() && !isOpen) return
  const answer = await fetch('./', { cache: 'no-store' }).catch(() => undefined)
  const [, release] = (answer?.ok && (await answer.text()).match(/<script[^>]* src="(.+?)"/)) || []
  if (!release || release === triedRelease) return
  // A demo may do without what only adds to it; but of an old release nothing will come any more.
  const isOutdated = release !== document.querySelector('script[src]')?.getAttribute('src')
  if (!isMissed() && !(isOutdated && isOpen)) return
  // The user has gone on meanwhile, and may have begun something there.
  if (page !== pageInFront()) return
  if (isOpen && !location.hash) {
    // The address is still on its way to the demo's; that would undo the reload.
    await new Promise((arrived) => addEventListener('popstate', arrived, { once: true }))
    if (!isOpen) return
  }
  history.replaceState({ ...history.state, triedRelease: release }, '')
  location.reload()
}
