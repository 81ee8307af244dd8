import { expect, test } from '@/toolkit/testing/phone'

test('a long pull from the top refreshes a list, even an empty one, but a short pull does not', async ({
  phone,
}) => {
  await phone.open('pulls', { file: 'toolkit.html' })
  await phone.swipe([200, 300], [200, 340])
  await phone.wait(1500)
  await phone.sees('Refreshed: 0')
  await phone.swipe([200, 300], [200, 600])
  await phone.wait(500)
  await phone.sees('Refreshed: 0')
  await expect(phone.find('Refresh')).toHaveAttribute('aria-busy', 'true')
  // Another pull during a refresh does not start a second one.
  await phone.swipe([200, 300], [200, 600])
  await phone.wait(2500)
  await phone.sees('Refreshed: 1')
  await phone.tap('Empty the list')
  await phone.swipe([200, 500], [200, 800])
  await phone.wait(1500)
  await phone.sees('Refreshed: 2', 'Loaf 1')
})

test('a scroll area can be pulled beyond both ends, reports how far, and springs back', async ({ phone }) => {
  await phone.open('tabPages', { file: 'toolkit.html' })
  const area = phone.top.locator('.scroll-y').first()
  const topOf = async (text: string) => (await phone.find(text).boundingBox())?.y ?? 0
  const atRest = await topOf('Pasta 1')
  await phone.swipe([200, 400], [200, 600], { hold: true })
  await phone.sees('0, pulled -80')
  expect(await topOf('Pasta 1')).toBe(atRest + 80)
  expect(await topOf('0, pulled -80')).toBe(0)
  await phone.release()
  await phone.wait(600)
  await phone.sees('0, pulled 0')
  expect(await topOf('Pasta 1')).toBe(atRest)
  await area.evaluate((list) => list.scrollTo(0, 1e6))
  await phone.wait(50)
  const last = await topOf('Pasta 30')
  await phone.swipe([200, 600], [200, 500], { hold: true })
  expect(await topOf('Pasta 30')).toBe(last - 40)
  await phone.release()
  await phone.wait(600)
  expect(await topOf('Pasta 30')).toBe(last)
})

test('a pager reports how far it is pulled beyond either end', async ({ phone }) => {
  await phone.open('controls', { file: 'toolkit.html' })
  const pull = async (distance: number) => {
    await phone.swipe([200, 70], [200 + distance, 70], { hold: true })
    const position = Number((await phone.top.getByText(/^Position/).innerText()).split(' ')[1])
    await phone.release()
    await phone.wait(500)
    return position
  }
  await phone.swipe([100, 70], [350, 70])
  await phone.wait(500)
  expect(await pull(150)).toBeLessThan(-0.1)
  await phone.sees('Position: 0.0')
  for (const _ of [1, 2, 3]) await pull(-180)
  expect(await pull(-150)).toBeGreaterThan(3.1)
  await phone.sees('Position: 3.0')
})
