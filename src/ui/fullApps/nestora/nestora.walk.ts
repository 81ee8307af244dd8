import { expect, type Phone, test } from '@/toolkit/testing/phone'

const APP = '/fullApps/nestora'

const button = (phone: Phone, name: string) => phone.top.getByRole('button', { name, exact: true })

/** Returns the horizontal distance in px between the tab bar's dot and the centre of a tab. */
const dotDistance = async (phone: Phone, name: string) => {
  const bar = phone.top.getByRole('navigation')
  const [tab, dot] = [
    await bar.getByRole('button', { name }).boundingBox(),
    await bar.locator('circle').boundingBox(),
  ]
  if (!tab || !dot) throw new Error(`${name} is not there`)
  return Math.abs(tab.x + tab.width / 2 - dot.x - dot.width / 2)
}

/** Signs in, which opens the home tab with only the catalogue below it. */
const signIn = async (phone: Phone) => {
  await phone.begin(APP, 'KavriSignIn')
  await phone.wait(2600)
  await phone.go(button(phone, 'Sign In'))
}

test('splash screen, introduction, sign-in page and home tab replace each other', async ({ phone }) => {
  await phone.open(APP)
  await phone.wait(2500)
  await phone.sees('Find the perfect place')
  await phone.swipe([350, 300], [50, 300])
  await phone.wait(400)
  await phone.sees('Buy, Sell & Rent Properties')
  await phone.tap('Next')
  await phone.wait(500)
  await phone.sees('Start Finding Your Home')
  await phone.tapTwice('Get Started')
  await phone.wait(1500)
  await phone.sees(
    'Continue your Nestora',
    'rowan@example.com',
    '**************',
    'Forgot Password?',
    'Google',
  )
  await phone.expectPages(2)
  await phone.wait(2600)
  await phone.go(button(phone, 'Sign In'))
  await phone.sees('Featured Listings', 'Search Property', 'Family', 'Commercial', 'Alpha Towers, $5,000')
  await phone.sees('Velmora Home', 'Post an Ad', '$15,000')
  await phone.back()
  await phone.seesCatalogue()
})

test('the introduction can be skipped; the sign-in and sign-up pages link to each other', async ({
  phone,
}) => {
  await phone.begin(APP, 'KavriIntroSlider')
  await phone.go('Skip')
  await phone.wait(2600)
  await phone.sees('Continue your Nestora')
  await phone.go('Sign Up.')
  await phone.wait(1500)
  await phone.sees('User Name', 'rowan@example.com', '0123456789', 'Password', 'Confirm Password', 'Google')
  await phone.go('Sign In.')
  await phone.wait(2600)
  await phone.sees('Continue your Nestora')
  await phone.go('Google')
  await phone.sees('Featured Listings')
})

test('resetting the password takes four sheets; then only the catalogue is left to go back to', async ({
  phone,
}) => {
  await phone.begin(APP, 'KavriSignIn')
  await phone.wait(2600)
  await phone.tap('Forgot Password?')
  await phone.wait(300)
  await phone.go('Back')
  await phone.misses('Reset My Password')
  await phone.go('Forgot Password?')
  await phone.go('Reset My Password')
  await phone.type('One-time code', '1234')
  await phone.go('Verify Code')
  await phone.type('Confirm Password', 'other')
  await phone.go('Reset My Password')
  await phone.sees('PASSWORD UPDATED')
  await phone.expectPages(3)
  await phone.go('Go To Login')
  await phone.expectPages(1)
  await phone.wait(2600)
  await phone.sees('Continue your Nestora')
  await phone.go('Back')
  await phone.seesCatalogue()
})

test('each tab opens on top of the previous one, and the heartbeat also runs when going back', async ({
  phone,
}) => {
  await signIn(phone)
  const trace = () => phone.top.locator('nav path')
  await phone.tap('Settings')
  await phone.wait(500)
  await expect(trace()).toHaveAttribute('d', /^M.*L/)
  await phone.wait(700)
  await expect(trace()).toHaveAttribute('d', '')
  expect(await dotDistance(phone, 'Settings')).toBeLessThan(1)
  await phone.sees('Edit Profile', 'Google Login', 'Terms & Conditions')
  await phone.tap(phone.top.getByRole('switch', { name: 'App Notifications' }))
  await phone.tap('Favorites')
  await phone.wait(1200)
  await phone.expectPages(4)
  await phone.sees('Favorite', '$5,600')
  await phone.back(100)
  expect(await dotDistance(phone, 'Favorites')).toBeLessThan(20)
  await phone.wait(1200)
  expect(await dotDistance(phone, 'Settings')).toBeLessThan(1)
  await expect(phone.top.getByRole('switch', { name: 'App Notifications' })).toBeChecked()

  await phone.tap('Messages')
  await phone.wait(1200)
  await phone.sees('Search', 'Kenji T. Arano')
  await phone.tap('Home')
  await phone.wait(1200)
  await phone.sees('Featured Listings')
  await phone.expectPages(5)
})

test('each entry of the menu opens its page, and going back leads to the home tab', async ({ phone }) => {
  await signIn(phone)
  const pages = {
    Home: ['Featured Listings', 'Near You'],
    'Search Property': ['Mumbai', "Let's Search"],
    'Add Properties': ['step 1 of 4', 'Next Step'],
    Favorites: ['Favorite', '$5,600'],
    Messages: ['Kenji T. Arano'],
    Settings: ['Linked Account', 'Terms & Conditions'],
  }
  for (const [entry, texts] of Object.entries(pages)) {
    await phone.go('Menu')
    await phone.go(entry)
    await phone.sees(...texts)
    await phone.back()
    await phone.sees('Featured Listings')
    await phone.expectPages(2)
  }
})

