import { setTimeout as wait } from 'node:timers/promises'
import { test } from '@/toolkit/testing/webkit'
import { fullApps } from '@/ui/screens/home/catalogue'
import { smokeSteps } from './smokeSteps'

for (const { appTitle, route } of fullApps)
  test(appTitle, async ({ phone }) => {
    await phone.open(route)
    const steps = smokeSteps[appTitle]
    await (steps ? phone.follow(steps.taps, steps.sees) : wait(6500))
  })
