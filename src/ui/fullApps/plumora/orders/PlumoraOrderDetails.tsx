import { Screen } from '@/toolkit/controls/Screen'
import { Amount } from '../shared/Amount'
import { PageBar } from '../shared/PageBar'
import { Picture } from '../shared/pictures'
import { StatusSteps } from './StatusSteps'

/** One order in full, the same whichever was chosen. */
export function PlumoraOrderDetails() {
  return (
    <Screen appBar={<PageBar title="Order Details" />}>
      <div class="scroll-y size-full px-column-16 py-12">
        <p>Order Id : 0214563</p>
        <p>Order Date : 01-2-2021</p>
        <Line />
        <Item />
        <Line />
        <Heading>Price Detail</Heading>
        <dl class="space-y-16 py-8">
          <Amount label="Price" amount="+ $ 1200" />
          <Amount label="Delivery Charge" amount="+ $ 190" />
          <Amount label="Tax (18%)" amount="+ $ 2500" />
          <Amount label="Promo Code Discount" amount="- $ 10" />
          <Amount label="Wallet Balance" amount="- $ 10" />
        </dl>
        <Line />
        <dl class="py-8">
          <Amount label="Total Price" amount="$ 1586" class="font-bold" />
        </dl>
        <Line />
        <Heading>Other Detail</Heading>
        <p>Name : Maren</p>
        <p>Mobile : 9876543210</p>
        <p>Address : xyz,xyz</p>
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

const Item = () => (
  <>
    <div class="flex">
      <Picture name="dress" class="size-100 shrink-0 rounded-4" />
      <p class="mx-12">
        Maren
        <br />
        Payment Method : PayPal
        <br />
        Qty : 5<br />
        <bdi>$ 100</bdi>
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
