import { expect } from '@playwright/test'
import { test } from '@/toolkit/testing/webkit'

test('Safari caches the app for offline use, too', async ({ phone }) => {
  const worker = () => phone.run(() => navigator.serviceWorker.controller?.state)
  await expect.poll(worker, { timeout: 60_000 }).toBe('activated')
})
