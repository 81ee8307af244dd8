import { expect, test } from '@/toolkit/testing/phone'

test('pager and bottom navigation stay in sync, and the products change with them', async ({ phone }) => {
  await phone.open('/animations/shoppingAnimation')
  await phone.wait(100)
  await phone.tap('Women') // already selected, so the pager stays where it is
  await phone.swipe([350, 200], [100, 200], { hold: true })
  await expect(phone.find('Men')).toHaveAttribute('aria-current', 'true')
  await phone.release()
  await phone.wait(1200)
  await expect(phone.find("Men's")).toHaveCSS('opacity', '1')
  await phone.tap('Kids')
  await phone.wait(1200)
  await expect(phone.find('Kids')).toHaveAttribute('aria-current', 'true')
  await expect(phone.find("Children's")).toHaveCSS('opacity', '1')
  // This title is on a neighbouring page of the pager, so `phone.find` leaves it out.
  await expect(phone.top.getByText("Men's", { exact: true })).toHaveCSS('opacity', '0')
  await expect(phone.top.locator('[src$="/child-1.png"]')).toBeVisible()
  await expect(phone.top.locator('[src$="/man-1.jpg"]')).toBeHidden()
})

test('the explore sheet overshoots its height and settles', async ({ phone }) => {
  await phone.open('/animations/shoppingAnimation')
  await phone.wait(100)
  await phone.tap('Explore')
  const sheet = phone.top.getByRole('dialog')
  await phone.wait(570)
  expect((await sheet.boundingBox())?.height).toBeCloseTo(915 * 0.65, -1)
  await phone.wait(500)
  expect((await sheet.boundingBox())?.height).toBeCloseTo(915 * 0.55, 0)
})

test('a product page closes once, after its closing animation, even if back is pressed early or repeatedly', async ({
  phone,
}) => {
  await phone.open('/animations/shoppingAnimation')
  await phone.wait(100)
  await phone.tap(phone.top.getByRole('button', { name: 'Rotted Jeans' }))
  await phone.wait(2000)
  await phone.sees('$ 60', 'Kinoa')
  await phone.tapTwice('Back')
  await phone.back(600)
  await phone.sees('Kinoa')
  await phone.wait(1200)
  await phone.expectPages(2)

  await phone.tap(phone.top.getByRole('button', { name: 'Rotted Jeans' }))
  await phone.wait(450)
  await phone.back(2000)
  await phone.expectPages(2)
  await phone.sees('You may like')
})
