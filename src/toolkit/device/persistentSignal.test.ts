import { beforeEach, expect, test, vi } from 'vitest'

/** Simulates a new start of the app. `localStorage` holds `stored`. Without `stored`, it refuses to store anything. */
async function start(stored?: Map<string, string>) {
  vi.resetModules()
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored?.get(key) ?? null,
    setItem(key: string, value: string) {
      if (!stored) throw new DOMException('Refused', 'QuotaExceededError')
      stored.set(key, value)
    },
  })
  return (await import('./persistentSignal')).persistentSignal
}
beforeEach(() => vi.unstubAllGlobals())

const isSize = (value: unknown): value is 'small' | 'large' => value === 'small' || value === 'large'

test('a value is restored at the next start', async () => {
  const stored = new Map<string, string>()
  const size = (await start(stored))('size', 'small', isSize)
  expect(size.value).toBe('small')
  size.value = 'large'
  expect((await start(stored))('size', 'small', isSize).value).toBe('large')
})

test.each(['', '{', 'null', '"huge"', '3'])('an invalid stored value is ignored: %s', async (broken) => {
  const persistentSignal = await start(
    new Map([
      ['size', broken],
      ['seen', broken],
    ]),
  )
  expect(persistentSignal('size', 'small', isSize).value).toBe('small')
  expect(persistentSignal('seen', true).value).toBe(true)
})

test('if the browser refuses to store a value, it lasts until the app is closed', async () => {
  const persistentSignal = await start()
  persistentSignal('seen', false).value = true
  expect(persistentSignal('seen', false).value).toBe(true)
})
