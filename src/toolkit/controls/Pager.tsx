import { type ReadonlySignal, useComputed } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { useEffect, useLayoutEffect, useRef } from 'preact/hooks'
import { easeOutQuart } from '@/toolkit/motion/curves'
import { updatePageName, useUpdatePageName } from '@/toolkit/pages/pageName'
import { arrowDirection, directionSign } from '@/toolkit/touch/direction'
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
  /** Renders page `index`. */
  children: (index: number) => ComponentChild
  class?: string
  /** Width of a page as a fraction of the pager's width. Below 1, the edges of the neighbouring pages are visible. */
  fraction?: number
  /**
   * Makes the pager as tall as the page it shows, so that it scrolls together with the header above it. Each page keeps
   * its scroll position.
   */
  autoHeight?: boolean
  /** How many off-screen pages stay mounted on each side. Pages further away lose their state. Default: all stay. */
  offscreenPageLimit?: number
  /** Called with the page nearest to the centre whenever that changes, whether by a swipe or from code. */
  onPage?: (page: number) => void
  /** How far the pages follow a pull beyond the ends, as a fraction (0 to 1) of the finger's movement. */
  overscroll?: number
  label?: string
}

/** Pages side by side, turned by swiping. They are clipped only with `autoHeight` or the class `overflow-hidden`. */
export function Pager({ pager, children, class: className = '', ...props }: PagerProps) {
  const { fraction = 1, autoHeight = false, offscreenPageLimit, onPage, overscroll = 0.35, label } = props
  const element = useRef<HTMLElement>(null)
  const shifts = usePagesInScroll(element, pager, autoHeight)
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
    onNoDrag: () => letGo(0, 0),
  })

  const turn = (event: KeyboardEvent) => {
    // Ignore arrow keys pressed in a field or slider on a page, but not those on a page that is one large button.
    const isPage = (event.target as Element).parentElement?.parentElement === element.current
    if (!element.current || event.defaultPrevented || (event.target !== element.current && !isPage)) return
    const way = arrowDirection(event)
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
    // Without this, some browsers would navigate back in the history.
    event.preventDefault()
    if (!way) return
    pager.hold()
    letGo(way * directionSign(element.current), 0)
  }
  return (
    <section
      ref={element}
      class={`pager ${autoHeight ? 'overflow-clip' : ''} ${className}`}
      aria-label={label}
      aria-roledescription="carousel"
      // Not focusable with `autoHeight`: its tabs turn it, and focusing such a tall element would scroll to its middle.
      tabIndex={autoHeight ? undefined : 0}
      onKeyDown={turn}
      onWheel={roll}
      onFocusIn={(event) => {
        pager.hasFocus.value = (event.target as Element).matches(':focus-visible')
        if (pager.hasFocus.peek()) followKeyboard(event)
      }}
      onFocusOut={() => {
        pager.hasFocus.value = false
      }}
      // Undo the browser's scrolling to a focused element: the pager itself slides that element's page into view.
      onScroll={(event) => event.currentTarget.scrollTo(0, 0)}
    >
      {pager.away.map((_, index) => (
        <PagerPage
          key={index}
          {...{ pager, index, fraction, offscreenPageLimit, shifts: autoHeight ? shifts : undefined }}
        >
          {children(index)}
        </PagerPage>
      ))}
    </section>
  )
}

/** Whether the content of `box` overflows, so that it can scroll. */
const hasMore = (box: Element) => box.scrollWidth > box.clientWidth || box.scrollHeight > box.clientHeight

interface PagerPageProps {
  pager: PagerModel
  index: number
  fraction: number
  offscreenPageLimit?: number
  /** Vertical offset of each page in px, set only with `autoHeight`. */
  shifts?: ReadonlySignal<readonly number[]>
  children: ComponentChild
}

function PagerPage({ pager, index, fraction, offscreenPageLimit, shifts, children }: PagerPageProps) {
  const away = pager.away[index] as ReadonlySignal<number>
  const lives = useComputed(
    () => offscreenPageLimit === undefined || Math.abs(away.value) < offscreenPageLimit + 1,
  )
  const style = useComputed(() => {
    const shift = `${(away.value * 100).toFixed(3)}%`
    const inset = `${((1 - fraction) / 2) * 100}%`
    // Pages that are off-screen by more than a page's width are hidden, which saves painting them.
    const hidden = Math.abs(away.value) > 1 / fraction + 1 ? 'visibility:hidden;' : ''
    return `${hidden}inset:0 ${inset}${shifts ? ' auto' : ''};transform:translate(calc(var(--forward) * ${shift}), ${shifts?.value[index] ?? 0}px)`
  })
  // In a pager that flows, the current page is in normal flow: when a narrower window makes the page taller, the pager
  // grows at once. Otherwise there would briefly be too little to scroll, and the scroll position would be lost.
  const place = useComputed(() => (shifts && away.value === 0 ? 'relative flow-root' : 'absolute'))
  // Off-screen pages are hidden from screen readers, except the one being turned to: it may already have the focus.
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
        // Move the focus before setting `aria-hidden`, which browsers ignore on an element that contains the focus.
        if (isOut && shown) takeFocusAlong(page, shown)
        page.setAttribute('aria-hidden', `${isOut}`)
        updatePageName(page)
      }),
    [],
  )
  useUpdatePageName(lives.value)
  return (
    <div ref={element} class={place} style={style}>
      {lives.value && children}
    </div>
  )
}
