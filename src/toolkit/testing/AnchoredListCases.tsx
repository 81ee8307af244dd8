import { useSignal } from '@preact/signals'
import { useRef } from 'preact/hooks'
import { AnchoredList } from '@/toolkit/controls/AnchoredList'
import ArrowIcon from '~icons/ic/baseline-expand-more'
import { CaseButton, Cases } from './Cases'

const sizes = ['Small', 'Medium', 'Large', 'Huge', 'For a party']

export function AnchoredListCases() {
  const taps = useSignal(0)
  return (
    <Cases>
      <SizeField label="First size" />
      <SizeField label="Second size" />
      <CaseButton onTap={() => taps.value++}>Count</CaseButton>
      <p>Taps: {taps}</p>
      <div class="h-400 rounded-8 bg-black/5 translate-x-1" />
      <SizeField label="Last size" />
      <div class="h-200" />
    </Cases>
  )
}

function SizeField({ label }: { label: string }) {
  const field = useRef<HTMLButtonElement>(null)
  const isOpen = useSignal(false)
  const size = useSignal('Choose')
  return (
    <div class="relative">
      <button
        ref={field}
        type="button"
        aria-label={label}
        aria-expanded={isOpen.value}
        class="group flex h-48 w-240 items-center justify-between rounded-8 border px-16"
        onClick={() => (isOpen.value = !isOpen.value)}
      >
        {size}
        <ArrowIcon class="text-24 transition duration-200 group-aria-expanded:rotate-180" />
      </button>
      <AnchoredList anchor={field} open={isOpen} label={label}>
        {sizes.map((name) => (
          <button
            key={name}
            type="button"
            class="ink block h-48 w-full px-16"
            onClick={() => (size.value = name)}
          >
            {name}
          </button>
        ))}
      </AnchoredList>
    </div>
  )
}
