import { signal, useComputed, useSignal } from '@preact/signals'
import type { RefObject } from 'preact'
import { useEffect, useLayoutEffect } from 'preact/hooks'
import { isShown } from '@/toolkit/device/screen'
import { useController } from '@/toolkit/motion/controller'
import { fastOutSlowIn } from '@/toolkit/motion/curves'
import { useWait } from '@/toolkit/motion/wait'
import { pageInFront } from './focus'

interface SnackBar {
  id: number
  page?: Element
  text: string
  action?: { label: string; onTap: () => void }
}

/** The newest last; the one before it stays until it is covered. */
const bars = signal<readonly SnackBar[]>([])
let lastId = 0

/** Tells the user something in passing, on the page in front. It goes with that page, or when there is something newer. */
export function showSnackBar(text: string, more: Omit<SnackBar, 'id' | 'page' | 'text'> = {}) {
  // A page that opens or closes with the same tap is there by then.
  queueMicrotask(() => {
    bars.value = [...bars.peek().slice(-1), { id: ++lastId, page: pageInFront(), text, ...more }]
  })
}

/** Where a page shows what it has to tell. */
export function SnackBars({ page }: { page: RefObject<Element | null> }) {
  const own = bars.value.filter((bar) => bar.page === page.current)
  return own.map((bar) => <Bar key={bar.id} bar={bar} isNewest={bar === own.at(-1)} />)
}

function Bar({ bar, isNewest }: { bar: SnackBar; isNewest: boolean }) {
  const raised = useSignal(0)
  const rise = useController(250)
  const wait = useWait()
  const keep = (from: number) => {
    bars.value = bars.peek().filter((other) => other.id >= from)
  }
  const leave = async () => {
    await rise.reverse()
    keep(bar.id + 1)
  }
  useLayoutEffect(() => {
    if (bar.page) raised.value = heightOfBar(bar.page)
  }, [])
  useEffect(() => {
    const show = async () => {
      await rise.forward()
      keep(bar.id)
      await wait(4000)
      await leave()
    }
    show()
    // Else the page would be kept until the next message.
    return () => {
      if (bars.peek().includes(bar)) bars.value = bars.peek().filter((other) => other !== bar)
    }
  }, [])
  const style = useComputed(() => `transform:translateY(${(1 - fastOutSlowIn(rise.progress.value)) * 100}%)`)
  const place = useComputed(() => `bottom:${raised.value}px`)
  const inset = useComputed(() => (raised.value ? '' : 'pb-(--bottom-inset)'))
  return (
    <div
      class="pointer-events-none absolute inset-x-0 z-10 overflow-clip border-x-0"
      style={place}
      role={isNewest ? 'status' : undefined}
      inert={!isNewest}
    >
      <div
        class={`keeps-clear pointer-events-auto flex items-center gap-16 bg-[#323232] px-24 text-white ${inset}`}
        style={style}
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
    </div>
  )
}

/** How much of the page's lower edge a bar takes, in px. `Screen` marks its own; others say `data-bottom-bar`. */
function heightOfBar(page: Element) {
  const { bottom } = page.getBoundingClientRect()
  const bars = [...page.querySelectorAll('[data-bottom-bar]')].filter(isShown)
  return Math.round(Math.max(0, ...bars.map((bar) => bottom - bar.getBoundingClientRect().top)))
}
