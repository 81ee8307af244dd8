import type { OrderType } from './orders'

interface Step {
  title: string
  text: string
  icon: string
  /** Colour classes: `textClass` for the texts, `rail` for the vertical line beside them and the dot in its middle. */
  textClass: string
  rail: readonly [above: string, dot: string, below: string]
}

const [ORANGE, GREEN, GREY] = ['bg-[#f47329]', 'bg-done', 'bg-secondary']
const [DONE, PENDING] = ['text-done', 'text-quiet']

const firstSteps: readonly Step[] = [
  {
    title: 'Order Placed',
    text: 'We have received your order on 20-Dec-2019',
    icon: 'trac_placed.svg',
    textClass: 'text-heading',
    rail: ['', ORANGE, ORANGE],
  },
  {
    title: 'Order Confirmed',
    text: 'We has been confirmed on 20-Dec-2019', // sic
    icon: 'trac_comnfirm.svg',
    textClass: 'text-heading',
    rail: [ORANGE, ORANGE, ORANGE],
  },
]

const processed = {
  title: 'Order Processed',
  text: 'We are preparing your order',
  icon: 'trac_processed.svg',
  textClass: DONE,
}
const ready = { title: 'Ready to Ship', text: 'Your order is ready for shipping' }

const steps: Record<OrderType, readonly Step[]> = {
  delivered: [
    ...firstSteps,
    { ...processed, rail: [ORANGE, GREEN, GREEN] },
    { ...ready, icon: 'trac_ship_green.svg', textClass: DONE, rail: [GREEN, GREEN, GREEN] },
    {
      title: 'Delivery',
      text: 'Your order is Delivery', // sic
      icon: 'trac_deliver_green.svg',
      textClass: DONE,
      rail: [GREEN, GREEN, ''],
    },
  ],
  processing: [
    ...firstSteps,
    { ...processed, rail: [ORANGE, GREEN, GREY] },
    { ...ready, icon: 'trac_ship.svg', textClass: PENDING, rail: [GREY, GREY, GREY] },
    {
      title: 'Out for Delivery',
      text: 'Your order is Out for Delivery',
      icon: 'trac_deliver.svg',
      textClass: PENDING,
      rail: [GREY, GREY, ''],
    },
  ],
}

/** The steps from placing an order to its delivery. Their dates are the same for all orders. */
export function Timeline({ type }: { type: OrderType }) {
  return (
    <ol>
      {steps[type].map(({ title, text, icon, textClass, rail: [above, dot, below] }) => (
        <li key={title} class="flex min-h-76 items-center gap-14">
          <span class="flex flex-col items-center self-stretch">
            <span class={`w-2 grow ${above}`} />
            <span class={`size-12 rounded-full ${dot}`} />
            <span class={`w-2 grow ${below}`} />
          </span>
          <img src={`assets/images/fullApps/loomstead/${icon}`} alt="" class="size-34" />
          <p class={`grow py-8 text-15/20 font-bold ${textClass}`}>
            {title}
            <span
              class={`line-clamp-2 text-13/18 font-normal ${textClass === 'text-heading' ? 'text-quiet' : ''}`}
            >
              {text}
            </span>
          </p>
        </li>
      ))}
    </ol>
  )
}
