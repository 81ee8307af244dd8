import { expect, test } from 'vitest'
import type { StepName } from './orderList'
import { timeline } from './timeline'

const way = (...steps: StepName[]) =>
  timeline(steps.map((step) => [step, `${step}'s time`])).map(
    ({ label, time, look }) => `${label.slice('Order '.length)} ${look}${time ? '' : ', no time'}`,
  )

test.each([
  ['without a beginning there is no way', ['shipped'], []],
  [
    'what is to come stands there without a time',
    ['received', 'processed'],
    ['Placed done', 'Processed done', 'Shipped open, no time', 'Delivered open, no time'],
  ],
  [
    'what came back had arrived',
    ['received', 'processed', 'shipped', 'delivered', 'returned'],
    ['Placed done', 'Processed done', 'Shipped done', 'Delivered done', 'Returned stopped'],
  ],
  [
    'a cancelled order leaves out what never happened',
    ['received', 'cancelled'],
    ['Placed done', 'Cancelled stopped'],
  ],
  [
    'and tells only by name what had',
    ['received', 'processed', 'delivered', 'cancelled'],
    ['Placed done', 'Processed done, no time', 'Cancelled stopped'],
  ],
] as [string, StepName[], string[]][])('%s', (_, steps, stations) => {
  expect(way(...steps)).toEqual(stations)
})
