import type { ComponentChildren } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'

interface PageBarProps {
  title?: string
  /** A cross in place of the arrow. */
  closes?: boolean
  /** What its button does in place of closing the page. */
  onLeave?: () => void
  /** What else can be done from the bar; at its end. */
  action?: ComponentChildren
  /** Colour of the button and the title. */
  class?: string
}

/** Lies clear over the top of a page: the way out, and the title. */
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
  /** Where the content begins, counted from the top of the screen; on a phone held sideways, right below the bar. */
  top?: number
  /** Of the box around the content: the room at its other sides. */
  class?: string
  bottomBar?: ComponentChildren
  children: ComponentChildren
}

/** The frame that most of the wallet's pages share: a plum ground, a clear bar over it, and the content below. */
export function PlumPage({ top = 96, class: className = '', bottomBar, children, ...bar }: PlumPageProps) {
  useStatusBar('light', '--primary')
  // A bar at the bottom keeps clear of the phone's own, so that the content need not.
  const inset = bottomBar ? ';--bottom-inset:0px' : ''
  return (
    <main class="plum-gradient relative flex size-full flex-col">
      <PageBar {...bar} />
      <div
        class={`relative min-h-0 grow pt-[max(var(--begins),calc(56px+var(--top-inset)))] flat:pt-[calc(56px+var(--top-inset))] ${className}`}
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

/** The sheet that fills a plum page up to its bottom, and scrolls what does not fit. */
export function PlumSheet({ class: className, children }: { class: string; children: ComponentChildren }) {
  return (
    <div
      class={`scroll-y edge-to-edge keeps-clear h-full rounded-t-18 after:block after:h-(--bottom-inset) ${className}`}
    >
      {children}
    </div>
  )
}
