import type { ComponentChildren } from 'preact'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { BackArrow } from './buttons'

interface MarketPageProps {
  title: string
  /** Shown at the end of the title's row. */
  action?: ComponentChildren
  /** Pinned below the title while the content scrolls. */
  tools?: ComponentChildren
  children: ComponentChildren
}

/** A page opened from the home page. Its back arrow and title are pinned, and the content scrolls under them. */
export function MarketPage({ title, action, tools, children }: MarketPageProps) {
  useStatusBar('dark', '--background')
  return (
    <main class="flex size-full flex-col pt-[calc(var(--top-inset)+20px)]">
      <header class="fades-below">
        <div class="flex items-center px-(--side)">
          <BackArrow />
          <h1 class="ms-[min(9vw,40px)] grow truncate text-20 font-semibold">{title}</h1>
          {action}
        </div>
        {tools}
      </header>
      <div class="scroll-y min-h-0 grow pb-(--bottom-inset)">{children}</div>
    </main>
  )
}
