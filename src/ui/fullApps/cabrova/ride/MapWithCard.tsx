import type { ComponentChildren } from 'preact'
import { screenSize } from '@/toolkit/device/screen'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { Page, RoundBackButton } from '../shared/Page'
import { Picture, pictureFiles } from '../shared/pictures'

const isWide = () => screenSize.value.width > 480
const mapPicture = () => (isWide() ? 'street_map_wide' : 'street_map')

/** Returns the value of `data-preload` that preloads the first pictures on the pages about a ride. */
export const ridePictures = () => pictureFiles(mapPicture(), 'car', 'driver')

/**
 * A picture of the streets. Its scale is the same on phones and tablets, so a larger screen shows more streets.
 * `endClass` sets the position of the ride's destination on the screen.
 */
function StreetMap({ endClass, children }: { endClass: string; children?: ComponentChildren }) {
  const wide = isWide()
  return (
    <div class="corner edge-to-edge absolute inset-0 overflow-hidden">
      <Picture
        name={mapPicture()}
        alt="Map of the streets around the station"
        class={`absolute -translate-x-1/2 -translate-y-[70%] ${wide ? 'aspect-2/1 w-[max(1440px,130vw)]' : 'h-520 w-640'} ${endClass}`}
      />
      {children}
    </div>
  )
}

interface MapPageProps {
  title: string
  /** Content on top of the map. */
  onMap?: ComponentChildren
  /** Classes of the white sheet that contains `children`. */
  class: string
  children: ComponentChildren
}

/** A page with a title, a strip of the map, and a white sheet below it or, on a phone in landscape, beside it. */
export function MapPage({ title, onMap, class: className, children }: MapPageProps) {
  return (
    <Page title={title} class="relative sideways:overflow-visible">
      <StreetMap endClass="left-1/2 top-[calc(15dvh-18px)] sideways:top-[max(40dvh-18px,85dvh-216px)] sideways:left-[22vw] sideways:rtl:left-[78vw]">
        {onMap}
      </StreetMap>
      <section
        class={`corner beside edge-to-edge safe-sides border-s-0 relative mt-[22dvh] min-h-[63dvh] bg-white pt-30 pb-[calc(20px+var(--bottom-inset))] text-on-primary [--foot:12px] short:pt-16 sideways:ms-[44%] sideways:mt-0 sideways:h-full sideways:min-h-0 sideways:overflow-y-auto sideways:scroll-pb-[calc(90px+var(--bottom-inset))] sideways:[--foot:-8px] ${className}`}
      >
        {children}
      </section>
    </Page>
  )
}

/** A page with a full-screen map, and a card at the bottom or, on a phone in landscape, at the trailing edge. */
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
      <StreetMap endClass="left-[calc(50%-70px)] top-[min(20dvh+128px,40dvh-22px)] sideways:top-[75%] sideways:left-[22vw] sideways:rtl:left-[78vw]" />
      <RoundBackButton class="absolute start-[calc(7vw-9px)] top-[max(calc(7vw-9px),calc(var(--top-inset)+4px))] sideways:start-12 sideways:top-[max(12px,var(--top-inset))]" />
      {overMap}
      <section class="corner scroll-y beside edge-to-edge safe-sides border-s-0 absolute inset-x-0 top-[40dvh] bottom-0 flex flex-col bg-white pb-[calc(24px+var(--bottom-inset))] sideways:start-[44%] sideways:ms-0 sideways:top-0 sideways:pb-12">
        {children}
      </section>
    </main>
  )
}
