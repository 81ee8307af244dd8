import type { Locator } from '@playwright/test'
import { expect, test } from '@/toolkit/testing/phone'

test('a pager follows the finger, gives way at its ends and rests on a page', async ({ phone }) => {
  await phone.open('controls', { file: 'toolkit.html' })
  await phone.swipe([300, 70], [100, 70])
  await phone.wait(500)
  await phone.sees('Page: 2')
  await phone.swipe([300, 70], [100, 70])
  await phone.wait(500)
  await phone.swipe([300, 70], [100, 70])
  await phone.wait(500)
  await phone.sees('Page: 3')
  // From the edge it is the page that moves, not the pager.
  await phone.swipe([20, 70], [205, 70], { steps: 40 })
  await phone.wait(500)
  await phone.sees('Page: 3')
})

test('a pager turns to what the keyboard reaches on it', async ({ phone }) => {
  await phone.open('controls', { file: 'toolkit.html' })
  await phone.find('Colours').focus()
  for (const page of [0, 1, 2, 3]) {
    await phone.page.keyboard.press('Tab')
    await phone.wait(500)
    await phone.sees(`Page: ${page}`)
    await expect(phone.find('Colours')).toHaveJSProperty('scrollLeft', 0)
  }
})

test('a carousel turns by itself, round and round, but not under a dialog or a finger', async ({ phone }) => {
  await phone.open('controls', { file: 'toolkit.html' })
  await phone.sees('Slide: 0')
  await phone.wait(5000)
  await phone.sees('Slide: 1')
  await phone.wait(14600)
  await phone.sees('Slide: 0')
  await phone.tap('Country: India')
  await phone.wait(10000)
  await phone.back()
  await phone.sees('Slide: 0')
  await phone.swipe([100, 210], [300, 210])
  await phone.wait(500)
  await phone.sees('Slide: 3')
})

test('fields filter, codes fill their slots, countries are found', async ({ phone }) => {
  await phone.open('controls', { file: 'toolkit.html' })
  await phone.type('Only digits', '+1a2')
  await expect(phone.find('Only digits')).toHaveValue('12')
  await phone.type('One-time code', '12x3456789')
  await phone.sees('Code: 123456')
  // The keyboard goes once the code is full; a pasted one takes the place of what is there.
  const code = phone.find('One-time code')
  await expect(code).not.toBeFocused()
  await code.evaluate((field) => {
    const clipboardData = new DataTransfer()
    clipboardData.setData('text', 'Your code: 98 76 54')
    field.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }))
  })
  await phone.sees('Code: 987654')
  await phone.tap('Country: India')
  await phone.wait(300)
  await phone.type('Search', 'zeal')
  await phone.tap('New Zealand')
  await phone.wait(300)
  await phone.sees('Country: New Zealand')
  await phone.go('Country: New Zealand')
  await phone.type('Search', 'i')
  await phone.back()
  // It has the focus again, though no keyboard has reached it.
  await expect(phone.find('Country: New Zealand')).toBeFocused()
  await expect(phone.page.locator('.focus-ring')).toBeHidden()
})

test('a like bursts once per second, stars count in halves', async ({ phone }) => {
  await phone.open('controls', { file: 'toolkit.html' })
  await phone.tapTwice('Like')
  await phone.wait(300)
  await phone.sees('Likes: 1')
  await phone.wait(1000)
  await phone.tap('Like')
  await phone.sees('Likes: 2')
  const stars = phone.find('Rating')
  const box = await stars.boundingBox()
  if (!box) throw new Error('No stars')
  await phone.page.touchscreen.tap(box.x + box.width * 0.49, box.y + 20)
  await phone.sees('Rating: 2.5')
})

test('a range is dragged and typed, and a row unfolds in place', async ({ phone }) => {
  await phone.open('controls', { file: 'toolkit.html' })
  const to = phone.find('Price, to')
  await to.scrollIntoViewIfNeeded()
  const box = await to.boundingBox()
  if (!box) throw new Error('No thumb')
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2]
  await phone.swipe([x, y], [400, y])
  await phone.sees('Price: 50 to 5000')
  await phone.find('Price, from').focus()
  await phone.page.keyboard.press('ArrowRight')
  await phone.sees('Price: 51 to 5000')
  await phone.tap('How do I pay?')
  await phone.wait(300)
  await phone.sees('With a card, or at the door.')
})

test('a drop-down tells which choice holds, on itself and in its menu', async ({ phone }) => {
  await phone.open('controls', { file: 'toolkit.html' })
  await phone.go('Drink')
  await phone.go('Tea')
  await phone.go('Tea')
  const [tea, coffee] = ['Tea', 'Coffee'].map((name) => phone.top.getByRole('menuitemradio', { name }))
  await expect(tea as Locator).toBeChecked()
  await expect(coffee as Locator).not.toBeChecked()
  const colour = await (tea as Locator).evaluate((item) => getComputedStyle(item).backgroundColor)
  await expect(coffee as Locator).not.toHaveCSS('background-color', colour)
})
