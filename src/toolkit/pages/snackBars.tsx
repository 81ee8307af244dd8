import { signal, useComputed, useSignal } from '@preact/signals'
import type { RefObject } from 'preact'
import { useEffect, useLayoutEffect } from 'preact/hooks'
import { isShown } from '@/toolkit/device/screen'
import { useAnimation } from '@/toolkit/motion/animation'
import { fastOutSlowIn } from '@/toolkit/motion/curves'
import { useWait } from '@/toolkit/motion/wait'
import { topPage } from './focus'

interface SnackBar {
  id: number
  page?: Element
  text: string
  action?: { label: string; onTap: () => void }
}

/** Newest last. The previous snack bar stays until the new one covers it. */
const bars = signal<readonly SnackBar[]>([])
let lastId = 0

/** Shows a short message on the top page or dialog, until that closes, a newer message appears or 4 s have passed. */
export function showSnackBar(text: string, options: Omit<SnackBar, 'id' | 'page' | 'text'> = {}) {
  // The same tap may also open or close a page. Wait until it has, so that `topPage()` returns the new top page.
  queueMicrotask(() => {
    bars.value = [...bars.peek().slice(-1), { id: ++lastId, page: topPage(), text, ...options }]
  })
}

/** Renders the snack bars of one page. */
export function SnackBars({ page }: { page: RefObject<Element | null> }) {
  const pageBars = bars.value.filter((bar) => bar.page === page.current)
  return pageBars.map((bar) => <Bar key={bar.id} bar={bar} isNewest={bar === pageBars.at(-1)} />)
}

function Bar({ bar, isNewest }: { bar: SnackBar; isNewest: boolean }) {
  const bottom = useSignal(0)
  const rise = useAnimation(250)
  const wait = useWait()
  const removeBefore = (id: number) => {
    bars.value = bars.peek().filter((other) => other.id >= id)
  }
  const close = async () => {
    await rise.reverse()
    removeBefore(bar.id + 1)
  }
  useLayoutEffect(() => {
    if (bar.page) bottom.value = bottomBarHeight(bar.page)
  }, [])
  useEffect(() => {
    const show = async () => {
      await rise.forward()
      removeBefore(bar.id)
      await wait(4000)
      await close()
    }
    show()
    // Remove the snack bar when its page closes. `bars` would otherwise hold the page in memory until the next message.
    return () => {
      if (bars.peek().includes(bar)) bars.value = bars.peek().filter((other) => other !== bar)
    }
  }, [])
  const style = useComputed(() => `transform:translateY(${(1 - fastOutSlowIn(rise.progress.value)) * 100}%)`)
  const position = useComputed(() => `bottom:${bottom.value}px`)
  const paddingClass = useComputed(() => (bottom.value ? '' : 'pb-(--bottom-inset)'))
  return (
    <div
      class="pointer-events-none absolute inset-x-0 z-10 overflow-clip border-x-0"
      style={position}
      role={isNewest ? 'status' : undefined}
      inert={!isNewest}
    >
      <div
        class={`safe-sides pointer-events-auto flex items-center gap-16 bg-[#323232] px-24 text-white ${paddingClass}`}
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
              close()
            }}
          >
            {bar.action.label}
          </button>
        )}
      </div>
    </div>
  )
}

/**
 * Returns the distance in px from the bottom of the page to the top of its bottom bar. `Screen` marks its bar with
 * `data-bottom-bar`; other bars have to set that attribute themselves.
 */
function bottomBarHeight(page: Element) {
  const { bottom } = page.getBoundingClientRect()
  const bars = [...page.querySelectorAll('[data-bottom-bar]')].filter(isShown)
  return Math.round(Math.max(0, ...bars.map((bar) => bottom - bar.getBoundingClientRect().top)))
}
