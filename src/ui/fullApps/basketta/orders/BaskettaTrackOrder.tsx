import type { ComponentChildren, ComponentType } from 'preact'
import { Screen } from '@/toolkit/controls/Screen'
import CancelIcon from '~icons/ic/baseline-cancel'
import CircleIcon from '~icons/ic/baseline-circle'
import ClockIcon from '~icons/ic/outline-access-time'
import PinIcon from '~icons/ic/outline-location-on'
import { BaskettaAppbar } from '../shared/BaskettaAppbar'
import { address, type Order } from './orderList'
import { type TimelineStep, timeline } from './timeline'

/** Shows the progress of an order. Its buttons do nothing: an order can't be changed. */
export function BaskettaTrackOrder({ order }: { order: Order }) {
  return (
    <Screen appBar={<BaskettaAppbar title="Track Order" />}>
      <div class="scroll-y size-full px-column-20 pt-20 pb-[calc(20px+var(--bottom-inset))]">
        <header class="flex items-center justify-between">
          <div>
            <h2>
              <bdi>Order #{order.id}</bdi>
            </h2>
            <p class="text-quiet">
              <bdi>Amount : ${order.final_total}</bdi>
            </p>
          </div>
          <button
            type="button"
            class="dims relative rounded-4 bg-primary/20 px-8 py-5 text-primary hit-slop-8"
          >
            Cancel Order
          </button>
        </header>
        <section class="my-12 rounded-5 border border-line p-8">
          <DeliveryRow icon={ClockIcon} link="Change Time">
            {order.delivery_date} {order.delivery_time}
          </DeliveryRow>
          <DeliveryRow icon={PinIcon} link="Edit">
            {address}
          </DeliveryRow>
          <hr class="mt-4 border-black/12" />
          <button
            type="button"
            class="ink -mb-6 block h-44 w-full rounded-4 text-center font-medium text-primary"
          >
            Write Instructions (Optional)
          </button>
        </section>
        <ol class="p-8">
          {timeline(order.status).map((step, index) => (
            <TimelineRow key={step.label} step={step} isFirst={index === 0} />
          ))}
        </ol>
      </div>
    </Screen>
  )
}

interface DeliveryRowProps {
  icon: ComponentType<{ class?: string }>
  link: string
  children: ComponentChildren
}

const DeliveryRow = ({ icon: Icon, link, children }: DeliveryRowProps) => (
  <p class="flex items-center gap-6 text-quiet">
    <Icon class="text-15" />
    <span class="min-w-0 grow">{children}</span>
    <button type="button" class="ink -me-4 shrink-0 rounded-4 px-4 py-12 text-primary">
      {link}
    </button>
  </p>
)

/** A step of the timeline: its icon, and above it the line from the previous step. */
function TimelineRow({ step: { label, time, state }, isFirst }: { step: TimelineStep; isFirst: boolean }) {
  const StepIcon = state === 'stopped' ? CancelIcon : CircleIcon
  const isOpen = state === 'open'
  return (
    <li class={`flex items-end gap-10 ${isOpen ? 'text-grey' : 'text-offer'}`}>
      <span class="flex flex-col items-center text-15">
        {!isFirst && <span class={`h-40 w-2 ${isOpen ? 'bg-grey' : 'bg-offer/20'}`} />}
        <StepIcon />
      </span>
      <div class="text-14/16 text-heading">
        <p>{label}</p>
        <p class="min-h-10 text-8/10">{time}</p>
      </div>
    </li>
  )
}
