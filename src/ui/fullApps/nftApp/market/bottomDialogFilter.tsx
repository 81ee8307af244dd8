import type { Signal } from '@preact/signals'
import type { Navigation } from '@/toolkit/pages/navigation'
import { WideButton } from '../shared/buttons'
import { SHEET_BOTTOM_PADDING, showTallSheet } from '../shared/showTallSheet'

/** Indexes of the selected options. They are kept when the sheet closes, but have no effect on any list. */
export interface Filter {
  category: Signal<number>
  chain: Signal<number>
  period: Signal<number>
}

const categories = ['All Categories', 'Paintings', 'Sculpture', 'Theatre', 'Drawing', 'Architecture']
const chains = ['All Chains', 'Ethereum', 'Polygan', 'Klytan', 'Theatre'] // sic
const periods = ['All Days', '24 Hours', '1 Day', '1 Month', '6 Month', '1 Year']

export const bottomDialogFilter = (navigation: Navigation, filter: Filter) =>
  showTallSheet(navigation, 'Filter', () => (
    <>
      <div class="flex items-center justify-between pb-30 font-semibold">
        <h2 class="text-18">Filter</h2>
        <p class="text-12 text-secondary/60">Reset</p>
      </div>
      <OptionGrid title="All Categories" options={categories} selected={filter.category} />
      <OptionGrid title="All Categories" options={chains} selected={filter.chain} /> {/* sic */}
      <OptionGrid title="Days" options={periods} selected={filter.period} />
      <WideButton
        class={`sticky bottom-0 bg-white pt-[3dvh] ring-2 ring-white short:pt-10 ${SHEET_BOTTOM_PADDING}`}
      >
        Apply Filter
      </WideButton>
    </>
  ))

interface OptionGridProps {
  title: string
  options: readonly string[]
  selected: Signal<number>
}

const OptionGrid = ({ title, options, selected }: OptionGridProps) => (
  <section class="pb-20">
    <h3 class="text-16 font-semibold">{title}</h3>
    <div class="grid grid-cols-3 gap-10 pt-20">
      {options.map((option, index) => (
        <button
          key={option}
          type="button"
          aria-pressed={index === selected.value}
          class="ink aspect-3/1 truncate rounded-5 border border-secondary/20 text-center text-[min(14px,3.4vw)] transition-colors aria-pressed:border-transparent aria-pressed:bg-accent aria-pressed:text-white"
          onClick={() => {
            selected.value = index
          }}
        >
          {option}
        </button>
      ))}
    </div>
  </section>
)
