import { useEffect, useMemo } from 'preact/hooks'

/** Creates a function `wait(ms)`. After `end()`, its promises never resolve, so code after an `await` never runs. */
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

/** Returns a function `wait(ms)`. After `await wait(500)`, code continues only if the component is still mounted. */
export function useWait() {
  const waiting = useMemo(createWait, [])
  useEffect(() => waiting.end, [])
  return waiting.wait
}
