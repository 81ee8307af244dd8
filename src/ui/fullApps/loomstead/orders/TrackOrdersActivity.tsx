import { BackButton } from '@/toolkit/controls/BackButton'
import { Screen } from '@/toolkit/controls/Screen'
import { DisplayRating } from '../products/DisplayRating'
import { PageBar } from '../shared/PageBar'
import { Picture } from '../shared/pictures'
import type { Order, OrderType } from './orders'
import { Timeline } from './Timeline'

export function TrackOrdersActivity({ order, type }: { order: Order; type: OrderType }) {
  return (
    <Screen appBar={<PageBar title="Track Orders" leading={<BackButton class="text-heading" />} />}>
      <div class="scroll-y size-full px-column-20 pt-16 pb-[calc(16px+var(--bottom-inset))]">
        <article class="rounded-10 bg-white p-16 soft-shadow">
          <h2 class="text-16/22 font-bold text-heading">Order No : {order.orderNo}</h2>
          <Line />
          <div class="flex items-center justify-between gap-16">
            <p class="text-16/22 font-medium">
              {order.name}
              <span class="block pt-2 text-14/20 font-normal text-quiet">
                Total amount : <bdi class="font-bold text-accent">{order.price}</bdi>
              </span>
            </p>
            <Picture name={order.picture} class="size-49 shrink-0 rounded-10 bg-ground" />
          </div>
          <div class="flex items-center justify-between pt-10 text-14/20">
            Ratings : <DisplayRating rating={order.rating} />
          </div>
          <Line />
          <h2 class="pb-14 text-16/22 font-bold text-heading">Track Order</h2>
          <Timeline type={type} />
        </article>
      </div>
    </Screen>
  )
}

const Line = () => <hr class="my-12 border-secondary/50" />
