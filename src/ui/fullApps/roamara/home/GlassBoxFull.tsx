import type { ComponentChildren } from 'preact'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { Picture } from '../shared/pictures'

/** The layout of pages without a large picture. The background looks like mountains behind frosted glass. */
export function GlassBoxFull({ children }: { children: ComponentChildren }) {
  useStatusBar('dark', '--pale')
  return (
    <main class="relative size-full">
      <div class="edge-to-edge absolute inset-0 bg-(--pale)">
        <Picture name="glass" class="size-full opacity-30" />
      </div>
      <div class="scroll-y relative size-full">{children}</div>
    </main>
  )
}
