import { useEffect, useMemo } from 'preact/hooks'

/** Lets time pass inside an `async` sequence; once ended, it never comes back, and the steps after it never run. */
export function createWait() {
  const timers = new Set<ReturnType<typeof setTimeout>>()
  let ended = false
  const wait = (ms: number) =>
    new Promise<void>((done) => {
      if (ended) return
      const timer = setTimeout(() => {
        timers.delete(timer)
        done()
      }, ms)
      timers.add(timer)
    })
  const end = () => {
    ended = true
    timers.forEach(clearTimeout)
  }
  return { wait, end }
}

/** `await wait(500)`: the rest of the sequence runs only if the component still lives. */
export function useWait() {
  const waiting = useMemo(createWait, [])
  useEffect(() => waiting.end, [])
  return waiting.wait
}
