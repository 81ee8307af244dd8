import type { ComponentChild, ComponentChildren } from 'preact'
import { useStatusBar } from '@/toolkit/pages/statusBar'

interface ScreenProps {
  appBar?: ComponentChild
  bottomBar?: ComponentChild
  children: ComponentChildren
  /** Class of the page, for example to set its background. */
  class?: string
  /** Lets the body extend behind the bars, which then overlap it. */
  behindBars?: boolean
}

/** The layout of a page: a bar at the top, a body that fills the remaining height, a bar at the bottom. */
export function Screen({
  appBar,
  bottomBar,
  children,
  class: className = '',
  behindBars = false,
}: ScreenProps) {
  return (
    <div class={`relative flex size-full min-h-0 flex-col ${className}`}>
      {appBar && <div class={behindBars ? 'absolute inset-x-0 top-0 z-1' : 'relative z-1'}>{appBar}</div>}
      <div class="relative min-h-0 grow">{children}</div>
      {bottomBar && (
        <div data-bottom-bar class={behindBars ? 'absolute inset-x-0 bottom-0 z-1' : 'relative z-1'}>
          {bottomBar}
        </div>
      )}
    </div>
  )
}

interface AppBarProps {
  leading?: ComponentChild
  title?: ComponentChild
  actions?: ComponentChild
  centered?: boolean
  class?: string
  /** Colour of the status bar's icons, behind which the app bar's background is visible. */
  statusIcons?: 'light' | 'dark'
}

/** A title bar. Its content is 56 px high and starts below the status bar. */
export function AppBar({
  leading,
  title,
  actions,
  centered = false,
  class: className = 'bg-background elevation-4',
  statusIcons = 'dark',
}: AppBarProps) {
  useStatusBar(statusIcons)
  return (
    <header class={`edge-to-edge pt-(--top-inset) ${className}`}>
      <div class="safe-sides relative flex h-56 items-center px-4">
        {leading}
        {title && (
          <h1
            class={`title-large truncate ${centered ? 'pointer-events-none absolute inset-x-56 text-center' : 'grow px-16'}`}
          >
            {title}
          </h1>
        )}
        {actions && <div class="ms-auto flex items-center">{actions}</div>}
      </div>
    </header>
  )
}
