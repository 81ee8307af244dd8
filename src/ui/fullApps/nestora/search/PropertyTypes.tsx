export const propertyTypes = [
  { imageUrl: 'cat.home.svg', title: 'Home' },
  { imageUrl: 'cat.apartment.svg', title: 'Apartment' },
  { imageUrl: 'cat.commercial.svg', title: 'Commercial' },
]

/** Display only: the first type is always highlighted. */
export function PropertyTypes({ class: className = '' }: { class?: string }) {
  return (
    <ul class={`scroll-x flex gap-10 py-8 ${className}`}>
      {propertyTypes.map(({ imageUrl, title }, index) => (
        <li
          key={title}
          class={`flex h-56 min-w-max grow basis-0 items-center justify-center gap-6 rounded-10 px-6 text-13 ${index ? 'bg-secondary text-black' : 'bg-primary text-white'}`}
        >
          <img
            src={`assets/images/fullApps/nestora/${index ? imageUrl : 'images/hover.home.png'}`}
            alt=""
            class="size-22"
          />
          {title === 'Commercial' ? 'commercial' : title /* sic */}
        </li>
      ))}
    </ul>
  )
}
