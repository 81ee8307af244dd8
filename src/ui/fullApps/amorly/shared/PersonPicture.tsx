import { Photo } from './Photo'

interface PersonPictureProps {
  person: { picture: string; name: string; location: string }
  /** Classes of the box, such as its border radius. */
  class?: string
  /** Classes of the two lines of text, such as their padding. */
  textClass?: string
  locationClass?: string
}

/** A person's picture, with the name and location over its darkened bottom part. */
export function PersonPicture({
  person,
  class: className = 'rounded-10',
  textClass = 'ps-10 pe-20 pb-10',
  locationClass = 'text-white',
}: PersonPictureProps) {
  return (
    <span class={`@container relative isolate block size-full overflow-hidden ${className}`}>
      <Photo name={person.picture} />
      <span class="dusk absolute inset-0" />
      <span class={`absolute inset-x-0 bottom-0 veil pt-50 text-white ${textClass}`}>
        <strong class="block text-16/24">{person.name}</strong>
        {/* On a small picture, a maximum width wraps every location to two lines, so that the names in a row align. */}
        <strong class={`block text-12/16 text-balance @max-[215px]:max-w-130 ${locationClass}`}>
          {person.location}
        </strong>
      </span>
    </span>
  )
}
