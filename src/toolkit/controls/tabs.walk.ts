import { test } from '@/toolkit/testing/phone'

test('back leads from a tab to the first one, then out; a tab that is left starts anew', async ({
  phone,
}) => {
  await phone.open('tabFrame', { file: 'toolkit.html' })
  await phone.tap('Count')
  await phone.sees('Home 1')
  await phone.tap('Cart')
  await phone.sees('Cart 0')
  await phone.back()
  await phone.sees('Home 0')
  await phone.back()
  await phone.sees('Toolkit')
})

test('tabs that live on wait as they were', async ({ phone }) => {
  await phone.open('livingTabs', { file: 'toolkit.html' })
  await phone.tap('Count')
  await phone.tap('Cart')
  await phone.sees('Cart 0')
  await phone.misses('Home 1')
  await phone.tap('Home')
  await phone.sees('Home 1')
})
