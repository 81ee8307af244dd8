import { test } from '@/toolkit/testing/phone'

test('ordering a cake requires a name, and the first screen then thanks the customer', async ({ phone }) => {
  await phone.begin('/fullApps/bakery', 'Bakery')
  await phone.go('Lemon drizzle')
  await phone.tap('Order for 4.50')
  await phone.sees('Who is it for?')
  await phone.type('Your name', 'Ada')
  await phone.go('Order for 4.50')
  await phone.sees('Thank you, Ada!')
})
