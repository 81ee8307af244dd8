import { expect, type Phone, test } from '@/toolkit/testing/phone'

const swipe = async (phone: Phone, row: string, from: number, to: number) => {
  const box = await phone.find(row).boundingBox()
  if (!box) throw new Error(`No ${row}`)
  const y = box.y + box.height / 2
  await phone.swipe([from, y], [to, y])
  await phone.wait(300)
}

test('swiping a row reveals its actions, and a tap on one of them acts and closes the row', async ({
  phone,
}) => {
  await phone.open('rows', { file: 'toolkit.html' })
  const wheatLeft = async () => (await phone.find('Wheat').boundingBox())?.x ?? 0
  const atRest = await wheatLeft()
  await swipe(phone, 'Wheat', 100, 250)
  expect(await wheatLeft()).toBe(atRest + 190)
  await phone.tap('Share Wheat')
  await phone.wait(300)
  await phone.sees('Told: Share Wheat')
  expect(await wheatLeft()).toBe(atRest)
  // A tap on the shifted row itself only closes it.
  await swipe(phone, 'Wheat', 100, 250)
  const row = await phone.find('Wheat').boundingBox()
  await phone.page.touchscreen.tap(320, (row?.y ?? 0) + 40)
  await phone.wait(300)
  await phone.sees('Told: Share Wheat')
  expect(await wheatLeft()).toBe(atRest)
})

test('a row can be swiped out right after a tap on its action, even if another row is tapped meanwhile', async ({
  phone,
}) => {
  await phone.open('rows', { file: 'toolkit.html' })
  for (const action of ['Share Oat', 'Keep Oat']) {
    await swipe(phone, 'Oat', 100, 250)
    await phone.tap(action)
    await phone.wait(300)
    const box = await phone.find('Oat').boundingBox()
    const y = (box?.y ?? 0) + 40
    await phone.swipe([350, y], [50, y])
    await phone.find('Rye').tap()
    await phone.wait(500)
    await phone.sees('Told: Oat stays')
  }
})

test('a second swipe in the same place removes the next row, even while that row is still sliding up', async ({
  phone,
}) => {
  await phone.open('rows', { file: 'toolkit.html' })
  // The browser animates the rows in real time, not by the test's clock. Slow them down, so that they keep sliding.
  const browser = await phone.page.context().newCDPSession(phone.page)
  await browser.send('Animation.setPlaybackRate', { playbackRate: 0.01 })
  const box = await phone.find('Wheat').boundingBox()
  const y = (box?.y ?? 0) + (box?.height ?? 0) / 2
  await phone.swipe([350, y], [50, y])
  await phone.wait(300)
  await phone.misses('Wheat')
  await phone.swipe([350, y], [50, y])
  await phone.wait(300)
  await phone.misses('Spelt')
  await phone.sees('Rye')
})

test('a row that was hardly moved is not removed when the browser takes over the touch for scrolling', async ({
  phone,
}) => {
  await phone.open('rows', { file: 'toolkit.html' })
  const box = await phone.find('Wheat').boundingBox()
  const y = (box?.y ?? 0) + 20
  await phone.page.evaluate(() => {
    // Like a real `pointercancel`, this event has no coordinates. Read as (0, 0), it would swipe the row out.
    const cancel = ({ pointerId }: PointerEvent) =>
      dispatchEvent(new PointerEvent('pointercancel', { pointerId }))
    addEventListener('pointerup', cancel, { capture: true, once: true })
  })
  await phone.swipe([350, y], [310, y])
  await phone.wait(500)
  await phone.sees('Wheat')
})

test('swiping out a row removes exactly that row and closes the gap', async ({ phone }) => {
  await phone.open('rows', { file: 'toolkit.html' })
  const top = async (row: string) => (await phone.find(row).boundingBox())?.y ?? 0
  const wheat = await top('Wheat')
  await swipe(phone, 'Wheat', 350, 300)
  await phone.sees('Wheat')
  await swipe(phone, 'Wheat', 350, 50)
  await phone.misses('Wheat')
  await expect(async () => expect(await top('Spelt')).toBe(wheat)).toPass()
  await swipe(phone, 'Spelt', 350, 50)
  await phone.misses('Spelt')
  await swipe(phone, 'Oat', 350, 50)
  await phone.wait(500)
  await phone.sees('Told: Oat stays', 'Rye', 'Oat', 'Barley')
  expect((await phone.find('Oat').boundingBox())?.x).toBe((await phone.find('Rye').boundingBox())?.x)
  await phone.find('Remove Barley').press('Enter')
  await phone.wait(300)
  await phone.misses('Barley')
})
