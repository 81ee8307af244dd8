import { useComputed, useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { Parallax, ScrollArea } from '@/toolkit/controls/ScrollArea'
import { useStatusBar } from '@/toolkit/pages/statusBar'

interface PicturePageProps {
  /** The bar with the glass buttons, pinned to the top of the page. */
  bar: ComponentChildren
  /** Covers the upper half of the screen. Scrolls away at half the speed of the page. */
  picture: ComponentChildren
  children: ComponentChildren
}

/** Approximate height of the bar in px. The exact one, `--bar` in CSS, depends on the phone's status bar. */
const BAR = 85

/**
 * A page with a tall picture at the top. Once the picture has scrolled away, a pale bar appears behind the glass
 * buttons. On a phone in landscape, the picture is pinned beside the content, and extends under the camera.
 */
export function PicturePage({ bar, picture, children }: PicturePageProps) {
  const offset = useSignal(0)
  const isScrolledAway = useComputed(() => offset.value > Math.max(330, innerHeight / 1.9) - BAR)
  useStatusBar(isScrolledAway.value ? 'dark' : 'light')
  return (
    <main class="size-full">
      <ScrollArea
        offset={offset}
        class="edge-to-edge px-safe h-full sideways:grid sideways:grid-cols-2 sideways:items-start"
      >
        <div class="contents sideways:sticky sideways:top-0 sideways:block">
          {bar}
          <div class="sticky top-0 z-1 h-0 sideways:hidden">
            <div
              class={`h-(--bar) bg-(--pale) shadow-[0_1px_8px_#102a3b26] transition-opacity ${isScrolledAway.value ? '' : 'pointer-events-none opacity-0'}`}
            />
          </div>
          <Parallax class="-ms-(--start-inset) h-[max(330px,100dvh/1.9)] rounded-b-40 sideways:h-dvh sideways:rounded-none sideways:*:animate-none!">
            {picture}
          </Parallax>
        </div>
        <div class="min-w-0">{children}</div>
      </ScrollArea>
    </main>
  )
}
