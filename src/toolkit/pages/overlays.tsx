import { useComputed } from '@preact/signals'
import type { ComponentChild, RefObject } from 'preact'
import { useEffect, useRef } from 'preact/hooks'
import { screenSize } from '@/toolkit/device/screen'
import { bounceIn, easeOut, fastOutSlowIn } from '@/toolkit/motion/curves'
import { directionSign } from '@/toolkit/touch/direction'
import { type Pull, useDrag } from '@/toolkit/touch/drag'
import { closesOnRelease } from './edgeSwipe'
import { type Navigation, useNavigation, usePage } from './navigation'

interface OverlayOptions {
  /** Whether a tap outside of the overlay closes it. */
  dismissible?: boolean
  label?: string
  /** Classes of the panel around the content: colour, corners, margins. */
  class?: string
}

function Barrier({
  dismissible = true,
  transparent = false,
}: {
  dismissible?: boolean
  transparent?: boolean
}) {
  const { entry } = usePage()
  const navigation = useNavigation()
  const style = useComputed(() => `opacity:${entry.transition.progress.value}`)
  const close = () => {
    if (dismissible) navigation.back()
  }
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: Escape and back do the same for keyboards
    // biome-ignore lint/a11y/useKeyWithClickEvents: see above
    <div class={transparent ? 'absolute inset-0' : 'barrier'} style={style} onClick={close} />
  )
}

interface DialogOptions extends OverlayOptions {
  /** Returns the dialog's inline style for each progress from 0 (closed) to 1 (open). By default, the dialog fades. */
  moves?: (progress: number) => string
  duration?: number
}

const fades = (p: number) => `opacity:${easeOut(p)}`
/** Bounces from the centre to full size, and back. Designed for a `duration` of 400 ms. */
export const bounces = (p: number) => `transform:scale(${bounceIn(p)})`
/** Slides up from below the screen, and back down. Designed for a `duration` of 300 ms. */
export const rises = (p: number) => `transform:translateY(${100 - 100 * fastOutSlowIn(p)}%)`

/**
 * Shows a dialog over the page. Resolves with the answer that the dialog was closed with, as in
 * `if (await showDialog(…)) order.clear()`. Inside the dialog, `useNavigation().pop(answer)` closes it.
 */
export function showDialog<Result>(
  navigation: Navigation,
  content: () => ComponentChild,
  {
    dismissible,
    label,
    class: className = 'bg-background rounded-4 elevation-24',
    moves = fades,
    duration = 150,
  }: DialogOptions = {},
) {
  const Dialog = () => {
    const { entry } = usePage()
    const style = useComputed(() => moves(entry.transition.progress.value))
    return (
      <>
        <Barrier dismissible={dismissible} />
        <div
          class="pointer-events-none absolute inset-0 flex items-center justify-center px-40 py-24"
          style={style}
        >
          <div
            class={`pointer-events-auto relative max-h-full min-w-280 max-w-560 ${className}`}
            role="dialog"
            aria-modal="true"
            aria-label={label}
          >
            {content()}
          </div>
        </div>
      </>
    )
  }
  return navigation.show<Result>({ page: () => <Dialog />, overlay: true, animation: 'fade', duration })
}

interface SheetOptions extends OverlayOptions {
  /** Whether the sheet may be taller than 9/16 of the screen. */
  tall?: boolean
}

/** Slides a sheet up from the bottom edge. A tap above it, a swipe down or going back closes it. */
export const showSheet = <Result,>(
  navigation: Navigation,
  content: () => ComponentChild,
  { tall = false, class: className = 'bg-background', ...options }: SheetOptions = {},
) =>
  navigation.show<Result>({
    page: () => (
      <Panel
        edge="bottom"
        class={`safe-sides flex flex-col ${tall ? 'max-h-full' : 'max-h-9/16'} ${className}`}
        {...options}
      >
        {content()}
      </Panel>
    ),
    overlay: true,
    duration: 250,
    reverseDuration: 200,
  })

export type DrawerOptions = Pick<OverlayOptions, 'label' | 'class'>

/** Slides a panel in from the leading edge. With `useDrawer`, the user can also swipe it in from there. */
export const showDrawer = (
  navigation: Navigation,
  content: () => ComponentChild,
  { label = 'Menu', class: className = 'w-304 max-w-[85vw] bg-background elevation-16' }: DrawerOptions = {},
) =>
  navigation.show({
    page: () => (
      <Panel edge="start" class={`drawer scroll-y ${className}`} label={label}>
        {content()}
      </Panel>
    ),
    overlay: true,
    duration: 246,
  })

/** Settings for each edge that a panel slides in from. `pulled` and `speed` are positive towards that edge. */
const edges = {
  bottom: {
    class: 'inset-x-0 bottom-0',
    axis: 'y',
    size: (panel: HTMLElement) => panel.offsetHeight,
    pulled: (pull: Pull) => pull.y,
    speed: (pull: Pull) => pull.speedY,
    transform: (hidden: number) => `transform:translateY(${hidden}%)`,
  },
  start: {
    class: 'inset-y-0 start-0',
    axis: 'x',
    size: (panel: HTMLElement) => panel.offsetWidth,
    pulled: (pull: Pull) => -pull.x,
    speed: (pull: Pull) => -pull.speedX,
    transform: (hidden: number) => `transform:translateX(calc(var(--forward) * ${-hidden}%))`,
  },
} as const

