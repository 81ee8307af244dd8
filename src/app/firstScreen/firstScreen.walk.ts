import { expect, test } from '@/toolkit/testing/phone'
import { anyApp } from '@/ui/screens/home/anyDemos'

test('the catalogue is shown before its code has loaded, and an early tap still opens a demo', async ({
  page,
}) => {
  let release = () => {}
  const released = new Promise<void>((resolve) => {
    release = resolve
  })
  await page.route('**/app/index-*.js', async (route) => {
    await released
    await route.continue()
  })
  await page.goto('', { waitUntil: 'commit' })
  await expect(page.getByRole('heading', { name: 'Applications' })).toBeInViewport()
  const card = await page.locator('main button.rounded-15').first().boundingBox()
  await page.touchscreen.tap((card?.x ?? 0) + 50, (card?.y ?? 0) + 50)
  await page.waitForTimeout(100)
  await expect(page.locator('.page')).toHaveCount(1)
  release()
  await expect(page).toHaveURL(new RegExp(`#${anyApp.route}$`))
})