test('the notifications and all homes open from the home tab', async ({ phone }) => {
  await signIn(phone)
  await phone.go('Notifications')
  await phone.sees('Today', 'Family House 3BHK')
  await phone.go('Close')
  await phone.go('View All')
  await phone.sees('All Properties', '7 Result Founds', '$7,000')
  await phone.go('Sort')
  await phone.sees('Newest First')
})

test('the profile opens from the menu and the settings, and leads to its form and to a new password', async ({
  phone,
}) => {
  await signIn(phone)
  await phone.go('Menu')
  await phone.go('View and Edit Profile')
  await phone.sees('Personal Details', '0123456789', '35 Juniper Road, Bandra West, Mumbai')
  await phone.go('Change Password')
  await phone.sees('Old Password')
  await phone.back()
  await phone.back()
  await phone.go('Settings')
  await phone.go('Edit Profile')
  await phone.sees('Personal Details')
  await phone.go('Edit Profile')
  await phone.sees('Full Name', 'rowan.teller@example.com', 'Phone Number', 'Address')
  await phone.go('Save Profile')
  await phone.sees('Personal Details')
  await phone.back()
  await phone.go('Change Password')
  await phone.sees('Old Password', 'New Password', 'Confirm Password')
  await phone.tap('Update')
  await phone.wait(400)
  await phone.sees('PASSWORD UPDATED')
  await phone.go('Go To Login')
  await phone.wait(1500)
  await phone.sees('Continue your Nestora')
  await phone.expectPages(1)
})

test("a home can be unliked; going back from its owner's messages leads to the home tab", async ({
  phone,
}) => {
  await signIn(phone)
  await phone.tap('Rent')
  await phone.sees('Featured Listings')
  await phone.go('Alpha Towers, $5,000')
  await phone.wait(1700)
  await phone.sees('35 Juniper Road, Bandra West, Mumbai', 'Property Owner')
  await phone.sees('$5,000', 'Property Description', 'Furnished', 'Gym', '4+ More')
  await phone.tap('Unlike')
  await phone.sees('Like')
  await phone.go(phone.top.getByText('Property Owner'))
  await phone.wait(800)
  await phone.sees('Maya J. Linden', 'Finn R. Calder')
  await phone.go(phone.top.getByText('Odette B. Fall'))
  await phone.sees('Hi, Odette', 'How may I help you?')
  await phone.tap('More')
  await phone.type('Type Message', 'Hello')
  await phone.back()
  await phone.back()
  await phone.sees('Featured Listings')
})

test('all three tabs share their filters, which are kept while the results are open', async ({ phone }) => {
  await signIn(phone)
  await phone.go('Filter')
  await phone.sees('Mumbai', 'commercial', 'Price Range, from', 'Bedrooms', 'Bathrooms', 'Unfurnished', 'Gym')
  await phone.tap('+5')
  await phone.tap('Balcony')
  await phone.tap('Clear')
  await phone.tap('Sell')
  await phone.wait(500)
  const lastTab = (name: string) => phone.top.getByRole('button', { name, exact: true }).last()
  await phone.go(lastTab("Let's Search"))
  await phone.sees('7 Result Founds', '$7,000')
  await phone.back()
  await expect(lastTab('Balcony')).toHaveAttribute('aria-pressed', 'true')
  await expect(lastTab('Gym')).toHaveAttribute('aria-pressed', 'false')
  await phone.go('Close')
  await phone.sees('Featured Listings')
})

test('posting an ad takes four steps that keep their selections, and leaves only the home tab open', async ({
  phone,
}) => {
  await signIn(phone)
  await phone.go('Post an Ad')
  const step = (number: number) =>
    phone.top.locator('section:not([inert] *)').filter({ hasText: `step ${number} of 4` })
  const next = (number: number) => phone.tap(step(number).getByRole('button', { name: 'Next Step' }))
  await phone.sees('Property Title', 'Set Price')
  await next(1)
  await phone.sees('Plot Area', 'Property Type', 'Bedrooms', 'Bathrooms')
  await phone.tap(step(2).getByRole('button', { name: '1' }).first())
  await expect(step(2).locator('[aria-pressed=true]')).toHaveCount(1)
  await next(2)
  await phone.tap(step(3).getByRole('button', { name: 'Gym' }))
  await next(3)
  await phone.sees('Upload photos to your listing')
  await phone.wait(500)
  await phone.tapTwice(step(4).getByRole('button', { name: 'Back' }))
  await expect(step(3).locator('[aria-pressed=true]')).toHaveText(['Furnished', 'Gym', 'Theatre'])
  await next(3)
  await phone.tap('Post Property')
  await phone.wait(3000)
  await phone.sees('PROPERTY SUCCESSFULLY ADDED')
  await phone.go('Continue')
  await phone.sees('Featured Listings')
  await phone.expectPages(1)
  await phone.back()
  await phone.seesCatalogue()
})

test('in a right-to-left layout, the tab bar and its dot are mirrored', async ({ phone }) => {
  await signIn(phone)
  await phone.page.evaluate(() => {
    document.documentElement.dir = 'rtl'
  })
  await phone.tap('Messages')
  await phone.wait(1100)
  expect(await dotDistance(phone, 'Messages')).toBeLessThan(1)
  const tab = await phone.top.getByRole('navigation').getByRole('button', { name: 'Messages' }).boundingBox()
  expect(tab?.x).toBeLessThan(200)
})
