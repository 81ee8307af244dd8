import { useEffect } from 'preact/hooks'
import { useWait } from '@/toolkit/motion/wait'
import { type PushOptions, type Target, useNavigation } from './navigation'

/** Makes the page a splash screen: after `ms`, `next` opens in its place, unless the user has left the page by then. */
export function useSplash(ms: number, next: Target, options?: PushOptions) {
  const navigation = useNavigation()
  const wait = useWait()
  useEffect(() => {
    wait(ms).then(() => navigation.replace(next, options))
  }, [])
}
