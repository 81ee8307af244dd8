import type { Page } from '@playwright/test'
import type { Clocked } from './clocked'

/** What each page notes about itself. */
interface Noted {
  noted: { listeners: Set<Listener>; players: Map<HTMLMediaElement, Error> }
}

interface Listener {
  target: EventTarget
  type: string
  hears: unknown
  capture: boolean
  /** The app's own: it began before a demo was there, or once, as a module came. */
  own: boolean
  begun: Error
}

/** From now on each page notes who listens to what outlives all screens, and who plays a sound or a clip. */
export const noteLeftovers = (page: Page) => page.addInitScript(note)

function note() {
  const listeners = new Set<Listener>()
  const players = new Map<HTMLMediaElement, Error>()
  ;(window as unknown as Noted).noted = { listeners, players }
  // To the very first caller, who tells a module from a component.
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
      end() // Who asks twice hears it once.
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

/** Leaves whatever is open, and tells what of it lives on, and who began that. */
export async function leftovers(page: Page) {
  const found = await page.evaluate(async () => {
    const { __pwClock, noted } = window as unknown as Clocked & Noted
    // A typed address takes the place of all pages and asks none of them. This one leads to an empty page.
    await new Promise((arrived) => {
      addEventListener('hashchange', arrived, { once: true })
      location.hash = '/left'
    })
    // In steps as large as these, what ends by itself does so after a few.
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

/** All who move something share one frame, so that only what runs in it tells who they are. */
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
