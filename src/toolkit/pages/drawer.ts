import type { ComponentChild } from 'preact'
import { useEffect, useRef } from 'preact/hooks'
import { closesOnRelease, followEdgeSwipe } from './edgeSwipe'
import { useNavigation, usePage } from './navigation'
import { type DrawerOptions, showDrawer } from './overlays'
import type { Entry } from './stack'

/**
 * Adds a drawer to the page. The returned function opens it. A swipe from the leading edge opens it, too, instead of
 * going back. While the drawer is open, going back closes it and not the page.
 */
export function useDrawer(content: () => ComponentChild, options?: DrawerOptions) {
  const navigation = useNavigation()
  const { stack, entry } = usePage()
  const open = () => showDrawer(navigation, content, options)
  const latest = useRef(open)
  latest.current = open
  useEffect(() => {
    const page = entry.element
    if (!page) return
    let stopFollowing: (() => void) | undefined
    const start = (down: PointerEvent) => {
      if (!down.isPrimary || stack.top !== entry || !stack.canNavigate(entry)) return
      let drawer: Entry | undefined
      /** The drawer's width, or that of the page until the drawer is rendered. */
      const width = () => document.querySelector<HTMLElement>('.drawer')?.offsetWidth || page.offsetWidth
      stopFollowing = followEdgeSwipe(down, page, {
        onStart() {
          // Another page or dialog may have opened since the finger came down.
          if (stack.top !== entry) return
          latest.current()
          drawer = stack.top
        },
        onMove(pulled) {
          if (drawer) stack.drag(drawer, Math.min(1, pulled / width()))
        },
        onRelease(pulled, speed) {
          if (drawer) stack.release(drawer, closesOnRelease(width() - pulled, -speed, width()))
        },
      })
    }
    page.addEventListener('pointerdown', start)
    return () => {
      stopFollowing?.()
      page.removeEventListener('pointerdown', start)
    }
  }, [])
  return open
}
