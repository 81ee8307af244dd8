import { PlumPage, PlumSheet } from '../shared/PlumPage'
import type { GiftOrder } from './giftOrders'
import { StatusChip } from './StatusChip'

export function GiftOrderDetail({ order }: { order: GiftOrder }) {
  return (
    <PlumPage title="Gift Orders">
      <PlumSheet class="bg-[#f1f1f1] p-15">
        <div class="flex items-center gap-10">
          <h2 class="title-large grow font-bold text-primary">{order.title}</h2>
          <StatusChip status={order.status} />
        </div>
        <p class="body-small font-medium text-deep-grey">{order.created_on}</p>
        <hr class="mx-8 my-12 h-1 border-0 bg-on-secondary" />
        <div class="title-small space-y-4 text-black">
          <p>Username : {order.username}</p>
          <p>Phone Number : {order.phone}</p>
          <p>Email : {order.email}</p>
          <p>
            Name : {order.first_name} {order.last_name}
          </p>
          <p>Address : {order.address}</p>
        </div>
      </PlumSheet>
    </PlumPage>
  )
}
