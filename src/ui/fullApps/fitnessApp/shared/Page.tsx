import type { ComponentChildren } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
import { useStatusBar } from '@/toolkit/pages/statusBar'

interface PageProps {
  children: ComponentChildren
  class?: string
}

/** A white page. Children with `absolute` are positioned relative to its edges. */
export function Page({ children, class: className = '' }: PageProps) {
  useStatusBar('dark')
  return <main class={`relative size-full ${className}`}>{children}</main>
}

/** The purple back button in a page's upper corner. */
export function CustomBackButton() {
  return <BackButton class="absolute start-10 top-[calc(15px+var(--top-inset))] z-1 text-22 text-primary" />
}

/** A back button with the page's title beside it. `class` sets the font of the title. */
export function TitleRow({ title, class: className }: { title: string; class: string }) {
  return (
    <header class="flex shrink-0 items-center gap-5 pt-[calc(10px+var(--top-inset))]">
      <BackButton class="-ms-10" />
      <h1 class={className}>{title}</h1>
    </header>
  )
}
