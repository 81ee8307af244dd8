import { type ReadonlySignal, useComputed } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { useEffect, useLayoutEffect, useRef } from 'preact/hooks'
import { easeOutQuart } from '@/toolkit/motion/curves'
import { renamePage, useRenamePage } from '@/toolkit/pages/pageName'
import { arrowWay, forwardIn } from '@/toolkit/touch/direction'
import { scrollerFor, useDrag } from '@/toolkit/touch/drag'
import { readSwipe } from '@/toolkit/touch/trackpad'
import type { PagerModel } from './pager/PagerModel'
import { usePagesInScroll } from './pager/pagesInScroll'
import { takeFocusAlong } from './pager/takeFocusAlong'
import { focusWhole, useWayByKeyboard } from './pager/wayByKeyboard'

export { useAutoPlay } from './pager/autoPlay'
export { type PagerModel, usePager } from './pager/PagerModel'

interface PagerProps {
  pager: PagerModel
  /** Draws page `index`. */
  children: (index: number) => ComponentChild
  class?: string
  /** A page's share of the width: below 1 its neighbours peek in. */
  fraction?: number
  /** As tall as its page, it scrolls with the area around it, under a header. Each page keeps its place. */
  flows?: boolean
  /** How many pages on each side live on out of sight; those further away start anew. All, if it is left out. */
  neighbours?: number
  /** A page that was turned to by a finger or by `go`. */
  onPage?: (page: number) => void
  /** How far the ends give way to a pull, 0 to 1. */
  overscroll?: number
  label?: string
}

/** Pages side by side that follow the finger. Nothing is cut off: give it `overflow-hidden` where it should be. */
export function Pager({ pager, children, class: className = '', ...props }: PagerProps) {
  const { fraction = 1, flows = false, neighbours, onPage, overscroll = 0.35, label } = props
  const element = useRef<HTMLElement>(null)
  const shifts = usePagesInScroll(element, pager, flows)
  const followKeyboard = useWayByKeyboard(pager)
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
  const pages = (pull: number) => -pull / ((element.current?.offsetWidth || 1) * fraction)
  const letGo = (pulled: number, speed: number) =>
    pager.go(pager.restAfter(pulled, speed), pulled ? 350 : 250, easeOutQuart)
  useDrag(element, {
    axis: 'x',
    onTouch() {
      pager.hasFocus.value = false
      pager.hold()
    },
    onMove: ({ x }) => pager.pull(pages(x), overscroll),
    onEnd: ({ x, speedX }) => letGo(pages(x), -speedX),
    onRelease: () => letGo(0, 0),
  })

  const turn = (event: KeyboardEvent) => {
    // Not for a field or a slider on one of the pages, but for a page that is a button as a whole.
    const isPage = (event.target as Element).parentElement?.parentElement === element.current
    if (!element.current || event.defaultPrevented || (event.target !== element.current && !isPage)) return
    const way = arrowWay(event)
    if (!way) return
    event.preventDefault()
    pager.hold()
    letGo(way, 0)
    if (isPage) focusWhole(element.current.children[pager.chosen.peek()], { preventScroll: true })
  }
  const roll = (event: WheelEvent) => {
    if (!element.current || event.defaultPrevented) return
    const way = readSwipe(event)
    if (way === undefined) return
    const strip = scrollerFor(event.target, { x: -event.deltaX, y: -event.deltaY }, element.current)
    if (strip && hasMore(strip)) return
    // Some browsers would go back.
    event.preventDefault()
    if (!way) return
    pager.hold()
    letGo(way * forwardIn(element.current), 0)
  }
  return (
    <section
      ref={element}
      class={`pager ${flows ? 'overflow-clip' : ''} ${className}`}
      aria-label={label}
      aria-roledescription="carousel"
      // One that flows has its tabs for that, and is so tall that the browser would jump to its middle.
      tabIndex={flows ? undefined : 0}
      onKeyDown={turn}
      onWheel={roll}
      onFocusIn={(event) => {
        pager.hasFocus.value = (event.target as Element).matches(':focus-visible')
        if (pager.hasFocus.peek()) followKeyboard(event)
      }}
      onFocusOut={() => {
        pager.hasFocus.value = false
      }}
      // The browser would scroll to what gets the focus, though its page comes here by itself.
      onScroll={(event) => event.currentTarget.scrollTo(0, 0)}
    >
      {pager.away.map((_, index) => (
        <PagerPage
          key={index}
          {...{ pager, index, fraction, neighbours, shifts: flows ? shifts : undefined }}
        >
          {children(index)}
        </PagerPage>
      ))}
    </section>
  )
}

/** Whether it holds more than fits. */
const hasMore = (box: Element) => box.scrollWidth > box.clientWidth || box.scrollHeight > box.clientHeight

interface PagerPageProps {
  pager: PagerModel
  index: number
  fraction: number
  neighbours?: number
  /** Only where the pages have heights of their own. */
  shifts?: ReadonlySignal<readonly number[]>
  children: ComponentChild
}

function PagerPage({ pager, index, fraction, neighbours, shifts, children }: PagerPageProps) {
  const away = pager.away[index] as ReadonlySignal<number>
  const lives = useComputed(() => neighbours === undefined || Math.abs(away.value) < neighbours + 1)
  const style = useComputed(() => {
    const shift = `${(away.value * 100).toFixed(3)}%`
    const inset = `${((1 - fraction) / 2) * 100}%`
    // A page out of sight by more than its neighbour's width costs no painting.
    const hidden = Math.abs(away.value) > 1 / fraction + 1 ? 'visibility:hidden;' : ''
    return `${hidden}inset:0 ${inset}${shifts ? ' auto' : ''};transform:translate(calc(var(--forward) * ${shift}), ${shifts?.value[index] ?? 0}px)`
  })
  // Where it gives the pager its height, that grows at once when the window narrows: else the scroll would end too early.
  const place = useComputed(() => (shifts && away.value === 0 ? 'relative flow-root' : 'absolute'))
  // Out of sight it isn't read either. One that is turned to is at once: the keyboard may already be on it.
  const unread = useComputed(
    () => Math.abs(away.value) >= (1 / fraction + 1) / 2 && pager.chosen.value !== index,
  )
  const element = useRef<HTMLDivElement>(null)
  useLayoutEffect(
    () =>
      unread.subscribe((isOut) => {
        const page = element.current
        if (!page) return
        const shown = page.parentElement?.children[pager.chosen.peek()]
        // First the focus: browsers go on reading what they have found it in.
        if (isOut && shown) takeFocusAlong(page, shown)
        page.setAttribute('aria-hidden', `${isOut}`)
        renamePage(page)
      }),
    [],
  )
  useRenamePage(lives.value)
  return (
    <div ref={element} class={place} style={style}>
      {lives.value && children}
    </div>
  )
}
