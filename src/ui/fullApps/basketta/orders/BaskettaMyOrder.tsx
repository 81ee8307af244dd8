import type { ComponentChildren } from 'preact'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { Screen } from '@/toolkit/controls/Screen'
import { TabStrip } from '@/toolkit/controls/TabStrip'
import { useNavigation } from '@/toolkit/pages/navigation'
import { formatDate, parseDate } from '@/toolkit/texts/dates'
import DocumentIcon from '~icons/ic/outline-description'
import PinIcon from '~icons/ic/outline-location-on'
import { BaskettaAppbar } from '../shared/BaskettaAppbar'
import { BaskettaTrackOrder } from './BaskettaTrackOrder'
import { type Order, orderList } from './orderList'

/** The order history. Both tabs list all orders. */
export function BaskettaMyOrder() {
  const pager = usePager(2)
  return (
    <Screen appBar={<BaskettaAppbar title="Order History" />}>
      <div class="flex size-full flex-col">
        <div class="mx-column-10 my-10 shrink-0 rounded-5 border border-line p-2">
          <TabStrip
            tabs={['On Going', 'Past Orders']}
            chosen={pager.chosen}
            position={pager.position}
            tabClass="grow basis-0 rounded-5 py-10 text-center text-18 text-muted aria-selected:text-primary"
            lineClass="-z-1 h-full rounded-5 bg-primary/10"
            label="Orders"
          />
        </div>
        <Pager pager={pager} class="min-h-0 grow overflow-hidden">
          {(tab) => (tab === 0 ? <OnGoing /> : <PastOrder />)}
        </Pager>
      </div>
    </Screen>
  )
}

function OnGoing() {
  const navigation = useNavigation()
  return (
    <OrderPage>
      {orderList.map((order) => (
        <OrderCard key={order.id} order={order} class="elevation-[0.2]">
          <CardButton quiet>Cancel Order</CardButton>
          <CardButton onTap={() => navigation.push(() => <BaskettaTrackOrder order={order} />)}>
            Track Your Order
          </CardButton>
        </OrderCard>
      ))}
    </OrderPage>
  )
}

const PastOrder = () => (
  <OrderPage>
    {orderList.map((order) => (
      <OrderCard key={order.id} order={order} class="faint-lift">
        <CardButton quiet>Re-Order</CardButton>
        <CardButton>Write Review</CardButton>
      </OrderCard>
    ))}
  </OrderPage>
)

const OrderPage = ({ children }: { children: ComponentChildren }) => (
  <div class="scroll-y size-full space-y-10 px-column-20 pt-2 pb-[calc(10px+var(--bottom-inset))]">
    {children}
  </div>
)

interface OrderCardProps {
  order: Order
  class: string
  /** The two buttons at the bottom of the card. */
  children: ComponentChildren
}

function OrderCard({ order, class: className, children }: OrderCardProps) {
  const added = parseDate(order.date_added, 'yyyy-MM-dd HH:mm:ss')
  return (
    <article class={`rounded-4 bg-white p-10 ${className}`}>
      <header class="flex items-baseline justify-between">
        <h2 class="title-large text-heading">{added && formatDate(added, 'EEE, dd MMM, yyyy')}</h2>
        <bdi class="title-medium text-primary">${order.final_total}</bdi>
      </header>
      <p>
        <bdi>Order #{order.id}</bdi>
      </p>
      <p class="flex items-start gap-5 py-3">
        <DocumentIcon class="mt-2 text-15 text-quiet" />
        {order.product_name}
      </p>
      <p class="flex items-center gap-5 text-offer">
        <PinIcon class="text-15 text-quiet" />
        {order.active_status}
      </p>
      <hr class="mt-8 border-black/12" />
      <footer class="-mb-6 flex justify-evenly pt-4">{children}</footer>
    </article>
  )
}

interface CardButtonProps {
  quiet?: boolean
  onTap?: () => void
  children: string
}

const CardButton = ({ quiet = false, onTap, children }: CardButtonProps) => (
  <button
    type="button"
    class={`ink h-44 rounded-4 px-12 font-medium ${quiet ? 'text-quiet' : 'text-primary'}`}
    onClick={onTap}
  >
    {children}
  </button>
)
