import { useComputed, useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { useOnTop } from '@/toolkit/pages/navigation'

/** Returns whether the user sees the page: no other page covers it, and no other app or browser tab is in front. */
export function useInFront() {
  const isOnTop = useOnTop()
  const isHidden = useSignal(document.hidden)
  useEffect(() => {
    const read = () => {
      isHidden.value = document.hidden
    }
    document.addEventListener('visibilitychange', read)
    return () => document.removeEventListener('visibilitychange', read)
  }, [])
  return useComputed(() => isOnTop.value && !isHidden.value)
}
