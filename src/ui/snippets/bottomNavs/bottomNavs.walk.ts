import { expect, type Phone, test } from '@/toolkit/testing/phone'

const selected = (phone: Phone) =>
  phone.top
    .getByRole('navigation')
    .evaluateAll((bars) =>
      bars.map((bar) => [...bar.querySelectorAll('button')].findIndex((item) => item.ariaCurrent === 'true')),
    )

test('each bar has its own selection, which is reset when the page is opened again', async ({ phone }) => {
  await phone.open('/fullApps/bottomNavs')
  await phone.wait(500)
  expect(await selected(phone)).toEqual([0, 0, 0, 0, 0, 0, 0])
  const indexes = [1, 2, 3, 4, 3, 2, 1]
  for (const [bar, index] of indexes.entries()) {
    await phone.tap(phone.top.getByRole('navigation').nth(bar).getByRole('button').nth(index))
    expect(await selected(phone)).toEqual([...indexes.slice(0, bar + 1), ...Array(6 - bar).fill(0)])
  }
  await phone.back()
  await phone.page.evaluate(() => {
    location.hash = '/fullApps/bottomNavs'
  })
  await phone.wait(1000)
  await expect.poll(() => selected(phone)).toEqual([0, 0, 0, 0, 0, 0, 0])
})

for (const direction of ['ltr', 'rtl']) {
  test(`the circle floats above the selected item, ${direction}`, async ({ phone }) => {
    await phone.open('/fullApps/bottomNavs')
    await phone.page.evaluate((dir) => {
      document.documentElement.dir = dir
    }, direction)
    await phone.wait(500)
    const bar = phone.top.getByRole('navigation').last()
    for (const index of [0, 1, 2, 3, 4]) {
      const item = bar.getByRole('button').nth(index)
      await phone.tap(item)
      const middles = await Promise.all(
        [item, bar.locator('+ span')].map(async (part) => {
          const box = await part.boundingBox()
          return box ? box.x + box.width / 2 : Number.NaN
        }),
      )
      expect(Math.abs((middles[0] ?? 0) - (middles[1] ?? 0))).toBeLessThan(12)
    }
  })
}
