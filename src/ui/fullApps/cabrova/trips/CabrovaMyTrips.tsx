import { Fragment } from 'preact'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { TabStrip } from '@/toolkit/controls/TabStrip'
import { AnimatedFadeAnimation } from '../shared/AnimatedFadeAnimation'
import { Page } from '../shared/Page'
import { Rule } from '../shared/Rule'
import { TripCard } from './TripCard'
import { type Trip, trips } from './trips'

export function CabrovaMyTrips() {
  const pager = usePager(trips.length)
  return (
    <Page title="My Trips" backToHome class="flex flex-col">
      <TabStrip
        tabs={trips.map(({ tab }) => tab)}
        chosen={pager.chosen}
        position={pager.position}
        class="mx-(--edge) mt-20 shrink-0 rounded-10 bg-white card-shadow"
        tabClass="h-56 grow basis-0 text-center text-14 font-semibold text-[#8c989a] aria-selected:text-on-primary"
        lineClass="-z-1 h-full rounded-20 border-10 border-transparent bg-primary bg-clip-padding"
      />
      <Pager pager={pager} class="mt-10 min-h-0 grow overflow-hidden" label="Trips">
        {(index) => <TripList trips={trips[index]?.trips ?? []} />}
      </Pager>
    </Page>
  )
}

/** A list of trips. Each trip fades in together with its heading, 250 ms after the trip above. */
const TripList = ({ trips }: { trips: readonly Trip[] }) => (
  <div class="scroll-y size-full px-column-[8vw] pt-10 pb-[calc(24px+var(--bottom-inset))]">
    {trips.map((trip, index) => {
      const delay = 1 + index / 2
      return (
        <Fragment key={index}>
          <AnimatedFadeAnimation delay={delay}>
            <h2 class="pt-8 text-14 font-bold whitespace-pre text-on-primary">{trip.date}</h2>
          </AnimatedFadeAnimation>
          <AnimatedFadeAnimation delay={delay}>
            <Rule class="my-8" />
          </AnimatedFadeAnimation>
          <AnimatedFadeAnimation delay={delay}>
            <TripCard trip={trip} />
          </AnimatedFadeAnimation>
        </Fragment>
      )
    })}
  </div>
)
