import { expect, test, vi } from 'vitest'
import { fakeClock } from '@/toolkit/testing/clock'
import { eachStep } from './eachStep'

const pass = fakeClock()

test('a game keeps its pace when frames take longer than its steps, and pauses while the app is hidden', async () => {
  const app = { hidden: false }
  vi.stubGlobal('document', app)
  let steps = 0
  const end = eachStep(10, () => {
    steps += 1
  })
  await pass(1016)
  expect(steps).toBeGreaterThanOrEqual(98)
  expect(steps).toBeLessThanOrEqual(100)

  const before = steps
  app.hidden = true
  await pass(60_000)
  app.hidden = false
  await pass(100)
  expect(steps - before, 'it goes on, without catching up').toBe(8)

  end()
  const after = steps
  await pass(1000)
  expect(steps).toBe(after)
})

test('no step follows the one that ends the game, not even within the same frame', async () => {
  vi.stubGlobal('document', { hidden: false })
  let steps = 0
  const end = eachStep(2, () => {
    steps += 1
    if (steps === 3) end()
  })
  await pass(200)
  expect(steps).toBe(3)
})
