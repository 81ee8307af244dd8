import { expect, test } from '@/toolkit/testing/phone'

test('a tapped card becomes its page, and back leads home through the menu', async ({ phone }) => {
  await phone.open('/animations/movieAnimation')
  await phone.wait(100)
  await phone.swipe([300, 700], [100, 700])
  await phone.wait(500)
  await phone.tap('Tempest')
  await phone.wait(100)
  await expect(phone.page.locator('.flights > *')).toHaveCount(5)
  await phone.wait(300)
  await phone.back(0)
  await phone.expectPages(3) // the menu has begun to rise: back is not heard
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
  await phone.sees('NFT App')
})
