import type { ComponentChildren } from 'preact'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { RoundBackButton } from '../Page'
import { TaxiPicture } from '../TaxiPicture'

export const StreetMap = () => (
  <div class="corner absolute top-0 aspect-[824/1600] max-h-full w-full overflow-hidden">
    <TaxiPicture
      name="street_map"
      alt="Map of the streets around the station"
      class="size-full object-cover object-top landscape:object-[50%_15%]"
    />
  </div>
)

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
      <StreetMap />
      <RoundBackButton class="absolute start-[calc(7vw-9px)] top-[max(calc(7vw-9px),calc(var(--top-inset)+4px))]" />
      {overMap}
      <section class="corner scroll-y absolute inset-x-0 top-[40dvh] bottom-0 flex flex-col bg-white pb-[calc(24px+var(--bottom-inset))]">
        {children}
      </section>
    </main>
  )
}
