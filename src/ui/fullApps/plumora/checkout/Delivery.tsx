import { Field } from '@/toolkit/controls/Field'
import { IconButton } from '@/toolkit/controls/IconButton'
import RefreshIcon from '~icons/ic/baseline-refresh'
import { Bill } from '../cart/Bill'
import { cart, priceOf } from '../cart/cart'
import { Card } from './Card'
import { GradientButton } from './GradientButton'

export function Delivery() {
  return (
    <>
      <PromoCode />
      <OrderSummary />
    </>
  )
}

/** For show: nothing can be typed, and neither button does anything. */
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

const OrderSummary = () => (
  <Card>
    <h2 class="title-large pb-8">Order Summary</h2>
    <OrderRow cells={['Product Name', 'Qty', 'Price', 'SubTotal']} />
    <hr class="my-8 border-black/12" />
    {cart.value.map((line) => (
      <OrderRow key={line.picture} cells={[line.name, line.qty, line.descprice, priceOf(line)]} />
    ))}
    <Bill sum="Sub Total" class="mt-8 space-y-8 border-t border-black pt-8" />
  </Card>
)

const OrderRow = ({ cells }: { cells: readonly (string | number)[] }) => (
  <p class="grid grid-cols-[5fr_1fr_2fr_2fr] py-2 *:not-first:text-end">
    {cells.map((cell, column) => (
      <span key={column}>{cell}</span>
    ))}
  </p>
)
