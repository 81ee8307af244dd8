import type { ComponentChildren } from 'preact'
import { Disclosure } from '@/toolkit/controls/Disclosure'
import { Screen } from '@/toolkit/controls/Screen'
import { openLink } from '@/toolkit/device/links'
import { useNavigation } from '@/toolkit/pages/navigation'
import { formatDecimal } from '@/toolkit/texts/numbers'
import CallIcon from '~icons/ic/baseline-call'
import UnchosenIcon from '~icons/ic/baseline-radio-button-unchecked'
import { ButtonBar, MainButton, PageBar } from '../shared/parts'
import { Picture } from '../shared/pictures'
import { type Order, totalOf } from './orders'
import { openRateDialog } from './rateDialog'

export function OrderDetailPage({ order }: { order: Order }) {
  const navigation = useNavigation()
  return (
    <Screen
      appBar={<PageBar title="Order" />}
      bottomBar={
        <ButtonBar>
          <MainButton onPress={() => openRateDialog(navigation)}>Rate to this Order</MainButton>
        </ButtonBar>
      }
      class="bg-background"
    >
      <div class="scroll-y flex size-full flex-col gap-14 px-column-16 py-16 *:shrink-0">
        <div>
          <p class="flex justify-between text-black">
            <b class="text-primary">#{order.id}</b> {order.createdAt} {/* sic */}
          </p>
          <p class="text-end font-bold text-black underline">{order.status}</p>
        </div>
        <RestaurantSection restaurant={order.restaurant} />
        <OrderInfo item={order.item} />
        <Section title="Comment" />
        <Price order={order} />
        <Section title="Payment Status">
          <Line label="Payment Method">{order.paymentMethod}</Line>
          <Line label="Status" />
        </Section>
        <Section title="Delivery Method">
          <Line label="Delivery Method">Pickup</Line>
          <Line label="Pickup Time" />
        </Section>
        <Section title="Driver">
          <Line label="Name">{order.driver.name}</Line>
          <CallRow mobile={order.driver.mobile} />
        </Section>
      </div>
    </Screen>
  )
}

const RestaurantSection = ({
  restaurant: { name, address, mobile, image },
}: {
  restaurant: Order['restaurant']
}) => (
  <section class="sheet flex items-center gap-14 p-14">
    <Picture name={image} class="size-64 shrink-0 rounded-full" />
    <div class="min-w-0">
      <h2 class="font-bold text-black">{name}</h2>
      <p class="text-12 text-on-secondary">{address}</p>
      <CallRow mobile={mobile} />
    </div>
  </section>
)

const CallRow = ({ mobile }: { mobile: string }) => (
  <button
    type="button"
    aria-label={`Call ${mobile}`}
    class="ink -ms-6 flex min-h-40 items-center gap-6 rounded-8 px-6 text-on-secondary"
    onClick={() => openLink(`tel:${mobile}`)}
  >
    <CallIcon class="text-16 text-primary" /> {mobile}
  </button>
)

/** The ordered dish. A tap on the heading hides or shows it. */
const OrderInfo = ({ item }: { item: Order['item'] }) => (
  <Disclosure
    defaultOpen
    head="Order"
    class="sheet overflow-hidden"
    headClass="title-medium px-14 py-12 text-black"
  >
    <OrderedItem item={item} />
  </Disclosure>
)

const OrderedItem = ({
  item: { name, qty, price, taxPercent, amount, variant, extras },
}: {
  item: Order['item']
}) => (
  <div class="px-14 pb-14 text-on-secondary">
    <p class="font-bold text-black">• {name}</p>
    <p class="flex flex-wrap items-baseline gap-x-8">
      {qty} x ${formatDecimal(price)} = ${formatDecimal(qty * price)}
      <span class="text-12">
        - VAT {taxPercent}% (${formatDecimal(amount)})
      </span>
    </p>
    <p>{variant}</p>
    <p class="pt-6 text-black underline">Extras</p>
    <p class="flex items-center gap-6 pb-10">
      <UnchosenIcon class="text-14" /> {extras}
    </p>
    <hr class="border-black/10" />
  </div>
)

const Price = ({ order }: { order: Order }) => (
  <Section title="Total">
    <Line label="NET">${(order.subTotal - order.tax).toFixed(2)}</Line>
    <Line label="VAT">${formatDecimal(order.tax)}</Line>
    <Line label="Subtotal">${formatDecimal(order.subTotal)}</Line>
    <Line label="Delivery Charges">${formatDecimal(order.deliveryCharge)}</Line>
    <hr class="my-6 border-black/10" />
    <p class="flex justify-between font-bold text-black">
      Total : <span>${formatDecimal(totalOf(order))}</span>
    </p>
  </Section>
)

const Section = ({ title, children }: { title: string; children?: ComponentChildren }) => (
  <section class="sheet px-14 py-12">
    <h2 class="title-medium pb-4 text-black">{title}</h2>
    {children}
  </section>
)

const Line = ({ label, children }: { label: string; children?: ComponentChildren }) => (
  <p class="flex justify-between py-2 text-on-secondary">
    {label} : <span>{children}</span>
  </p>
)
