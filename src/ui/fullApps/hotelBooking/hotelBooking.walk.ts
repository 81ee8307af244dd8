import { expect, type Phone, test } from '@/toolkit/testing/phone'

const HOTEL = '/fullApps/hotelBooking'

/** Opens the app and takes the shortest way from the splash screen to the home page. */
async function enter(phone: Phone) {
  await phone.open(HOTEL)
  await phone.wait(2500)
  await phone.go('Skip')
  await phone.go('Continue with Google')
}

test('the intro opens after the splash, and "Next" on its third slide leads back to the second', async ({
  phone,
}) => {
  await phone.open(HOTEL)
  await expect(phone.top.getByAltText('Hotel Booking')).toBeVisible()
  await phone.wait(2500)
  await phone.sees('Travel Safety, Comfortability & Easily')
  for (const _ of ['to the second slide', 'to the third']) {
    await phone.swipe([350, 300], [50, 300])
    await phone.wait(500)
  }
  await phone.sees("Let's discover the word with us")
  await phone.tap('Next')
  await phone.wait(400)
  await expect(phone.find('Find the best hotel for you vacation')).toBeInViewport({ ratio: 1 })
  await phone.go('Next')
  await phone.sees('Continue with Facebook', 'Continue with Apple')
  await phone.go(' Sign up')
  await phone.sees('Sign up!')
  await phone.go(' Sign in')
  await phone.sees("Let's you in!")
  await phone.back()
  await phone.sees('Skip')
  await phone.back()
  await phone.seesCatalogue()
})

test('going back during the splash leaves the app', async ({ phone }) => {
  await phone.open(HOTEL)
  await phone.back()
  await phone.wait(2500)
  await phone.seesCatalogue()
})

test('signing up with the profile form and signing in with a password both open the home page', async ({
  phone,
}) => {
  await phone.open(HOTEL)
  await phone.wait(2500)
  await phone.go('Skip')
  await phone.go(' Sign up')
  await phone.go('Create Account')
  await phone.sees('Fill your profile', 'Nickname', 'Male')
  await phone.go('Create Account')
  await phone.sees('Hi, There!')
  await phone.back()
  await phone.go(' Sign in')
  await phone.go('Signing with password')
  await phone.sees('Email', 'Password', 'Remember me', 'Continue with Google')
  await phone.go('Sign in')
  await phone.sees('Hi, There!')
})

test('the layout is left-to-right, even if the catalogue is right-to-left', async ({ phone }) => {
  await phone.open(HOTEL)
  await phone.page.evaluate(() => {
    document.documentElement.dir = 'rtl'
  })
  await phone.wait(2500)
  await phone.go('Skip')
  await phone.go('Signing with password')
  await expect(phone.find('Back').locator('svg')).toHaveCSS('scale', 'none')
  await expect(phone.find('Login to your account!')).toHaveCSS('text-align', 'left')
})

test("a picture flies from the grid to the top of its hotel's page", async ({ phone }) => {
  await enter(phone)
  await phone.go('See All Top Rated')
  await phone.tap('Refresh Resort')
  await expect(phone.page.locator('.flights img')).toHaveCount(1)
  await phone.wait(500)
  await phone.sees('7 Rue des Tilleuls, Paris, France, 75011')
})

test('hotels can be shown as a list, and the bookmark button asks whether to remove the bookmark', async ({
  phone,
}) => {
  await enter(phone)
  await phone.go('See All Top Rated')
  await phone.tap('List')
  await phone.sees('(5569 reviews)')
  await phone.back()
  await phone.go('Bookmarks')
  await phone.sees('(5569 reviews)')
  await phone.go('Bookmark Refresh Resort')
  await expect(phone.top.getByRole('heading', { name: 'Remove from bookmark?' })).toBeVisible()
  await phone.sees('Refresh Resort')
  await phone.go('Yes, Remove')
  await phone.sees('Bookmark Refresh Resort')
})

test("a hotel's page shows its details, and leads to the photos and the bookmarks", async ({ phone }) => {
  await enter(phone)
  await phone.go('Retro Hotel')
  await phone.sees('Photos', '4 Bedrooms', 'Description', 'Swimming Pool', 'Book Hotel')
  await phone.go('See All')
  await phone.sees('Hotel Gallery Photos')
  await expect(phone.top.locator('main img')).toHaveCount(16)
  await phone.back()
  await phone.go('Bookmarks')
  await phone.sees('Recently Booked', 'Secret Court Hotel')
})

