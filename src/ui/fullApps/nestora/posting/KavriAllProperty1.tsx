import { MainButton } from '../shared/MainButton'
import { address } from '../shared/people'
import { Step, type StepProps } from './Step'

const propertyDetails = [
  { title: 'Property Title', des: 'Alpha Towers' },
  {
    title: 'Property Description',
    des: '4BHK Apartment with 4 Beds and 3 Bath with great Balcony View. ',
  },
  { title: 'Property Location', des: address(35) },
  { title: 'Set Price', des: '$5,000 /Month' },
]

export function KavriAllProperty1({ onNext }: Pick<StepProps, 'onNext'>) {
  return (
    <Step number={1} buttons={<MainButton onTap={onNext}>Next Step</MainButton>}>
      {/* Display only: the home is always for rent, and its details can't be edited. */}
      <div class="mt-20 flex items-center justify-evenly gap-10 rounded-10 bg-secondary px-10 py-18">
        <span class="w-150 rounded-15 bg-primary py-16 text-center text-white">Rent</span>
        <span class="w-150 rounded-15 bg-white py-16 text-center">Sell</span>
      </div>
      <dl class="mt-20 space-y-15 rounded-10 bg-secondary p-20">
        {propertyDetails.map((detail) => (
          <DetailCard key={detail.title} {...detail} />
        ))}
      </dl>
    </Step>
  )
}

export function DetailCard({ title, des }: { title: string; des: string }) {
  return (
    <div class="soft-shadow rounded-10 bg-white px-12 py-10">
      <dt class="text-14/20">{title}</dt>
      <dd class="text-12/18 text-quiet">{des}</dd>
    </div>
  )
}
