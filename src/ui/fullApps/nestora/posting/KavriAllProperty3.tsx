import { useSignal } from '@preact/signals'
import { LabelChips } from '../search/Chips'
import { Section } from '../search/Section'
import { BackNextBtn, Step, type StepProps } from './Step'

export function KavriAllProperty3(props: StepProps) {
  const furnishing = useSignal('Furnished')
  const amenities = useSignal('Swimming Pool')
  const moreAmenities = useSignal('Theatre')
  return (
    <Step number={3} buttons={<BackNextBtn {...props} />}>
      <div class="-mt-1">
        <Section title="Furnishing">
          <LabelChips
            label="Furnishing"
            chosen={furnishing}
            options={['Furnished', 'Unfurnished']}
            deselectable="Furnished"
          />
        </Section>
        <Section title="Amenities">
          <LabelChips
            label="Amenities"
            chosen={amenities}
            options={['Gym', 'Swimming Pool', 'Balcony']}
            deselectable="Swimming Pool"
          />
          <div class="h-20" />
          <LabelChips
            label="More amenities"
            chosen={moreAmenities}
            options={['CCTV', 'Parking', 'Theatre']}
            deselectable="Theatre"
          />
        </Section>
      </div>
    </Step>
  )
}
