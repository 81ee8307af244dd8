import { type ReadonlySignal, useComputed, useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
import { ScrollArea } from '@/toolkit/controls/ScrollArea'
import { isSideways } from '@/toolkit/device/screen'
import { part } from '@/toolkit/motion/curves'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { tagOf } from './music'

interface CoverPageProps {
  of: { id: string; name: string; imgurl: string }
  /** Class that sets the blur of the picture behind the cover. */
  blurClass: string
  children: ComponentChildren
}

/**
 * A page that shows a cover in front of a blurred copy. The copy stays in place while the cover and the content scroll
 * over it. On a phone in landscape, the cover stays in place, too, and only the content beside it scrolls.
 */
export function CoverPage({ of, blurClass, children }: CoverPageProps) {
  const offset = useSignal(0)
  const isTopLight = useComputed(() => offset.value > 65 || isSideways())
  useStatusBar(isTopLight.value ? 'dark' : 'light')
  return (
    <main class="relative size-full">
      <Backdrop picture={of.imgurl} blurClass={blurClass} offset={offset} />
      <ScrollArea offset={offset} class="absolute inset-0">
        <div class="flex min-h-full flex-col items-center pt-[min(125px,20dvh)] sideways:flex-row sideways:items-stretch sideways:gap-20 sideways:ps-75 sideways:pe-20 sideways:pt-0">
          <img
            src={of.imgurl}
            alt=""
            data-shared={tagOf(of)}
            class="h-[max(35dvh,200px)] w-[min(70vw,max(40dvh,230px))] shrink-0 rounded-30 object-cover sideways:sticky sideways:top-[20dvh] sideways:size-[min(60dvh,30vw)]"
          />
          <div class="contents sideways:flex sideways:min-w-0 sideways:grow sideways:flex-col sideways:items-center sideways:pt-10">
            {children}
          </div>
        </div>
      </ScrollArea>
      {/* Keeps the status bar's dark text readable while the cover scrolls under it. */}
      <div
        class={`pointer-events-none absolute inset-x-0 top-0 h-(--top-inset) transition-colors sideways:hidden ${isTopLight.value ? 'bg-white/85' : ''}`}
      />
      <BackButton
        class={`absolute! start-15 top-[max(40px,var(--top-inset))] sideways:top-[max(15px,var(--top-inset))] size-40! rounded-10! transition ${isTopLight.value ? 'bg-white elevation-2' : 'bg-white/50'}`}
      />
    </main>
  )
}

interface BackdropProps {
  picture: string
  blurClass: string
  /** The scroll position in px. The picture fades while scrolling, so that black text over it stays readable. */
  offset: ReadonlySignal<number>
}

function Backdrop({ picture, blurClass, offset }: BackdropProps) {
  const fadeStyle = useComputed(
    () => `opacity:${0.8 * part(offset.value, 20, 110) + 0.2 * part(offset.value, 110, 330)}`,
  )
  return (
    <div class="edge-to-edge absolute inset-x-0 top-0 h-[40dvh] overflow-hidden sideways:end-auto sideways:h-full sideways:w-[calc(75px+min(30dvh,15vw)+var(--start-inset))]">
      {/* Larger than its box, so that the edges of the picture, which the blur makes transparent, are cut off. */}
      <img
        src={picture}
        alt=""
        class={`absolute -inset-20 size-[calc(100%+40px)] max-w-none object-cover ${blurClass}`}
      />
      {/* Darkens the top of the picture, so that the white text of the status bar is readable over a light cover. */}
      <div class="absolute inset-x-0 top-0 h-[calc(2*var(--top-inset))] bg-linear-to-b from-black/40 to-transparent sideways:hidden" />
      <div class="absolute inset-0 bg-white sideways:hidden" style={fadeStyle} />
    </div>
  )
}
