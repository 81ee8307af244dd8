import { computed, effect, signal } from '@preact/signals'
import { useContext, useEffect } from 'preact/hooks'
import { PageContext } from './navigation'
import type { Entry, Stack } from './stack'

interface StatusBarStyle {
  icons: 'light' | 'dark'
  /** The colour behind the icons, for devices that paint the status bar themselves. */
  color?: string
}

const style = signal<StatusBarStyle>({ icons: 'dark' })
const hiderCount = signal(0)

/** The current look of the device's status bar. */
const statusBar = computed(() => ({ ...style.value, hidden: hiderCount.value > 0 }))

/**
 * Sets the status bar's icons and colour while the component's page is on top. A page that doesn't call this leaves the
 * bar as it is. The colour can be a CSS variable of the page: `useStatusBar('light', '--primary')`.
 */
export function useStatusBar(
  icons: StatusBarStyle['icons'],
  color = icons === 'dark' ? '#ffffff' : '#000000',
) {
  const page = useContext(PageContext)
  useEffect(
    () =>
      effect(() => {
        if (page && !isTopPage(page.stack, page.entry)) return
        const element = color.startsWith('--') && page?.entry.element
        style.value = { icons, color: element ? getComputedStyle(element).getPropertyValue(color) : color }
      }),
    [icons, color],
  )
}

/** Hides the status bar until the component's page starts to close, even while other pages cover it. */
export function useHiddenStatusBar() {
  const page = useContext(PageContext)
  useEffect(
    () =>
      effect(() => {
        if (page?.entry.closing.value) return
        hiderCount.value = hiderCount.peek() + 1
        return () => {
          hiderCount.value = hiderCount.peek() - 1
        }
      }),
    [],
  )
}

/** Whether the page is on top, apart from dialogs. */
const isTopPage = (stack: Stack, entry: Entry): boolean => {
  const page = stack.openEntries.value.findLast((other) => !other.route.overlay)
  return page === entry && (!stack.parent || isTopPage(stack.parent.stack, stack.parent.entry))
}

/**
 * Whether the app runs in an iframe, inside the phone that is drawn on desktop. That phone's status bar covers the top
 * of the page.
 */
export const inStage = window.name === 'stage'

/** Returns the height of the drawn phone's status bar. It is 0 in a small window, where no phone is drawn. */
const readDrawnBarHeight = () =>
  frameElement && getComputedStyle(frameElement).getPropertyValue('--status-bar')

/** Applies the status bar's look to the device, and to the drawn phone around the app if there is one. */
export function startStatusBar() {
  const meta = document.querySelector<HTMLMetaElement>('meta[name=theme-color]')
  const drawnBarHeight = signal(readDrawnBarHeight())
  addEventListener('resize', () => {
    drawnBarHeight.value = readDrawnBarHeight()
  })
  return effect(() => {
    const { color, hidden, icons } = statusBar.value
    if (meta && color) meta.content = color
    if (!inStage) return
    document.documentElement.style.setProperty('--top-inset', hidden ? '0px' : drawnBarHeight.value)
    parent.postMessage({ statusBar: { icons, hidden } }, location.origin)
  })
}
