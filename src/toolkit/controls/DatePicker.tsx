import { useSignal } from '@preact/signals'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'
import { dayOf, formatDate } from '@/toolkit/texts/dates'
import { nearestDay } from './calendarDays'
import { EARLIEST, LATEST, MonthCalendar } from './MonthCalendar'

interface DatePickerOptions {
  /** The day that is selected at first. If it is out of range, the nearest selectable day is used. */
  initial?: Date
  /** The range of selectable days, including `first` and `last`. */
  first?: Date
  last?: Date
  /** Classes of the dialog. Its theme colours are those of the page that opens it. */
  class?: string
}

/**
 * Shows a date picker: `const birthday = await showDatePicker(navigation, { last: new Date() })`. Resolves to the
 * selected day, or to `undefined` if the dialog is dismissed.
 */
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
    // On a phone in landscape, the calendar is beside the title and the buttons, as tall as the screen allows.
    <div class="grid p-12 sideways:grid-cols-[auto_minmax(0,1fr)] sideways:grid-rows-[1fr_auto] sideways:gap-x-8">
      <div class="px-12 pt-4 pb-8">
        <p class="text-12 opacity-70">Select date</p>
        <p class="text-28/40">{formatDate(day.value, 'EEE, MMM d')}</p>
      </div>
      <MonthCalendar
        chosen={day.value}
        onChoose={(newDay) => (day.value = newDay)}
        first={first}
        last={last}
        class="h-[min(336px,100dvh-200px)] sideways:col-start-2 sideways:row-span-2 sideways:row-start-1 sideways:h-[min(336px,100dvh-72px)]"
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
