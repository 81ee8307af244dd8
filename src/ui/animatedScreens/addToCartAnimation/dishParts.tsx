import type { AddToCartModel } from './foods'

interface NameAndPriceProps {
  item: AddToCartModel
  class?: string
}

export function NameAndPrice({ item, class: className = '' }: NameAndPriceProps) {
  return (
    <div class={`flex justify-between gap-8 font-bold text-black ${className}`}>
      <h2 class="truncate">{item.name}</h2>
      <bdi class="shrink-0">{item.price}</bdi>
    </div>
  )
}

export function SourButton({ class: className }: { class: string }) {
  return (
    <button
      type="button"
      class={`ink shrink-0 rounded-full bg-(--red) text-center font-semibold text-white ${className}`}
    >
      Sour
    </button>
  )
}
