import { useSignal } from '@preact/signals'
import { ChoiceChip } from '@/toolkit/controls/choices'
import { IconButton } from '@/toolkit/controls/IconButton'
import { RangeSlider } from '@/toolkit/controls/Slider'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'
import CloseIcon from '~icons/ic/baseline-close'

/** Opens the filter. It always starts with the same values, and doesn't change which products are listed. */
export const showFilter = (navigation: Navigation) =>
  showSheet(navigation, () => <Filter />, {
    tall: true,
    label: 'Filter',
    class: 'bg-white rounded-t-10 max-h-[90dvh]',
  })

interface ChipGroup {
  title: string
  chips: readonly string[]
  chosen: number
}

const groups: readonly ChipGroup[] = [
  {
    title: 'Quantity',
    chips: ['100 gm', '250 gm', '500 gm', '1 kg', '5 kg', '10 kg', '1 L', '2 L', '5 L'],
    chosen: 0,
  },
  { title: 'Type', chips: ['Fruits', 'Vegetables', 'Backery', 'Soft Drinks', 'Juice'], chosen: 1 }, // sic
]

function Filter() {
  const navigation = useNavigation()
  return (
    <>
      <header class="flex shrink-0 items-center justify-between border-b border-black/12 px-4 text-primary">
        <IconButton label="Close" onTap={() => navigation.pop()}>
          <CloseIcon />
        </IconButton>
        <h2 class="title-large font-bold text-heading">Filter</h2>
        <button type="button" class="ink rounded-4 px-12 py-14">
          Reset
        </button>
      </header>
      <div class="scroll-y px-20 pt-16 pb-[calc(20px+var(--bottom-inset))]">
        <PriceRange />
        {groups.map(({ title, chips, chosen }) => (
          <section key={title}>
            <h3 class="pt-12 pb-8 font-bold">{title}</h3>
            <div class="flex flex-wrap gap-8">
              {chips.map((chip, index) => (
                <ChoiceChip
                  key={chip}
                  chosen={index === chosen}
                  class="rounded-5! bg-quiet text-on-primary aria-pressed:bg-primary"
                >
                  {chip}
                </ChoiceChip>
              ))}
            </div>
          </section>
        ))}
      </div>
    </>
  )
}

/** Until the user moves a thumb, the labels show 1 and 100 instead of 20 and 80, which aren't steps of the slider. */
const initialRange = [20, 80] as const

function PriceRange() {
  const range = useSignal<readonly [number, number]>(initialRange)
  const text = (value: number) => {
    if (range.value === initialRange) return value === initialRange[0] ? '1' : '100'
    return `${Math.trunc(value)}$`
  }
  return (
    <>
      <h3>Price Range</h3>
      <div class="pt-24">
        <RangeSlider
          range={range}
          min={1}
          max={100}
          step={99 / 5}
          label="Price"
          text={text}
          class="text-offer"
          restClass="bg-offer/30"
        />
      </div>
    </>
  )
}
