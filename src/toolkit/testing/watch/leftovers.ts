import type { Page } from '@playwright/test'
import type { Clocked } from './clocked'

/** What `note` records in each page. */
interface Noted {
  noted: { listeners: Set<Listener>; players: Map<HTMLMediaElement, Error> }
}

interface Listener {
  target: EventTarget
  type: string
  hears: unknown
  capture: boolean
  /** Whether the listener belongs to the app, not to a demo: added before a demo was open, or when a module loaded. */
  own: boolean
  begun: Error
}

/** Makes each page record listeners on targets that outlive a demo, such as `window`, and all media played. */
export const noteLeftovers = (page: Page) => page.addInitScript(note)

function note() {
  const listeners = new Set<Listener>()
  const players = new Map<HTMLMediaElement, Error>()
  ;(window as unknown as Noted).noted = { listeners, players }
  // Long enough to include the outermost caller, which shows whether a module or a component added the listener.
  Error.stackTraceLimit = 100

  const { addEventListener, removeEventListener } = EventTarget.prototype
  const outlivesScreens = (target: EventTarget) =>
    !(target instanceof Node) || target === document || target === document.body
  const captures = (options?: boolean | EventListenerOptions) =>
    typeof options === 'object' ? Boolean(options.capture) : Boolean(options)
  const forget = (target: EventTarget, type: string, hears: unknown, capture: boolean) => {
    for (const one of listeners)
      if (one.target === target && one.type === type && one.hears === hears && one.capture === capture)
        listeners.delete(one)
  }

  EventTarget.prototype.addEventListener = function (type, hears, options) {
    const target = this ?? window
    if (hears && outlivesScreens(target)) {
      const capture = captures(options)
      const end = () => forget(target, type, hears, capture)
      end() // a listener that is added twice is called once
      const begun = new Error()
      const own = !document.querySelector('.page ~ .page') || /at \S+$/.test(begun.stack ?? '')
      listeners.add({ target, type, hears, capture, own, begun })
      const { once, signal } = typeof options === 'object' ? options : {}
      if (once) addEventListener.call(target, type, end, { once, capture })
      signal?.addEventListener('abort', end)
    }
    addEventListener.call(target, type, hears, options)
  }
  EventTarget.prototype.removeEventListener = function (type, hears, options) {
    forget(this ?? window, type, hears, captures(options))
    removeEventListener.call(this ?? window, type, hears, options)
  }

  const { play } = HTMLMediaElement.prototype
  HTMLMediaElement.prototype.play = function () {
    players.set(this, new Error())
    return play.call(this)
  }
}

/** Closes whatever is open. Returns the timers, frames, listeners and players still active, and their origin. */
export async function leftovers(page: Page) {
  const found = await page.evaluate(async () => {
    const { __pwClock, noted } = window as unknown as Clocked & Noted
    // Like a typed URL, this replaces all pages without asking their back guards. The route belongs to no demo.
    await new Promise((arrived) => {
      addEventListener('hashchange', arrived, { once: true })
      location.hash = '/left'
    })
    // Whatever ends by itself, such as an animation, is over after a few of these large steps.
    for (let step = 0; step < 20; step++) await __pwClock.controller.fastForward(1000)

    const by = ({ stack = '' }: Error) => {
      const callers = stack.split('\n').filter((line) => line.includes('/app/'))
      return callers
        .slice(0, 3)
        .map((line) => line.trim().replace(/https?:.*\/app\//, ''))
        .join(' ')
    }
    const timers = [...__pwClock.controller._timers.values()]
    return {
      frames: timers.some(({ type }) => type === 'AnimationFrame'),
      others: [
        ...timers
          .filter(({ type }) => type !== 'AnimationFrame')
          .map(({ type, delay, func, error }) => `${type} of ${delay} ms, begun ${by(error)}: ${func}`),
        ...[...noted.listeners]
          .filter(({ own }) => !own)
          .map(({ type, hears, begun }) => `listener to "${type}", begun ${by(begun)}: ${hears}`),
        ...[...noted.players]
          .filter(([player]) => !player.paused && !player.ended)
          .map(([player, begun]) => `${player.currentSrc} plays, begun ${by(begun)}`),
      ],
    }
  })
  return found.frames ? [`frames, which run ${await frameWork(page)}`, ...found.others] : found.others
}

/**
 * Returns the names of the functions that run in a frame. All animations share one `requestAnimationFrame` call, so its
 * caller doesn't show which of them is still running.
 */
async function frameWork(page: Page) {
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
