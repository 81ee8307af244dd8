import type { ComponentChild, ComponentChildren } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar, Screen } from '@/toolkit/controls/Screen'

interface HotelPageProps {
  title: string
  /** Buttons at the end of the app bar. */
  actions?: ComponentChild
  children: ComponentChildren
  /** Classes of the scrolling body. */
  class?: string
}

/** A page with a back arrow and a title in the app bar, and a scrolling body. */
export function HotelPage({ title, actions, children, class: className = 'px-(--side)' }: HotelPageProps) {
  return (
    <Screen
      appBar={
        <AppBar
          class=""
          leading={<BackButton class="text-20" />}
          title={title && <span class="text-15 font-normal">{title}</span>}
          actions={actions}
        />
      }
    >
      {/* `scroll-padding` keeps a focused field above the main button, which is pinned on a phone in landscape. */}
      <main
        class={`scroll-y size-full pb-[calc(20px+var(--bottom-inset))] sideways:has-[input]:scroll-pb-[calc(80px+var(--bottom-inset))] ${className}`}
      >
        {children}
      </main>
    </Screen>
  )
}
