import { expect, test } from '@/toolkit/testing/phone'

const LIGHT = 'rgb(255, 255, 255)'
const DARK = 'rgb(32, 32, 32)'

test('an app turns dark under an open dialog, keeps the typed text, and is still dark after a reload', async ({
  phone,
}) => {
  const open = () => phone.open('device', { file: 'toolkit.html' })
  const grounds = () =>
    phone.page
      .locator('[data-dark] :is(.page, [role=dialog])')
      .evaluateAll((all) => all.map((one) => getComputedStyle(one).backgroundColor))
  await open()
  await phone.type('Dear', 'Sir')
  await phone.tap('Looks')
  await phone.wait(200)
  expect(await grounds()).toEqual([LIGHT, LIGHT])
  await phone.tap('dark')
  expect(await grounds()).toEqual([DARK, DARK])

  await phone.tap('español')
  await expect(phone.page.getByText('Una carta')).toBeVisible()
  await phone.tap('Close')
  await phone.wait(200)
  await expect(phone.find('Dear')).toHaveValue('Sir')

  await phone.page.reload()
  await expect.poll(grounds).toEqual([DARK])
  await phone.tap('Looks')
  await phone.wait(200)
  await phone.tap('system')
  expect(await grounds()).toEqual([LIGHT, LIGHT])
  await phone.page.emulateMedia({ colorScheme: 'dark' })
  await expect.poll(grounds).toEqual([DARK, DARK])
})
