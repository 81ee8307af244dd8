import { expect, test } from '@/toolkit/testing/phone'

test('a form shows its errors after a tap on its button, then after each edit', async ({ phone }) => {
  await phone.open('forms', { file: 'toolkit.html' })
  await phone.misses('Enter your name')
  await phone.tap('Send')
  await phone.sees('Held back', 'Enter your name', 'Enter your phone', 'Please agree')
  await phone.type('Name', 'Ada')
  await phone.type('Phone', '123')
  await phone.misses('Enter your name')
  // The phone field is only checked by the button, so its message is still there.
  await phone.sees('Enter your phone')
  await phone.type('Password again', 'owl')
  await phone.sees('Not the same')
  await phone.type('Password', 'owl')
  await phone.misses('Not the same')
  await phone.tap('I agree')
  await phone.tap('Send')
  await phone.sees('Sent')
  await phone.misses('Enter your phone', 'Please agree')
})

test('an e-mail field keeps a typed space, and Enter moves on to the next control', async ({ phone }) => {
  await phone.open('forms', { file: 'toolkit.html' })
  await phone.find('E-mail').focus()
  for (const word of ['lena ', '@post.org']) await phone.page.keyboard.insertText(word)
  await expect(phone.find('E-mail')).toHaveValue('lena @post.org')
  // An Enter that only confirms an IME's suggestion doesn't move the focus.
  await phone.find('E-mail').dispatchEvent('keydown', { key: 'Enter', isComposing: true })
  await expect(phone.find('E-mail')).toBeFocused()
  await phone.page.keyboard.press('Enter')
  await expect(phone.find('City')).toBeFocused()
  // Enter focuses the next button but doesn't press it, even if the key is held down. A second Enter presses it.
  await phone.find('Password again').focus()
  await phone.page.keyboard.down('x')
  await phone.page.keyboard.down('Enter')
  await phone.page.keyboard.up('x')
  await phone.page.keyboard.down('Enter')
  await phone.page.keyboard.up('Enter')
  await expect(phone.find('I agree')).toBeFocused()
  await expect(phone.find('I agree')).toHaveAttribute('aria-pressed', 'false')
  await phone.page.keyboard.press('Enter')
  await expect(phone.find('I agree')).toHaveAttribute('aria-pressed', 'true')
})

test('a password is in a plain text field, which browsers do not offer to save', async ({ phone }) => {
  await phone.open('forms', { file: 'toolkit.html' })
  await phone.type('Password', 'owl')
  const field = phone.find('Password')
  await expect(field).toHaveCSS('-webkit-text-security', 'disc')
  await phone.tap('Show password')
  await expect(field).toHaveCSS('-webkit-text-security', 'none')
  await expect(phone.page.locator('form, [type=password]')).toHaveCount(0)
})

test('focusing a field that is still sliding in does not scroll the list sideways', async ({ phone }) => {
  await phone.open('forms', { file: 'toolkit.html' })
  const list = phone.top.locator('.scroll-y')
  const scrollLeft = () => list.evaluate((element) => element.scrollLeft)
  const city = phone.find('City')
  await city.evaluate((field) => {
    const row = field.closest('.scroll-y > *') as HTMLElement
    row.style.transform = 'translateX(100vw)'
  })
  await city.focus()
  await expect.poll(scrollLeft).toBe(0)
  await phone.page.keyboard.type('Oslo')
  await expect.poll(scrollLeft).toBe(0)
})
