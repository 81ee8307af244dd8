import { expect, test, vi } from 'vitest'
import { ownClock } from '@/toolkit/testing/clock'
import { createController } from './controller'
import { eachFrame } from './frames'

const pass = ownClock()

/** Whether a run has reported its end. */
function watched(run: Promise<void>) {
  const report = { ended: false }
  run.then(() => {
    report.ended = true
  })
  return report
}

test('a run ends exactly at its end, and tells', async () => {
  const controller = createController(500)
  const run = watched(controller.forward())
  await pass(266)
  expect(controller.progress.value).toBeCloseTo(0.5, 1)
  expect(run.ended).toBe(false)
  await pass(300)
  expect(controller.progress.value).toBe(1)
  expect(run.ended).toBe(true)
})

test('a frame function that fails is told of, and stops nobody else', async () => {
  const told = vi.fn()
  vi.stubGlobal('reportError', told)
  const controller = createController(100)
  const stop = eachFrame(() => {
    throw new Error('Broken')
  })
  const run = watched(controller.forward())
  await pass(200)
  stop()
  expect(run.ended).toBe(true)
  expect(told).toHaveBeenCalled()
})

test('from the middle, only the rest of the time is used', async () => {
  const controller = createController(1000, { reverseDuration: 200 })
  controller.set(0.5)
  const run = watched(controller.reverse())
  await pass(130)
  expect(controller.progress.value).toBe(0)
  expect(run.ended).toBe(true)
})

test.each([
  ['another run', (controller: ReturnType<typeof createController>) => void controller.reverse()],
  ['a value set', (controller: ReturnType<typeof createController>) => controller.set(1)],
  ['a stop', (controller: ReturnType<typeof createController>) => controller.stop()],
  ['the end of its page', (controller: ReturnType<typeof createController>) => controller.dispose()],
])('a run cut short by %s never reports', async (_, cut) => {
  const controller = createController(500)
  const run = watched(controller.forward())
  await pass(100)
  cut(controller)
  await pass(1000)
  expect(run.ended).toBe(false)
})

test('nothing to run is complete at once', async () => {
  const controller = createController(500)
  const forward = watched(controller.forward())
  await watched(controller.reverse())
  await pass(0)
  expect(controller.progress.value).toBe(0)
  expect(forward.ended).toBe(false)
})

test('there and back, again and again', async () => {
  const controller = createController(100)
  controller.repeat(true)
  const seen = new Set<string>()
  controller.phase.subscribe((phase) => seen.add(phase))
  await pass(500)
  expect(seen).toContain('forward')
  expect(seen).toContain('reverse')
  expect(controller.running).toBe(true)
  controller.dispose()
})
