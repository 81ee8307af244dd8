import { Amount } from '../shared/Amount'
import { bill } from './cart'

/** What the cart comes to. */
export function Bill({ class: className }: { class: string }) {
  const { price, delivery, tax, total } = bill.value
  return (
    <dl class={className}>
      <Amount label="Sub Total" amount={`$${price}`} />
      <Amount label="Delivery Charge" amount={`$${delivery}`} />
      <Amount label="Tax(18%)" amount={`$${tax}`} />
      <hr class="border-black" />
      <Amount label="Total Price" amount={`$${total}`} class="title-medium font-bold" />
    </dl>
  )
}
