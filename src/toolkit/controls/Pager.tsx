import { type ReadonlySignal, type Signal, signal, useComputed } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { useEffect, useMemo, useRef } from 'preact/hooks'
import { createController } from '@/toolkit/motion/controller'
import { type Curve, easeInOut, easeOutQuart, mix } from '@/toolkit/motion/curves'
import { useOnTop } from '@/toolkit/pages/navigation'
import { useDrag } from '@/toolkit/touch/drag'

export interface PagerModel {
  /** The page under the centre, with its fraction while moving: 1.5 is half-way between the second and the third. */
  readonly position: ReadonlySignal<number>
  /** The nearest page; in an endless pager always one that exists. */
  readonly page: ReadonlySignal<number>
  readonly moving: ReadonlySignal<boolean>
  go(page: number, duration?: number, curve?: Curve): Promise<void>
  jump(page: number): void
  next(duration?: number, curve?: Curve): Promise<void>
  /** For the view that shows the pager. */
  readonly view: {
    position: Signal<number>
    moving: Signal<boolean>
    count: number
    endless: boolean
    stop(): void
  }
}

/** What a pager shows and where it stands; hand it to `Pager`. Ends with its component. */
export function usePager(count: number, { first = 0, endless = false } = {}): PagerModel {
  const run = useMemo(() => createController(1), [])
  const position = useMemo(() => signal(first), [])
  const moving = useMemo(() => signal(false), [])
  const page = useComputed(() => {
    const nearest = Math.round(position.value)
    return endless ? ((nearest % count) + count) % count : Math.min(count - 1, Math.max(0, nearest))
  })
  useEffect(() => run.dispose, [])
  return useMemo(() => {
    let unfollow = () => {}
    const stop = () => {
      unfollow()
      run.stop()
    }
    const go = async (target: number, duration = 300, curve: Curve = easeInOut) => {
      stop()
      const from = position.peek()
      moving.value = from !== target
      run.set(0)
      unfollow = run.progress.subscribe((progress) => {
        position.value = mix(from, target, curve(progress))
      })
      await run.to(1, duration)
      unfollow()
      position.value = target
      moving.value = false
    }
    return {
      position,
      page,
      moving,
      go,
      next: (duration, curve) => go(Math.round(position.peek()) + 1, duration, curve),
      jump(target) {
        stop()
        moving.value = false
        position.value = target
      },
      view: { position, moving, count, endless, stop },
    }
  }, [])
}

/** px/ms; a quicker flick turns the page however short the way. */
const FLICK = 0.3

/** The page at which a pager comes to rest. `pulled` is the way since the touch in pages, `speed` in px/ms. */
export function restingPage(from: number, pulled: number, speed: number, count = Number.POSITIVE_INFINITY) {
  const page =
    Math.abs(speed) > FLICK && Math.sign(speed) === Math.sign(pulled)
      ? Math.round(from) + Math.sign(speed) * Math.max(1, Math.round(Math.abs(pulled)))
      : Math.round(from + pulled)
  return count === Number.POSITIVE_INFINITY ? page : Math.min(count - 1, Math.max(0, page))
}

interface PagerProps {
  pager: PagerModel
  /** Draws page `index`; called once each. */
  children: (index: number) => ComponentChild
  class?: string
  /** A page's share of the width: below 1 its neighbours peek in. */
  fraction?: number
  vertical?: boolean
  /** A page that was turned to by a finger or by `go`. */
  onPage?: (page: number) => void
  /** How far the ends give way to a pull, 0 to 1. */
  overscroll?: number
  label?: string
}

