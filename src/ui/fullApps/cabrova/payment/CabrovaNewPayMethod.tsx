import { useNavigation } from '@/toolkit/pages/navigation'
import type { Ride } from '../ride/trip'
import { BigButton } from '../shared/BigButton'
import { ExampleField } from '../shared/ExampleField'
import { Page } from '../shared/Page'
import { Picture } from '../shared/pictures'
import { CabrovaPaymentMethod } from './CabrovaPaymentMethod'

const cards = [
  { picture: 'card_master', name: 'Master card' },
  { picture: 'card_visa', name: 'Visa card' },
]

/** A form for a new card. It accepts any input, even none, and doesn't use it. */
export function CabrovaNewPayMethod({ ride }: { ride?: Ride }) {
  const navigation = useNavigation()
  return (
    <Page title="New Payment Method " class="flex flex-col pt-30 pb-[calc(20px+var(--bottom-inset))]">
      <section tabIndex={0} aria-label="Cards" class="scroll-x flex shrink-0 gap-16 px-(--side) pb-10">
        {cards.map(({ picture, name }) => (
          <Picture
            key={picture}
            name={picture}
            alt={name}
            class="h-[max(140px,21dvh)] shrink-0 aspect-[600/378] object-contain"
          />
        ))}
      </section>
      <div class="space-y-20 px-(--side) pt-20 pb-20">
        <ExampleField label="Card Number" example="* * * *     * * * *     0568" keyboard="numeric" />
        <ExampleField label="Name on card" example="Rowan M. Teller" />
        <div class="flex gap-24">
          <ExampleField label="Valid Thru" example="12/13" class="flex-8" />
          <ExampleField label="CVV" example="123" keyboard="numeric" class="flex-7" />
        </div>
      </div>
      <BigButton
        class="stays mt-auto"
        onTap={() => navigation.replace(() => <CabrovaPaymentMethod ride={ride} />)}
      >
        ADD NEW CARD
      </BigButton>
    </Page>
  )
}
