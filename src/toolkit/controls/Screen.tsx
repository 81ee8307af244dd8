import type { ComponentChild, ComponentChildren } from 'preact'
import { useStatusBar } from '@/toolkit/pages/statusBar'

interface ScreenProps {
  appBar?: ComponentChild
  bottomBar?: ComponentChild
  children: ComponentChildren
  /** The page's own look, such as its background. */
  class?: string
  /** Lets the body run on under the bars, which then lie over it. */
  behindBars?: boolean
}

/** The frame of a page: a bar on top, a body that takes the rest, a bar at the bottom. */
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
  /** Of the status bar, which the bar runs under. */
  statusIcons?: 'light' | 'dark'
}

/** 56 high under the status bar. */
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
      <div class="keeps-clear relative flex h-56 items-center px-4">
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
