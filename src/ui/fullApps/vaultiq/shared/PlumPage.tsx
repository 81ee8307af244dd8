import type { ComponentChildren } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'

interface PageBarProps {
  title?: string
  /** Whether the button shows a cross instead of a back arrow. */
  closes?: boolean
  /** Called when the button is tapped. If left out, the button closes the page. */
  onLeave?: () => void
  /** Another button, at the end of the bar. */
  action?: ComponentChildren
  /** Classes of the bar, such as the colour of its button and title. */
  class?: string
}

/** A transparent bar over the top of a page, with a back or close button and the title. */
export function PageBar({
  title,
  closes = false,
  onLeave,
  action,
  class: className = 'text-white',
}: PageBarProps) {
  const navigation = useNavigation()
  return (
    <header
      class={`pointer-events-none absolute inset-x-0 top-0 z-1 flex items-center gap-8 ps-12 pe-8 pt-(--top-inset) ${className}`}
    >
      <button
        type="button"
        aria-label={closes ? 'Close' : 'Back'}
        class="dims pointer-events-auto flex size-56 shrink-0 items-center justify-center"
        onClick={onLeave ?? (() => navigation.pop())}
      >
        <TintedIcon
          src={`assets/images/fullApps/vaultiq/${closes ? 'close' : 'back'}_button.svg`}
          class="size-40 rtl:-scale-x-100"
        />
      </button>
      {title && <h1 class="title-large truncate">{title}</h1>}
      {action && <div class="pointer-events-auto ms-auto shrink-0">{action}</div>}
    </header>
  )
}

interface PlumPageProps extends Omit<PageBarProps, 'class'> {
  /** Where the content starts, in px from the top of the screen. On phones in landscape, always right below the bar. */
  top?: number
  /** Classes of the box around the content, such as its side and bottom padding. */
  class?: string
  bottomBar?: ComponentChildren
  children: ComponentChildren
}

/** The layout of most of the wallet's pages: a plum background, a transparent bar at the top, and the content below. */
export function PlumPage({ top = 96, class: className = '', bottomBar, children, ...bar }: PlumPageProps) {
  useStatusBar('light', '--primary')
  // A bottom bar has its own padding for the phone's navigation bar, so the content above it needs none.
  const inset = bottomBar ? ';--bottom-inset:0px' : ''
  return (
    <main class="plum-gradient relative flex size-full flex-col">
      <PageBar {...bar} />
      <div
        class={`relative min-h-0 grow pt-[max(var(--begins),calc(56px+var(--top-inset)))] sideways:pt-[calc(56px+var(--top-inset))] ${className}`}
        style={`--begins:${top}px${inset}`}
      >
        {children}
      </div>
      {bottomBar && (
        <div data-bottom-bar class="edge-to-edge shrink-0">
          {bottomBar}
        </div>
      )}
    </main>
  )
}

/** A scrollable sheet that fills a `PlumPage` down to its bottom edge. */
export function PlumSheet({ class: className, children }: { class: string; children: ComponentChildren }) {
  return (
    <div
      class={`scroll-y edge-to-edge safe-sides h-full rounded-t-18 after:block after:h-(--bottom-inset) ${className}`}
    >
      {children}
    </div>
  )
}
