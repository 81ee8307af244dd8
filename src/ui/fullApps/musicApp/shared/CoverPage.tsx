import type { ComponentChildren } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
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
  useStatusBar('light')
  return (
    <main class="relative size-full">
      <div class="absolute inset-x-0 top-0 h-[40dvh] overflow-hidden">
        {/* Larger than its frame: a blur fades out towards its edges. */}
        <img
          src={of.imgurl}
          alt=""
          class={`absolute -inset-20 size-[calc(100%+40px)] max-w-none object-cover ${blurClass}`}
        />
      </div>
      <div class="scroll-y absolute inset-0">
        <div class="flex min-h-full flex-col items-center pt-125">
          <img
            src={of.imgurl}
            alt=""
            data-shared={tagOf(of)}
            class="h-[35dvh] w-[70vw] shrink-0 rounded-30 object-cover"
          />
          {children}
        </div>
      </div>
      <BackButton class="absolute! start-15 top-[max(40px,var(--top-inset))] size-40! rounded-10! bg-white/50" />
    </main>
  )
}
