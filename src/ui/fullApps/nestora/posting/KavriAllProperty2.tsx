import { useSignal } from '@preact/signals'
import { CountChips } from '../search/Chips'
import { PropertyTypes } from '../search/PropertyTypes'
import { Section } from '../search/Section'
import { DetailCard } from './KavriAllProperty1'
import { BackNextBtn, Step, type StepProps } from './Step'

export function KavriAllProperty2(props: StepProps) {
  const bedRooms = useSignal('1')
  const bathRooms = useSignal('1')
  return (
    <Step number={2} buttons={<BackNextBtn {...props} />}>
      <dl class="my-[2dvh] rounded-10 bg-secondary p-20">
        <DetailCard title="Plot Area" des="1650 sqft" />
      </dl>
      <h3 class="text-14">Property Type</h3>
      <PropertyTypes class="-mx-20 mb-6 shrink-0 px-20" />
      <Section title="Bedrooms">
        <CountChips label="Bedrooms" chosen={bedRooms} deselectable="1" />
      </Section>
      <Section title="Bathrooms">
        <CountChips label="Bathrooms" chosen={bathRooms} />
      </Section>
    </Step>
  )
}
