import { effect } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { lockPortrait } from '@/toolkit/device/platform'
import { usePage } from './navigation'

/**
 * Locks the screen to portrait, where the browser allows it, until the user has left the demo that the page belongs to.
 */
export function usePortraitLock() {
  const page = usePage()
  useEffect(() => {
    let { stack, entry } = page
    while (stack.parent) ({ stack, entry } = stack.parent)
    const unlock = lockPortrait()
    const isOpen = () => stack.openEntries.value.some(({ route }) => route.skin === entry.route.skin)
    const unsubscribe = effect(() => {
      if (isOpen()) return
      unlock()
      queueMicrotask(() => unsubscribe())
    })
  }, [])
}
