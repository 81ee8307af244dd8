import { expect, test } from '@/toolkit/testing/phone'

test('every button vibrates once, and each play button toggles only itself', async ({ phone }) => {
  await phone.open('/fullApps/buttons_2')
  await phone.wait(500)
  const buttons = phone.top.getByRole('button')
  await expect(buttons).toHaveCount(12)
  const haptics = phone.page.locator('html')
  for (let index = 0; index < 12; index++) {
    await phone.tap(buttons.nth(index))
    await expect(haptics).toHaveAttribute('data-haptics', String(index + 1))
  }
  const playing = phone.top.locator('[aria-pressed=true]')
  await expect(playing).toHaveCount(3)
  await phone.tap('Watch Demo', 1)
  await expect(playing).toHaveCount(2)

  const circle = await phone.find('Play').boundingBox()
  if (!circle) throw new Error('No circle')
  await phone.page.touchscreen.tap(circle.x + 3, circle.y + 3)
  await expect(playing, 'a tap in the corner misses the circle').toHaveCount(2)
})

test('a 3D button sinks while it is pressed, and sliding off it cancels the press', async ({ phone }) => {
  await phone.open('/fullApps/buttons_2')
  await phone.wait(500)
  const slab = phone.top.getByRole('button', { name: 'Try for free' }).first()
  const box = await slab.boundingBox()
  if (!box) throw new Error('No slab')
  const face = async () => ((await slab.locator('span').last().boundingBox())?.y ?? 0) - box.y
  const { mouse } = phone.page
  await mouse.move(box.x + 40, box.y + 20)
  expect(await face()).toBeCloseTo(3)
  await mouse.down()
  expect(await face()).toBeCloseTo(5)
  await mouse.move(box.x + 40, box.y - 60)
  expect(await face()).toBeCloseTo(3)
  await mouse.up()
  await phone.swipe([box.x + 40, box.y + 20], [box.x + 40, box.y - 80])
  expect(await face()).toBeCloseTo(3)
  await expect(phone.page.locator('html')).not.toHaveAttribute('data-haptics')
  await phone.tap(slab)
  await expect(phone.page.locator('html')).toHaveAttribute('data-haptics', '1')
})
