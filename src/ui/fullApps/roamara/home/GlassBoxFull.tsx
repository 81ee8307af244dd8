import type { ComponentChildren } from 'preact'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { Picture } from '../shared/pictures'

/** The ground of the quiet pages: mountains behind frosted glass. */
export function GlassBoxFull({ children }: { children: ComponentChildren }) {
  useStatusBar('dark', '--pale')
  return (
    <main class="relative size-full bg-(--pale)">
      <div class="absolute inset-0 opacity-30">
        <Picture name="glass" />
      </div>
      <div class="scroll-y relative size-full">{children}</div>
    </main>
  )
}
