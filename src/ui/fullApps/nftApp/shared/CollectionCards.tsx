import { Artwork } from './images'
import { collectionTitle } from './names'

export function CollectionCards() {
  return (
    <section tabIndex={0} aria-label="Collections" class="scroll-x flex gap-20 px-(--side) pt-10 pb-20">
      {[0, 1, 2].map((index) => (
        <div key={index} class="card flex min-h-[27dvh] w-[min(46vw,240px)] shrink-0 flex-col p-10">
          <Artwork index={index} class="mb-5 aspect-square w-full rounded-10" />
          <div class="my-auto text-14">
            <p class="truncate font-semibold">{collectionTitle}</p>
            <p class="truncate text-on-secondary">Available ART (70)</p>
          </div>
        </div>
      ))}
    </section>
  )
}
