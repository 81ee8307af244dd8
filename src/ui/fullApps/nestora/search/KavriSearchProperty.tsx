import { useSignal } from '@preact/signals'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { RangeSlider } from '@/toolkit/controls/Slider'
import { TabStrip } from '@/toolkit/controls/TabStrip'
import { useNavigation } from '@/toolkit/pages/navigation'
import ForwardIcon from '~icons/ic/baseline-arrow-forward-ios'
import { KavriAllProperty } from '../listings/KavriAllProperty'
import { MainButton } from '../shared/MainButton'
import { PanelPage } from '../shared/PanelPage'
import { CountChips, LabelChips } from './Chips'
import { PropertyTypes } from './PropertyTypes'
import { Section } from './Section'

type Choices = ReturnType<typeof useChoices>

/** The selected filters, which the tabs "Rent", "Buy" and "Sell" share. They don't affect the search results. */
const useChoices = () => ({
  rangeValues: useSignal<readonly [number, number]>([2000, 7000]),
  bedRooms: useSignal('1'),
  bathRooms: useSignal('1'),
  furnishing: useSignal('Unfurnished'),
  amenities: useSignal('Gym'),
})

export function KavriSearchProperty() {
  const pager = usePager(3)
  const choices = useChoices()
  return (
    <PanelPage title="Search Property" closes class="flex flex-col overflow-hidden">
      <TabStrip
        tabs={['Rent', 'Buy', 'Sell']}
        chosen={pager.chosen}
        position={pager.position}
        class="mx-column-20 mt-30 sideways:mt-10 shrink-0 rounded-10 bg-secondary shadow-[0_0_15px_#21212114]"
        tabClass="grow basis-0 py-13 text-center text-12 font-semibold text-black transition-colors aria-selected:text-white"
        lineClass="h-full -z-1 rounded-10 border-5 border-secondary bg-black"
      />
      <Pager pager={pager} class="mt-10 min-h-0 grow overflow-hidden" label="Search Property">
        {() => <Filters choices={choices} />}
      </Pager>
    </PanelPage>
  )
}

const Filters = ({ choices }: { choices: Choices }) => (
  <div class="scroll-y size-full px-column-20 pb-[calc(20px+var(--bottom-inset))] sideways:pb-0">
    <City />
    <Section title="Property Type">
      <PropertyTypes class="-mx-20 px-20" />
    </Section>
    <Section title="Price Range">
      <RangeSlider
        range={choices.rangeValues}
        min={2000}
        max={7000}
        step={1000}
        label="Price Range"
        text={(price) => `$${price}`}
        class="mt-10 text-primary"
        restClass="bg-secondary"
      />
    </Section>
    <Section title="Bedrooms">
      <CountChips label="Bedrooms" chosen={choices.bedRooms} />
    </Section>
    <Section title="Bathrooms">
      <CountChips label="Bathrooms" chosen={choices.bathRooms} />
    </Section>
    <Section title="Furnishing">
      <LabelChips label="Furnishing" chosen={choices.furnishing} options={['Furnished', 'Unfurnished']} />
    </Section>
    <Section title="Amenities">
      <LabelChips
        label="Amenities"
        chosen={choices.amenities}
        options={['Gym', 'Swimming Pool', 'Balcony']}
      />
    </Section>
    <ClearAndSearch />
  </div>
)

/** Display only: the city is always Mumbai. */
const City = () => (
  <div class="flex items-center justify-between border-t border-line py-14">
    <p class="text-14/20">
      City <span class="block text-10/14 text-[#565656]">Mumbai</span>
    </p>
    <ForwardIcon class="text-15 text-black rtl:-scale-x-100" />
  </div>
)

function ClearAndSearch() {
  const navigation = useNavigation()
  return (
    <div class="flex items-center justify-evenly border-t border-line pt-20 sideways:sticky sideways:bottom-0 sideways:bg-white sideways:pt-8 sideways:pb-[calc(8px+var(--bottom-inset))]">
      {/* This button does nothing: the selected filters are kept. */}
      <button type="button" class="ink min-h-48 rounded-full px-20 text-16 font-semibold">
        Clear
      </button>
      <MainButton class="h-48 w-186 text-16" onTap={() => navigation.push(() => <KavriAllProperty />)}>
        Let's Search
      </MainButton>
    </div>
  )
}
