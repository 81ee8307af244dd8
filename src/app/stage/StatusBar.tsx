import { useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'

export interface StatusBarProps {
  icons: 'light' | 'dark'
  hidden: boolean
}

/** The phone's status bar, on top of the app. Its icons are light or dark, as the current page requests. */
export function StatusBar({ icons, hidden }: StatusBarProps) {
  return (
    <div class={`status-bar ${icons}`} hidden={hidden} aria-hidden="true">
      <Clock />
      <Signal />
      <Battery />
    </div>
  )
}

function Clock() {
  const now = useSignal(new Date())
  useEffect(() => {
    setInterval(() => {
      now.value = new Date()
    }, 1000)
  }, [])
  return <time>{now.value.toLocaleTimeString('en', { timeStyle: 'short', hourCycle: 'h23' })}</time>
}

const Signal = () => (
  <svg width="17" height="12" fill="currentColor" aria-hidden="true">
    {[3, 6, 9, 12].map((height, index) => (
      <rect key={height} x={index * 4.6} y={12 - height} width="3.2" height={height} rx="1" />
    ))}
  </svg>
)

const Battery = () => (
  <svg width="27" height="12" fill="currentColor" aria-hidden="true">
    <rect x=".5" y=".5" width="23" height="11" rx="3.5" fill="none" stroke="currentColor" opacity=".4" />
    <rect x="2" y="2" width="16" height="8" rx="2" />
    <path d="M25 4c1.4.3 2 1.1 2 2s-.6 1.7-2 2z" opacity=".4" />
  </svg>
)
