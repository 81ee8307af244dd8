import { useEffect, useMemo } from 'preact/hooks'

/** Creates a `wait(ms)` for `async` functions. After `end()` it never resolves, so the steps after it never run. */
export function createWait() {
  const timers = new Set<ReturnType<typeof setTimeout>>()
  let ended = false
  const wait = (ms: number) =>
    new Promise<void>((resolve) => {
      if (ended) return
      const timer = setTimeout(() => {
        timers.delete(timer)
        resolve()
      }, ms)
      timers.add(timer)
    })
  const end = () => {
    ended = true
    timers.forEach(clearTimeout)
  }
  return { wait, end }
}

/** Returns `wait`. After `await wait(500)`, an `async` function continues only if the component is still mounted. */
export function useWait() {
  const waiting = useMemo(createWait, [])
  useEffect(() => waiting.end, [])
  return waiting.wait
}
