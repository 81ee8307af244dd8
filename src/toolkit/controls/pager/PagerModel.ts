import { computed, createModel, effect, signal, untracked, useModel } from '@preact/signals'
import { createAnimation } from '@/toolkit/motion/animation'
import { type Curve, easeInOut, mix } from '@/toolkit/motion/curves'
import { wrap } from '@/toolkit/motion/wrap'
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
  /** Returns a page's index, from 0 to `count - 1`. Positions in an endless pager go on counting beyond its ends. */
  const real = (page: number) => (endless ? wrap(page, count) : page)
  const within = (page: number) => (endless ? page : Math.min(count - 1, Math.max(0, page)))

  /** Index of the centred page, with a fraction while moving: 1.5 is half-way between the second and the third. */
  const position = signal(first)
  /** Index of the page nearest to the centre. */
  const page = computed(() => real(within(Math.round(position.value))))
  /** Index of the page shown or being turned to. Write to it to turn the page; share it with a `TabStrip`. */
  const chosen = signal(real(first))
  const moving = signal(false)
  /** Whether the keyboard focus is in the pager, and no finger has touched the pager since. */
  const hasFocus = signal(false)
  /** Distance of each page from the centre, in pages; negative for earlier pages. */
  const away = Array.from({ length: count }, (_, index) =>
    computed(() => {
      const way = index - position.value
      return endless ? way - Math.round(way / count) * count : way
    }),
  )

  const run = createAnimation(1)
  effect(() => run.dispose)
  let unfollow = () => {}
  let target = first

  const stop = () => {
    unfollow()
    run.stop()
  }
  const head = (to: number) => {
    stop()
    target = to
    chosen.value = real(to)
  }
  const go = async (to: number, duration = 300, curve: Curve = easeInOut) => {
    head(to)
    const from = position.peek()
    moving.value = from !== to
    run.set(0)
    unfollow = run.progress.subscribe((progress) => {
      position.value = mix(from, to, curve(progress))
    })
    await run.to(1, duration)
    unfollow()
    position.value = to
    moving.value = false
  }
  const jump = (to: number) => {
    head(to)
    moving.value = false
    position.value = to
  }
  effect(() => {
    const wanted = chosen.value
    if (wanted === real(target)) return
    untracked(() => (jumps ? jump(wanted) : go(position.peek() + (away[wanted]?.peek() ?? 0))))
  })

  let heldAt = first
  return {
    position,
    page,
    chosen,
    moving,
    hasFocus,
    away,
    go,
    jump,
    /** Returns the position of the `chosen` page, which in an endless pager goes on counting beyond the ends. */
    target: () => target,
    next: (duration?: number, curve?: Curve) => go(Math.round(position.peek()) + 1, duration, curve),
    /** Stops the pager under a finger; `pull` moves it from there. */
    hold() {
      stop()
      moving.value = true
      heldAt = position.peek()
    },
    /** Moves the pager by `pages` from where `hold` stopped it. Beyond the ends, only `overscroll` times as far. */
    pull(pages: number, overscroll: number) {
      const wanted = heldAt + pages
      position.value = mix(within(wanted), wanted, overscroll)
    },
    /** Returns the page to rest on after the finger has pulled by `pages` and is released at `speed`, in px/ms. */
    restAfter: (pages: number, speed: number) =>
      restingPage(heldAt, pages, speed, endless ? undefined : count),
  }
})

/** Creates the state of a `Pager`, which is disposed when the calling component unmounts. */
export const usePager = (count: number, options?: PagerOptions) =>
  useModel(() => new PagerModel(count, options))