/** Pages side by side that follow the finger. Nothing is cut off: give it `overflow-hidden` where it should be. */
export function Pager({ pager, children, class: className = '', ...props }: PagerProps) {
  const { fraction = 1, vertical = false, onPage, overscroll = 0.35, label } = props
  const { position, moving, count, endless, stop } = pager.view
  const element = useRef<HTMLElement>(null)
  const from = useRef(0)
  const told = useRef(pager.page.peek())
  const latest = useRef(onPage)
  latest.current = onPage

  useEffect(
    () =>
      pager.page.subscribe((page) => {
        if (page === told.current) return
        told.current = page
        latest.current?.(page)
      }),
    [],
  )
  const size = () => (vertical ? element.current?.offsetHeight : element.current?.offsetWidth) || 1
  const pulledPages = (pull: number) => -pull / (size() * fraction)
  useDrag(element, {
    axis: vertical ? 'y' : 'x',
    onTouch() {
      stop()
      moving.value = true
    },
    onStart() {
      from.current = position.peek()
    },
    onMove({ x, y }) {
      const target = from.current + pulledPages(vertical ? y : x)
      const inside = endless ? target : Math.min(count - 1, Math.max(0, target))
      position.value = inside + (target - inside) * overscroll
    },
    onEnd({ x, y, speedX, speedY }) {
      const pulled = pulledPages(vertical ? y : x)
      const speed = -(vertical ? speedY : speedX)
      pager.go(restingPage(from.current, pulled, speed, endless ? undefined : count), 350, easeOutQuart)
    },
    onRelease() {
      pager.go(restingPage(position.peek(), 0, 0, endless ? undefined : count), 250)
    },
  })

  const turn = (event: KeyboardEvent) => {
    // Not for a field or a slider on one of the pages.
    if (!element.current || event.target !== element.current) return
    if (event.key !== 'ArrowLeft' && event.key !== 'ArrowRight') return
    const forward = getComputedStyle(element.current).direction === 'rtl' ? 'ArrowLeft' : 'ArrowRight'
    pager.go(restingPage(position.peek(), event.key === forward ? 1 : -1, 0, endless ? undefined : count))
  }
  return (
    <section
      ref={element}
      class={`pager ${className}`}
      aria-label={label}
      aria-roledescription="carousel"
      tabIndex={0}
      onKeyDown={turn}
    >
      {Array.from({ length: count }, (_, index) => (
        <PagerPage key={index} index={index} pager={pager} fraction={fraction} vertical={vertical}>
          {children(index)}
        </PagerPage>
      ))}
    </section>
  )
}

interface PagerPageProps {
  index: number
  pager: PagerModel
  fraction: number
  vertical: boolean
  children: ComponentChild
}

function PagerPage({ index, pager, fraction, vertical, children }: PagerPageProps) {
  const { position, count, endless } = pager.view
  const awayFrom = (place: number) => {
    const way = index - place
    return endless ? way - Math.round(way / count) * count : way
  }
  const style = useComputed(() => {
    const away = awayFrom(position.value)
    const shift = `${(away * 100).toFixed(3)}%`
    const inset = `${((1 - fraction) / 2) * 100}%`
    // A page out of sight by more than its neighbour's width costs no painting.
    const hidden = Math.abs(away) > 1 / fraction + 1 ? 'visibility:hidden;' : ''
    return vertical
      ? `${hidden}inset:${inset} 0;transform:translateY(${shift})`
      : `${hidden}inset:0 ${inset};transform:translateX(calc(var(--forward) * ${shift}))`
  })
  /** The keyboard also reaches pages out of sight. */
  const comeIntoView = (event: FocusEvent) => {
    const away = awayFrom(pager.page.peek())
    if (away && (event.target as Element).matches(':focus-visible'))
      pager.go(Math.round(position.peek()) + away)
  }
  return (
    <div class="absolute" style={style} onFocusIn={comeIntoView}>
      {children}
    </div>
  )
}

/** Turns the pages of an endless pager by itself, while nobody touches it and nothing covers its page. */
export function useAutoPlay(pager: PagerModel, every: number, duration: number, curve: Curve) {
  const onTop = useOnTop()
  const resting = useComputed(() => onTop.value && !pager.moving.value)
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    let pause = every
    const turn = () => {
      pause = every - duration // the turn itself is part of the time to the next one
      pager.next(duration, curve)
    }
    const unwatch = resting.subscribe((rests) => {
      clearTimeout(timer)
      if (!rests) return
      timer = setTimeout(turn, pause)
      pause = every
    })
    return () => {
      unwatch()
      clearTimeout(timer)
    }
  }, [])
}
