import { expect, type Phone, test } from '@/toolkit/testing/phone'

type Point = [x: number, y: number]
const CARD: Point = [206, 560]
const BAG: Point = [85, 190]
const ELSEWHERE: Point = [330, 400]

/** Presses the card in the middle for `pressMs`, drags it along the points of `path`, and releases it. */
async function holdAndDrag(phone: Phone, pressMs: number, ...path: Point[]) {
  const touch = await phone.page.context().newCDPSession(phone.page)
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel', ...points: Point[]) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints: points.map(([x, y]) => ({ x, y })) })
  await send('touchStart', CARD)
  await phone.wait(pressMs)
  for (const [index, to] of path.entries()) {
    const from = path[index - 1] ?? CARD
    for (const part of [0.25, 0.5, 0.75, 1]) {
      await send('touchMove', [from[0] + (to[0] - from[0]) * part, from[1] + (to[1] - from[1]) * part])
      await phone.wait(16)
    }
  }
  await send('touchEnd')
  await phone.wait(400)
  // Chromium treats a tap right after a drag as part of that drag, unless there is another touch in between.
  await send('touchStart', [206, 1])
  await send('touchCancel')
}

const cards = (phone: Phone) => phone.top.locator('article')

test.beforeEach(async ({ phone }) => {
  await phone.open('/animation/addToCartAnimation')
  await phone.wait(500)
})

test('a card dragged over the bag is added once; one released elsewhere returns', async ({ phone }) => {
  await phone.go('0 items')
  await phone.sees('No data Found')
  await phone.back()

  await holdAndDrag(phone, 450, BAG)
  await expect(cards(phone), 'a short press starts no drag').toHaveCount(5)
  await holdAndDrag(phone, 520, BAG, ELSEWHERE, BAG)
  await phone.sees('1 items', 'Small Chili Town')
  await expect(cards(phone)).toHaveCount(4)
  await holdAndDrag(phone, 520, ELSEWHERE)
  await expect(cards(phone)).toHaveCount(4)
  await phone.sees('1 items')
  await expect(cards(phone).first()).toBeVisible()

  await phone.go('1 items')
  await phone.sees('Hot Rabadi Nodules', '$ 10.00')
})

test('the card in the middle is the largest, and later cards can be dragged, too', async ({ phone }) => {
  const width = async (index: number) => (await cards(phone).nth(index).boundingBox())?.width ?? 0
  const [full, small] = [await width(0), await width(1)]
  expect(small / full).toBeCloseTo(0.87, 2)
  await phone.swipe([300, 560], [100, 560])
  await phone.wait(800)
  expect([await width(0), await width(1)]).toEqual([small, full])
  await holdAndDrag(phone, 520, BAG)
  expect(await width(1)).toBeCloseTo(full, 1)
  await expect(cards(phone).nth(1)).toContainText('Spye Chili Nodules')
})

test('closing the screen keeps bag and stack, and an empty stack is refilled', async ({ phone }) => {
  for (let added = 0; added < 4; added++) await holdAndDrag(phone, 520, BAG)
  await phone.back()
  await phone.page.evaluate(() => {
    location.hash = '/animation/addToCartAnimation'
  })
  await phone.wait(600)
  await phone.sees('4 items', 'Veg Tomato Nodules')
  await expect(cards(phone)).toHaveCount(1)
  await holdAndDrag(phone, 520, BAG)
  await expect(cards(phone)).toHaveCount(5)
  await phone.sees('5 items', 'Hot Rabadi Nodules')
})
