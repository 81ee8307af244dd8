import type { ComponentChild, ComponentChildren } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'

interface PanelPageProps {
  title: string
  /** Whether the back button shows a cross instead of an arrow. */
  closes?: boolean
  /** Shown at the end of the title bar. */
  action?: ComponentChild
  /** Shown between the title bar and the white panel, which moves down to make space. */
  below?: ComponentChild
  /** The `blur` overlay from `useBlurredSheets`, rendered on top of the whole page. */
  above?: ComponentChild
  /** Classes that set the white panel's layout, padding and scrolling. */
  class?: string
  children: ComponentChildren
}

/** The layout of most pages, including the tabs: a cream title bar above a white panel with large rounded corners. */
export function PanelPage({ title, closes, action, below, above, children, ...props }: PanelPageProps) {
  useStatusBar('dark', '--secondary')
  return (
    <main class="safe-sides relative flex size-full flex-col bg-secondary">
      <header class="relative flex h-(--panel-top) shrink-0 items-center justify-center pt-(--top-inset)">
        <div class="absolute start-20">
          <LeaveButton closes={closes} />
        </div>
        <h1 class="max-w-[60%] truncate text-14 font-medium text-black">{title}</h1>
        {action && <div class="absolute end-12">{action}</div>}
      </header>
      {below}
      <div class={`edge-to-edge safe-sides min-h-0 grow rounded-t-50 bg-white ${props.class ?? 'scroll-y'}`}>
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
