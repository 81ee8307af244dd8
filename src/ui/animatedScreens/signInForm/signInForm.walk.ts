import { expect, type Phone, test } from '@/toolkit/testing/phone'

const logInButton = (phone: Phone) => phone.top.getByRole('button', { name: 'SIGN IN' }).first()
/** Returns the rendered widths of the log-in button's blue fill, check mark and label. */
const widths = (phone: Phone) =>
  logInButton(phone)
    .locator('> *')
    .evaluateAll((parts) => parts.map((part) => Math.round(part.getBoundingClientRect().width)))
const CHECKED = [309, 30, 0]

test('the log-in button turns into a check mark, and only then can be turned back', async ({ phone }) => {
  const logs: string[] = []
  phone.page.on('console', (message) => message.type() === 'log' && logs.push(message.text()))
  await phone.open('/animations/signInForm')
  await phone.wait(500)
  expect(await widths(phone)).toEqual([0, 0, 50])

  await phone.tap(logInButton(phone))
  await phone.wait(80)
  expect((await widths(phone)).slice(1), 'the label is gone before the check mark appears').toEqual([0, 0])
  // Tap immediately: `phone.tap` waits before it taps the same spot again.
  await logInButton(phone).tap()
  await phone.wait(300)
  expect(await widths(phone)).toEqual(CHECKED)

  await phone.tap(logInButton(phone))
  await phone.wait(100)
  await logInButton(phone).tap()
  await phone.wait(400)
  expect(await widths(phone), 'a tap on the way back leads to the check mark again').toEqual(CHECKED)
  expect(logs).toEqual([])
  await phone.tap(logInButton(phone))
  await phone.wait(400)
  expect(logs).toEqual(['Animation reversed'])
})

test('the tab grows into the sign-up form, which is empty each time it opens', async ({ phone }) => {
  await phone.open('/animations/signInForm')
  await phone.wait(500)
  await phone.tap('Sign up')
  await phone.wait(400)
  await phone.misses('Username')
  await phone.wait(150)
  const username = phone.top.getByRole('textbox', { name: 'Username' })
  await phone.type(username, 'ada')
  await phone.tap('Close')
  await phone.misses('Username')
  await phone.wait(200)
  await phone.tap('Sign up')
  await phone.wait(550)
  await expect(username).toHaveValue('')
  await phone.back()
  await phone.expectPages(1)
})

test('both forms fit on a small phone, including their buttons', async ({ phone }) => {
  await phone.page.setViewportSize({ width: 360, height: 640 })
  await phone.open('/animations/signInForm')
  await phone.wait(500)
  await expect(logInButton(phone)).toBeInViewport({ ratio: 1 })
  await phone.tap('Sign up')
  await phone.wait(550)
  await expect(phone.top.getByText('SIGN IN').nth(1)).toBeInViewport({ ratio: 1 })
})