test('pictures that fly back to the scrolled home page never cover its header', async ({ phone }) => {
  await enter(phone)
  await phone.find('See All Recommended').evaluate((button) => button.scrollIntoView())
  await phone.go('See All Top Rated')
  await phone.tap('List')
  await phone.back(300)
  const flying = phone.page.locator('.flights')
  await expect(flying.locator('img')).toHaveCount(5)
  const inHeader = await flying.evaluate((layer) => {
    layer.style.pointerEvents = 'auto'
    const heights = Array.from({ length: 9 }, (_, step) => 10 * step + 5)
    return heights.filter((y) => document.elementFromPoint(100, y)?.matches('.flights img'))
  })
  expect(inHeader, 'heights at which a picture covers the header').toEqual([])
})

test('on a phone in landscape, the main button never covers the focused field', async ({ phone }) => {
  await phone.page.setViewportSize({ width: 740, height: 360 })
  await phone.begin(HOTEL, 'SignUpManuallyScreen')
  await phone.tap('Full name')
  for (const field of ['Nickname', 'Date of birth', 'Email', 'Phone number']) {
    await phone.page.keyboard.press('Tab')
    await expect(phone.find(field)).toBeFocused()
    const isOnTop = phone.find(field).evaluate((input) => {
      const { x, y, height } = input.getBoundingClientRect()
      return document.elementFromPoint(x + 10, y + height / 2) === input
    })
    expect(await isOnTop, field).toBe(true)
  }
})

test("a booking keeps its hotel, and ends on that hotel's page, even after a double tap", async ({
  phone,
}) => {
  await enter(phone)
  await phone.go('Yesteryear Hotel')
  await phone.go('Book Hotel')
  await expect(phone.find('Sunday, 1 March 2026')).toBeDisabled()
  await phone.tap('Tuesday, 10 March 2026')
  await phone.tap('Thursday, 19 March 2026')
  await expect(phone.top.getByRole('button', { pressed: true })).toHaveText(['10', '19'])
  await phone.tap('Fewer Adults')
  await phone.tap('More Adults')
  await phone.sees('Adults: 1', 'Children: 0')
  await phone.go('Continue')
  await phone.sees('Name of Reservation', 'Full name')
  await phone.tap('Ms.')
  await phone.go('Continue')
  await phone.sees('PayPal')
  await phone.back()
  await expect(phone.find('Ms.')).toHaveAttribute('aria-pressed', 'true')
  await phone.go('Continue')
  await phone.go('Continue')
  await phone.sees('Booking Details', 'Yesteryear Hotel', '4.5')
  await phone.go('Confirm Payment')
  await phone.sees('Payment successful!')
  await phone.tapTwice('OK')
  await phone.wait(500)
  await phone.sees('Book Hotel', '16 Plum Blossom Lane, Beijing, China, 100009')
  await phone.back()
  await phone.sees('Hi, There!')
})

test('after a booking is cancelled, going back leads to the bookings, with the sheet closed', async ({
  phone,
}) => {
  await enter(phone)
  await phone.tap('Booking')
  await phone.sees('Yeay, You completed it!', 'You cancelled this hotel booking!')
  await phone.tap('Cancelled')
  await phone.sees('My Bookings', 'Paid')
  await phone.go('Cancel')
  await phone.sees('Are you sure you want to cancel your hotel booking?')
  await phone.go('Yes, Continue')
  await phone.sees('PayPal')
  await phone.go('Confirm Cancellation')
  await phone.sees('Successful!')
  await phone.go('OK')
  await phone.sees('Refund: $383.8')
  await phone.back()
  await phone.sees('My Bookings')
})

test('a booking has a ticket with a QR code, the guest and the dates', async ({ phone }) => {
  await enter(phone)
  await phone.tap('Booking')
  await phone.go('View Ticket')
  await expect(phone.top.getByAltText('QR code of the ticket')).toBeVisible()
  await phone.sees('Nora Lindgren', 'Dec 16, 2020', 'Dec 27, 2020')
  await phone.go('Download Ticket')
  await phone.sees('My Bookings')
})

