import { expect, test } from '@/toolkit/testing/phone'

test('toys fly into the cart, which opens when dragged up and closes with a flick', async ({ phone }) => {
  const total = phone.page.getByLabel('Toys in the cart')
  /** The robot on the third page: all pages are in the DOM, and each one contains this robot. */
  const robot = phone.page.locator('button:has-text("$130")').nth(2)
  await phone.open('/animations/toyStoreAnimation')
  await phone.wait(500)
  // Swipe twice in quick succession, before the pager has come to rest.
  await phone.swipe([350, 400], [50, 400])
  await phone.wait(200)
  await phone.swipe([350, 400], [50, 400])
  await phone.wait(500)
  await expect(phone.find('Puzzle')).toHaveAttribute('aria-selected', 'true')
  await expect(robot).not.toBeInViewport()
  await phone.tap('Robots') // shows the robots on the current page
  await expect(robot).toBeInViewport()

  for (const count of ['1', '2']) {
    await phone.tap(robot)
    await phone.wait(600)
    await phone.tapTwice('Add to Cart')
    const flying = phone.page.locator('.navigator:has([data-shared$="_cartTag"][data-flying]) > .flights img')
    await expect(flying).toHaveJSProperty('naturalWidth', 800)
    await phone.wait(600)
    await expect(total).toHaveText(count)
  }

  await phone.misses('Checkout')
  await phone.swipe([200, 880], [200, 820])
  await phone.sees('Checkout', 'x 2')
  await phone.swipe([200, 500], [200, 560], { steps: 20 })
  await expect(total).toBeHidden()
  // A busy phone reports a quick flick as a single `pointermove`.
  await phone.swipe([200, 500], [200, 700], { steps: 1 })
  await phone.misses('Checkout')

  await phone.swipe([200, 880], [200, 800])
  await phone.wait(500)
  await phone.sees('Checkout')
  await phone.back()
  await phone.expectPages(1)
})
