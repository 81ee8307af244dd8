import { expect, test } from '@/toolkit/testing/phone'

test('back leads from a tab to the first one, then out; a tab that is left starts anew', async ({
  phone,
}) => {
  await phone.open('tabFrame', { file: 'toolkit.html' })
  await phone.tap('Count')
  await phone.sees('Home 1')
  await phone.tap('Cart')
  await phone.sees('Cart 0')
  await phone.back()
  await phone.sees('Home 0')
  await phone.back()
  await phone.sees('Toolkit')
})

test('tabs that live on wait as they were', async ({ phone }) => {
  await phone.open('livingTabs', { file: 'toolkit.html' })
  await phone.tap('Count')
  await phone.tap('Cart')
  await phone.sees('Cart 0')
  await phone.misses('Home 1')
  await phone.tap('Home')
  await phone.sees('Home 1')
})

test('lists of different lengths scroll as one with the header, and each keeps its place', async ({
  phone,
}) => {
  await phone.open('tabPages', { file: 'toolkit.html' })
  const scroller = phone.top.locator('.scroll-y').first()
  const topOf = async (text: string) => Math.round((await phone.find(text).boundingBox())?.y ?? 0)
  const pinned =
    56 +
    (await phone
      .find('Tabs')
      .boundingBox()
      .then((box) => Math.round(box?.height ?? 0)))
  await phone.swipe([300, 600], [100, 600])
  await phone.wait(500)
  await phone.sees('Pizza 1')
  await scroller.evaluate((area) => area.scrollTo(0, 700))
  await phone.wait(50)
  const left = await topOf('Pizza 20')
  await phone.tap('Soup')
  await phone.wait(500)
  // Short as it is, it starts right under the tabs; the header stays away.
  expect(Math.abs((await topOf('Soup 1')) - pinned)).toBeLessThan(2)
  await phone.tap('Pizza')
  await phone.wait(500)
  expect(await topOf('Pizza 20')).toBe(left)
  // Far away, so that the page left behind is dropped before the other one has arrived.
  await phone.tap('Pasta')
  await phone.wait(500)
  await scroller.evaluate((area) => area.scrollTo(0, 900))
  await phone.wait(50)
  await phone.tap('Ice')
  await phone.wait(200)
  expect(Math.abs((await topOf('Ice 1')) - pinned)).toBeLessThan(2)
  await phone.wait(300)
  expect(Math.abs((await topOf('Ice 1')) - pinned)).toBeLessThan(2)
  await scroller.evaluate((area) => area.scrollTo(0, 0))
  await expect(phone.find('Restaurant')).toBeInViewport()
})
