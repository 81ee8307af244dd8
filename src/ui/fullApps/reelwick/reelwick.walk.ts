import { expect, type Phone, test } from '@/toolkit/testing/phone'

const CINEMA = '/fullApps/reelwick'
const chosenTab = (phone: Phone) => phone.top.locator('nav [aria-current=page]')

test('the steps into the cinema replace one another, and empty fields let everybody in', async ({
  phone,
}) => {
  await phone.open(CINEMA)
  await phone.wait(1500)
  await phone.sees('Welcome Back', 'Sign in with Social Media')
  await phone.go('Sign up')
  await phone.go('Sign in')
  await expect(phone.find('Password')).toHaveAttribute('data-mark', '•')
  await phone.go('Sign in')
  await phone.sees('Home', 'New', 'Recommend')
  await phone.expectPages(2)
  await phone.back()
  await phone.sees('NFT App')
})

test('tabs start anew; back leads to the first one, the arrow to a fresh frame', async ({ phone }) => {
  await phone.begin(CINEMA, 'MainActivity')
  await phone.tap('Download')
  await phone.sees('Whitefall Pass', '• 1GB')
  await phone.back()
  await expect(chosenTab(phone)).toHaveText('Home')
  await phone.tap('Watchlist')
  await phone.sees('Your watchlist')
  await phone.go('Back')
  await expect(chosenTab(phone)).toHaveText('Home')
  await phone.expectPages(2)
  await phone.back()
  await phone.sees('NFT App')
})

test('without a connection the lists say so, and come when it is back', async ({ phone }) => {
  await phone.begin(CINEMA, 'MainActivity')
  await phone.page.context().setOffline(true)
  for (const tab of ['Watchlist', 'Download']) {
    await phone.tap(tab)
    await phone.sees('No internet Connection')
    await phone.tap('Try again')
    await phone.sees('No internet Connection')
  }
  await phone.page.context().setOffline(false)
  await phone.tap('Try again')
  await phone.sees('Whitefall Pass')
})
