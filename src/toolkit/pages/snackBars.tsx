import { signal, useComputed } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { useController } from '@/toolkit/motion/controller'
import { fastOutSlowIn } from '@/toolkit/motion/curves'
import { useWait } from '@/toolkit/motion/wait'
import type { Stack } from './stack'

interface SnackBar {
  id: number
  text: string
  action?: { label: string; onTap: () => void }
  /** Its colours, in place of dark grey; and what else is the demo's own. */
  class?: string
}

const queue = signal<readonly SnackBar[]>([])
let lastId = 0

/** Tells the user something in passing, above every page. The next message waits until this one has gone. */
export function showSnackBar(text: string, more: Omit<SnackBar, 'id' | 'text'> = {}) {
  queue.value = [...queue.value, { id: ++lastId, text, ...more }]
}

/** Shows the messages in the colours of the demo that is open; stands once beside the navigator. */
export function SnackBars({ stack }: { stack: Stack }) {
  const bar = queue.value[0]
  return bar ? (
    <div class={stack.top?.route.skin}>
      <Bar key={bar.id} bar={bar} />
    </div>
  ) : null
}

function Bar({ bar }: { bar: SnackBar }) {
  const rise = useController(250)
  const wait = useWait()
  const leave = async () => {
    await rise.reverse()
    queue.value = queue.value.filter((other) => other !== bar)
  }
  useEffect(() => {
    rise
      .forward()
      .then(() => wait(4000))
      .then(leave)
  }, [])
  const style = useComputed(() => `transform:translateY(${(1 - fastOutSlowIn(rise.progress.value)) * 100}%)`)
  return (
    <div
      class={`absolute inset-x-0 bottom-0 flex items-center gap-16 px-24 pb-(--bottom-inset) ${bar.class ?? 'bg-[#323232] text-white'}`}
      style={style}
      role="status"
    >
      <p class="grow py-14">{bar.text}</p>
      {bar.action && (
        <button
          type="button"
          class="ink -me-8 rounded-4 px-8 py-10 font-medium text-primary-container"
          onClick={() => {
            if (rise.phase.peek() === 'reverse') return
            bar.action?.onTap()
            leave()
          }}
        >
          {bar.action.label}
        </button>
      )}
    </div>
  )
}
