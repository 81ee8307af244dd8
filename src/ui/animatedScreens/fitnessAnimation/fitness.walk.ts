import { expect, type Phone, test } from '@/toolkit/testing/phone'

const rows = (phone: Phone) => phone.top.getByRole('listitem')
const OPENING_MS = 800 + 1500
const CLOSING_MS = 1500 + 500 + 800

test.beforeEach(async ({ phone }) => {
  await phone.open('/animations/fitnessAnimation')
  await phone.wait(500)
})

test('the rows of a session appear one by one, and back closes the session, not the screen', async ({
  phone,
}) => {
  await phone.tap('Daily Sessions')
  await phone.wait(740)
  await expect(rows(phone)).toHaveCount(0)
  await phone.wait(60)
  await expect(rows(phone)).toHaveCount(5)
  await phone.wait(700)
  await expect(rows(phone).first()).toHaveCSS('opacity', '0')
  await phone.wait(500)
  await expect(rows(phone).first()).toHaveCSS('opacity', '1')
  await expect(rows(phone).nth(3)).toHaveCSS('opacity', '0')
  await phone.wait(1100)
  await expect(rows(phone).nth(4)).toHaveCSS('opacity', '1')

  await phone.back(5 * 200 + CLOSING_MS + 200)
  await expect(rows(phone)).toHaveCount(0)
  await phone.sees('Daily Sessions', 'MON 07:02')
  await phone.back()
  await phone.expectPages(1)
})

test('closing a session early leaves no row behind, and the next session shows its own exercise', async ({
  phone,
}) => {
  await phone.tapTwice('Daily Sessions')
  await phone.wait(OPENING_MS)
  await phone.tap('Back')
  await phone.wait(800)
  await expect(rows(phone).nth(4), 'no more rows appear once the session closes').toHaveCSS('opacity', '0')
  await phone.wait(200 + CLOSING_MS + 200)

  await phone.tap('Wednesday')
  await phone.wait(OPENING_MS + 100)
  await expect(phone.top.getByRole('heading', { level: 1 })).toHaveText('Legs')
  await expect(rows(phone)).toHaveCount(3)
})

test('back closes a session even while it is still opening', async ({ phone }) => {
  for (const delay of [400, 1900]) {
    await phone.tap('Daily Sessions')
    await phone.wait(delay)
    await phone.back(delay + 2 * 200 + 500 + 200)
    await expect(rows(phone)).toHaveCount(0)
    await phone.sees('Daily Sessions', 'MON 07:02')
  }
  await phone.back()
  await phone.expectPages(1)
})
