import { expect, test, vi } from 'vitest'
import { fakeClock } from '@/toolkit/testing/clock'
import { createAnimation } from './animation'
import { eachFrame } from './frames'

const pass = fakeClock()

/** Returns an object whose `ended` becomes true when the run's promise resolves. */
function watch(run: Promise<void>) {
  const report = { ended: false }
  run.then(() => {
    report.ended = true
  })
  return report
}

test('a run ends exactly at 1, and its promise resolves', async () => {
  const controller = createAnimation(500)
  const run = watch(controller.forward())
  await pass(266)
  expect(controller.progress.value).toBeCloseTo(0.5, 1)
  expect(run.ended).toBe(false)
  await pass(300)
  expect(controller.progress.value).toBe(1)
  expect(run.ended).toBe(true)
})

test('the error of a failing frame function is reported, and the others still run', async () => {
  const reportError = vi.fn()
  vi.stubGlobal('reportError', reportError)
  const controller = createAnimation(100)
  const stop = eachFrame(() => {
    throw new Error('Broken')
  })
  const run = watch(controller.forward())
  await pass(200)
  stop()
  expect(run.ended).toBe(true)
  expect(reportError).toHaveBeenCalled()
})

test('from the middle, a run takes half its duration', async () => {
  const controller = createAnimation(1000, { reverseDuration: 200 })
  controller.set(0.5)
  const run = watch(controller.reverse())
  await pass(130)
  expect(controller.progress.value).toBe(0)
  expect(run.ended).toBe(true)
})

test.each([
  ['another run', (controller: ReturnType<typeof createAnimation>) => void controller.reverse()],
  ['set()', (controller: ReturnType<typeof createAnimation>) => controller.set(1)],
  ['stop()', (controller: ReturnType<typeof createAnimation>) => controller.stop()],
  ['dispose()', (controller: ReturnType<typeof createAnimation>) => controller.dispose()],
])('the promise of a run never settles if %s interrupts the run', async (_, interrupt) => {
  const controller = createAnimation(500)
  const run = watch(controller.forward())
  await pass(100)
  interrupt(controller)
  await pass(1000)
  expect(run.ended).toBe(false)
})

test('a run to the current value resolves immediately', async () => {
  const run = watch(createAnimation(500).reverse())
  await pass(0)
  expect(run.ended).toBe(true)
})

test('repeat(true) keeps running back and forth', async () => {
  const controller = createAnimation(100)
  controller.repeat(true)
  const seen = new Set<string>()
  controller.phase.subscribe((phase) => seen.add(phase))
  await pass(500)
  expect(seen).toContain('forward')
  expect(seen).toContain('reverse')
  expect(controller.running).toBe(true)
  controller.dispose()
})
