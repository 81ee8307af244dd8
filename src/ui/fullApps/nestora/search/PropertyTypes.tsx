import type { Signal } from '@preact/signals'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'

export const propertyTypes = [
  { imageUrl: 'cat.home.svg', title: 'Home' },
  { imageUrl: 'cat.apartment.svg', title: 'Apartment' },
  { imageUrl: 'cat.commercial.svg', title: 'Commercial' },
]

interface PropertyTypesProps {
  chosen: Signal<string>
  class?: string
}

export const PropertyTypes = ({ chosen, class: className = '' }: PropertyTypesProps) => (
  <div class={`scroll-x flex gap-10 py-8 ${className}`}>
    {propertyTypes.map(({ imageUrl, title }) => (
      <button
        key={title}
        type="button"
        aria-pressed={chosen.value === title}
        class="ink flex h-56 min-w-max grow basis-0 items-center justify-center gap-6 rounded-10 bg-secondary px-6 text-13 text-black transition-colors duration-150 aria-pressed:bg-primary aria-pressed:text-white"
        onClick={() => {
          chosen.value = title
        }}
      >
        <TintedIcon src={`assets/images/fullApps/nestora/${imageUrl}`} class="size-22" />
        {title === 'Commercial' ? 'commercial' : title /* sic */}
      </button>
    ))}
  </div>
)
