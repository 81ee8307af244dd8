import type { ComponentChild, ComponentChildren } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'

interface PanelPageProps {
  title: string
  /** A cross in place of the arrow. */
  closes?: boolean
  /** At the bar's end. */
  action?: ComponentChild
  /** Between the bar and the panel, which then begins lower. */
  below?: ComponentChild
  /** Lies over the page. */
  above?: ComponentChild
  /** Of the white panel: its scrolling and its insets. */
  class?: string
  children: ComponentChildren
}

/** Most pages look so: a cream bar with a title, and a white panel with large round corners before it. As a tab, too. */
export function PanelPage({ title, closes, action, below, above, children, ...props }: PanelPageProps) {
  useStatusBar('dark', '--secondary')
  return (
    <main class="keeps-clear relative flex size-full flex-col bg-secondary">
      <header class="relative flex h-(--panel-top) shrink-0 items-center justify-center pt-(--top-inset)">
        <div class="absolute start-20">
          <LeaveButton closes={closes} />
        </div>
        <h1 class="max-w-[60%] truncate text-14 font-medium text-black">{title}</h1>
        {action && <div class="absolute end-12">{action}</div>}
      </header>
      {below}
      <div class={`edge-to-edge keeps-clear min-h-0 grow rounded-t-50 bg-white ${props.class ?? 'scroll-y'}`}>
        {children}
      </div>
      {above}
    </main>
  )
}

export function LeaveButton({ closes = false }: { closes?: boolean }) {
  const navigation = useNavigation()
  return (
    <button
      type="button"
      aria-label={closes ? 'Close' : 'Back'}
      class="ink relative flex size-48 items-center justify-center rounded-14"
      onClick={() => navigation.back()}
    >
      <img
        src={`assets/images/fullApps/nestora/${closes ? 'close.svg' : 'back_arrow.svg'}`}
        alt=""
        class="size-40 rtl:-scale-x-100"
      />
    </button>
  )
}
