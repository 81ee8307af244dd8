import { useSignal } from '@preact/signals'
import { RadioRow } from '@/toolkit/controls/choices'

const answers = [
  { value: 'yes', label: 'Yes' },
  { value: 'no', label: 'No' },
]

export function Recommend() {
  const recommend = useSignal('yes')
  return (
    <div class="-mx-16 flex">
      {answers.map(({ value, label }) => (
        <RadioRow key={value} name="recommend" chosen={recommend} value={value}>
          <span class="font-bold">{label}</span>
        </RadioRow>
      ))}
    </div>
  )
}
