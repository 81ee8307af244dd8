import { expect, test } from '@/toolkit/testing/phone'

test('a date can be found by its year, and a dismissed date picker returns nothing', async ({ phone }) => {
  await phone.open('dates', { file: 'toolkit.html' })
  await phone.go('Choose a date')
  await phone.tap('March 2026')
  await phone.tap('1990')
  await phone.sees('Fri, Mar 2') // in 2026, the year of the test's clock, that day is a Monday
  await phone.tap('Next month')
  await phone.wait(400)
  await phone.tap('Thursday, 5 April 1990')
  await phone.sees('Thu, Apr 5')
  await phone.go('OK')
  await phone.sees('Birthday: 05/04/1990')
  await phone.go('Choose a date')
  await phone.sees('April 1990')
  await phone.page.setViewportSize({ width: 915, height: 412 })
  await expect(phone.find('OK')).toBeInViewport({ ratio: 1 })
  await phone.go('Cancel')
  await phone.sees('Birthday: none')
})

test('taps and key presses that are faster than the animation add up', async ({ phone }) => {
  await phone.open('dates', { file: 'toolkit.html' })
  for (const _ of [1, 2, 3]) await phone.find('Next month').tap()
  await phone.wait(500)
  await phone.sees('June 2026')
  for (let step = 0; step < 30; step++) {
    await phone.find('Age').press('ArrowDown')
    await phone.wait(32)
  }
  await phone.wait(300)
  await phone.sees('Age: 52')
})

test('a range can span two months, and starts today at the earliest', async ({ phone }) => {
  await phone.open('dates', { file: 'toolkit.html' })
  await expect(phone.find('Sunday, 1 March 2026')).toBeDisabled()
  await phone.tap('Monday, 30 March 2026')
  await phone.swipe([300, 250], [60, 250])
  await phone.wait(500)
  await phone.tap('Thursday, 2 April 2026')
  await phone.sees('Stay: 30/03/2026 to 02/04/2026')
  // The calendar doesn't go back beyond the month of its first selectable day.
  await phone.swipe([60, 250], [300, 250])
  await phone.wait(500)
  await phone.swipe([60, 250], [300, 250])
  await phone.wait(500)
  await phone.sees('March 2026')
})

test('the arrow keys move the focus from day to day, and on into the next month', async ({ phone }) => {
  await phone.open('dates', { file: 'toolkit.html' })
  const { keyboard } = phone.page
  await phone.find('Monday, 30 March 2026').focus()
  await keyboard.press('ArrowRight')
  await keyboard.press('ArrowDown')
  // `getByRole` skips `aria-hidden` months: April is found while it slides in, March isn't once it is off screen.
  await expect(phone.top.getByRole('button', { name: 'Tuesday, 7 April 2026' })).toBeFocused()
  await phone.wait(500)
  await phone.sees('April 2026')
  await expect(phone.top.getByRole('button', { name: 'Monday, 30 March 2026' })).toHaveCount(0)
  await keyboard.press('Enter')
  await phone.sees('Stay: 07/04/2026 to none')
  for (const _ of [1, 2, 3, 4]) await keyboard.press('PageDown')
  await phone.wait(500)
  await expect(phone.top.locator('[aria-hidden=false] [data-day]:focus'), 'a day is focused').toHaveCount(1)
})

test('the hour and minute wheels of a time picker loop', async ({ phone }) => {
  await phone.open('dates', { file: 'toolkit.html' })
  await phone.find('Minute').press('ArrowUp')
  await phone.find('AM or PM').press('ArrowDown')
  await phone.find('Hour').getByText('11').tap()
  await expect(phone.find('Hour')).toHaveAttribute('aria-valuetext', '11')
  await phone.find('Hour').press('ArrowDown')
  await phone.wait(300)
  await phone.sees('Time: 12:59 PM')
})

test('a wheel keeps turning after a flick, stops on an item, and springs back from beyond its ends', async ({
  phone,
}) => {
  await phone.open('dates', { file: 'toolkit.html' })
  const wheel = phone.find('Age')
  await wheel.scrollIntoViewIfNeeded()
  const box = await wheel.boundingBox()
  if (!box) throw new Error('No wheel')
  const middle = box.y + box.height / 2
  const age = async () => Number(await wheel.getAttribute('aria-valuetext'))
  await phone.swipe([200, middle + 60], [200, middle - 60])
  await phone.wait(100)
  const passing = await age()
  await phone.wait(1500)
  const settled = await age()
  expect(passing).toBeGreaterThan(25)
  expect(settled).toBeGreaterThan(passing)
  const middleOf = async (item: number) => {
    const shown = await wheel.getByText(String(item), { exact: true }).boundingBox()
    return (shown?.y ?? 0) + (shown?.height ?? 0) / 2
  }
  expect(await middleOf(settled)).toBeCloseTo(middle, 0)
  // Pulled beyond its first item, the wheel overscrolls and then returns to it.
  for (const _ of [1, 2, 3, 4]) {
    await phone.swipe([200, middle - 150], [200, middle + 150])
    await phone.wait(1500)
  }
  expect(await middleOf(2)).toBeCloseTo(middle, 0)
})
