import type { Page } from '@playwright/test'
import type { PlaywrightClock } from './playwrightClock'

/** The listeners and media players that `record` collects in each page. */
interface Recorded {
  recorded: { listeners: Set<Listener>; players: Map<HTMLMediaElement, Error> }
}

interface Listener {
  target: EventTarget
  type: string
  callback: unknown
  capture: boolean
  /** Whether the listener belongs to the app, not to a demo: added before a demo was open, or when a module loaded. */
  isFromApp: boolean
  origin: Error
}

/** Makes each page record listeners on targets that outlive a demo, such as `window`, and all media played. */
export const recordListenersAndPlayers = (page: Page) => page.addInitScript(record)

function record() {
  const listeners = new Set<Listener>()
  const players = new Map<HTMLMediaElement, Error>()
  ;(window as unknown as Recorded).recorded = { listeners, players }
  // Long enough to include the outermost caller, which shows whether a module or a component added the listener.
  Error.stackTraceLimit = 100

  const { addEventListener, removeEventListener } = EventTarget.prototype
  const outlivesScreens = (target: EventTarget) =>
    !(target instanceof Node) || target === document || target === document.body
  const captures = (options?: boolean | EventListenerOptions) =>
    typeof options === 'object' ? Boolean(options.capture) : Boolean(options)
  const forget = (target: EventTarget, type: string, callback: unknown, capture: boolean) => {
    for (const listener of listeners)
      if (
        listener.target === target &&
        listener.type === type &&
        listener.callback === callback &&
        listener.capture === capture
      )
        listeners.delete(listener)
  }

  EventTarget.prototype.addEventListener = function (type, callback, options) {
    const target = this ?? window
    if (callback && outlivesScreens(target)) {
      const capture = captures(options)
      const remove = () => forget(target, type, callback, capture)
      remove() // Adding a listener twice has no effect in the browser, so record it only once.
      const origin = new Error()
      const isFromApp = !document.querySelector('.page ~ .page') || /at \S+$/.test(origin.stack ?? '')
      listeners.add({ target, type, callback, capture, isFromApp, origin })
      const { once, signal } = typeof options === 'object' ? options : {}
      if (once) addEventListener.call(target, type, remove, { once, capture })
      signal?.addEventListener('abort', remove)
    }
    addEventListener.call(target, type, callback, options)
  }
  EventTarget.prototype.removeEventListener = function (type, callback, options) {
    forget(this ?? window, type, callback, captures(options))
    removeEventListener.call(this ?? window, type, callback, options)
  }

  const { play } = HTMLMediaElement.prototype
  HTMLMediaElement.prototype.play = function () {
    players.set(this, new Error())
    return play.call(this)
  }
}

/** Closes all pages. Returns the timers, frames, listeners and players that are still active, and their origin. */
export async function leftovers(page: Page) {
  const found = await page.evaluate(async () => {
    const { __pwClock, recorded } = window as unknown as PlaywrightClock & Recorded
    // Like a typed URL, this closes the demo without asking any `BackGuard`. `/left` is no demo, so none is opened.
    await new Promise((resolve) => {
      addEventListener('hashchange', resolve, { once: true })
      location.hash = '/left'
    })
    // Whatever ends by itself, such as an animation, is over after a few of these large steps.
    for (let step = 0; step < 20; step++) await __pwClock.controller.fastForward(1000)

    const callersOf = ({ stack = '' }: Error) => {
      const callers = stack.split('\n').filter((line) => line.includes('/app/'))
      return callers
        .slice(0, 3)
        .map((line) => line.trim().replace(/https?:.*\/app\//, ''))
        .join(' ')
    }
    const timers = [...__pwClock.controller._timers.values()]
    return {
      hasFrames: timers.some(({ type }) => type === 'AnimationFrame'),
      others: [
        ...timers
          .filter(({ type }) => type !== 'AnimationFrame')
          .map(
            ({ type, delay, func, error }) => `${type} of ${delay} ms, begun ${callersOf(error)}: ${func}`,
          ),
        ...[...recorded.listeners]
          .filter(({ isFromApp }) => !isFromApp)
          .map(
            ({ type, callback, origin }) => `listener to "${type}", begun ${callersOf(origin)}: ${callback}`,
          ),
        ...[...recorded.players]
          .filter(([player]) => !player.paused && !player.ended)
          .map(([player, origin]) => `${player.currentSrc} plays, begun ${callersOf(origin)}`),
      ],
    }
  })
  return found.hasFrames ? [`frames, which run ${await frameFunctions(page)}`, ...found.others] : found.others
}

/**
 * Returns the names of the functions that run in a frame. All animations share one `requestAnimationFrame` call, so its
 * caller doesn't show which of them is still running.
 */
async function frameFunctions(page: Page) {
  await page.coverage.startJSCoverage({ resetOnNavigation: false })
  await page.clock.runFor(50)
  const files = await page.coverage.stopJSCoverage()
  return files
    .flatMap(({ url, functions }) =>
      functions
        .filter(({ functionName, ranges }) => functionName && ranges[0]?.count)
        .map(({ functionName }) => `${functionName} (${url.split('/').pop()})`),
    )
    .join(', ')
}
