import type { ComponentChildren } from 'preact'
import { useStatusBar } from '@/toolkit/pages/statusBar'

/** A tab with headings and lists. The tab bar covers its bottom, so the content has bottom padding. */
export function LibraryPage({ children }: { children: ComponentChildren }) {
  useStatusBar('dark', '--background')
  return (
    <main class="size-full pt-(--top-inset)">
      <div class="scroll-y size-full px-10 pt-20 pb-[calc(20px+var(--bar-height))]">{children}</div>
    </main>
  )
}

export function Heading({ children }: { children: string }) {
  return <h1 class="font-heading text-24/29 text-black">{children}</h1>
}
