import type { ComponentChildren } from 'preact'
import { screenSize } from '@/toolkit/device/screen'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { Page, RoundBackButton } from '../shared/Page'
import { ahead, Picture } from '../shared/pictures'

const isWide = () => screenSize.value.width > 480
const streets = () => (isWide() ? 'street_map_wide' : 'street_map')

/** For `data-ahead`: what the pages of a ride begin with. */
export const ridePictures = () => ahead(streets(), 'car', 'driver')

/** The streets at one scale on every screen: a larger one shows more of them. `end` places the ride's end. */
function StreetMap({ end, children }: { end: string; children?: ComponentChildren }) {
  const wide = isWide()
  return (
    <div class="corner edge-to-edge absolute inset-0 overflow-hidden">
      <Picture
        name={streets()}
        alt="Map of the streets around the station"
        class={`absolute -translate-x-1/2 -translate-y-[70%] ${wide ? 'aspect-2/1 w-[max(1440px,130vw)]' : 'h-520 w-640'} ${end}`}
      />
      {children}
    </div>
  )
}

interface MapPageProps {
  title: string
  /** Lies on the map. */
  onMap?: ComponentChildren
  /** Of the white sheet. */
  class: string
  children: ComponentChildren
}

/** A page with a title, whose sheet begins under a strip of the map; held sideways, a phone has them beside each other. */
export function MapPage({ title, onMap, class: className, children }: MapPageProps) {
  return (
    <Page title={title} class="relative flat:overflow-visible">
      <StreetMap end="left-1/2 top-[calc(15dvh-18px)] flat:top-[max(40dvh-18px,85dvh-216px)] flat:left-[22vw] flat:rtl:left-[78vw]">
        {onMap}
      </StreetMap>
      <section
        class={`corner beside edge-to-edge keeps-clear border-s-0 relative mt-[22dvh] min-h-[63dvh] bg-white pt-30 pb-[calc(20px+var(--bottom-inset))] text-on-primary [--foot:12px] short:pt-16 flat:ms-[44%] flat:mt-0 flat:h-full flat:min-h-0 flat:overflow-y-auto flat:scroll-pb-[calc(90px+var(--bottom-inset))] flat:[--foot:-8px] ${className}`}
      >
        {children}
      </section>
    </Page>
  )
}

/** A page of the running ride: the map fills the screen, a card covers its lower part, or its end if held sideways. */
export function MapWithCard({
  overMap,
  children,
}: {
  overMap?: ComponentChildren
  children: ComponentChildren
}) {
  useStatusBar('dark')
  return (
    <main class="relative size-full bg-white">
      <StreetMap end="left-[calc(50%-70px)] top-[min(20dvh+128px,40dvh-22px)] flat:top-[75%] flat:left-[22vw] flat:rtl:left-[78vw]" />
      <RoundBackButton class="absolute start-[calc(7vw-9px)] top-[max(calc(7vw-9px),calc(var(--top-inset)+4px))] flat:start-12 flat:top-[max(12px,var(--top-inset))]" />
      {overMap}
      <section class="corner scroll-y beside edge-to-edge keeps-clear border-s-0 absolute inset-x-0 top-[40dvh] bottom-0 flex flex-col bg-white pb-[calc(24px+var(--bottom-inset))] flat:start-[44%] flat:ms-0 flat:top-0 flat:pb-12">
        {children}
      </section>
    </main>
  )
}
