import type { Order, StepName } from './orderList'

export interface Station {
  label: string
  /** A step still to come has none; nor have those that an order took before it was cancelled. */
  time?: string
  look: 'done' | 'open' | 'stopped'
}

/** The way of an order as the user sees it, from the first station to the last. */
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
