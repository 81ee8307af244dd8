import { computed, createModel, effect, signal, untracked, useModel } from '@preact/signals'
import { createController } from '@/toolkit/motion/controller'
import { type Curve, easeInOut, mix } from '@/toolkit/motion/curves'
import { inRing } from '@/toolkit/motion/ring'
import { restingPage } from './restingPage'

interface PagerOptions {
  first?: number
  /** After the last page comes the first one. */
  endless?: boolean
  /** What is written to `chosen` shows at once, without sliding there. */
  jumps?: boolean
}

/** Which of its pages a pager shows, and how it gets to another. */
export type PagerModel = InstanceType<typeof PagerModel>
export const PagerModel = createModel((count: number, options: PagerOptions = {}) => {
  const { first = 0, endless = false, jumps = false } = options
  /** A page as it is numbered; an endless pager counts on beyond its ends. */
  const real = (page: number) => (endless ? inRing(page, count) : page)
  const within = (page: number) => (endless ? page : Math.min(count - 1, Math.max(0, page)))

  /** The page under the centre, with its fraction while moving: 1.5 is half-way between the second and the third. */
  const position = signal(first)
  /** The nearest page. */
  const page = computed(() => real(within(Math.round(position.value))))
  /** The page that it rests on or is on its way to. Write to it to turn there; share it with a `TabStrip`. */
  const chosen = signal(real(first))
  const moving = signal(false)
  /** The keyboard is on one of its pages, and no finger has come since. */
  const hasFocus = signal(false)
  /** How many pages each one is away from the centre. */
  const away = Array.from({ length: count }, (_, index) =>
    computed(() => {
      const way = index - position.value
      return endless ? way - Math.round(way / count) * count : way
    }),
  )

  const run = createController(1)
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
    /** Where `chosen` lies, counted on beyond the ends of an endless pager. */
    target: () => target,
    next: (duration?: number, curve?: Curve) => go(Math.round(position.peek()) + 1, duration, curve),
    /** A finger is on it. */
    hold() {
      stop()
      moving.value = true
      heldAt = position.peek()
    },
    /** The finger has pulled it by so many pages; beyond an end it gives way by the share `overscroll`. */
    pull(pages: number, overscroll: number) {
      const wanted = heldAt + pages
      position.value = mix(within(wanted), wanted, overscroll)
    },
    /** Where it comes to rest once the finger has left; `speed` in px/ms. */
    restAfter: (pages: number, speed: number) =>
      restingPage(heldAt, pages, speed, endless ? undefined : count),
  }
})

/** The state of a `Pager`. Ends with its component. */
export const usePager = (count: number, options?: PagerOptions) =>
  useModel(() => new PagerModel(count, options))
