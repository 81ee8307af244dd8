import { test } from '@/toolkit/testing/firefox'
import { expect } from '@/toolkit/testing/phone'
import { fullApps } from '@/ui/screens/home/catalogue'
import { nameOf } from './nameOf'
import { smokeSteps } from './smokeSteps'

test('the catalogue leads to an app and back', async ({ phone }) => {
  await phone.open()
  await phone.wait(6500)
  await phone.go('News App')
  await phone.wait(6500)
  await phone.sees('Get Started')
  await phone.back()
  await phone.go('Games')
  await phone.wait(1000)
  await phone.sees('Brick Breaker')
})

test('dragging a picture with the mouse turns the page, and starts no drag and drop', async ({ phone }) => {
  await phone.open('/fullApps/pagination')
  await phone.wait(500)
  await phone.swipe([350, 200], [80, 200])
  await phone.wait(500)
  await expect(phone.top.getByRole('textbox')).toHaveValue('2')
})

for (const { appTitle, route } of fullApps)
  test(appTitle, async ({ phone }) => {
    await phone.open(route)
    // Splash screens open the next page by themselves.
    await phone.wait(6500)
    const steps = smokeSteps[appTitle]
    if (!steps) return expect(phone.top.and(phone.page.locator(`.${nameOf(route)}`))).not.toBeEmpty()
    for (const label of steps.taps) {
      await phone.tap(label)
      await phone.wait(2500)
    }
    await phone.sees(steps.sees)
  })
