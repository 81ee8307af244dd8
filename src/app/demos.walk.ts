import { expect, test } from '@/toolkit/testing/phone'
import { nameOf } from './nameOf'

test('a demo looks the same whatever was open before', async ({ phone }) => {
  await phone.open('/fullApps/searchBars')
  const boxes = () =>
    phone.top
      .locator('*')
      .evaluateAll((all) => all.map((element) => JSON.stringify(element.getBoundingClientRect())))
  const visit = async (route: string) => {
    await phone.page.evaluate((name) => {
      location.hash = name
    }, route)
    await phone.wait(1000)
    await expect(phone.page.locator(`.${nameOf(route)} main`).last()).toBeVisible()
  }
  await phone.wait(1000)
  const before = await boxes()
  await visit('/fullApps/plumora')
  await visit('/games/snack')
  await visit('/fullApps/searchBars')
  await expect.poll(boxes).toEqual(before)
})

test("the URL and the tab's title name the open demo, and the browser's forward button reopens it", async ({
  phone,
}) => {
  await phone.open('/fullApps/plumora')
  // The splash screen gives the status bar its demo's `--primary` colour.
  await phone.wait(50)
  await expect(phone.page.locator('meta[name=theme-color]')).toHaveAttribute('content', '#ff7479')
  await phone.wait(1500)
  await expect(phone.top.getByText(/Discover New Spring/)).toBeVisible()
  await expect(phone.page).toHaveURL(/#\/fullApps\/plumora$/)
  await expect(phone.page).toHaveTitle('E-commerce App - UI Kit Showcase')
  await phone.back()
  await expect(phone.page).toHaveTitle('UI Kit Showcase')
  await phone.page.evaluate(() => history.forward())
  await phone.expectPages(2)
  await phone.wait(1000)
  await expect(phone.page).toHaveTitle('E-commerce App - UI Kit Showcase')
})
