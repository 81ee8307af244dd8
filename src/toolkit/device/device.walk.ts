import { expect, test } from '@/toolkit/testing/phone'

const LIGHT = 'rgb(255, 255, 255)'
const DARK = 'rgb(32, 32, 32)'

test('an app turns dark under an open dialog, keeps the typed text, and is still dark after a reload', async ({
  phone,
}) => {
  const open = () => phone.open('device', { file: 'toolkit.html' })
  const backgrounds = () =>
    phone.page
      .locator('[data-dark] :is(.page, [role=dialog])')
      .evaluateAll((elements) => elements.map((element) => getComputedStyle(element).backgroundColor))
  await open()
  await phone.type('Dear', 'Sir')
  await phone.tap('Looks')
  await phone.wait(200)
  expect(await backgrounds()).toEqual([LIGHT, LIGHT])
  await phone.tap('dark')
  expect(await backgrounds()).toEqual([DARK, DARK])

  await phone.tap('español')
  await expect(phone.page.getByText('Una carta')).toBeVisible()
  await phone.tap('Close')
  await phone.wait(200)
  await expect(phone.find('Dear')).toHaveValue('Sir')

  await phone.page.reload()
  await expect.poll(backgrounds).toEqual([DARK])
  await phone.tap('Looks')
  await phone.wait(200)
  await phone.tap('system')
  expect(await backgrounds()).toEqual([LIGHT, LIGHT])
  await phone.page.emulateMedia({ colorScheme: 'dark' })
  await expect.poll(backgrounds).toEqual([DARK, DARK])
})
