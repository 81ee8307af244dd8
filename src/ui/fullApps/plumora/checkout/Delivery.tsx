import { Field } from '@/toolkit/controls/Field'
import { IconButton } from '@/toolkit/controls/IconButton'
import RefreshIcon from '~icons/ic/baseline-refresh'
import { Amount } from '../shared/Amount'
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
    <OrderRow cells={['Veltra', '2', '2500', '5000']} />
    <dl class="mt-8 space-y-8 border-t border-black pt-8">
      <Amount label="Sub Total" amount="$5000" />
      <Amount label="Delivery Charge" amount="$ 250" />
      <Amount label="Tax(18 %)" amount="$ 900" />
      <Amount label="Promo Code (promocode)" amount="$ 50" />
      <hr class="border-black" />
      <Amount label="Total Price" amount="$6100" class="title-medium font-bold" />
    </dl>
  </Card>
)

const OrderRow = ({ cells }: { cells: readonly [string, string, string, string] }) => (
  <p class="grid grid-cols-[5fr_1fr_2fr_2fr] *:not-first:text-end">
    {cells.map((cell) => (
      <span key={cell}>{cell}</span>
    ))}
  </p>
)
