import type { ComponentChild } from 'preact'
import { useEffect, useRef } from 'preact/hooks'
import { followFinger, keepFromScrolling } from '@/toolkit/touch/finger'
import { trailOf } from '@/toolkit/touch/trail'
import { useNavigation, usePage } from './navigation'
import { type DrawerOptions, showDrawer } from './overlays'
import type { Entry } from './stack'
import { closesWhenLetGo, EDGE } from './swipeBack'

/**
 * Gives the page a drawer: the returned function opens it, and so does a swipe from the leading edge, where it goes
 * before the swipe back. Back closes it first.
 */
export function useDrawer(content: () => ComponentChild, options?: DrawerOptions) {
  const navigation = useNavigation()
  const { stack, entry } = usePage()
  const open = () => showDrawer(navigation, content, options)
  const latest = useRef(open)
  latest.current = open
  useEffect(() => {
    const start = (down: PointerEvent) => {
      if (!down.isPrimary || stack.top !== entry || !stack.mayAct(entry)) return
      const forward = getComputedStyle(down.target as Element).direction === 'rtl' ? -1 : 1
      const pulledTo = (event: PointerEvent) => forward * (event.clientX - down.clientX)
      if ((forward > 0 ? down.clientX : innerWidth - down.clientX) > EDGE) return

      const speedAt = trailOf(down)
      let drawer: Entry | undefined
      /** The drawer is built a moment after it was asked for. */
      const width = () => document.querySelector<HTMLElement>('.drawer')?.offsetWidth || innerWidth
      const letScroll = keepFromScrolling(window, () => drawer !== undefined)
      const stopFollowing = followFinger(down, {
        first: true,
        onMove(event) {
          if (!drawer) {
            if (Math.abs(event.clientY - down.clientY) > 12) return letGo()
            if (pulledTo(event) < 8) return
            latest.current()
            drawer = stack.top
          }
          event.stopImmediatePropagation()
          speedAt(event)
          if (drawer) stack.hold(drawer, Math.min(1, pulledTo(event) / width()))
        },
        onUp(event) {
          letGo()
          if (!drawer) return
          const left = width() - pulledTo(event)
          stack.letGo(drawer, closesWhenLetGo(left, -forward * speedAt(event).x, width()))
        },
      })
      const letGo = () => {
        stopFollowing()
        letScroll()
      }
    }
    addEventListener('pointerdown', start, true)
    return () => removeEventListener('pointerdown', start, true)
  }, [])
  return open
}
