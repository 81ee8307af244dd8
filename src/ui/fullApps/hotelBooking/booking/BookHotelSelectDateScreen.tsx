import { type Signal, useSignal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { type DayRange, rangeWith } from '@/toolkit/controls/calendarDays'
import { MonthCalendar } from '@/toolkit/controls/MonthCalendar'
import { useNavigation } from '@/toolkit/pages/navigation'
import PlusIcon from '~icons/ic/baseline-add'
import MinusIcon from '~icons/ic/baseline-remove'
import type { HotelModel } from '../hotels/hotels'
import { AppButton } from '../shared/AppButton'
import { HotelPage } from '../shared/HotelPage'
import { BookHotelNameReservationScreen } from './BookHotelNameReservationScreen'

export function BookHotelSelectDateScreen({ hotel }: { hotel: HotelModel }) {
  const navigation = useNavigation()
  const stay = useSignal<DayRange>({})
  const adults = useSignal(0)
  const children = useSignal(0)
  return (
    <HotelPage
      title="Select Date"
      class="px-(--side) pt-20 short:pt-0 sideways:grid sideways:grid-cols-2 sideways:content-start sideways:gap-x-30 sideways:[--side:30px]"
    >
      <MonthCalendar
        chosen={stay.value}
        onChoose={(day) => (stay.value = rangeWith(stay.value, day))}
        first={new Date()}
        weekStart={1}
        class="h-[max(45dvh,300px)] short:h-280 rounded-25 bg-white p-10 sideways:row-span-3"
        titleClass="font-bold"
        rangeClass="bg-primary-container"
      />
      <Counter label="Adults" count={adults} />
      <Counter label="Children" count={children} />
      <AppButton
        text="Continue"
        class="mt-30 short:mt-20"
        onTap={() =>
          navigation.push(() => <BookHotelNameReservationScreen hotel={hotel} />, {
            name: '/bookHotelNameReservationScreen',
          })
        }
      />
    </HotelPage>
  )
}

function Counter({ label, count }: { label: string; count: Signal<number> }) {
  const add = (step: number) => {
    count.value = Math.max(0, count.value + step)
  }
  return (
    <section class="mt-20 short:mt-12">
      <h2 class="mb-10 font-bold short:mb-4">{label}</h2>
      <div class="flex items-center justify-evenly">
        <CounterButton label={`Fewer ${label}`} icon={<MinusIcon />} onTap={() => add(-1)} />
        <b role="status" class="w-40 text-center" aria-label={`${label}: ${count}`}>
          {count}
        </b>
        <CounterButton label={`More ${label}`} icon={<PlusIcon />} onTap={() => add(1)} />
      </div>
    </section>
  )
}

interface CounterButtonProps {
  label: string
  icon: ComponentChild
  onTap: () => void
}

const CounterButton = ({ label, icon, onTap }: CounterButtonProps) => (
  <button
    type="button"
    aria-label={label}
    class="ink flex size-40 items-center justify-center rounded-15 bg-primary-container text-24 text-primary"
    onClick={onTap}
  >
    {icon}
  </button>
)
