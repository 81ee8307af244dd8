import { computed, createModel, effect, signal, untracked, useModel } from '@preact/signals'
import { createAnimation } from '@/toolkit/motion/animation'
import { type Curve, easeInOut, mix } from '@/toolkit/motion/curves'
import { shortestDistance, wrap } from '@/toolkit/motion/wrap'
import { restingPage } from './restingPage'

interface PagerOptions {
  first?: number
  /** Whether the first page follows the last one. */
  endless?: boolean
  /** Whether a page that is written to `chosen` is shown at once, instead of sliding in. */
  jumps?: boolean
}

/** The state of a pager: which page it shows, and methods to turn to another. */
export type PagerModel = InstanceType<typeof PagerModel>
export const PagerModel = createModel((count: number, options: PagerOptions = {}) => {
  const { first = 0, endless = false, jumps = false } = options
  /**
   * Returns the index of a page, from 0 to `count - 1`. In an endless pager, positions aren't limited to that range:
   * the first page is also at `count`, and the last page also at -1.
   */
  const toIndex = (page: number) => (endless ? wrap(page, count) : page)
  const clamp = (page: number) => (endless ? page : Math.min(count - 1, Math.max(0, page)))

  /** Index of the centred page, with a fraction while moving: 1.5 is half-way between the second and the third. */
  const position = signal(first)
  /** Index of the page nearest to the centre. */
  const page = computed(() => toIndex(clamp(Math.round(position.value))))
  /** Index of the page shown or being turned to. Write to it to turn the page; share it with a `TabStrip`. */
  const chosen = signal(toIndex(first))
  const moving = signal(false)
  /** Whether the keyboard focus is in the pager, and no finger has touched the pager since. */
  const hasKeyboardFocus = signal(false)
  /** Distance of each page from the centre, in pages; negative for earlier pages. */
  const distances = Array.from({ length: count }, (_, index) =>
    computed(() => {
      const distance = index - position.value
      return endless ? shortestDistance(distance, count) : distance
    }),
  )

  const animation = createAnimation(1)
  effect(() => animation.dispose)
  let unsubscribe = () => {}
  let target = first

  const stop = () => {
    unsubscribe()
    animation.stop()
  }
  const setTarget = (to: number) => {
    stop()
    target = to
    chosen.value = toIndex(to)
  }
  const go = async (to: number, duration = 300, curve: Curve = easeInOut) => {
    setTarget(to)
    const from = position.peek()
    moving.value = from !== to
    animation.set(0)
    unsubscribe = animation.progress.subscribe((progress) => {
      position.value = mix(from, to, curve(progress))
    })
    await animation.to(1, duration)
    unsubscribe()
    position.value = to
    moving.value = false
  }
  const jump = (to: number) => {
    setTarget(to)
    moving.value = false
    position.value = to
  }
  effect(() => {
    const wanted = chosen.value
    if (wanted === toIndex(target)) return
    untracked(() => (jumps ? jump(wanted) : go(position.peek() + (distances[wanted]?.peek() ?? 0))))
  })

  let grabPosition = first
  return {
    position,
    page,
    chosen,
    moving,
    hasKeyboardFocus,
    distances,
    go,
    jump,
    /** The position that the pager rests at or moves to. If `endless`, it may be below 0 or above the last index. */
    target: () => target,
    next: (duration?: number, curve?: Curve) => go(Math.round(position.peek()) + 1, duration, curve),
    /** Stops the pager under a finger; `drag` moves it from there. */
    grab() {
      stop()
      moving.value = true
      grabPosition = position.peek()
    },
    /** Moves the pager by `pages` from where `grab` stopped it. Beyond the ends, only `overscroll` times as far. */
    drag(pages: number, overscroll: number) {
      const wanted = grabPosition + pages
      position.value = mix(clamp(wanted), wanted, overscroll)
    },
    /** Returns the page to rest on after the finger has pulled by `pages` and is released at `speed`, in px/ms. */
    restingPageAfter: (pages: number, speed: number) =>
      restingPage(grabPosition, pages, speed, endless ? undefined : count),
  }
})

/** Creates the state of a `Pager`, which is disposed when the calling component unmounts. */
export const usePager = (count: number, options?: PagerOptions) =>
  useModel(() => new PagerModel(count, options))
