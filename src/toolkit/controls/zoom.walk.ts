import { expect, type Phone, test } from '@/toolkit/testing/phone'

const widthOf = async (phone: Phone, text: string) => (await phone.find(text).boundingBox())?.width ?? 0
const doubleTap = async (phone: Phone, x: number, y: number) => {
  for (const _ of [1, 2]) await phone.page.touchscreen.tap(x, y)
  await phone.wait(300)
}

test('a double tap zooms a picture, and a swipe beyond its edge turns the pager', async ({ phone }) => {
  await phone.open('zoom', { file: 'toolkit.html' })
  const whole = await widthOf(phone, '01')
  await doubleTap(phone, 385, 450)
  expect(await widthOf(phone, '01')).toBeCloseTo(whole * 2.5, 0)
  // A swipe moves the enlarged picture, but not beyond its edge. Only a swipe that starts at the edge turns the page.
  await phone.swipe([100, 450], [350, 450])
  await phone.wait(500)
  await phone.sees('Picture: 0')
  for (const _ of [1, 2]) {
    await phone.swipe([350, 450], [50, 450])
    await phone.wait(500)
  }
  await phone.sees('Picture: 1')
  // The picture's zoom is reset when the user swipes back to it.
  await phone.swipe([50, 450], [350, 450])
  await phone.wait(500)
  await phone.sees('Picture: 0')
  await expect(async () => expect(await widthOf(phone, '01')).toBe(whole)).toPass()
})

test('a picture is zoomed by a pinch, but not below its original size, and by the + key; arrow keys turn the pager', async ({
  phone,
}) => {
  await phone.open('zoom', { file: 'toolkit.html' })
  const whole = await widthOf(phone, '01')
  const touch = await phone.page.context().newCDPSession(phone.page)
  const pinch = async (from: number, to: number) => {
    const fingers = (distance: number) =>
      [-1, 1].map((side, id) => ({ x: 206 + (side * distance) / 2, y: 450, id }))
    const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: { x: number; y: number }[]) =>
      touch.send('Input.dispatchTouchEvent', { type, touchPoints })
    await send('touchStart', fingers(from).slice(0, 1))
    await send('touchStart', fingers(from))
    for (let step = 1; step <= 8; step++) await send('touchMove', fingers(from + ((to - from) * step) / 8))
    await send('touchEnd', [])
    await phone.wait(300)
  }
  await pinch(100, 300)
  expect(await widthOf(phone, '01')).toBeCloseTo(whole * 3, 0)
  await pinch(300, 50)
  expect(await widthOf(phone, '01')).toBe(whole)
  await phone.sees('Picture: 0')
  await phone.find('Picture 1').press('ArrowRight')
  await phone.wait(500)
  await phone.sees('Picture: 1')
  await phone.page.keyboard.press('ArrowLeft')
  await phone.wait(500)
  await phone.find('Picture 1').press('+')
  await phone.wait(300)
  expect(await widthOf(phone, '01')).toBeCloseTo(whole * 1.5, 0)
})
