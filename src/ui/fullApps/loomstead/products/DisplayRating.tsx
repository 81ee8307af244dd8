import { Stars } from '@/toolkit/controls/RatingBar'

/** Shows a rating as a number and as stars, which can be partly filled. */
export function DisplayRating({ rating }: { rating: string }) {
  return (
    <p class="flex items-center gap-8 text-13/16 text-quiet">
      <Stars
        rating={Number(rating)}
        starClass="size-14"
        class="text-[#f2b93b]"
        emptyClass="text-secondary/60"
      />
      {rating}
    </p>
  )
}
