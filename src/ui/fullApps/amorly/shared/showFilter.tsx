import { type Signal, useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { IconButton } from '@/toolkit/controls/IconButton'
import { RangeSlider } from '@/toolkit/controls/Slider'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'
import ForwardIcon from '~icons/ic/baseline-arrow-forward-ios'
import CloseIcon from '~icons/ic/baseline-close'
import { TORONTO } from './people'
import { WideButton } from './WideButton'

/** Opens the search filter. It always starts with the same values, and doesn't change which people are shown. */
export const showFilter = (navigation: Navigation) =>
  showSheet(navigation, () => <Filter />, {
    tall: true,
    label: 'Filter',
    class: 'bg-white rounded-t-10 max-h-[90dvh]',
  })

function Filter() {
  const distance = useSignal<readonly [number, number]>([1, 100])
  const age = useSignal<readonly [number, number]>([18, 35])
  return (
    <div class="scroll-y px-column-20 pb-(--bottom-inset)">
      <FilterHead />
      <LocationRow />
      <Range
        name="Distance"
        range={distance}
        max={500}
        unit="km"
        text={([from, to]) => `${from}km - ${to}km`}
      />
      <Range name="Age" range={age} max={100} unit="Years" text={([from, to]) => `${from} - ${to}Years`} />
      <h3 class="text-18/24 font-bold">Interested in</h3>
      <div class="scroll-x -mx-20 flex px-10 pb-10">
        {['Men', 'Women', 'Other'].map((option) => (
          <button
            key={option}
            type="button"
            class="ink ms-10 mt-10 w-100 shrink-0 rounded-50 border border-on-background py-10 text-center"
          >
            {option}
          </button>
        ))}
      </div>
      <div class="-mx-20 mt-25 mb-15 short:mt-15">
        <WideButton>Done</WideButton>
      </div>
    </div>
  )
}

function FilterHead() {
  const navigation = useNavigation()
  return (
    <header class="mb-20 flex items-center justify-between border-b-2 border-on-background py-5">
      <IconButton label="Close" class="-ms-12" onTap={() => navigation.pop()}>
        <CloseIcon />
      </IconButton>
      <h2 class="title-large font-bold">Filter</h2>
      <button type="button" class="ink -me-8 rounded-4 px-8 py-12 text-on-secondary">
        Clear
      </button>
    </header>
  )
}

const LocationRow = () => (
  <button type="button" class="ink mb-20 flex w-full items-center justify-between rounded-4">
    <span>
      <strong class="block text-20/28">Location</strong>
      <span class="text-18/26">{TORONTO}</span>
    </span>
    <ForwardIcon class="text-20 rtl:-scale-x-100" />
  </button>
)

interface RangeProps {
  name: string
  range: Signal<readonly [number, number]>
  max: number
  unit: string
  text: (values: readonly number[]) => ComponentChildren
}

/** A range slider with five steps. Its values are shown above it as whole numbers. */
const Range = ({ name, range, max, unit, text }: RangeProps) => (
  <section class="mb-15">
    <h3 class="text-18/24 font-bold">{name}</h3>
    <p class="pb-16 short:pb-6 text-end text-16/24 font-bold">{text(range.value.map(Math.trunc))}</p>
    <RangeSlider
      range={range}
      min={1}
      max={max}
      step={(max - 1) / 5}
      label={name}
      text={(value) => `${Math.trunc(value)}${unit}`}
      restClass="bg-on-secondary/30"
    />
  </section>
)
