import { useComputed, useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
import { ScrollArea } from '@/toolkit/controls/ScrollArea'
import { part } from '@/toolkit/motion/curves'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { tagOf } from './music'

interface CoverPageProps {
  of: { id: string; name: string; imgurl: string }
  /** How much the picture behind the cover is blurred. */
  blurClass: string
  children: ComponentChildren
}

/** A cover before its own blurred colours, which stay in place while the rest scrolls over them. */
export function CoverPage({ of, blurClass, children }: CoverPageProps) {
  const offset = useSignal(0)
  const veil = useComputed(
    () => `opacity:${0.8 * part(offset.value, 20, 110) + 0.2 * part(offset.value, 110, 330)}`,
  )
  const pale = useComputed(() => offset.value > 65)
  useStatusBar(pale.value ? 'dark' : 'light')
  return (
    <main class="relative size-full">
      <div class="absolute inset-x-0 top-0 h-[40dvh] overflow-hidden">
        {/* Larger than its frame: a blur fades out towards its edges. */}
        <img
          src={of.imgurl}
          alt=""
          class={`absolute -inset-20 size-[calc(100%+40px)] max-w-none object-cover ${blurClass}`}
        />
        {/* Keeps the black texts readable that scroll over it. */}
        <div class="absolute inset-0 bg-white" style={veil} />
      </div>
      <ScrollArea offset={offset} class="absolute inset-0">
        <div class="flex min-h-full flex-col items-center pt-[min(125px,20dvh)]">
          <img
            src={of.imgurl}
            alt=""
            data-shared={tagOf(of)}
            class="h-[max(35dvh,200px)] w-[min(70vw,max(40dvh,230px))] shrink-0 rounded-30 object-cover"
          />
          {children}
        </div>
      </ScrollArea>
      <BackButton
        class={`absolute! start-15 top-[max(40px,var(--top-inset))] size-40! rounded-10! transition-colors ${pale.value ? 'bg-white/90' : 'bg-white/50'}`}
      />
    </main>
  )
}
