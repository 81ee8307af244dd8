import { PressButton } from '@/toolkit/controls/PressButton'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { formatDecimal } from '@/toolkit/texts/numbers'
import ForwardIcon from '~icons/ic/baseline-chevron-right'
import { momentText } from '../shared/dates'
import { PageBar } from '../shared/parts'
import { Picture } from '../shared/pictures'
import { OrderDetailPage } from './OrderDetailPage'
import { type Order, orderlist, totalOf } from './orders'

export function OrderList() {
  return (
    <Screen appBar={<PageBar title="My Orders" />} class="bg-background">
      <div class="scroll-y flex size-full flex-col gap-14 px-column-16 py-16">
        {orderlist.map((order, index) => (
          <OrderCard key={index} order={order} />
        ))}
      </div>
    </Screen>
  )
}

function OrderCard({ order }: { order: Order }) {
  const navigation = useNavigation()
  const { restaurant, item, status, createdAt } = order
  return (
    <PressButton
      class="sheet flex items-center gap-12 p-14"
      onPress={() => navigation.push(() => <OrderDetailPage order={order} />)}
    >
      <Picture name={restaurant.image} class="size-60 shrink-0 rounded-full" />
      <span class="min-w-0 grow">
        <span class="body-small flex justify-between text-on-secondary">
          {momentText(createdAt)} • {item.qty} Items
          <span class="label-large text-black">${formatDecimal(totalOf(order))}</span>
        </span>
        <span class="title-medium block truncate text-black">{restaurant.name}</span>
        <span class="flex items-center gap-6 text-14 text-black">
          Pickup <span class="text-on-secondary">•</span> <span class="text-primary">{status}</span>
          <ForwardIcon class="ms-auto text-22 text-on-secondary rtl:-scale-x-100" />
        </span>
      </span>
    </PressButton>
  )
}
