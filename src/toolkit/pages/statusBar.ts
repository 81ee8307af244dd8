import { computed, effect, signal } from '@preact/signals'
import { useContext, useEffect } from 'preact/hooks'
import { PageContext } from './navigation'
import type { Entry, Stack } from './stack'

interface StatusBarStyle {
  icons: 'light' | 'dark'
  /** What lies under the bar, for devices that paint it themselves. */
  color?: string
}

const style = signal<StatusBarStyle>({ icons: 'dark' })
const hiders = signal(0)

/** What the device's status bar shows now. */
const statusBar = computed(() => ({ ...style.value, hidden: hiders.value > 0 }))

/**
 * Sets the status bar while the page is the one shown; a page that says nothing keeps what it finds. The colour may be
 * one of the page's own: `useStatusBar('light', '--primary')`.
 */
export function useStatusBar(
  icons: StatusBarStyle['icons'],
  color = icons === 'dark' ? '#ffffff' : '#000000',
) {
  const page = useContext(PageContext)
  useEffect(
    () =>
      effect(() => {
        if (page && !isShown(page.stack, page.entry)) return
        const own = color.startsWith('--') && page?.entry.frame
        style.value = { icons, color: own ? getComputedStyle(own).getPropertyValue(color) : color }
      }),
    [icons, color],
  )
}

/** Hides the status bar until the component's page begins to leave, also under other pages. */
export function useHiddenStatusBar() {
  const page = useContext(PageContext)
  useEffect(
    () =>
      effect(() => {
        if (page?.entry.leaving.value) return
        hiders.value = hiders.peek() + 1
        return () => {
          hiders.value = hiders.peek() - 1
        }
      }),
    [],
  )
}

/** On top, but for dialogs. */
const isShown = (stack: Stack, entry: Entry): boolean => {
  const page = stack.live.value.findLast((other) => !other.route.overlay)
  return page === entry && (!stack.holder || isShown(stack.holder.stack, stack.holder.entry))
}

/** On a desktop the app runs in a drawn phone, whose status bar lies over the top of the page. */
export const inStage = window.name === 'stage'

/** The height of that bar. A small window has none: the app fills it. */
const readDrawnBar = () => frameElement && getComputedStyle(frameElement).getPropertyValue('--status-bar')

/** Tells the device, and the drawn phone around the app where there is one, how the bar should look. */
export function startStatusBar() {
  const meta = document.querySelector<HTMLMetaElement>('meta[name=theme-color]')
  const drawnBar = signal(readDrawnBar())
  addEventListener('resize', () => {
    drawnBar.value = readDrawnBar()
  })
  return effect(() => {
    const { color, hidden, icons } = statusBar.value
    if (meta && color) meta.content = color
    if (!inStage) return
    document.documentElement.style.setProperty('--top-inset', hidden ? '0px' : drawnBar.value)
    parent.postMessage({ statusBar: { icons, hidden } }, location.origin)
  })
}
