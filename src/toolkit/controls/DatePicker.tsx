import { useSignal } from '@preact/signals'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'
import { dateText, dayOf } from '@/toolkit/texts/dates'
import { nearestDay } from './calendarDays'
import { EARLIEST, LATEST, MonthCalendar } from './MonthCalendar'

interface DatePickerOptions {
  /** Chosen when it opens; if it can't be, the nearest day that can. */
  initial?: Date
  /** The days that can be chosen, both ends included. */
  first?: Date
  last?: Date
  /** Of the dialog; the colours are its page's. */
  class?: string
}

/** Asks for a day: `const birthday = await showDatePicker(navigation, { last: new Date() })`; nothing when dismissed. */
export function showDatePicker(
  navigation: Navigation,
  { class: className, ...options }: DatePickerOptions = {},
) {
  return showDialog<Date>(navigation, () => <DatePicker {...options} />, {
    label: 'Select date',
    class: className ?? 'bg-background rounded-24 elevation-24 w-full',
  })
}

function DatePicker({ initial = new Date(), first = EARLIEST, last = LATEST }: DatePickerOptions) {
  const navigation = useNavigation()
  const day = useSignal(nearestDay(dayOf(initial), dayOf(first), dayOf(last)))
  return (
    // On a phone held sideways the month stands beside the rest, as high as the screen allows.
    <div class="grid p-12 flat:grid-cols-[auto_minmax(0,1fr)] flat:grid-rows-[1fr_auto] flat:gap-x-8">
      <div class="px-12 pt-4 pb-8">
        <p class="text-12 opacity-70">Select date</p>
        <p class="text-28/40">{dateText(day.value, 'EEE, MMM d')}</p>
      </div>
      <MonthCalendar
        chosen={day.value}
        onChoose={(to) => (day.value = to)}
        first={first}
        last={last}
        class="h-[min(336px,100dvh-200px)] flat:col-start-2 flat:row-span-2 flat:row-start-1 flat:h-[min(336px,100dvh-72px)]"
      />
      <div class="flex justify-end gap-8 pt-8 text-primary">
        <button type="button" class="ink h-40 rounded-20 px-16 label-large" onClick={() => navigation.pop()}>
          Cancel
        </button>
        <button
          type="button"
          class="ink h-40 rounded-20 px-16 label-large"
          onClick={() => navigation.pop(day.value)}
        >
          OK
        </button>
      </div>
    </div>
  )
}
