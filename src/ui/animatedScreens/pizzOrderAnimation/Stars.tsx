import { star } from './pizzas'

export const Stars = ({ rating, class: className }: { rating: number; class?: string }) => (
  <span class={`flex justify-center gap-4 ${className}`} role="img" aria-label={`${rating} of 5 stars`}>
    {Array.from({ length: rating }, (_, place) => (
      <img key={place} src={star} alt="" />
    ))}
  </span>
)
