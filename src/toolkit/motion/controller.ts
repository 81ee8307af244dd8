import { type ReadonlySignal, signal } from '@preact/signals'
import { useEffect, useMemo } from 'preact/hooks'
import { type Curve, linear } from './curves'
import { eachFrame } from './frames'

const FRAME_MS = 17
const BUILDING_FRAMES = 4

type Phase = 'atStart' | 'forward' | 'reverse' | 'atEnd'

/**
 * A value that runs from 0 to 1 in the time given, and back. What waits for a run goes on only when that run gets
 * to its end: one cut short by another run, a stop or the end of its page never reports.
 */
export interface Controller {
  /** 0 to 1, exact at both ends. */
  readonly progress: ReadonlySignal<number>
  readonly phase: ReadonlySignal<Phase>
  readonly running: boolean
  /** Lasts as long as the way left: from the middle, half the duration. */
  forward(from?: number): Promise<void>
  reverse(from?: number): Promise<void>
  to(target: number, duration?: number, curve?: Curve): Promise<void>
  /** Starts again at each end; `thereAndBack` turns round instead. */
  repeat(thereAndBack?: boolean): void
  stop(): void
  set(value: number): void
  dispose(): void
}

/**
 * A `prompt` one, which moves a page, shows its first step in its first frame, where others still stand at their start.
 * What waits for its end comes after its last frame, not within it: to take a page down costs a slow phone three frames.
 */
export function createController(
  duration: number,
  { reverseDuration = duration, value = 0, prompt = false } = {},
): Controller {
  const progress = signal(value)
  const phase = signal<Phase>(value === 1 ? 'atEnd' : 'atStart')
  let cancel: (() => void) | undefined
  let ended = false

  const stop = () => {
    cancel?.()
    cancel = undefined
  }

  const run = (target: number, time: number, curve: Curve = linear, atEnd?: () => void) => {
    stop()
    const from = progress.peek()
    return new Promise<void>((done) => {
      if (ended) return
      const finish = (inFrame = false) => {
        stop()
        progress.value = target
        if (target === 0 || target === 1) phase.value = target ? 'atEnd' : 'atStart'
        if (prompt && inFrame) setTimeout(done)
        else done()
        atEnd?.()
      }
      if (from === target || time <= 0) return finish()
      phase.value = target > from ? 'forward' : 'reverse'
      let start: number | undefined
      let last = 0
      let frames = 0
      cancel = eachFrame((now) => {
        start ??= prompt ? now - FRAME_MS : now
        // The first frames also build what moves. The time that this takes is not taken from the movement.
        if (frames++ && frames <= BUILDING_FRAMES) start += Math.max(0, now - last - FRAME_MS)
        last = now
        const gone = (now - start) / time
        if (gone >= 1) finish(true)
        else progress.value = from + (target - from) * curve(gone)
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
  const repeat = (thereAndBack = false) => {
    const there = () => {
      set(0)
      run(1, duration, linear, thereAndBack ? back : there)
    }
    const back = () => {
      run(0, reverseDuration, linear, there)
    }
    there()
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
      ended = true
    },
  }
}

/** A controller that ends with its component. */
export function useController(duration: number, options?: { reverseDuration?: number; value?: number }) {
  const controller = useMemo(() => createController(duration, options), [])
  useEffect(() => controller.dispose, [])
  return controller
}

/** One controller for each item of a list that moves one after another. */
export function useControllers(count: number, duration: number) {
  const controllers = useMemo(() => Array.from({ length: count }, () => createController(duration)), [])
  useEffect(
    () => () => {
      for (const controller of controllers) controller.dispose()
    },
    [],
  )
  return controllers
}
