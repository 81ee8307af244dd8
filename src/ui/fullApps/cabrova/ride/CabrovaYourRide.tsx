import { useSignal } from '@preact/signals'
import { Stars } from '@/toolkit/controls/RatingBar'
import { useNavigation } from '@/toolkit/pages/navigation'
import { HomePage } from '../home/HomePage'
import { BigButton } from '../shared/BigButton'
import { NoteField } from '../shared/NoteField'
import { Page } from '../shared/Page'
import { Rule } from '../shared/Rule'
import { DriverPhoto } from './DriverRow'
import { driver } from './trip'

export function CabrovaYourRide() {
  const navigation = useNavigation()
  const finish = () => navigation.replaceAbove('/', () => <HomePage />)
  return (
    <Page
      title="Your Ride"
      class="flex flex-col items-center pt-30 short:pt-12 pb-[calc(20px+var(--bottom-inset))] text-center text-on-primary"
    >
      <p class="text-14 font-semibold">Rate your trip, it is important for us</p>
      <Rule class="my-10 w-(--column) short:my-6" />
      <DriverPhoto class="size-80 shrink-0 short:size-60" />
      <h1 class="pt-8 text-18 font-bold uppercase">{driver.name}</h1>
      <p class="pt-6 text-14 text-[#888888]">Rate your driver</p>
      <Rule class="my-10 w-(--column) short:my-6" />
      <Stars rating={5} starClass="size-40" class="text-primary" />
      <p class="pt-8 pb-10 text-14 text-[#888888]">You rated 5 star to {driver.name}</p>
      <div class="flex w-full flex-col">
        <NoteField hint=" Type Your Review" />
      </div>
      <h2 class="pt-14 text-12 short:pt-0 font-semibold">Add a tip to {driver.name}</h2>
      <Rule class="my-10 w-(--column) short:my-6" />
      <Tips />
      <BigButton class="stays mt-auto" onTap={finish}>
        DONE
      </BigButton>
    </Page>
  )
}

const tips = ['$10', '$20', '$30', '$40']

function Tips() {
  const chosen = useSignal('$10')
  return (
    <section class="flex w-full justify-between px-(--side) pb-[3dvh]" aria-label="Tip">
      {tips.map((tip) => (
        <button
          key={tip}
          type="button"
          aria-pressed={chosen.value === tip}
          class="ink h-55 w-50 rounded-10 bg-[#ebebeb] text-center text-14 font-semibold transition-colors aria-pressed:bg-primary"
          onClick={() => {
            chosen.value = tip
          }}
        >
          {tip}
        </button>
      ))}
    </section>
  )
}
