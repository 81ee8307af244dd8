import StarIcon from '~icons/ic/baseline-star'
export const RatingStars = ({ rating }: { rating: string }) => (
  <span class="flex text-14 text-amber" title={rating}>
    {[0, 1, 2, 3, 4].map((n) => (
      <StarIcon key={n} />
    ))}
  </span>
)
