import type { Order, StepName } from './orderList'

export interface TimelineStep {
  label: string
  /** Left out for future steps and, if the order was cancelled, for the steps between "Placed" and "Cancelled". */
  time?: string
  state: 'done' | 'open' | 'stopped'
}

/** Returns the steps of an order's timeline, from the first to the last, as shown to the user. */
export function timeline(status: Order['status']): TimelineStep[] {
  const timeOf = (name: StepName) => status.find(([step]) => step === name)?.[1]
  const isCancelled = timeOf('cancelled') !== undefined
  const regularStep = (name: StepName, label: string): TimelineStep[] => {
    const time = timeOf(name)
    if (!isCancelled) return [{ label, time, state: time ? 'done' : 'open' }]
    return time && name !== 'delivered' ? [{ label, state: 'done' }] : []
  }
  const finalStep = (name: StepName, label: string): TimelineStep[] => {
    const time = timeOf(name)
    return time ? [{ label, time, state: 'stopped' }] : []
  }
  const received = timeOf('received')
  if (!received) return []
  return [
    { label: 'Order Placed', time: received, state: 'done' },
    ...regularStep('processed', 'Order Processed'),
    ...regularStep('shipped', 'Order Shipped'),
    ...regularStep('delivered', 'Order Delivered'),
    ...finalStep('cancelled', 'Order Cancelled'),
    ...finalStep('returned', 'Order Returned'),
  ]
}
