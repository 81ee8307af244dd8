import { useEffect } from 'preact/hooks'
import { useWait } from '@/toolkit/motion/wait'
import { type PushOptions, type Target, useNavigation } from './navigation'

/** Makes the page a splash: after `ms` the next page takes its place, unless the user has left before. */
export function useSplash(ms: number, next: Target, options?: PushOptions) {
  const navigation = useNavigation()
  const wait = useWait()
  useEffect(() => {
    wait(ms).then(() => navigation.replace(next, options))
  }, [])
}
