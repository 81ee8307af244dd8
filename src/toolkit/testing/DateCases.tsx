import { useSignal } from '@preact/signals'
import { type DayRange, rangeWith } from '@/toolkit/controls/calendarDays'
import { showDatePicker } from '@/toolkit/controls/DatePicker'
import { MonthCalendar } from '@/toolkit/controls/MonthCalendar'
import { TimeWheel } from '@/toolkit/controls/Wheel'
import { useNavigation } from '@/toolkit/pages/navigation'
import { addDays, dateText } from '@/toolkit/texts/dates'
import { Cases, Try } from './Cases'

const text = (day?: Date) => (day ? dateText(day, 'dd/MM/yyyy') : 'none')

export function DateCases() {
  const navigation = useNavigation()
  const today = new Date()
  const birthday = useSignal<Date | undefined>(undefined)
  const stay = useSignal<DayRange>({})
  const time = useSignal(today)
  const ask = async () => {
    birthday.value = await showDatePicker(navigation, {
      initial: birthday.value,
      first: new Date(1950, 0, 1),
      last: addDays(today, 30),
    })
  }
  return (
    <Cases>
      <Try onTap={ask}>Choose a date</Try>
      <p>Birthday: {text(birthday.value)}</p>
      <MonthCalendar
        chosen={stay.value}
        onChoose={(day) => (stay.value = rangeWith(stay.value, day))}
        first={today}
        weekStart={1}
      />
      <p>
        Stay: {text(stay.value.from)} to {text(stay.value.to)}
      </p>
      <TimeWheel time={time} />
      <p>Time: {dateText(time.value, 'hh:mm a')}</p>
    </Cases>
  )
}
