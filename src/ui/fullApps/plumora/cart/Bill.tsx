import { Amount } from '../shared/Amount'
import { bill } from './cart'

interface BillProps {
  /** What the sum of its lines is called there. */
  sum: string
  class: string
}

/** What the cart comes to. */
export function Bill({ sum, class: className }: BillProps) {
  const { price, delivery, tax, total } = bill.value
  return (
    <dl class={className}>
      <Amount label={sum} amount={`$${price}`} />
      <Amount label="Delivery Charge" amount={`$${delivery}`} />
      <Amount label="Tax(18%)" amount={`$${tax}`} />
      <hr class="border-black" />
      <Amount label="Total Price" amount={`$${total}`} class="title-medium font-bold" />
    </dl>
  )
}