interface PanelProps extends OverlayOptions {
  edge: keyof typeof edges
  children: ComponentChild
}

function Panel({ edge, dismissible, label, class: className, children }: PanelProps) {
  const { stack, entry } = usePage()
  const panel = useRef<HTMLDivElement>(null)
  const { axis, size, pulled, speed, transform, class: positionClass } = edges[edge]
  const visibleFraction = useComputed(() => {
    const progress = entry.transition.progress.value
    return entry.isDragged ? progress : fastOutSlowIn(progress)
  })
  const style = useComputed(() => transform(100 - 100 * visibleFraction.value))
  const startFraction = useRef(1)
  const panelSize = () => (panel.current && size(panel.current)) || 1
  useDrag(panel, {
    axis,
    onStart() {
      startFraction.current = visibleFraction.peek()
    },
    onMove: (pull) => stack.drag(entry, startFraction.current - pulled(pull) / panelSize()),
    onEnd: (pull) => stack.release(entry, closesOnRelease(pulled(pull), speed(pull), panelSize())),
  })
  return (
    <>
      <Barrier dismissible={dismissible} />
      <div
        ref={panel}
        class={`absolute ${positionClass} ${className}`}
        style={style}
        role="dialog"
        aria-modal="true"
        aria-label={label}
      >
        {children}
      </div>
    </>
  )
}

interface MenuOptions<Choice> extends Omit<OverlayOptions, 'dismissible'> {
  /** The choice that is currently selected. */
  chosen?: Choice
}

/** Opens a menu of choices over `anchor` and resolves with the selected one. */
export function showMenu<Choice>(
  navigation: Navigation,
  anchor: Element,
  choices: readonly { value: Choice; label: ComponentChild }[],
  {
    chosen,
    class: className = 'bg-background rounded-4 elevation-8',
    label = 'Choices',
  }: MenuOptions<Choice> = {},
) {
  const Menu = () => {
    const { entry } = usePage()
    const menuNavigation = useNavigation()
    const list = useRef<HTMLDivElement>(null)
    useArrowKeys(list)
    const position = useComputed(() => menuPosition(anchor, screenSize.value))
    const style = useComputed(() => {
      const progress = easeOut(entry.transition.progress.value)
      return `${position.value};opacity:${progress};transform:scaleY(${0.7 + progress * 0.3})`
    })
    return (
      <>
        <Barrier transparent />
        <div
          ref={list}
          class={`scroll-y absolute max-h-[min(60vh,var(--room))] py-8 ${className}`}
          style={style}
          role="menu"
          aria-label={label}
        >
          {choices.map((choice) => (
            <button
              key={String(choice.value)}
              type="button"
              role="menuitemradio"
              aria-checked={choice.value === chosen}
              class="ink flex min-h-48 w-full items-center px-16 text-16 aria-checked:bg-current/12"
              onClick={() => menuNavigation.pop(choice.value)}
            >
              {choice.label}
            </button>
          ))}
        </div>
      </>
    )
  }
  return navigation.show<Choice>({ page: () => <Menu />, overlay: true, animation: 'fade', duration: 150 })
}

/**
 * Moves the focus through the choices with the arrow keys, starting at the selected one. After the last choice, the
 * first one follows.
 */
function useArrowKeys(list: RefObject<HTMLElement | null>) {
  const { entry } = usePage()
  useEffect(() => {
    const move = (event: KeyboardEvent) => {
      const step = { ArrowDown: 1, ArrowUp: -1 }[event.key]
      const items = [...(list.current?.querySelectorAll('button') ?? [])]
      if (!step || !items.length) return
      event.preventDefault()
      const index = items.indexOf(document.activeElement as HTMLButtonElement)
      const initial = items.find((item) => item.ariaChecked === 'true') ?? items[0]
      const next = index < 0 ? initial : items.at((index + step) % items.length)
      next?.focus()
    }
    // Listen on the whole overlay, which has the focus until an arrow key moves it to a choice.
    entry.element?.addEventListener('keydown', move)
    return () => entry.element?.removeEventListener('keydown', move)
  }, [])
}

/** Returns a menu's style: over its anchor, aligned at the leading edge, growing towards the middle of the screen. */
function menuPosition(anchor: Element, screen: { width: number; height: number }) {
  const box = anchor.getBoundingClientRect()
  const start = directionSign(anchor) > 0 ? box.left : screen.width - box.right
  const maxStart = screen.width - 8 - Math.max(box.width, 160)
  const vertical =
    box.top < screen.height / 2
      ? `top:${box.top}px;transform-origin:top;--room:${screen.height - box.top - 8}px`
      : `bottom:${screen.height - box.bottom}px;transform-origin:bottom;--room:${box.bottom - 8}px`
  return `${vertical};inset-inline-start:clamp(8px + var(--start-inset), ${start}px, ${maxStart}px - var(--end-inset));min-width:${Math.max(box.width, 112)}px`
}
