import { expect, test } from '@/toolkit/testing/phone'

/** Number of open pages without a dialog: the catalogue, and the dialogs screen above it. */
const PAGES = 2
const outside = { x: 10, y: 850 }

test('only the first dialog closes on a tap outside it', async ({ phone }) => {
  await phone.open('/fullApps/dialogs')
  await phone.wait(500)
  for (const [button, title, stays] of [
    ['Dialog 1', 'Oops!', 0],
    ['Dialog 2', 'Success!', 1],
    ['Dialog 3', 'Alert!', 1],
  ] as const) {
    await phone.tap(button)
    await phone.wait(900)
    await phone.sees(title)
    await phone.page.touchscreen.tap(outside.x, outside.y)
    await phone.wait(300)
    await phone.expectPages(PAGES + stays)
    if (stays) await phone.back()
    await phone.expectPages(PAGES)
  }
})

test('a button closes its dialog after its animation, and never the page below', async ({ phone }) => {
  await phone.open('/fullApps/dialogs')
  await phone.wait(500)
  for (const [dialog, button, closingMs] of [
    ['Dialog 1', 'OK', 0],
    ['Dialog 2', 'OK', 500],
    ['Dialog 3', 'Yes', 800],
    ['Dialog 3', 'No', 800],
  ] as const) {
    await phone.tap(dialog)
    await phone.wait(900)
    await phone.tapTwice(button)
    if (closingMs) {
      await phone.wait(closingMs - 150)
      await expect(phone.top.getByRole('dialog'), 'the closing animation is still running').toHaveCount(1)
    }
    await phone.wait(400)
    await phone.expectPages(PAGES)
    await phone.sees('Dialog 1')

    await phone.tap(dialog)
    await phone.wait(900)
    await phone.tap(button)
    await phone.back(1200)
    await phone.expectPages(PAGES)
  }
})
