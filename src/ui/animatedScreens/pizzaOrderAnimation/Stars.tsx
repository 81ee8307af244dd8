import { star } from './pizzas'

export function Stars({ rating, class: className }: { rating: number; class?: string }) {
  return (
    <span class={`flex justify-center gap-4 ${className}`} role="img" aria-label={`${rating} of 5 stars`}>
      {Array.from({ length: rating }, (_, index) => (
        <img key={index} src={star} alt="" />
      ))}
    </span>
  )
}
