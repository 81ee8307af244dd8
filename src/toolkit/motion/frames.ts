import { batch } from '@preact/signals'

type OnFrame = (now: number) => void

const watchers = new Set<OnFrame>()
let asked = false

function beat(now: number) {
  asked = false
  try {
    batch(() => {
      for (const watcher of [...watchers]) if (watchers.has(watcher)) call(watcher, now)
    })
  } finally {
    ask()
  }
}

/** Reports the error of a failing watcher, and lets the others run. */
function call(watcher: OnFrame, now: number) {
  try {
    watcher(now)
  } catch (error) {
    reportError(error)
  }
}

function ask() {
  if (asked || !watchers.size) return
  asked = true
  requestAnimationFrame(beat)
}

/** Calls `watcher` with the frame clock (ms) before each frame is drawn, until the returned function is called. */
export function eachFrame(watcher: OnFrame) {
  watchers.add(watcher)
  ask()
  return () => {
    watchers.delete(watcher)
  }
}
