import { type Signal, useSignal } from '@preact/signals'
import { WideButton } from '../shared/WideButton'
import type { Gender } from './BookAppointmentPage'
import { CustomDropdown } from './CustomDropdown'
import { Dot } from './Dot'
import { Total } from './Total'

/** The services for each gender. A service on both lists keeps its selected option when the gender is changed. */
const services: Readonly<Record<Gender, readonly string[]>> = {
  Male: ['Hair Style', 'Saving', 'Styling', 'Facial', 'Hair Color', 'Trimming', 'Hair cut'], // sic
  Female: ['Hair cut', 'Spa', 'Makup', 'Facial', 'Hair Color', 'Bridal', 'Nail'], // sic
}
const options = ['One', 'Two', 'Three', 'Four']

export function ServiceStep({ gender, onBook }: { gender: Signal<Gender>; onBook: () => void }) {
  const chosen = useSignal<Readonly<Record<string, string>>>({})
  return (
    <div class="px-column-20">
      <h2 class="section-title">Gender</h2>
      <GenderChoice gender={gender} />
      <div class="flex items-baseline justify-between pt-25 pb-15">
        <h2 class="section-title">Choose your Service</h2>
        <Total />
      </div>
      {services[gender.value].map((service) => (
        <div key={service} class="relative flex items-center py-10">
          <span class="w-1/3 title-medium font-bold tracking-[0.5px] text-secondary">{service}</span>
          <div class="w-2/3">
            <CustomDropdown
              hint={service}
              items={options}
              value={chosen.value[service] ?? 'One'}
              onChange={(option) => {
                chosen.value = { ...chosen.value, [service]: option }
              }}
            />
          </div>
        </div>
      ))}
      <div class="stays px-10 pt-30">
        <WideButton onTap={onBook}>Book Now</WideButton>
      </div>
    </div>
  )
}

const GenderChoice = ({ gender }: { gender: Signal<Gender> }) => (
  <div class="flex gap-50 pt-10" role="radiogroup" aria-label="Gender">
    {(['Male', 'Female'] as const).map((choice) => (
      // biome-ignore lint/a11y/useSemanticElements: a radio button with a custom look
      <button
        key={choice}
        type="button"
        role="radio"
        aria-checked={choice === gender.value}
        class="flex items-center gap-12 py-8 title-medium font-bold tracking-[0.5px] text-on-secondary"
        onClick={() => {
          gender.value = choice
        }}
      >
        <Dot filled={choice === gender.value} />
        {choice}
      </button>
    ))}
  </div>
)
