import { expect, test } from '@/toolkit/testing/phone'

const MARKET = 'fullApps/nftApp'

test('quick taps skip no step of the wallet setup, and the system back button closes the app from any page', async ({
  phone,
}) => {
  await phone.open()
  await phone.wait(2000) // until the app's card has appeared
  await phone.go('NFT App')
  await phone.swipe([350, 500], [50, 500])
  await phone.wait(500)
  await expect(phone.find('New App will Enable\nImage Artist to Easily\nSell Their Artwork')).toBeInViewport()
  await phone.go('Sign in')
  await phone.sees('Log in!', 'Email Address', 'Password')
  await phone.go('Sign in')
  await phone.sees('Re-type Password', 'Confirm\nPassword')
  await phone.swipe([350, 300], [50, 300])
  await phone.wait(500)
  await expect(phone.find('Secure Your NFT!')).toBeInViewport({ ratio: 1 })
  for (const title of ['Secure Your Password!', 'Confirm secret Phrase!']) {
    await phone.tap('Next')
    await phone.wait(300)
    // Tap again while the next phase slides in: this must be ignored. The button may already say "Done".
    await phone.top.getByRole('button', { name: /Next|Done/ }).tap()
    await phone.wait(500)
    await expect(phone.find(title)).toBeInViewport({ ratio: 1 })
  }
  await phone.sees("Let'sGet")
  await phone.go('Done')
  await phone.sees('Successfull Security Recover')
  await phone.go('Back')
  await phone.sees('Log in!')
  await phone.go('Sign in')
  await phone.back()
  await phone.seesCatalogue()
})

test('after the wallet setup, the home page opens, and each of its tabs leads to its page', async ({
  phone,
}) => {
  await phone.begin(MARKET, 'SuccessfulSecure')
  await phone.go('Get Started')
  await phone.sees('NFT Market', 'Search', 'Sculpture', 'Available ART (70)', '@mirasolen', 'Highest bid 1/1')
  await expect(phone.top.locator('img[src*="gem.jpg"]').first()).toBeVisible()
  const pages = {
    Results: ['Fllter Results', 'Search', '@velvetowl'],
    Create: ['Multiple', 'Put on marketplace', 'Open for bids', 'upload fill'],
    Profile: ['mira@example.com', 'Collected', 'Available ART (70)'],
    Settings: ['Setting', 'My Bought'],
    Home: ['NFT Market', 'Highest bid 1/1'],
  }
  for (const [tab, texts] of Object.entries(pages)) {
    await phone.tap(tab)
    await phone.sees(...texts)
  }
})

test('the sign-up page opens from the sign-in page, and its "Close" button leads back', async ({ phone }) => {
  await phone.open(MARKET)
  await phone.go('Sign in')
  await phone.go('Sign up')
  await phone.sees('Sign Up!', 'Full Name', 'Email Address', 'Password')
  await phone.go('Close')
  await phone.sees('Log in!')
})

test('the code field accepts one digit per box, and both buttons on its page return to the sign-in page', async ({
  phone,
}) => {
  await phone.open(MARKET)
  await phone.go('Sign in')
  for (const leave of ['Continue', 'Close']) {
    await phone.go('Forgot Password!')
    await phone.sees('Enter your Email!', 'Email Address')
    await phone.go('Continue')
    const code = phone.find('One-time code')
    await code.focus()
    await phone.page.keyboard.type('x1')
    await expect(code).toHaveValue('1')
    await phone.page.keyboard.insertText('345')
    await expect(code).toHaveValue('1345')
    await phone.go(leave)
    await phone.sees('Log in!')
  }
})

