import { expect, type Phone, test } from '@/toolkit/testing/phone'

/** Expects the picture, the number, the dot, both counters and the field to show the same page. */
async function expectPage(phone: Phone, page: number, haptics: number) {
  const current = phone.top.locator('[aria-current=true]')
  await expect(current).toHaveCount(2)
  for (const index of [0, 1]) await expect(current.nth(index)).toHaveAccessibleName(`Page ${page}`)
  await expect(phone.top.getByText(`0${page}`, { exact: true })).toHaveCount(2)
  await expect(phone.top.getByRole('textbox')).toHaveValue(String(page))
  const left = async () => (await phone.top.getByRole('img', { name: `Page ${page}` }).boundingBox())?.x
  expect(await left()).toBeCloseTo(0, 0)
  const hapticSignals = await phone.page.evaluate(() => Number(document.documentElement.dataset.haptics ?? 0))
  expect(hapticSignals, 'two haptic signals for each selection').toBe(haptics)
}

test('buttons, dots, numbers, swipes and the field all turn the same pages', async ({ phone }) => {
  await phone.open('/fullApps/pagination')
  await phone.wait(500)
  await expectPage(phone, 1, 0)
  for (const index of [0, 1, 2]) await phone.tap('Previous page', index)
  await expectPage(phone, 1, 0)

  await phone.swipe([350, 200], [80, 200])
  await phone.wait(500)
  await expectPage(phone, 2, 2)
  await phone.tap('Next page', 2)
  await expectPage(phone, 3, 4)
  await phone.tap(phone.top.getByRole('button', { name: 'Page 3', exact: true }).last())
  await expectPage(phone, 3, 6)
  await phone.tap('Last page')
  await expectPage(phone, 5, 8)
  for (const index of [0, 1, 2]) await phone.tap('Next page', index)
  await expectPage(phone, 5, 8)

  const go = phone.top.getByRole('button', { name: 'Go to page' })
  const field = phone.top.getByRole('textbox')
  await phone.type(field, '03')
  await phone.tap(go)
  await expectPage(phone, 3, 10)
  await phone.type(field, '7')
  await expect(field).toHaveValue('5')
  await phone.tap(go)
  await expectPage(phone, 5, 12)
  await field.fill('')
  await phone.tap(go)
  await expect(field).toHaveValue('')
  await phone.tap('First page')
  await expectPage(phone, 1, 14)
})
