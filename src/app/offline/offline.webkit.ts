import { expect } from '@playwright/test'
import { test } from '@/toolkit/testing/webkit'

test('Safari keeps the app on the device, too', async ({ phone }) => {
  const worker = () => phone.run(() => navigator.serviceWorker.controller?.state)
  await expect.poll(worker, { timeout: 60_000 }).toBe('activated')
})
