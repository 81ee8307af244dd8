import { useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { formatDate } from '@/toolkit/texts/dates'

const formatDateTime = (time: Date) => formatDate(time, 'hh:mm:ss')

/** Shows the time of day, updated every second, although the text reads like a countdown ("… Left"). */
export function Clock() {
  const timeString = useSignal(formatDateTime(new Date()))
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    const getTime = () => {
      timeString.value = formatDateTime(new Date())
      // Run again at the next full second, so that no second is skipped.
      timer = setTimeout(getTime, 1000 - (Date.now() % 1000))
    }
    getTime()
    return () => clearTimeout(timer)
  }, [])
  return (
    <p class="rounded-5 border border-on-secondary/60 px-10 py-5 text-14 font-semibold whitespace-nowrap text-accent tabular-nums">
      {timeString} Left
    </p>
  )
}
