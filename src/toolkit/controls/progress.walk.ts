import { expect, test } from '@/toolkit/testing/phone'

test('a progress bar grows from 0 to each new value', async ({ phone }) => {
  await phone.open('progress', { file: 'toolkit.html' })
  const percent = async () => Number(await phone.find('Storage').getAttribute('aria-valuenow'))
  await phone.wait(1200)
  expect(await percent()).toBe(30)
  await phone.tap('To 60 %')
  await phone.wait(300)
  expect(await percent()).toBeLessThan(30)
  await phone.wait(1000)
  expect(await percent()).toBe(60)
})

test('a countdown shows each second, reports its end once and can be restarted', async ({ phone }) => {
  await phone.open('progress', { file: 'toolkit.html' })
  // Restart the countdown: it has already been running for a while if a busy machine was slow to open the page.
  await phone.tap('Count again')
  await phone.sees('Seconds left: 60')
  await phone.wait(1000)
  await phone.sees('Seconds left: 59')
  await phone.wait(5000)
  await phone.sees('Ends told: 1') // the ring's 5-second animation has ended, the countdown hasn't
  await phone.wait(60_000)
  await phone.sees('Seconds left: 0', 'Ends told: 2')
  await phone.tap('Count again')
  await phone.sees('Seconds left: 60')
  // `fastForward` runs each timer once at most, as when the phone wakes up after half a minute of sleep.
  await phone.page.clock.fastForward(30_000)
  await phone.sees('Seconds left: 30')
})
