import { useComputed } from '@preact/signals'
import type { ComponentChildren, RefObject } from 'preact'
import { useRef } from 'preact/hooks'
import { screenSize } from '@/toolkit/device/screen'
import { BackGuard } from '@/toolkit/pages/BackGuard'
import { directionSign } from '@/toolkit/touch/direction'
import { useDrag } from '@/toolkit/touch/drag'
import { cardMotion, type MenuController, opensOnRelease } from './menuController'

/** Width of the part of the page that stays in view while the drawer is open, in px. */
const STRIP = 68
/** How close to the screen's leading edge a swipe has to start to open the drawer, in px. */
const EDGE = 60

interface DrawerScaffoldProps {
  controller: MenuController
  sideDrawer: ComponentChildren
  /** Value of `data-preload`: the first pictures of the pages that the drawer and the top bar open. */
  preload: string
  /** The page in front of the drawer. */
  children: ComponentChildren
}

/** A page with a drawer behind it. A tap or a swipe moves the page aside and shrinks it, which reveals the drawer. */
export function DrawerScaffold({ controller, sideDrawer, preload, children }: DrawerScaffoldProps) {
  const { position, state, settledState } = controller
  const slideWidth = () => screenSize.value.width - STRIP
  const style = useComputed(() => cardMotion(position.value, settledState.value, slideWidth()))
  const shadow = useComputed(() => `opacity:${position.value}`)
  const frame = useRef<HTMLDivElement>(null)
  useMenuDrag(frame, controller, slideWidth)

  const closeFirst = () => {
    if (state.peek() === 'closed') return true
    controller.close()
    return false
  }
  return (
    <BackGuard onBack={closeFirst}>
      <div
        ref={frame}
        class="relative size-full overflow-clip border-x-0 bg-white"
        data-no-swipe-back
        data-preload={preload}
      >
        <div class="absolute inset-0" inert={state.value === 'closed'}>
          {sideDrawer}
        </div>
        <div class="absolute inset-0 origin-left will-change-transform rtl:origin-right" style={style}>
          <div class="absolute inset-0 rounded-16 will-change-[opacity] elevation-16" style={shadow} />
          <div
            // The rounding of the corners isn't animated, as that would repaint the whole page in every frame.
            class={`absolute inset-0 overflow-clip ${state.value === 'closed' ? '' : 'rounded-16'}`}
            inert={state.value === 'open'}
          >
            {children}
          </div>
          {state.value === 'open' && (
            <button
              type="button"
              aria-label="Close menu"
              class="absolute inset-0"
              onClick={controller.close}
            />
          )}
        </div>
      </div>
    </BackGuard>
  )
}

function useMenuDrag(
  frame: RefObject<HTMLDivElement | null>,
  controller: MenuController,
  slideWidth: () => number,
) {
  const { position, state } = controller
  const fromEdge = useRef(0)
  const grabPosition = useRef<number | undefined>(undefined)
  useDrag(frame, {
    axis: 'x',
    onTouch({ clientX }) {
      const rtl = frame.current && directionSign(frame.current) < 0
      fromEdge.current = rtl ? screenSize.peek().width - clientX : clientX
    },
    onStart() {
      const canGrab = state.peek() !== 'closed' || fromEdge.current < EDGE
      grabPosition.current = canGrab ? position.peek() : undefined
    },
    onMove({ x }) {
      if (grabPosition.current !== undefined) controller.dragTo(grabPosition.current + x / slideWidth())
    },
    onEnd({ speedX }) {
      if (grabPosition.current === undefined) return
      if (opensOnRelease(position.peek(), speedX)) controller.open()
      else controller.close()
    },
  })
}
