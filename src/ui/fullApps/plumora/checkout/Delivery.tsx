import { Field } from '@/toolkit/controls/Field'
import { IconButton } from '@/toolkit/controls/IconButton'
import RefreshIcon from '~icons/ic/baseline-refresh'
import { billOf, type CartLine, priceOf } from '../cart/cartLines'
import { Amount } from '../shared/Amount'
import { Card } from './Card'
import { GradientButton } from './GradientButton'

/** The promo code's discount in dollars, which is subtracted from every order. */
export const PROMO_DISCOUNT = 50

export function Delivery({ lines }: { lines: readonly CartLine[] }) {
  return (
    <>
      <PromoCode />
      <OrderSummary lines={lines} />
    </>
  )
}

/** Display only: the field is disabled, and the buttons do nothing. */
function PromoCode() {
  return (
    <Card>
      <p class="flex items-center justify-between">
        Have a Promo Code?
        <IconButton label="Refresh">
          <RefreshIcon />
        </IconButton>
      </p>
      <div class="flex items-center gap-8">
        <div class="grow">
          <Field hint="Promo Code.." disabled class="h-40 rounded-4 border border-primary px-12" />
        </div>
        <GradientButton class="h-36 min-w-98">Apply</GradientButton>
      </div>
    </Card>
  )
}

function OrderSummary({ lines }: { lines: readonly CartLine[] }) {
  const { price, delivery, tax, total } = billOf(lines, PROMO_DISCOUNT)
  return (
    <Card>
      <h2 class="title-large pb-8">Order Summary</h2>
      <OrderRow cells={['Product Name', 'Qty', 'Price', 'SubTotal']} />
      <hr class="my-8 border-black/12" />
      {lines.map((line) => (
        <OrderRow key={line.picture} cells={[line.name, line.qty, line.descprice, priceOf(line)]} />
      ))}
      <dl class="mt-8 space-y-8 border-t border-black py-8">
        <Amount label="Sub Total" amount={`$${price}`} />
        <Amount label="Delivery Charge" amount={`$ ${delivery}`} />
        <Amount label="Tax(18 %)" amount={`$ ${tax}`} />
        <Amount label="Promo Code (promocode)" amount={`$ ${PROMO_DISCOUNT}`} />
      </dl>
      <dl class="border-t border-black pt-8">
        <Amount label="Total Price" amount={`$${total}`} class="title-medium font-bold" />
      </dl>
    </Card>
  )
}

const OrderRow = ({ cells }: { cells: readonly (string | number)[] }) => (
  <p class="grid grid-cols-[5fr_1fr_2fr_2fr] py-2 *:not-first:text-end">
    {cells.map((cell, column) => (
      <span key={column}>{cell}</span>
    ))}
  </p>
)
