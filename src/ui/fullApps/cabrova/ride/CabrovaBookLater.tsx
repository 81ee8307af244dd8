import { useSignal } from '@preact/signals'
import { MonthCalendar } from '@/toolkit/controls/MonthCalendar'
import { TimeWheel } from '@/toolkit/controls/Wheel'
import { useNavigation } from '@/toolkit/pages/navigation'
import { BigButton } from '../shared/BigButton'
import { ChoiceButton } from '../shared/ChoiceButton'
import { Page } from '../shared/Page'
import { CabrovaEndRide } from './CabrovaEndRide'
import { showConfirmation } from './ConfirmationSheet'

/** The selected day and time have no effect outside this page: the confirmation is the same for every booking. */
export function CabrovaBookLater() {
  const navigation = useNavigation()
  const time = useSignal(new Date())
  return (
    <Page
      title="Book Later"
      backToHome
      class="flex flex-col pt-30 pb-[calc(24px+var(--bottom-inset))] sideways:grid sideways:grid-cols-2 sideways:pt-6 sideways:pb-12 sideways:[--edge:24px]"
    >
      <div>
        <h2 class="px-(--edge) text-16 font-semibold text-on-primary sideways:ps-44">Select your schedule</h2>
        <ScheduleList />
      </div>
      <Calendar />
      <div class="mx-(--edge) mt-24 shrink-0 rounded-20 bg-white card-shadow sideways:mt-8">
        <TimeWheel
          time={time}
          class="gap-50"
          itemHeight={50}
          itemClass="text-14 text-[#b3b8bd] data-chosen:text-19 data-chosen:text-black"
        />
      </div>
      <div class="stays mt-auto pt-20 sideways:pt-8">
        <BigButton
          class="w-[calc(100%-2*var(--edge))]!"
          onTap={() => showConfirmation(navigation, () => <CabrovaEndRide />)}
        >
          BOOK RIDE
        </BigButton>
      </div>
    </Page>
  )
}

const schedules = [{ name: 'Today' }, { name: 'Tomorrow' }, { name: 'April', icon: 'calendar.svg' }]

/** Buttons to select "Today", "Tomorrow" or "April". The selection doesn't change the calendar. */
function ScheduleList() {
  const chosen = useSignal('Today')
  return (
    <section class="scroll-x flex shrink-0 gap-[min(16px,3.9vw)] px-(--edge) pt-12" aria-label="Schedule">
      {schedules.map(({ name, icon }) => (
        <ChoiceButton
          key={name}
          icon={icon}
          chosen={chosen.value === name}
          class="min-w-[min(100px,25vw)]"
          onChoose={() => {
            chosen.value = name
          }}
        >
          {name}
        </ChoiceButton>
      ))}
    </section>
  )
}

function Calendar() {
  const day = useSignal<Date | undefined>(undefined)
  return (
    <div class="mx-(--edge) mt-20 shrink-0 rounded-20 bg-white card-shadow sideways:row-span-3 sideways:mt-4">
      <MonthCalendar
        chosen={day.value}
        onChoose={(chosen) => {
          day.value = chosen
        }}
        class="h-[max(270px,30dvh)] px-8 pb-8"
        titleClass="text-14 font-bold text-[#8a6d00]"
        dayClass="rounded-8 text-13 data-outside:text-black/38 aria-[current=date]:bg-primary aria-[current=date]:font-bold aria-pressed:outline-2 aria-pressed:-outline-offset-2 aria-pressed:outline-on-primary"
      />
    </div>
  )
}
