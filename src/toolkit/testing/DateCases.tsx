import { useComputed, useSignal } from '@preact/signals'
import { type DayRange, rangeWith } from '@/toolkit/controls/calendarDays'
import { showDatePicker } from '@/toolkit/controls/DatePicker'
import { MonthCalendar } from '@/toolkit/controls/MonthCalendar'
import { drum, TimeWheel, Wheel } from '@/toolkit/controls/Wheel'
import { useNavigation } from '@/toolkit/pages/navigation'
import { addDays, formatDate } from '@/toolkit/texts/dates'
import { CaseButton, Cases } from './Cases'

const formatDay = (day?: Date) => (day ? formatDate(day, 'dd/MM/yyyy') : 'none')

const ages = Array.from({ length: 98 }, (_, age) => String(age + 2))
const ageDrum = drum({ radius: 5, magnified: 2 })

export function DateCases() {
  const navigation = useNavigation()
  const today = new Date()
  const birthday = useSignal<Date | undefined>(undefined)
  const stay = useSignal<DayRange>({})
  const time = useSignal(today)
  const age = useSignal(20)
  const ask = async () => {
    birthday.value = await showDatePicker(navigation, {
      initial: birthday.value,
      first: new Date(1950, 0, 1),
      last: addDays(today, 30),
    })
  }
  return (
    <Cases>
      <CaseButton onTap={ask}>Choose a date</CaseButton>
      <p>Birthday: {formatDay(birthday.value)}</p>
      <MonthCalendar
        chosen={stay.value}
        onChoose={(day) => (stay.value = rangeWith(stay.value, day))}
        first={today}
        weekStart={1}
      />
      <p>
        Stay: {formatDay(stay.value.from)} to {formatDay(stay.value.to)}
      </p>
      <TimeWheel time={time} />
      <p>Time: {formatDate(time.value, 'hh:mm a')}</p>
      <Wheel
        label="Age"
        items={ages}
        chosen={age}
        rows={9}
        itemHeight={40}
        moves={ageDrum}
        itemClass="text-20"
        bandClass="rounded-8 bg-black/5 scale-y-150"
      />
      <p>Age: {useComputed(() => ages[age.value])}</p>
    </Cases>
  )
}
