import type { ComponentChildren } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { PageBar } from '../shared/PageBar'
import { PillTabs } from '../shared/PillTabs'
import { days, type Order, type OrderType, orders } from './orders'
import { TrackOrdersActivity } from './TrackOrdersActivity'

/** The user's orders, with a tab for each status. All but the cancelled ones have a "Details" button. */
export function MyOrdersActivity() {
  const pager = usePager(3)
  return (
    <Screen appBar={<PageBar title="My Orders" leading={<BackButton class="text-heading" />} />}>
      <div class="flex size-full flex-col">
        <PillTabs
          tabs={['Delivered', 'Processing', 'Cancelled']}
          pager={pager}
          label="Orders by state"
          class="mx-column-20 my-4 shrink-0"
          tabClass="grow basis-0 text-15"
        />
        <Pager pager={pager} class="min-h-0 grow overflow-hidden" label="Orders">
          {(page) => (
            <div class="scroll-y size-full px-column-20 pt-4 pb-[calc(8px+var(--bottom-inset))]">
              {orders.map((order, index) => (
                <OrderCard key={order.trackingNo} order={order}>
                  {page === 0 && (
                    <Status text={`Delivered on ${days[index]}`} order={order} type="delivered" />
                  )}
                  {page === 1 && (
                    <Status text={`Dispatch on ${days[index]}`} order={order} type="processing" />
                  )}
                  {page === 2 && <p class="pt-6 font-medium text-heart">Cancelled</p>}
                </OrderCard>
              ))}
            </div>
          )}
        </Pager>
      </div>
    </Screen>
  )
}

const OrderCard = ({ order, children }: { order: Order; children: ComponentChildren }) => (
  <article class="mb-14 rounded-10 bg-white p-14 text-14/22 soft-shadow">
    <div class="flex justify-between gap-10">
      <h2 class="line-clamp-2 text-15/22 font-bold text-heading">Order No : {order.orderNo}</h2>
      <p class="line-clamp-2 shrink-0 text-12/22 text-quiet">{order.date}</p>
    </div>
    <p class="pt-4 text-quiet">
      Tracking number : <span class="text-on-background">{order.trackingNo}</span>
    </p>
    <p class="text-quiet">
      Total amount : <bdi class="font-bold text-on-background">{order.price}</bdi>
    </p>
    {children}
  </article>
)

function Status({ text, order, type }: { text: string; order: Order; type: OrderType }) {
  const navigation = useNavigation()
  return (
    <div class="flex items-center justify-between pt-6">
      <p class={`font-medium ${type === 'delivered' ? 'text-done' : 'text-accent'}`}>{text}</p>
      <button
        type="button"
        class="ink h-36 rounded-20 border border-secondary px-18 text-14"
        onClick={() => navigation.push(() => <TrackOrdersActivity order={order} type={type} />)}
      >
        Details
      </button>
    </div>
  )
}
