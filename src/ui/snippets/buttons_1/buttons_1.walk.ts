import { expect, test } from '@/toolkit/testing/phone'

test('every button responds to a tap with one vibration', async ({ phone }) => {
  await phone.open('/fullApps/buttons_1')
  await phone.wait(500)
  const buttons = phone.top.getByRole('button')
  await expect(buttons).toHaveCount(12)
  for (let index = 0; index < 12; index++) {
    await phone.tap(buttons.nth(index))
    await expect(phone.page.locator('html')).toHaveAttribute('data-haptics', String(index + 1))
  }
})
