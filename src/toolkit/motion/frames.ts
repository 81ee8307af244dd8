import { batch } from '@preact/signals'

type FrameCallback = (now: number) => void

const callbacks = new Set<FrameCallback>()
let isRequested = false

function runFrame(now: number) {
  isRequested = false
  try {
    batch(() => {
      for (const callback of [...callbacks]) if (callbacks.has(callback)) callSafely(callback, now)
    })
  } finally {
    requestFrame()
  }
}

/** Reports an error in `callback` instead of throwing it, so that the other callbacks still run. */
function callSafely(callback: FrameCallback, now: number) {
  try {
    callback(now)
  } catch (error) {
    reportError(error)
  }
}

function requestFrame() {
  if (isRequested || !callbacks.size) return
  isRequested = true
  requestAnimationFrame(runFrame)
}

/** Calls `callback` with a timestamp in ms before each frame is drawn, until the returned function is called. */
export function eachFrame(callback: FrameCallback) {
  callbacks.add(callback)
  requestFrame()
  return () => {
    callbacks.delete(callback)
  }
}
