import { type ReadonlySignal, useComputed } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { useEffect, useLayoutEffect, useRef } from 'preact/hooks'
import { easeOutQuart } from '@/toolkit/motion/curves'
import { updatePageName, useUpdatePageName } from '@/toolkit/pages/pageName'
import { arrowDirection, directionSign } from '@/toolkit/touch/direction'
import { scrollerFor, useDrag } from '@/toolkit/touch/drag'
import { readSwipe } from '@/toolkit/touch/trackpad'
import { useAutoHeight } from './pager/autoHeight'
import { transferFocus } from './pager/focusTransfer'
import { focusRoot, useKeyboardFocus } from './pager/keyboardFocus'
import type { PagerModel } from './pager/PagerModel'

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
  const offsets = useAutoHeight(element, pager, autoHeight)
  const followFocus = useKeyboardFocus(pager)
  const reportedPage = useRef(pager.page.peek())
  const latestOnPage = useRef(onPage)
  latestOnPage.current = onPage

  useEffect(
    () =>
      pager.page.subscribe((page) => {
        if (page === reportedPage.current) return
        reportedPage.current = page
        latestOnPage.current?.(page)
      }),
    [],
  )
  const toPages = (pull: number) => -pull / ((element.current?.offsetWidth || 1) * fraction)
  const release = (pulled: number, speed: number) =>
    pager.go(pager.restingPageAfter(pulled, speed), pulled ? 350 : 250, easeOutQuart)
  useDrag(element, {
    axis: 'x',
    onTouch() {
      pager.hasKeyboardFocus.value = false
      pager.grab()
    },
    onMove: ({ x }) => pager.drag(toPages(x), overscroll),
    onEnd: ({ x, speedX }) => release(toPages(x), -speedX),
    onNoDrag: () => release(0, 0),
  })

  const turnByKey = (event: KeyboardEvent) => {
    // Handle arrow keys only if the pager or a page's root element is focused: fields and sliders use them, too.
    const isPageRoot = (event.target as Element).parentElement?.parentElement === element.current
    if (!element.current || event.defaultPrevented || (event.target !== element.current && !isPageRoot))
      return
    const direction = arrowDirection(event)
    if (!direction) return
    event.preventDefault()
    pager.grab()
    release(direction, 0)
    if (isPageRoot) focusRoot(element.current.children[pager.chosen.peek()], { preventScroll: true })
  }
  const turnByTrackpad = (event: WheelEvent) => {
    if (!element.current || event.defaultPrevented) return
    const direction = readSwipe(event)
    if (direction === undefined) return
    const scroller = scrollerFor(event.target, { x: -event.deltaX, y: -event.deltaY }, element.current)
    if (scroller && overflows(scroller)) return
    // Otherwise, some browsers would take the swipe as a gesture to go back in the history.
    event.preventDefault()
    if (!direction) return
    pager.grab()
    release(direction * directionSign(element.current), 0)
  }
  return (
    <section
      ref={element}
      class={`pager ${autoHeight ? 'overflow-clip' : ''} ${className}`}
      aria-label={label}
      aria-roledescription="carousel"
      // With `autoHeight`, the pager isn't focusable: the tab buttons above it turn the pages, and focusing such a
      // tall element would scroll to its middle.
      tabIndex={autoHeight ? undefined : 0}
      onKeyDown={turnByKey}
      onWheel={turnByTrackpad}
      onFocusIn={(event) => {
        pager.hasKeyboardFocus.value = (event.target as Element).matches(':focus-visible')
        if (pager.hasKeyboardFocus.peek()) followFocus(event)
      }}
      onFocusOut={() => {
        pager.hasKeyboardFocus.value = false
      }}
      // Undo the browser's scrolling to a focused element: the pager itself slides that element's page into view.
      onScroll={(event) => event.currentTarget.scrollTo(0, 0)}
    >
      {pager.distances.map((_, index) => (
        <PagerPage
          key={index}
          {...{ pager, index, fraction, offscreenPageLimit, offsets: autoHeight ? offsets : undefined }}
        >
          {children(index)}
        </PagerPage>
      ))}
    </section>
  )
}

const overflows = (box: Element) => box.scrollWidth > box.clientWidth || box.scrollHeight > box.clientHeight

interface PagerPageProps {
  pager: PagerModel
  index: number
  fraction: number
  offscreenPageLimit?: number
  /** Vertical offset of each page in px, set only with `autoHeight`. */
  offsets?: ReadonlySignal<readonly number[]>
  children: ComponentChild
}

function PagerPage({ pager, index, fraction, offscreenPageLimit, offsets, children }: PagerPageProps) {
  const distance = pager.distances[index] as ReadonlySignal<number>
  const isMounted = useComputed(
    () => offscreenPageLimit === undefined || Math.abs(distance.value) < offscreenPageLimit + 1,
  )
  const style = useComputed(() => {
    const x = `${(distance.value * 100).toFixed(3)}%`
    const inset = `${((1 - fraction) / 2) * 100}%`
    // Pages that are off-screen by more than a page's width are hidden, which saves painting them.
    const hidden = Math.abs(distance.value) > 1 / fraction + 1 ? 'visibility:hidden;' : ''
    return `${hidden}inset:0 ${inset}${offsets ? ' auto' : ''};transform:translate(calc(var(--forward) * ${x}), ${offsets?.value[index] ?? 0}px)`
  })
  // With `autoHeight`, the current page is in normal flow, so that the pager grows at once when a narrower window makes
  // the page taller. Otherwise the content would briefly be too short to scroll, and lose its scroll position.
  const layout = useComputed(() => (offsets && distance.value === 0 ? 'relative flow-root' : 'absolute'))
  // Off-screen pages are hidden from screen readers, except the one being turned to: it may already have the focus.
  const isOffScreen = useComputed(
    () => Math.abs(distance.value) >= (1 / fraction + 1) / 2 && pager.chosen.value !== index,
  )
  const element = useRef<HTMLDivElement>(null)
  useLayoutEffect(
    () =>
      isOffScreen.subscribe((isHidden) => {
        const page = element.current
        if (!page) return
        const shown = page.parentElement?.children[pager.chosen.peek()]
        // Move the focus before setting `aria-hidden`, which browsers ignore on an element that contains the focus.
        if (isHidden && shown) transferFocus(page, shown)
        page.setAttribute('aria-hidden', `${isHidden}`)
        updatePageName(page)
      }),
    [],
  )
  useUpdatePageName(isMounted.value)
  return (
    <div ref={element} class={layout} style={style}>
      {isMounted.value && children}
    </div>
  )
}