test('resetting a password: the contact stays selected, the countdown ends, and the home page opens on top', async ({
  phone,
}) => {
  await phone.open(HOTEL)
  await phone.wait(2500)
  await phone.go('Skip')
  await phone.go('Signing with password')
  await phone.go('Forgot the password?')
  await phone.sees('+1 111 ******99')
  const byMail = phone.top.getByRole('button', { name: 'via Email' })
  await phone.tap(byMail)
  await phone.back()
  await phone.go('Forgot the password?')
  await expect(byMail).toHaveAttribute('aria-pressed', 'true')
  await phone.go('Continue')
  await phone.sees('Code has been sent to +1 111 ******99', 'One-time code')
  await phone.wait(59_500)
  await phone.sees('00:59')
  await phone.wait(120_000)
  await phone.sees('00:00')
  await phone.go('Continue')
  await phone.sees('New Password', 'Confirm New Password')
  await phone.go('Reset Password')
  await phone.sees('Congratulations!')
  await phone.back()
  await phone.go('Reset Password')
  await phone.go('Go to home screen')
  await phone.sees('Hi, There!')
  await phone.back()
  await phone.sees('Create your new password')
})

test('the home page shows hotels in a row of large cards and in six lists', async ({ phone }) => {
  await enter(phone)
  await expect(phone.top.getByRole('button', { pressed: true })).toHaveText('Recommended')
  await phone.sees('Hello, Nora', 'Canada, Ottawa', 'Secret Court Hotel')
  for (const list of ['Recommended', 'Top Rated', 'Bookmarked', 'Popular', 'Trending', 'Top Cheapest'])
    await phone.sees(`See All ${list}`)
})

test("the bell and each entry of the profile tab open their page, and the page's button closes it", async ({
  phone,
}) => {
  await enter(phone)
  await phone.go('Notifications')
  await phone.sees('E-Wallet Connected!')
  await phone.back()
  await phone.tap('Profile')
  const pages = [
    { entry: 'Edit Profile', texts: ['Fill your profile', 'Nickname'], button: 'Create Account' },
    { entry: 'Payment', texts: ['PayPal'], button: 'Continue' },
    { entry: 'Notification Settings', texts: ['General Notification', 'Vibrate'], button: 'Back' },
    { entry: 'Notifications', texts: ['E-Wallet Connected!'], button: 'Back' },
    { entry: 'Security', texts: ['Face ID', '2 Factor Verification'], button: 'Change Password' },
  ]
  for (const { entry, texts, button } of pages) {
    // The bell in the header is also named "Notifications".
    await phone.go(phone.top.getByRole('button', { name: entry, exact: true }).last())
    await phone.sees(...texts)
    await phone.go(button)
    await phone.sees('Logout')
  }
})

test('the home page keeps its scroll position while the user is in the search field on the next tab', async ({
  phone,
}) => {
  await enter(phone)
  const home = phone.top.locator('.pager .scroll-y').first()
  const scrolled = () => home.evaluate((list) => list.scrollTop)
  await phone.swipe([200, 650], [200, 300], { steps: 20 })
  await phone.tap('Search')
  await phone.wait(500)
  const before = await scrolled()
  expect(before).toBeGreaterThan(100)
  await phone.tap(phone.top.getByPlaceholder('Search Hotels'))
  await phone.swipe([60, 600], [350, 600])
  await phone.wait(500)
  await phone.sees('Hi, There!')
  expect(await scrolled()).toBe(before)
})

test('the home page leads to the search, which keeps its filter settings, and "Logout" opens the sign-in page', async ({
  phone,
}) => {
  await enter(phone)
  await phone.tap('Search Hotels')
  await phone.sees('Recent', 'Seacoast Hotel')
  await phone.go('Filter')
  await phone.sees('Start Ratings', 'Spa', 'Motel')
  await phone.tap('Canada')
  await phone.tap('Trending')
  await phone.top.getByRole('slider', { name: 'Price, from' }).press('ArrowRight')
  await phone.page.touchscreen.tap(200, 30)
  await phone.wait(400)
  await phone.go('Apply Filter')
  await phone.go('Filter')
  await phone.sees('$51 - $2000')
  await expect(phone.top.locator('[aria-pressed=true]')).toHaveText(['Canada', 'Trending'])
  await phone.go('Cancel')
  await phone.tap('Profile')
  await phone.go('Logout')
  await phone.sees("Let's you in!")
  await phone.back()
  await phone.sees('Skip')
})
