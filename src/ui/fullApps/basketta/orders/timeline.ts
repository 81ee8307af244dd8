import type { Order, StepName } from './orderList'

export interface Station {
  label: string
  /** Left out for future steps and, if the order was cancelled, for the steps between "Placed" and "Cancelled". */
  time?: string
  look: 'done' | 'open' | 'stopped'
}

/** Returns the stations of an order's timeline, as shown to the user, from the first to the last. */
export function timeline(status: Order['status']): Station[] {
  const timeOf = (name: StepName) => status.find(([step]) => step === name)?.[1]
  const isCancelled = timeOf('cancelled') !== undefined
  const way = (name: StepName, label: string): Station[] => {
    const time = timeOf(name)
    if (!isCancelled) return [{ label, time, look: time ? 'done' : 'open' }]
    return time && name !== 'delivered' ? [{ label, look: 'done' }] : []
  }
  const end = (name: StepName, label: string): Station[] => {
    const time = timeOf(name)
    return time ? [{ label, time, look: 'stopped' }] : []
  }
  const received = timeOf('received')
  if (!received) return []
  return [
    { label: 'Order Placed', time: received, look: 'done' },
    ...way('processed', 'Order Processed'),
    ...way('shipped', 'Order Shipped'),
    ...way('delivered', 'Order Delivered'),
    ...end('cancelled', 'Order Cancelled'),
    ...end('returned', 'Order Returned'),
  ]
}
