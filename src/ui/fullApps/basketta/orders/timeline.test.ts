import { expect, test } from 'vitest'
import type { StepName } from './orderList'
import { timeline } from './timeline'

const summarize = (...steps: StepName[]) =>
  timeline(steps.map((step) => [step, `${step}'s time`])).map(
    ({ label, time, state }) => `${label.slice('Order '.length)} ${state}${time ? '' : ', no time'}`,
  )

test.each([
  ['without the first step, there is no timeline', ['shipped'], []],
  [
    'future steps are listed without a time',
    ['received', 'processed'],
    ['Placed done', 'Processed done', 'Shipped open, no time', 'Delivered open, no time'],
  ],
  [
    'a returned order also lists its delivery',
    ['received', 'processed', 'shipped', 'delivered', 'returned'],
    ['Placed done', 'Processed done', 'Shipped done', 'Delivered done', 'Returned stopped'],
  ],
  [
    'a cancelled order leaves out the steps that never happened',
    ['received', 'cancelled'],
    ['Placed done', 'Cancelled stopped'],
  ],
  [
    'a cancelled order lists the steps after the first one without a time',
    ['received', 'processed', 'delivered', 'cancelled'],
    ['Placed done', 'Processed done, no time', 'Cancelled stopped'],
  ],
] as [string, StepName[], string[]][])('%s', (_, steps, expected) => {
  expect(summarize(...steps)).toEqual(expected)
})
