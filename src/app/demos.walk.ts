import { expect, test } from '@/toolkit/testing/phone'

test('a demo looks the same whatever was open before', async ({ phone }) => {
  await phone.open('/fullApps/searchBars')
  const places = () =>
    phone.top
      .locator('*')
      .evaluateAll((all) => all.map((part) => JSON.stringify(part.getBoundingClientRect())))
  const visit = async (route: string) => {
    await phone.page.evaluate((name) => {
      location.hash = name
    }, route)
    await phone.wait(1000)
  }
  await phone.wait(1000)
  const before = await places()
  await visit('/fullApps/plumora')
  await visit('/games/snack')
  await visit('/fullApps/searchBars')
  await expect.poll(places).toEqual(before)
})
