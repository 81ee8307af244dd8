import type { Locator } from '@playwright/test'
import { expect, test } from '@/toolkit/testing/phone'

test("a swipe turns a pager's page, but none beyond the last", async ({ phone }) => {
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
  // It begins on the page that is shown.
  for (const page of [1, 2, 3]) {
    await phone.page.keyboard.press('Tab')
    await phone.wait(500)
    await phone.sees(`Page: ${page}`)
    await expect(phone.find('Colours')).toHaveJSProperty('scrollLeft', 0)
  }
  // A finger takes what had the focus out of sight; the keys turn on from the page that it has brought.
  for (const page of [2, 1]) {
    await phone.swipe([100, 70], [300, 70])
    await phone.wait(500)
    await phone.sees(`Page: ${page}`)
  }
  await phone.page.keyboard.press('ArrowLeft')
  await phone.wait(500)
  await phone.sees('Page: 0')
})

test('the keyboard comes onto the page that a pager shows, and leaves it where it came in', async ({
  phone,
}) => {
  await phone.open('controls', { file: 'toolkit.html' })
  for (const [from, there, back] of [
    ['Colours', 'Tab', 'Shift+Tab'],
    ['Carousel', 'Shift+Tab', 'Tab'],
  ] as const) {
    await phone.find(from).focus()
    await phone.page.keyboard.press(there)
    await expect(phone.find('Colour 2')).toBeFocused()
    await phone.page.keyboard.press(back)
    await expect(phone.find(from)).toBeFocused()
    await phone.wait(500)
    await phone.sees('Page: 1')
  }
})

test('a carousel turns by itself, round and round, but not under a dialog or a finger', async ({ phone }) => {
  await phone.open('controls', { file: 'toolkit.html' })
  await phone.sees('Slide: 0')
  await phone.wait(5000)
  await phone.sees('Slide: 1')
  await phone.wait(14600)
  await phone.sees('Slide: 0')
  await phone.tap('Country: +91 India')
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
  await phone.page.keyboard.press('ArrowLeft')
  await phone.page.keyboard.type('-3')
  await expect(phone.find('Only digits'), 'a dropped character moves no caret').toHaveValue('132')
  await phone.type('One-time code', '12x3456789')
  await phone.sees('Code: 123456')
  // One digit too many is nowhere kept, so that the delete key reaches the last one that is seen.
  await phone.find('One-time code').focus()
  await phone.page.keyboard.type('7')
  await expect(phone.find('One-time code')).toHaveValue('123456')
  // The keyboard goes once the code is full; a pasted one takes the place of what is there.
  const code = phone.find('One-time code')
  await expect(code).not.toBeFocused()
  await code.evaluate((field) => {
    const clipboardData = new DataTransfer()
    clipboardData.setData('text', 'Your code: 98 76 54')
    field.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }))
  })
  await phone.sees('Code: 987654')
  // A digit is put right in its own slot.
  const box = await code.boundingBox()
  await phone.page.touchscreen.tap((box?.x ?? 0) + (box?.width ?? 0) * 0.4, (box?.y ?? 0) + 10)
  await expect(phone.page.locator('[data-current=true] > :first-child')).toBeVisible()
  await phone.page.keyboard.type('1')
  await phone.sees('Code: 981654')
  // What is typed after deleting fills the gap, and leaves the digits behind it alone.
  await phone.page.keyboard.press('Backspace')
  await phone.page.keyboard.type('7')
  await phone.sees('Code: 981754')
  for (const key of ['Backspace', 'Backspace', '6', '3']) await phone.page.keyboard.press(key)
  await phone.sees('Code: 981634')
  await phone.page.keyboard.press('End')
  for (const _ of [1, 2]) await phone.page.keyboard.press('Backspace')
  await phone.sees('Code: 9816')
  // With Ctrl a key is the browser's, but the slot follows.
  await phone.page.keyboard.press('Control+Home')
  await phone.page.keyboard.type('5')
  await phone.sees('Code: 5816')
  // Quick fingers press the next key before the last one is up.
  await phone.page.keyboard.down('ArrowRight')
  await phone.page.keyboard.press('Backspace')
  await phone.page.keyboard.up('ArrowRight')
  await phone.page.keyboard.type('9')
  await phone.sees('Code: 5896')
  await phone.tap('Country: +91 India')
  await phone.wait(300)
  await phone.type('Search', 'zeal')
  await phone.tap('New Zealand')
  await phone.wait(300)
  await phone.sees('Country: +64 New Zealand')
  await phone.go('Country: +64 New Zealand')
  await phone.type('Search', 'i')
  await phone.back()
  // It has the focus again, though no keyboard has reached it.
  await expect(phone.find('Country: +64 New Zealand')).toBeFocused()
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
  // A second finger leaves to the first what that one drags.
  const letters = phone.find('Letters')
  await letters.scrollIntoViewIfNeeded()
  const thumb = await letters.boundingBox()
  if (!thumb) throw new Error('No thumb')
  const [at, line] = [thumb.x + thumb.width / 2, thumb.y + thumb.height / 2]
  await phone.touch('touchStart', [at, line])
  for (const x of [at + 10, at + 40]) await phone.touch('touchMove', [x, line])
  const reached = await letters.getAttribute('aria-valuenow')
  await phone.touch('touchStart', [at + 40, line], [at + 200, line])
  await phone.touch('touchMove', [at + 41, line], [at + 200, line])
  await expect(letters).toHaveAttribute('aria-valuenow', `${reached}`)
  await phone.touch('touchEnd')
  await phone.tap('How do I pay?')
  await phone.wait(300)
  // What is folded away counts as seen: it is only cut off.
  await expect(phone.find('With a card, or at the door.')).toBeInViewport()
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
