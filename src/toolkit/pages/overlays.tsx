import { useComputed, useSignal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { useContext, useRef } from 'preact/hooks'
import { useDrag } from '@/toolkit/controls/drag'
import { cubic, easeOut, fastOutSlowIn } from '@/toolkit/motion/curves'
import { type Navigation, PageContext, useNavigation } from './navigation'
import type { Entry } from './stack'

interface OverlayOptions {
  /** Whether a tap beside it closes it. */
  dismissible?: boolean
  label?: string
  /** Classes of the panel around the content: colour, corners, margins. */
  class?: string
}

function useEntry(): Entry {
  const page = useContext(PageContext)
  if (!page) throw new Error('An overlay only works on a page')
  return page.entry
}

function Barrier({ dismissible = true, clear = false }: { dismissible?: boolean; clear?: boolean }) {
  const entry = useEntry()
  const navigation = useNavigation()
  const style = useComputed(() => `opacity:${entry.entrance.progress.value}`)
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: Escape and back do the same for keyboards
    // biome-ignore lint/a11y/useKeyWithClickEvents: see above
    <div
      class={clear ? 'absolute inset-0' : 'barrier'}
      style={style}
      onClick={dismissible ? () => navigation.back() : undefined}
    />
  )
}

/**
 * Shows a dialog over the page and waits for what it was closed with: `if (await showDialog(…)) order.clear()`.
 * Inside it, `useNavigation().pop(answer)` closes it.
 */
export function showDialog<Result>(
  navigation: Navigation,
  content: () => ComponentChild,
  { dismissible, label, class: className = 'bg-background rounded-4 elevation-24' }: OverlayOptions = {},
) {
  const Dialog = () => {
    const entry = useEntry()
    const style = useComputed(() => `opacity:${easeOut(entry.entrance.progress.value)}`)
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
  return navigation.show<Result>({ page: () => <Dialog />, overlay: true, look: 'fade', duration: 150 })
}

interface SheetOptions extends OverlayOptions {
  /** May grow taller than nine sixteenths of the screen. */
  tall?: boolean
}

/** px/ms; a quicker flick decides by its direction alone. */
const FLICK = 0.5

/** Whether a sheet closes once let go. `speed` in px/ms; down is positive. */
export const sheetCloses = (pulled: number, speed: number, height: number) =>
  Math.abs(speed) > FLICK ? speed > 0 : pulled > height / 2

const sheetCurve = cubic(0, 0, 0.2, 1)

/** Slides a sheet up from the bottom edge. A tap above it, a pull down or back closes it. */
export function showSheet<Result>(
  navigation: Navigation,
  content: () => ComponentChild,
  { tall = false, dismissible, label, class: className = 'bg-background' }: SheetOptions = {},
) {
  const Sheet = () => {
    const entry = useEntry()
    const panel = useRef<HTMLDivElement>(null)
    const own = useNavigation()
    const inHand = useSignal(false)
    const { entrance } = entry
    const style = useComputed(() => {
      const shown = inHand.value || entry.exit ? entrance.progress.value : sheetCurve(entrance.progress.value)
      return `transform:translateY(${(100 - shown * 100).toFixed(3)}%)`
    })
    const height = () => panel.current?.offsetHeight || 1
    useDrag(panel, {
      axis: 'y',
      onStart() {
        inHand.value = true
      },
      onMove: ({ y }) => entrance.set(Math.min(0.9999, 1 - y / height())),
      onEnd({ y, speedY }) {
        const left = entrance.progress.peek()
        if (sheetCloses(y, speedY, height())) {
          entry.exit = () => entrance.to(0, 200 * left, easeOut)
          own.pop()
        } else
          entrance.to(1, 200 * (1 - left), easeOut).then(() => {
            inHand.value = false
          })
      },
    })
    return (
      <>
        <Barrier dismissible={dismissible} />
        <div
          ref={panel}
          class={`absolute inset-x-0 bottom-0 flex flex-col ${tall ? 'max-h-full' : 'max-h-9/16'} ${className}`}
          style={style}
          role="dialog"
          aria-modal="true"
          aria-label={label}
        >
          {content()}
        </div>
      </>
    )
  }
  return navigation.show<Result>({
    page: () => <Sheet />,
    overlay: true,
    duration: 250,
    reverseDuration: 200,
  })
}

/** Slides a panel in from the leading edge, as wide as `class` says. */
export function showDrawer(navigation: Navigation, content: () => ComponentChild, label = 'Menu') {
  const Drawer = () => {
    const entry = useEntry()
    const panel = useRef<HTMLDivElement>(null)
    const own = useNavigation()
    const { entrance } = entry
    const style = useComputed(() => {
      const shown = entry.exit ? entrance.progress.value : fastOutSlowIn(entrance.progress.value)
      return `transform:translateX(calc(var(--forward) * ${((shown - 1) * 100).toFixed(3)}%))`
    })
    const width = () => panel.current?.offsetWidth || 1
    useDrag(panel, {
      axis: 'x',
      onStart() {
        entry.exit = () => entrance.to(0, 200 * entrance.progress.peek(), easeOut)
      },
      onMove: ({ x }) => entrance.set(Math.min(0.9999, 1 + x / width())),
      onEnd({ x, speedX }) {
        if (sheetCloses(-x, -speedX, width())) own.pop()
        else
          entrance.to(1, 200, easeOut).then(() => {
            entry.exit = undefined
          })
      },
    })
    return (
      <>
        <Barrier />
        <div
          ref={panel}
          class="scroll-y absolute inset-y-0 start-0 w-304 max-w-[85vw] bg-background elevation-16"
          style={style}
          role="dialog"
          aria-modal="true"
          aria-label={label}
        >
          {content()}
        </div>
      </>
    )
  }
  return navigation.show({ page: () => <Drawer />, overlay: true, duration: 246 })
}

/** Opens a list of choices at `anchor` and tells the one taken. */
export function showMenu<Choice>(
  navigation: Navigation,
  anchor: Element,
  choices: readonly { value: Choice; label: ComponentChild }[],
  { class: className = 'bg-background rounded-4 elevation-8', label = 'Choices' }: OverlayOptions = {},
) {
  const box = anchor.getBoundingClientRect()
  const Menu = () => {
    const entry = useEntry()
    const own = useNavigation()
    const style = useComputed(() => {
      const shown = easeOut(entry.entrance.progress.value)
      const below = box.top < innerHeight / 2
      const vertical = below ? `top:${box.top}px` : `bottom:${innerHeight - box.bottom}px`
      const left = Math.max(8, Math.min(box.left, innerWidth - 8 - Math.max(box.width, 160)))
      return `${vertical};left:${left}px;min-width:${Math.max(box.width, 112)}px;opacity:${shown};transform:scaleY(${0.7 + shown * 0.3});transform-origin:${below ? 'top' : 'bottom'}`
    })
    return (
      <>
        <Barrier clear />
        <div
          class={`scroll-y absolute max-h-[60vh] py-8 ${className}`}
          style={style}
          role="menu"
          aria-label={label}
        >
          {choices.map((choice) => (
            <button
              key={String(choice.value)}
              type="button"
              role="menuitem"
              class="ink flex min-h-48 w-full items-center px-16 text-16"
              onClick={() => own.pop(choice.value)}
            >
              {choice.label}
            </button>
          ))}
        </div>
      </>
    )
  }
  return navigation.show<Choice>({ page: () => <Menu />, overlay: true, look: 'fade', duration: 150 })
}
