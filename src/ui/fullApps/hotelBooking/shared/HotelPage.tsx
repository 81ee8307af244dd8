import type { ComponentChild, ComponentChildren } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar, Screen } from '@/toolkit/controls/Screen'

interface HotelPageProps {
  title: string
  /** At the end of the bar. */
  actions?: ComponentChild
  children: ComponentChildren
  /** Of the body, which scrolls. */
  class?: string
}

/** A page with an arrow back and its title over a scrolling body. */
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
      {/* Sideways the main button lies over its end: a field that is gone to stays above that. */}
      <main
        class={`scroll-y size-full pb-[calc(20px+var(--bottom-inset))] flat:has-[input]:scroll-pb-[calc(80px+var(--bottom-inset))] ${className}`}
      >
        {children}
      </main>
    </Screen>
  )
}
