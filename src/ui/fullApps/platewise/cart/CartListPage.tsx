import { type Signal, useSignal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { PressButton } from '@/toolkit/controls/PressButton'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { decimalText } from '@/toolkit/texts/numbers'
import ForwardIcon from '~icons/ic/baseline-chevron-right'
import MinusIcon from '~icons/ic/baseline-remove'
import PlusIcon from '~icons/ic/round-add'
import { MainButton, PageBar } from '../shared/parts'
import { Picture } from '../shared/pictures'
import { type Cart, type CartItem, cartlist, changed, type Extras, extrasOffered } from './cart'
import { showItemInfo } from './itemInfoDialog'
import { PaymentPage } from './PaymentPage'

/** The cart of one item: as many rows as the item's id says, which share their extras. */
export function CartListPage({ item }: { item: CartItem }) {
  const extras = useSignal(extrasOffered)
  const rows = cartlist.slice(0, item.id)
  const total = item.price * rows.length
  return (
    <Screen appBar={<PageBar title="Cart" />} class="bg-background">
      <div class="scroll-y size-full px-column-16 py-16 pb-[calc(16px+var(--bottom-inset))]">
        {rows.map((cart) => (
          <CartRow key={cart.qty} cart={cart} item={item} extras={extras} total={total} />
        ))}
      </div>
    </Screen>
  )
}

interface CartRowProps {
  cart: Cart
  item: CartItem
  extras: Signal<readonly Extras[]>
  /** Of all rows. */
  total: number
}

function CartRow({ cart, item, extras, total }: CartRowProps) {
  const navigation = useNavigation()
  return (
    <section class="flex flex-col gap-14 not-first:pt-36">
      <PressButton class="flex items-center gap-14" onPress={() => showItemInfo(navigation, item, cart)}>
        <Picture name={item.image} class="h-75 w-80 shrink-0 rounded-10 elevation-2" />
        <span class="min-w-0 text-18/23 text-black">
          {item.name}
          <span class="block pt-3 text-14/18 text-on-secondary">{item.desc}</span>
        </span>
      </PressButton>
      <ExtrasBox extras={extras} />
      <p class="sheet flex h-[calc(100dvh/10.2)] items-center gap-12 px-16 text-18 text-black">
        <img src="assets/images/fullApps/platewise/promo.svg" alt="" class="size-32" />
        <span class="grow">Apply Promo Code</span>
        <ForwardIcon class="text-26 text-on-secondary rtl:-scale-x-100" />
      </p>
      <Bill price={item.price} />
      <MainButton onPress={() => navigation.push(() => <PaymentPage total={total} />)}>
        Proceed to checkout
      </MainButton>
    </section>
  )
}

const ExtrasBox = ({ extras }: { extras: Signal<readonly Extras[]> }) => (
  <ul class="sheet flex min-h-[calc(100dvh/3.4)] flex-col justify-around gap-8 px-14 py-8">
    {extras.value.map((extra, place) => (
      <li key={place} class="flex items-center gap-10 text-14 text-on-secondary">
        <span class="min-w-0 grow-5 basis-0 truncate">{extra.name}</span>
        <QtyBox
          extra={extra}
          onChange={(by) => {
            extras.value = extras.value.with(place, changed(extra, by))
          }}
        />
        <span class="grow-2 basis-0 text-end text-12 text-black">$ {decimalText(extra.price)}</span>
      </li>
    ))}
  </ul>
)

const QtyBox = ({ extra, onChange }: { extra: Extras; onChange: (by: 1 | -1) => void }) => (
  <span class="flex grow-3 basis-0 items-center justify-between rounded-8 border border-on-secondary/50 text-14 text-primary">
    <StepButton label={`Less ${extra.name}`} onTap={() => onChange(-1)}>
      <MinusIcon />
    </StepButton>
    {extra.qty}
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

/** Acts at once, unlike the other buttons that shrink: each of several quick taps counts. */
const StepButton = ({ label, onTap, children }: StepButtonProps) => (
  <button
    type="button"
    aria-label={label}
    class="-m-5 cursor-pointer p-13 text-18 transition-transform duration-100 active:scale-75"
    onClick={onTap}
  >
    {children}
  </button>
)

function Bill({ price }: { price: number }) {
  const amount = `$ ${decimalText(price)}`
  return (
    <dl class="sheet flex min-h-[calc(100dvh/2.6)] flex-col justify-around px-16 py-10">
      <BillLine label="Item Total">{amount}</BillLine>
      <BillLine label="Delivery Charges">{amount}</BillLine>
      <hr class="border-black/10" />
      <BillLine label="Delivery Tip">
        <span class="text-primary">Add tip</span>
      </BillLine>
      <BillLine label="Taxes and charges">{amount}</BillLine>
      <hr class="border-black/10" />
      <BillLine label="Total payment" class="text-18 font-semibold text-black">
        {amount}
      </BillLine>
    </dl>
  )
}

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
