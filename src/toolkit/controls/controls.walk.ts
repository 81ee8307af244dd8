import type { Locator } from '@playwright/test'
import { expect, test } from '@/toolkit/testing/phone'

test('swipes turn the pages of a pager, but not beyond the last one', async ({ phone }) => {
  await phone.open('controls', { file: 'toolkit.html' })
  await phone.swipe([300, 70], [100, 70])
  await phone.wait(500)
  await phone.sees('Page: 2')
  await phone.swipe([300, 70], [100, 70])
  await phone.wait(500)
  await phone.swipe([300, 70], [100, 70])
  await phone.wait(500)
  await phone.sees('Position: 3.0')
  // A swipe from the edge of the screen is the gesture to go back, and doesn't turn the pager.
  await phone.swipe([20, 70], [205, 70], { steps: 40 })
  await phone.wait(500)
  await phone.sees('Page: 3')
})

test('a pager turns to the page that gets the keyboard focus', async ({ phone }) => {
  await phone.open('controls', { file: 'toolkit.html' })
  await phone.find('Colours').focus()
  // The first Tab focuses the page that the pager already shows.
  for (const page of [1, 2, 3]) {
    await phone.page.keyboard.press('Tab')
    await phone.wait(500)
    await phone.sees(`Page: ${page}`)
    await expect(phone.find('Colours')).toHaveJSProperty('scrollLeft', 0)
  }
  // After a swipe has moved the focused page off screen, the arrow keys continue from the page that is shown now.
  for (const page of [2, 1]) {
    await phone.swipe([100, 70], [300, 70])
    await phone.wait(500)
    await phone.sees(`Page: ${page}`)
  }
  await phone.page.keyboard.press('ArrowLeft')
  await phone.wait(500)
  await phone.sees('Page: 0')
})

test('tabbing into a pager focuses the page that it shows, and tabbing back leaves it again', async ({
  phone,
}) => {
  await phone.open('controls', { file: 'toolkit.html' })
  for (const [from, enterKey, leaveKey] of [
    ['Colours', 'Tab', 'Shift+Tab'],
    ['Carousel', 'Shift+Tab', 'Tab'],
  ] as const) {
    await phone.find(from).focus()
    await phone.page.keyboard.press(enterKey)
    await expect(phone.find('Colour 2')).toBeFocused()
    await phone.page.keyboard.press(leaveKey)
    await expect(phone.find(from)).toBeFocused()
    await phone.wait(500)
    await phone.sees('Page: 1')
  }
})

test('a carousel turns automatically, except under a dialog, and loops both ways', async ({ phone }) => {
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

test('fields reject characters, codes fill their slots, countries can be searched', async ({ phone }) => {
  await phone.open('controls', { file: 'toolkit.html' })
  await phone.type('Only digits', '+1a2')
  await expect(phone.find('Only digits')).toHaveValue('12')
  await phone.page.keyboard.press('ArrowLeft')
  await phone.page.keyboard.type('-3')
  await expect(phone.find('Only digits'), 'a rejected character does not move the caret').toHaveValue('132')
  await phone.type('One-time code', '12x3456789')
  await phone.sees('Code: 123456')
  // A surplus digit is dropped. If the input kept it, Backspace would delete it instead of the last digit shown.
  await phone.find('One-time code').focus()
  await phone.page.keyboard.type('7')
  await expect(phone.find('One-time code')).toHaveValue('123456')
  // A complete code takes the focus off the field, which closes the on-screen keyboard. Pasting replaces the code.
  const code = phone.find('One-time code')
  await expect(code).not.toBeFocused()
  await code.evaluate((field) => {
    const clipboardData = new DataTransfer()
    clipboardData.setData('text', 'Your code: 98 76 54')
    field.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }))
  })
  await phone.sees('Code: 987654')
  // A tap on a digit lets the user overwrite it.
  const box = await code.boundingBox()
  await phone.page.touchscreen.tap((box?.x ?? 0) + (box?.width ?? 0) * 0.4, (box?.y ?? 0) + 10)
  await expect(phone.page.locator('[data-current=true] > :first-child')).toBeVisible()
  await phone.page.keyboard.type('1')
  await phone.sees('Code: 981654')
  // A digit typed after a deletion fills the gap, and the digits after it stay.
  await phone.page.keyboard.press('Backspace')
  await phone.page.keyboard.type('7')
  await phone.sees('Code: 981754')
  for (const key of ['Backspace', 'Backspace', '6', '3']) await phone.page.keyboard.press(key)
  await phone.sees('Code: 981634')
  await phone.page.keyboard.press('End')
  for (const _ of [1, 2]) await phone.page.keyboard.press('Backspace')
  await phone.sees('Code: 9816')
  // If Ctrl is held down, the browser moves the input's caret, and the highlighted slot has to follow.
  await phone.page.keyboard.press('Control+Home')
  await phone.page.keyboard.type('5')
  await phone.sees('Code: 5816')
  // Fast typists press the next key before they release the last one.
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
  // The button is focused again, but without a focus ring, as it was tapped.
  await expect(phone.find('Country: +64 New Zealand')).toBeFocused()
  await expect(phone.page.locator('.focus-ring')).toBeHidden()
})

test('a like button responds once per second, and a rating can have half stars', async ({ phone }) => {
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

test('sliders follow one finger and the arrow keys, and a row unfolds', async ({ phone }) => {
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
  // A second finger doesn't move the thumb that the first finger is dragging.
  const letters = phone.find('Letters')
  await letters.scrollIntoViewIfNeeded()
  const thumb = await letters.boundingBox()
  if (!thumb) throw new Error('No thumb')
  const [thumbX, thumbY] = [thumb.x + thumb.width / 2, thumb.y + thumb.height / 2]
  await phone.touch('touchStart', [thumbX, thumbY])
  for (const x of [thumbX + 10, thumbX + 40]) await phone.touch('touchMove', [x, thumbY])
  const reached = await letters.getAttribute('aria-valuenow')
  await phone.touch('touchStart', [thumbX + 40, thumbY], [thumbX + 200, thumbY])
  await phone.touch('touchMove', [thumbX + 40, thumbY], [thumbX + 170, thumbY])
  await expect(letters).toHaveAttribute('aria-valuenow', `${reached}`)
  await phone.touch('touchEnd')
  await phone.tap('How do I pay?')
  await phone.wait(300)
  // `phone.sees()` would also find the text of a folded row, which is only clipped.
  await expect(phone.find('With a card, or at the door.')).toBeInViewport()
})

test('a drop-down shows the selected choice, and marks it in its menu', async ({ phone }) => {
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
