import { expect, test } from '@/toolkit/testing/phone'

test('both buttons of every bar vibrate, and a new primary colour applies at once', async ({ phone }) => {
  await phone.open('/fullApps/menuBars')
  await phone.wait(500)
  const buttons = phone.top.getByRole('button')
  await expect(buttons).toHaveCount(12)
  for (let index = 0; index < 12; index++) {
    await phone.tap(buttons.nth(index))
    await expect(phone.page.locator('html')).toHaveAttribute('data-haptics', String(index + 1))
  }
  const disc = phone.top.getByRole('button', { name: 'Menu' }).nth(4)
  await phone.page.evaluate(() => document.documentElement.style.setProperty('--primary', 'rgb(1, 2, 3)'))
  await expect(disc).toHaveCSS('background-image', /rgb\(1, 2, 3\)/)
})
