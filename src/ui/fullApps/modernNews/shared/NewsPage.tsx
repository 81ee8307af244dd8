import type { ComponentChild, ComponentChildren } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { useIsDark } from '../session'
import { IconTap } from './Icon'

/** Gives the status bar the background colour of the app's pages. */
export function usePageStatusBar() {
  const isDark = useIsDark().value
  useStatusBar(isDark ? 'light' : 'dark', isDark ? '#2e2e2e' : '#eeeeee')
}

interface NewsPageProps {
  title: string
  leading?: ComponentChild
  trailing?: ComponentChild
  children: ComponentChildren
}

/** A page with its title in a bar above the content. */
export function NewsPage({ title, leading, trailing, children }: NewsPageProps) {
  usePageStatusBar()
  return (
    <main class="flex size-full flex-col pt-(--top-inset)">
      <header class="relative mt-5 flex h-45 shrink-0 items-center px-15">
        {leading}
        <PageTitle class="pointer-events-none absolute inset-x-58 text-center">{title}</PageTitle>
        {trailing && <div class="ms-auto">{trailing}</div>}
      </header>
      <div class="relative min-h-0 grow">{children}</div>
    </main>
  )
}

export function PageTitle({ children, class: className }: { children: string; class?: string }) {
  return (
    <h1 class={`title-large shrink-0 truncate font-semibold tracking-[0.5px] text-primary ${className}`}>
      {children}
    </h1>
  )
}

/** A button that closes its page. */
export function BackBox({ class: className = '' }: { class?: string }) {
  const navigation = useNavigation()
  return (
    <IconTap
      icon="back_icon.svg"
      label="back icon"
      class={`size-35 rounded-6 bg-surface lifted ${className}`}
      iconClass="size-18 rtl:-scale-x-100"
      onTap={() => navigation.pop()}
    />
  )
}
