import { useSignal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import { BigButton } from '../shared/BigButton'
import { NoteField } from '../shared/NoteField'
import { Page } from '../shared/Page'
import { Rule } from '../shared/Rule'
import { CabrovaRating } from './CabrovaRating'
import { StreetMap } from './MapWithCard'

const reasons = ['I got lift', 'Driver is late', 'Change My Mind']

export function CabrovaCancelTrip() {
  const navigation = useNavigation()
  const chosen = useSignal('')
  return (
    <Page title="Cancel Trip" class="relative">
      <StreetMap end="left-1/2 top-[calc(15dvh-18px)]" />
      <section class="corner relative mt-[22dvh] flex min-h-[63dvh] flex-col bg-white pt-30 pb-[calc(20px+var(--bottom-inset))] text-on-primary">
        <h2 class="px-(--side) text-16 font-semibold">Cancel My Ride</h2>
        <Rule class="mx-(--side) mt-9" />
        <section aria-label="Reason">
          {reasons.map((reason) => (
            <button
              key={reason}
              type="button"
              aria-pressed={chosen.value === reason}
              class="ink flex h-48 w-full items-center justify-between px-(--side) text-14"
              onClick={() => {
                chosen.value = reason
              }}
            >
              {reason}
              {chosen.value === reason && (
                <img src="assets/images/fullApps/cabrova/cancel_tick.svg" alt="" class="size-20" />
              )}
            </button>
          ))}
        </section>
        <p class="px-(--side) py-14 text-14">Other</p>
        <NoteField hint=" Give a Reason" />
        <BigButton class="mt-auto" onTap={() => navigation.push(() => <CabrovaRating />)}>
          CANCEL RIDE
        </BigButton>
      </section>
    </Page>
  )
}