test('the clock updates every second without resetting anything else, and all tabs keep their state', async ({
  phone,
}) => {
  await phone.begin(MARKET, 'HomePage')
  await phone.tap('Follow', 1)
  await phone.tap('Follow')
  await phone.tap('Following')
  await expect(phone.top.getByRole('button', { name: /^Follow/ })).toHaveText(['Following', 'Follow'])
  await phone.type('Search', 'gem')
  const list = phone.top.locator('.scroll-y').first()
  await list.evaluate((area) => area.scrollTo(0, 120))
  const clock = phone.top.getByText(/^10:00:\d\d Left$/)
  const before = await clock.textContent()
  await phone.wait(1000)
  const seconds = (text: string | null) => Number(text?.slice(6, 8))
  expect(seconds(await clock.textContent())).toBe(seconds(before) + 1)
  await phone.page.keyboard.type('s')
  await expect(phone.find('Search')).toHaveValue('gems')
  expect(await list.evaluate((area) => area.scrollTop)).toBe(120)

  await phone.tap('Results')
  await phone.go('Filter')
  await phone.sees('Paintings', 'Ethereum', '24 Hours')
  await phone.tap('Polygan')
  await phone.tap('1 Month')
  await phone.tap('Apply Filter')
  await phone.sees('Reset')
  await phone.page.touchscreen.tap(200, 30)
  await phone.wait(400)
  await phone.tap('Create')
  await phone.tap(phone.top.getByRole('switch'))
  await phone.tap('Results')
  await phone.go('Filter')
  await expect(phone.top.locator('[aria-pressed=true]')).toHaveText(['All Categories', 'Polygan', '1 Month'])
  await phone.page.touchscreen.tap(200, 30)
  await phone.wait(400)
  await phone.tap('Create')
  await expect(phone.top.getByRole('switch')).toBeChecked()
  await phone.tap('Home')
  await expect(phone.find('Search')).toHaveValue('gems')
  await phone.sees('Following')
})

test('going back from the lists returns to the home page, and a drop-down shows the selected entry', async ({
  phone,
}) => {
  await phone.begin(MARKET, 'HomePage')
  await phone.go('View All')
  await phone.type('Search', '#9')
  await expect(phone.top.getByText('Lumen Forms #6')).toHaveCount(7)
  await phone.go('Bid now')
  await phone.sees('All Categories')
  await phone.go('Back')
  await phone.go('View all')
  await phone.sees('@velvetowl')
  await phone.go('Top Seller')
  await phone.go('Item 4')
  await phone.sees('Item 4')
  await phone.sees('in 1 Day')
  await phone.go('Back')
  await phone.sees('Top sellers')
})

test('the currency of a bid is kept when its sheet closes, but not when its page closes', async ({
  phone,
}) => {
  await phone.begin(MARKET, 'HomePage')
  await phone.go('Highest bid 1/1')
  await phone.sees('Aurora Brilliant #2305', 'Last Bid', 'Mira Solen')
  await phone.go('Place your bid')
  await phone.sees('History of Bid', '0.56 ETH')
  await phone.tap('ETH')
  await phone.wait(300)
  await phone.tap('Item 3')
  await phone.wait(300)
  await phone.type('Minimum bid 0.60 ETH', '0.7')
  await phone.go('Submit')
  await phone.sees('Item 3')
  await phone.page.touchscreen.tap(200, 30)
  await phone.wait(400)
  await phone.sees('0.09 ETH')
  await phone.go('Place your bid')
  await phone.sees('Item 3')
  await expect(phone.find('Minimum bid 0.60 ETH')).toHaveValue('')
  await phone.page.touchscreen.tap(200, 30)
  await phone.wait(400)
  await phone.go('Back')
  await phone.go('Highest bid 1/1')
  await phone.go('Place your bid')
  await phone.sees('ETH')
})

test('the app stays left-to-right when the catalogue is right-to-left', async ({ phone }) => {
  await phone.open(MARKET)
  await phone.page.evaluate(() => {
    document.documentElement.dir = 'rtl'
  })
  await phone.go('Sign in')
  await expect(phone.find('Log in!')).toHaveCSS('text-align', 'left')
})
