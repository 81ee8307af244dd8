import { type ReadonlySignal, signal } from '@preact/signals'
import { useEffect, useMemo } from 'preact/hooks'
import { type Curve, linear } from './curves'
import { eachFrame } from './frames'

const FRAME_MS = 17
const RENDERING_FRAMES = 4

type Phase = 'atStart' | 'forward' | 'reverse' | 'atEnd'

/**
 * Animates a value from 0 to 1 and back. The promise of a run resolves only when the run reaches its end. It never
 * settles if another run, `set()`, `stop()` or `dispose()` interrupts the run.
 */
export interface AnimationControls {
  /** From 0 to 1, and exactly 0 or 1 at the ends, unless `to` runs to another number. */
  readonly progress: ReadonlySignal<number>
  readonly phase: ReadonlySignal<Phase>
  readonly running: boolean
  /** Runs to 1. The time depends on the remaining distance: from the middle, it is half the duration. */
  forward(from?: number): Promise<void>
  reverse(from?: number): Promise<void>
  /** Runs to any number, also below 0 or above 1, for example to a position in px. */
  to(target: number, duration?: number, curve?: Curve): Promise<void>
  /** Runs from 0 to 1 again and again. With `alternate`, the value runs back to 0 in between instead of jumping. */
  repeat(alternate?: boolean): void
  stop(): void
  set(value: number): void
  dispose(): void
}

/**
 * With `startsAtOnce`, the value changes in the first frame instead of the second. Also, the promise of a run resolves
 * only after the last frame has been drawn, so that slow work that follows, such as removing a page, can't delay it.
 */
export function createAnimation(
  duration: number,
  { reverseDuration = duration, value = 0, startsAtOnce = false } = {},
): AnimationControls {
  const progress = signal(value)
  const phase = signal<Phase>(value === 1 ? 'atEnd' : 'atStart')
  let cancel: (() => void) | undefined
  let isDisposed = false

  const stop = () => {
    cancel?.()
    cancel = undefined
  }

  const run = (target: number, time: number, curve: Curve = linear, onEnd?: () => void) => {
    stop()
    const from = progress.peek()
    return new Promise<void>((resolve) => {
      if (isDisposed) return
      const finish = (inFrame = false) => {
        stop()
        progress.value = target
        if (target === 0 || target === 1) phase.value = target ? 'atEnd' : 'atStart'
        if (startsAtOnce && inFrame) setTimeout(resolve)
        else resolve()
        onEnd?.()
      }
      if (from === target || time <= 0) return finish()
      phase.value = target > from ? 'forward' : 'reverse'
      let start: number | undefined
      let lastFrame = 0
      let frames = 0
      cancel = eachFrame((now) => {
        start ??= startsAtOnce ? now - FRAME_MS : now
        // Ignore delays in the first frames, in which the browser may also have to render a new page.
        if (frames++ && frames <= RENDERING_FRAMES) start += Math.max(0, now - lastFrame - FRAME_MS)
        lastFrame = now
        const elapsed = (now - start) / time
        if (elapsed >= 1) finish(true)
        else progress.value = from + (target - from) * curve(elapsed)
      })
    })
  }

  const set = (to: number) => {
    stop()
    progress.value = Math.min(1, Math.max(0, to))
    phase.value = to >= 1 ? 'atEnd' : to <= 0 ? 'atStart' : phase.peek()
  }
  const forward = (from?: number) => {
    if (from !== undefined) set(from)
    return run(1, duration * (1 - progress.peek()))
  }
  const reverse = (from?: number) => {
    if (from !== undefined) set(from)
    return run(0, reverseDuration * progress.peek())
  }
  const repeat = (alternate = false) => {
    const runForward = () => {
      set(0)
      run(1, duration, linear, alternate ? runBack : runForward)
    }
    const runBack = () => {
      run(0, reverseDuration, linear, runForward)
    }
    runForward()
  }

  return {
    progress,
    phase,
    get running() {
      return cancel !== undefined
    },
    forward,
    reverse,
    repeat,
    stop,
    set,
    to: (target, time = duration * Math.abs(target - progress.peek()), curve) => run(target, time, curve),
    dispose() {
      stop()
      isDisposed = true
    },
  }
}

/** Creates a controller that stops when the component unmounts. */
export function useAnimation(duration: number, options?: { reverseDuration?: number; value?: number }) {
  const controller = useMemo(() => createAnimation(duration, options), [])
  useEffect(() => controller.dispose, [])
  return controller
}

/** Creates one controller per item, for lists whose items move one after another. */
export function useAnimations(count: number, duration: number) {
  const controllers = useMemo(() => Array.from({ length: count }, () => createAnimation(duration)), [])
  useEffect(
    () => () => {
      for (const controller of controllers) controller.dispose()
    },
    [],
  )
  return controllers
}
