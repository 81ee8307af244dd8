import { type Signal, useSignal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { PressButton } from '@/toolkit/controls/PressButton'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { formatDecimal } from '@/toolkit/texts/numbers'
import ForwardIcon from '~icons/ic/baseline-chevron-right'
import MinusIcon from '~icons/ic/baseline-remove'
import PlusIcon from '~icons/ic/round-add'
import { MainButton, PageBar } from '../shared/parts'
import { Picture } from '../shared/pictures'
import { type CartItem, changeQuantity, type Extras, extrasOffered, extrasTotal } from './cart'
import { showItemInfo } from './itemInfoDialog'
import { PaymentPage } from './PaymentPage'

/** The cart: one dish, the extras that can be added to it, and the total price. */
export function CartListPage({ item }: { item: CartItem }) {
  const navigation = useNavigation()
  const extras = useSignal(extrasOffered)
  const total = item.price + extrasTotal(extras.value)
  return (
    <Screen appBar={<PageBar title="Cart" />} class="bg-background">
      <div class="scroll-y flex size-full flex-col gap-14 px-column-16 py-16 pb-[calc(16px+var(--bottom-inset))]">
        <PressButton
          class="flex shrink-0 items-center gap-14"
          onPress={() => showItemInfo(navigation, item, extras.peek())}
        >
          <Picture name={item.image} class="h-75 w-80 shrink-0 rounded-10 elevation-2" />
          <span class="min-w-0 text-18/23 text-black">
            {item.name}
            <span class="block pt-3 text-14/18 text-on-secondary">{item.desc}</span>
          </span>
        </PressButton>
        <ExtrasBox extras={extras} />
        <p class="sheet flex h-[calc(100dvh/10.2)] shrink-0 items-center gap-12 px-16 text-18 text-black">
          <img src="assets/images/fullApps/platewise/promo.svg" alt="" class="size-32" />
          <span class="grow">Apply Promo Code</span>
          <ForwardIcon class="text-26 text-on-secondary rtl:-scale-x-100" />
        </p>
        <Bill total={total} />
        <MainButton onPress={() => navigation.push(() => <PaymentPage total={total} />)}>
          Proceed to checkout
        </MainButton>
      </div>
    </Screen>
  )
}

const ExtrasBox = ({ extras }: { extras: Signal<readonly Extras[]> }) => (
  <ul class="sheet flex shrink-0 min-h-[calc(100dvh/3.4)] flex-col justify-around gap-8 px-14 py-8">
    {extras.value.map((extra, index) => (
      <li key={index} class="flex items-center gap-10 text-14 text-on-secondary">
        <span class="min-w-0 grow-5 basis-0 truncate max-[359px]:text-12">{extra.name}</span>
        <QtyBox
          extra={extra}
          onChange={(by) => {
            extras.value = extras.value.with(index, changeQuantity(extra, by))
          }}
        />
        {/* While the quantity is 0, this shows the price of a single piece. */}
        <span class={`grow-2 basis-0 text-end text-12 ${extra.qty > 0 ? 'text-black' : ''}`}>
          $ {formatDecimal(extra.price * Math.max(extra.qty, 1))}
        </span>
      </li>
    ))}
  </ul>
)

const QtyBox = ({ extra, onChange }: { extra: Extras; onChange: (by: 1 | -1) => void }) => (
  <span class="flex grow-3 basis-0 items-center justify-between rounded-8 border border-on-secondary/50 text-14 text-primary">
    <StepButton label={`Less ${extra.name}`} onTap={() => onChange(-1)}>
      <MinusIcon />
    </StepButton>
    <output>{extra.qty}</output>
    <StepButton label={`More ${extra.name}`} onTap={() => onChange(1)}>
      <PlusIcon />
    </StepButton>
  </span>
)

interface StepButtonProps {
  label: string
  onTap: () => void
  children: ComponentChild
}

/**
 * Changes a quantity. Unlike `PressButton`, it calls `onTap` before its animation has ended, so that every one of
 * several quick taps counts.
 */
const StepButton = ({ label, onTap, children }: StepButtonProps) => (
  <button
    type="button"
    aria-label={label}
    class="-m-5 p-13 text-18 transition-transform duration-100 active:scale-75"
    onClick={onTap}
  >
    {children}
  </button>
)

/** The bill. Nothing is added to `total`: delivery is free, and the prices include taxes. */
const Bill = ({ total }: { total: number }) => (
  <div class="sheet flex shrink-0 min-h-[calc(100dvh/2.6)] flex-col justify-around px-16 py-10">
    <dl class="contents">
      <BillLine label="Item Total">$ {formatDecimal(total)}</BillLine>
      <BillLine label="Delivery Charges">Free</BillLine>
    </dl>
    <hr class="border-black/10" />
    <dl class="contents">
      <BillLine label="Delivery Tip">
        <span class="text-primary">Add tip</span>
      </BillLine>
      <BillLine label="Taxes and charges">Included</BillLine>
    </dl>
    <hr class="border-black/10" />
    <dl class="contents">
      <BillLine label="Total payment" class="text-18 font-semibold text-black">
        $ {formatDecimal(total)}
      </BillLine>
    </dl>
  </div>
)

interface BillLineProps {
  label: string
  class?: string
  children: ComponentChild
}

const BillLine = ({ label, class: className = 'text-14 text-on-secondary', children }: BillLineProps) => (
  <div class={`flex justify-between ${className}`}>
    <dt>{label}</dt>
    <dd>{children}</dd>
  </div>
)
