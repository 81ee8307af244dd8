import type { ComponentChildren } from 'preact'
import { screenSize } from '@/toolkit/device/screen'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { RoundBackButton } from '../shared/Page'
import { ahead, Picture } from '../shared/pictures'

const isWide = () => screenSize.value.width > 480
const streets = () => (isWide() ? 'street_map_wide' : 'street_map')

/** For `data-ahead`: what the pages of a ride begin with. */
export const ridePictures = () => ahead(streets(), 'car', 'driver')

/** The streets at one scale on every screen: a larger one shows more of them. `end` places the ride's end. */
export function StreetMap({ end }: { end: string }) {
  const wide = isWide()
  return (
    <div class="corner absolute inset-0 overflow-hidden">
      <Picture
        name={streets()}
        alt="Map of the streets around the station"
        class={`absolute -translate-x-1/2 -translate-y-[70%] ${wide ? 'aspect-2/1 w-[max(1440px,130vw)]' : 'h-520 w-640'} ${end}`}
      />
    </div>
  )
}

/** A page of the running ride: the map fills the screen, a card covers its lower part. */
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
      <StreetMap end="left-[calc(50%-70px)] top-[min(20dvh+128px,40dvh-22px)]" />
      <RoundBackButton class="absolute start-[calc(7vw-9px)] top-[max(calc(7vw-9px),calc(var(--top-inset)+4px))]" />
      {overMap}
      <section class="corner scroll-y absolute inset-x-0 top-[40dvh] bottom-0 flex flex-col bg-white pb-[calc(24px+var(--bottom-inset))]">
        {children}
      </section>
    </main>
  )
}
