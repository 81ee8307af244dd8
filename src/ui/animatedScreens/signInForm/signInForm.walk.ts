import { expect, type Phone, test } from '@/toolkit/testing/phone'

const logInButton = (phone: Phone) => phone.top.getByRole('button', { name: 'SIGN IN' }).first()
/** How large the blue, the check mark and the label of the log-in button are drawn. */
const widths = (phone: Phone) =>
  logInButton(phone)
    .locator('> *')
    .evaluateAll((parts) => parts.map((part) => Math.round(part.getBoundingClientRect().width)))
const CHECKED = [309, 30, 0]

test('the log-in button turns to a check mark, and back by a tap once it has', async ({ phone }) => {
  const said: string[] = []
  phone.page.on('console', (message) => message.type() === 'log' && said.push(message.text()))
  await phone.open('/animations/signInForm')
  await phone.wait(500)
  expect(await widths(phone)).toEqual([0, 0, 50])

  await phone.tap(logInButton(phone))
  await phone.wait(80)
  expect((await widths(phone)).slice(1), 'the label is gone before the check mark comes').toEqual([0, 0])
  // At once: `phone.tap` would first wait and see.
  await logInButton(phone).tap()
  await phone.wait(300)
  expect(await widths(phone)).toEqual(CHECKED)

  await phone.tap(logInButton(phone))
  await phone.wait(100)
  await logInButton(phone).tap()
  await phone.wait(400)
  expect(await widths(phone), 'turned round again on its way back').toEqual(CHECKED)
  expect(said).toEqual([])
  await phone.tap(logInButton(phone))
  await phone.wait(400)
  expect(said).toEqual(['Animation reversed'])
})

test('the tab grows into a form, which is empty each time', async ({ phone }) => {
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

test('both forms fit a small phone, down to their buttons', async ({ phone }) => {
  await phone.page.setViewportSize({ width: 360, height: 640 })
  await phone.open('/animations/signInForm')
  await phone.wait(500)
  await expect(logInButton(phone)).toBeInViewport({ ratio: 1 })
  await phone.tap('Sign up')
  await phone.wait(550)
  await expect(phone.top.getByRole('button', { name: 'SIGN IN' }).last()).toBeInViewport({ ratio: 1 })
})
