import { Screen } from '@/toolkit/controls/Screen'
import { Amount } from '../shared/Amount'
import { PageBar } from '../shared/PageBar'
import { Picture } from '../shared/pictures'
import type { Order, OrderItem } from './orders'
import { StatusSteps } from './StatusSteps'

export function PlumoraOrderDetails({ order }: { order: Order }) {
  return (
    <Screen appBar={<PageBar title="Order Details" />}>
      <div class="scroll-y size-full px-column-16 pt-12 pb-[calc(12px+var(--bottom-inset))]">
        <p>Order Id : {order.id}</p>
        <p>Order Date : {order.orderDate}</p>
        <Line />
        {order.itemList.map((item) => (
          <Item key={item.name} item={item} />
        ))}
        <Line />
        <Heading>Price Detail</Heading>
        <dl class="space-y-16 py-8">
          {order.amounts.map(([label, amount]) => (
            <Amount key={label} label={label} amount={amount} />
          ))}
        </dl>
        <Line />
        <dl class="py-8">
          <Amount label="Total Price" amount={`$ ${order.total}`} class="font-bold" />
        </dl>
        <Line />
        <Heading>Other Detail</Heading>
        <p>Name : Corwin</p>
        <p>Mobile : 9876543210</p>
        <p>Address : Fairhaven, Oregon, 97124</p>
        <Line />
        <Heading>Order Status</Heading>
        <StatusSteps pink class="my-8" />
      </div>
    </Screen>
  )
}

const Line = () => <hr class="my-8 border-black/12" />

const Heading = ({ children }: { children: string }) => (
  <h2 class="title-medium my-8 text-primary">{children}</h2>
)

const Item = ({ item }: { item: OrderItem }) => (
  <>
    <div class="flex">
      <Picture name={item.image} class="size-100 shrink-0 rounded-4" />
      <p class="mx-12">
        {item.name}
        <br />
        Payment Method : PayPal
        <br />
        Qty : {item.qty}
        <br />
        <bdi>$ {item.price}</bdi>
      </p>
    </div>
    <div class="flex justify-end gap-8 py-8">
      {['Item Cancel', 'Item Return'].map((action) => (
        <button key={action} type="button" class="ink h-36 rounded-4 px-8 font-medium text-primary">
          {action}
        </button>
      ))}
    </div>
  </>
)
