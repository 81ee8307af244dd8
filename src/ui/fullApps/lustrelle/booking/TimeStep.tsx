import { type Signal, useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { showDatePicker } from '@/toolkit/controls/DatePicker'
import { useNavigation } from '@/toolkit/pages/navigation'
import { addDays, formatDate } from '@/toolkit/texts/dates'
import { specialistimglist } from '../shared/DataConfig'
import { Picture } from '../shared/pictures'
import { SvgImg } from '../shared/SvgImg'
import { WideButton } from '../shared/WideButton'

const DATE = 'dd MMMM, yyyy'

/**
 * The step for the date, the specialist and the time. If no date is selected, the appointment is tomorrow, because some
 * of today's time slots may have passed.
 */
export function TimeStep({ onContinue }: { onContinue: (date: string, slot: string) => void }) {
  const date = useSignal('')
  const slot = useSignal('09:00 AM')
  return (
    <>
      <Heading>Select your date</Heading>
      <DateField date={date} />
      <Heading>Select Specialist</Heading>
      <SpecialistChoice />
      <Heading>Avilable Slot{/* sic */}</Heading>
      <SlotChoice chosen={slot} />
      <div class="stays px-column-30 pt-30">
        <WideButton
          onTap={() => onContinue(date.value || formatDate(addDays(new Date(), 1), DATE), slot.value)}
        >
          Continue
        </WideButton>
      </div>
    </>
  )
}

const Heading = ({ children }: { children: ComponentChildren }) => (
  <h2 class="section-title px-column-20 pb-12 not-first:pt-25">{children}</h2>
)

/** A field for the date of the appointment, which can be at most a year ahead. */
function DateField({ date }: { date: Signal<string> }) {
  const navigation = useNavigation()
  const selectDate = async () => {
    const today = new Date()
    const day = await showDatePicker(navigation, { first: today, last: addDays(today, 365) })
    if (day) date.value = formatDate(day, DATE)
  }
  return (
    <div class="px-column-20">
      <button
        type="button"
        class="flex h-56 w-full items-center justify-between rounded-30 ps-20 pe-8 tracking-[0.5px] text-on-secondary new-inner-decoration"
        onClick={selectDate}
      >
        {date.value || 'Select Appointment Date'}
        <span class="rounded-10 bg-background p-8 outer-decoration">
          <SvgImg name="btm_scalendar" />
        </span>
      </button>
    </div>
  )
}

function SpecialistChoice() {
  const selectedSpecialist = useSignal(0)
  return (
    <div class="scroll-x flex gap-15 px-column-20 py-10">
      {specialistimglist.map((specialist, index) => (
        <button
          key={specialist.name}
          type="button"
          aria-pressed={index === selectedSpecialist.value}
          class="group w-80 shrink-0 text-center"
          onClick={() => {
            selectedSpecialist.value = index
          }}
        >
          <span class="block bg-background p-4 outer-circular-decoration transition duration-300 group-aria-pressed:bg-primary">
            <Picture name={specialist.picture} class="size-72 rounded-full" />
          </span>
          <span class="block truncate pt-10 font-bold text-secondary">{specialist.name}</span>
        </button>
      ))}
    </div>
  )
}

const slottimelist = [
  '09:00 AM',
  '09:30 AM',
  '10:00 AM',
  '10:30 AM',
  '11:00 AM',
  '11:30 AM',
  '12:00 PM',
  '12:30 PM',
  '01:00 PM',
  '01:30 PM',
  '02:00 PM',
  '02:30 PM',
  '03:00 PM',
  '03:30 PM',
  '04:00 PM',
  '04:30 PM',
  '05:00 PM',
  '05:30 PM',
  '06:00 PM',
  '06:30 PM',
]

function SlotChoice({ chosen }: { chosen: Signal<string> }) {
  return (
    <div class="grid grid-cols-4 gap-x-12 gap-y-14 px-column-20">
      {slottimelist.map((slot) => (
        <button
          key={slot}
          type="button"
          aria-pressed={slot === chosen.value}
          class="flex aspect-9/5 items-center justify-center rounded-10 bg-background text-13 whitespace-nowrap text-on-secondary outer-decoration transition duration-300 aria-pressed:bg-primary aria-pressed:text-white aria-pressed:outer-decoration-service"
          onClick={() => {
            chosen.value = slot
          }}
        >
          {slot}
        </button>
      ))}
    </div>
  )
}
