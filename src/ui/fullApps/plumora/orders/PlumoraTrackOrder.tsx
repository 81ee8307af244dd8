import { IconButton } from '@/toolkit/controls/IconButton'
import { useNavigation } from '@/toolkit/pages/navigation'
import ForwardIcon from '~icons/ic/baseline-keyboard-arrow-right'
import { TabOrPage } from '../home/TabOrPage'
import { Picture } from '../shared/pictures'
import { type Order, type OrderItem, orders } from './orders'
import { PlumoraOrderDetails } from './PlumoraOrderDetails'
import { StatusSteps } from './StatusSteps'

/**
 * The user's orders: a tab of `PlumoraHome`, or a page opened from the drawer. The system back button closes the page
 * as usual, instead of opening a new `PlumoraHome`.
 */
export function PlumoraTrackOrder({ withAppBar }: { withAppBar: boolean }) {
  return (
    <TabOrPage title="Track order" withAppBar={withAppBar} guarded={false}>
      {orders.map((order) => (
        <OrderCard key={order.id} order={order} />
      ))}
    </TabOrPage>
  )
}

function OrderCard({ order }: { order: Order }) {
  const navigation = useNavigation()
  return (
    <article class="m-4 rounded-4 bg-white p-8 elevation-1">
      <div class="flex items-center justify-between">
        <div>
          <p>Order Id : {order.id}</p>
          <p>Order Date : {order.orderDate}</p>
          <p>Total Price:$ {order.total}</p>
        </div>
        <IconButton
          label="Order details"
          class="text-primary"
          onTap={() => navigation.push(() => <PlumoraOrderDetails order={order} />)}
        >
          <ForwardIcon class="rtl:-scale-x-100" />
        </IconButton>
      </div>
      <hr class="my-8 border-black/12" />
      {order.itemList.map((item) => (
        <ProductItem key={item.name} item={item} />
      ))}
      <hr class="my-8 border-black/12" />
      <StatusSteps returned={order.listStatus.includes('returned')} class="m-8" />
    </article>
  )
}

const ProductItem = ({ item }: { item: OrderItem }) => (
  <div class="flex gap-8">
    <Picture name={item.image} class="size-100 shrink-0 rounded-4" />
    <p>
      {item.name}
      <br />
      Qty: {item.qty}
      <br />
      <bdi>$ {item.price}</bdi>
    </p>
  </div>
)
