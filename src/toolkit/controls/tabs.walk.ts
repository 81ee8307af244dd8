import { expect, test } from '@/toolkit/testing/phone'

test('going back leads to the first tab, then out of the page; a tab loses its state when left', async ({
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

test('tabs with `keepMounted` keep their state', async ({ phone }) => {
  await phone.open('livingTabs', { file: 'toolkit.html' })
  await phone.tap('Count')
  await phone.tap('Cart')
  await phone.sees('Cart 0')
  await phone.misses('Home 1')
  await phone.tap('Home')
  await phone.sees('Home 1')
})

test('lists of different lengths scroll together with the header, and each keeps its scroll position', async ({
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
  const savedTop = await topOf('Pizza 20')
  await phone.tap('Soup')
  await phone.wait(500)
  // The short list starts right below the tabs, and the header stays scrolled out of view.
  expect(Math.abs((await topOf('Soup 1')) - pinned)).toBeLessThan(2)
  await phone.tap('Pizza')
  await phone.wait(500)
  expect(await topOf('Pizza 20')).toBe(savedTop)
  // "Pasta" and "Ice" are so far apart that the old page is unmounted before the new one has slid in.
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
  await expect(phone.find('Restaurant')).toBeInViewport({ ratio: 1 })
})
