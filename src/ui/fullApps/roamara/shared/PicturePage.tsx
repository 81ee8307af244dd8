import { useComputed, useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { Parallax, ScrollArea } from '@/toolkit/controls/ScrollArea'
import { useStatusBar } from '@/toolkit/pages/statusBar'

interface PicturePageProps {
  /** Stays at the top: the glass buttons. */
  bar: ComponentChildren
  /** Half a screen high, and gone at half the page's speed. */
  picture: ComponentChildren
  children: ComponentChildren
}

/** A page under a high picture. Once that has scrolled away, the phone's clock is dark, and what passes it pales. */
export function PicturePage({ bar, picture, children }: PicturePageProps) {
  const offset = useSignal(0)
  const isGone = useComputed(() => offset.value > Math.max(300, innerHeight / 2))
  useStatusBar(isGone.value ? 'dark' : 'light')
  return (
    <main class="relative size-full">
      <ScrollArea offset={offset} class="size-full">
        {bar}
        <Parallax class="h-[max(330px,100dvh/1.9)] rounded-b-40">{picture}</Parallax>
        {children}
      </ScrollArea>
      <div
        class={`pointer-events-none absolute inset-x-0 top-0 z-1 h-(--top-inset) transition-colors ${isGone.value ? 'bg-white/85' : ''}`}
      />
    </main>
  )
}
