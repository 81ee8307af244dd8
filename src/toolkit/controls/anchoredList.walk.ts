import { expect, test } from '@/toolkit/testing/phone'

test('a list is as wide as its field, scrolls with it, and closes on a choice, a tap elsewhere or going back', async ({
  phone,
}) => {
  await phone.open('anchoredList', { file: 'toolkit.html' })
  const boxOf = async (name: string, index = 0) => {
    const box = await phone.find(name, index).boundingBox()
    if (!box) throw new Error(`No ${name}`)
    return box
  }
  const field = () => boxOf('First size')
  const list = () => boxOf('First size', 1)
  const listOffset = async () => (await list()).y - (await field()).y
  await phone.tap('First size')
  await phone.wait(300)
  expect((await list()).width).toBe((await field()).width)
  const initialOffset = await listOffset()
  await phone.top
    .locator('.scroll-y')
    .first()
    .evaluate((page) => page.scrollTo(0, 20))
  expect(await listOffset()).toBe(initialOffset)
  await phone.tap('Large')
  await phone.wait(300)
  await phone.sees('Large')
  await phone.misses('Small')

  await phone.tap('Second size')
  await phone.wait(300)
  await phone.page.touchscreen.tap(380, 200)
  await phone.wait(300)
  await phone.misses('Small')
  await phone.tap('Second size')
  await phone.wait(300)
  await phone.back()
  await phone.misses('Small')
  // Going back has closed only the list, not the page.
  await phone.sees('Second size')
  // Tab leads from the field to its choices. After a choice, the field has the focus again.
  await phone.find('Last size').press('Enter')
  await phone.wait(300)
  await phone.page.keyboard.press('Tab')
  await phone.page.keyboard.press('Enter')
  await phone.wait(300)
  await expect(phone.find('Last size')).toHaveText('Small')
  await expect(phone.find('Last size')).toBeFocused()
})
