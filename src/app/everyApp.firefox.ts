import { test } from '@/toolkit/testing/firefox'
import { expect } from '@/toolkit/testing/phone'
import { anyGame, lastApp } from '@/ui/screens/home/anyDemos'
import { fullApps } from '@/ui/screens/home/catalogue'
import { nameOf } from './nameOf'
import { smokeSteps } from './smokeSteps'

test('the catalogue leads to an app and back', async ({ phone }) => {
  await phone.open()
  await phone.wait(6500)
  await phone.go(lastApp.appTitle)
  await phone.wait(6500)
  await phone.expectPages(2)
  await expect(phone.top).not.toHaveText(/^$|could not be loaded/)
  await phone.back()
  await phone.go('Games')
  await phone.wait(1000)
  await phone.sees(anyGame.title)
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
