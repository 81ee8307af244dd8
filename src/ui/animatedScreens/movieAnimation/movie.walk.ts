import { expect, test } from '@/toolkit/testing/phone'

test('a tapped card opens its details page, and back closes the menu before the page', async ({ phone }) => {
  await phone.open('/animations/movieAnimation')
  await phone.wait(100)
  await phone.swipe([300, 700], [100, 700])
  await phone.wait(500)
  await phone.tap('Tempest')
  await phone.wait(100)
  await expect(phone.page.locator('.flights > *')).toHaveCount(5)
  await phone.wait(300)
  await phone.back(0) // going back is ignored, because the menu is already moving up
  await phone.wait(1400)
  await phone.sees('Latest Movies', 'Related Movies')

  const menu = phone.top.locator('section')
  expect((await menu.boundingBox())?.y).toBeCloseTo(915 * (1 - 0.425), 0)
  await phone.tapTwice('Back')
  await phone.misses('Latest Movies')
  await phone.wait(1500)
  await phone.expectPages(2)
  await phone.sees('Tempest')
  await phone.go('Back')
  await phone.seesCatalogue()
})

test("on a phone in landscape, a character's name is beside the figure, not on it", async ({ phone }) => {
  await phone.page.setViewportSize({ width: 915, height: 412 })
  await phone.open('/animations/movieAnimation')
  await phone.wait(500)
  for (const direction of ['ltr', 'rtl']) {
    await phone.page.evaluate((dir) => {
      document.documentElement.dir = dir
    }, direction)
    await phone.wait(100)
    const card = phone.find('Argent').first()
    const name = await card.locator('[data-shared]', { hasText: 'Argent' }).boundingBox()
    const figure = await card.locator('img').first().boundingBox()
    if (!name || !figure) throw new Error('There is no card')
    const gap = direction === 'ltr' ? name.x - figure.x - figure.width : figure.x - name.x - name.width
    expect(gap, direction).toBeGreaterThan(0)
  }
})
