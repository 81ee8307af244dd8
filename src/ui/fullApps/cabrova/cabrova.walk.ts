import { expect, type Phone, test } from '@/toolkit/testing/phone'

const TAXI = '/fullApps/cabrova'

/** Opens the home page with only its still map. Without a GPU, rendering the live map would take seconds. */
async function beginAtHome(phone: Phone) {
  await phone.page.route('**/liveMap*', (request) => request.abort())
  await phone.begin(TAXI, 'HomePage')
  await phone.wait(2100)
}

test('the splash and the slides lead to the sign-in, and going back leads to the welcome page', async ({
  phone,
}) => {
  await phone.open(TAXI)
  await phone.sees('CAB')
  await phone.wait(2600)
  await phone.sees('Safety and comfort is our concern')
  await phone.go("Let's Get Started")
  await phone.sees('Select Location')
  await phone.tap('Skip')
  await phone.sees('Choose your Ride')
  await phone.swipe([350, 700], [50, 700])
  await phone.wait(400)
  await phone.sees('Enjoy your ride')
  await phone.go('Next')
  await phone.wait(1500)
  await phone.sees('Welcome Back!', 'rowan@example.com', '●●●●●●●', 'Remember Me', 'Sign in with Google')
  await phone.back()
  await phone.sees("Let's Get Started")
})

test('a new account leads from the sign-in through the sign-up form to the home page', async ({ phone }) => {
  await phone.begin(TAXI, 'CabrovaLoginScreen')
  await phone.wait(2000)
  await phone.go('Create New Account')
  await phone.wait(2500)
  await phone.sees('Sign Up Now', 'Enter Name', 'rowan@example.com', '9876543210', '●●●●●●●')
  await phone.go('Create New Account')
  await phone.sees('Where to?')
})

test('going back during the splash keeps the next page from opening', async ({ phone }) => {
  await phone.open(TAXI)
  await phone.back()
  await phone.wait(2500)
  await phone.seesCatalogue()
})

test('resetting a password works with any code, and ends on a new sign-in page', async ({ phone }) => {
  await phone.begin(TAXI, 'CabrovaLoginScreen')
  await phone.wait(2000)
  await phone.go('Forgot Password?')
  await phone.sees('Forgot Password', 'rowan@example.com')
  await phone.go('Reset My Password')
  await phone.sees('Reset Code')
  await phone.type('One-time code', '12')
  await phone.go('Verify Code')
  await phone.sees('New Password', 'Confirm Password')
  await phone.go('Update Password')
  await phone.sees('PASSWORD UPDATED')
  await phone.go('Login')
  await phone.wait(2000)
  await phone.sees('Welcome Back!')
  await phone.back()
  await phone.sees('New Credentials')
})

test('the live map shows cars and pins exactly where the still map does, and can be rotated', async ({
  phone,
}) => {
  test.slow()
  // Use a small screen: without a GPU, the map's rendering time depends on the number of pixels.
  await phone.page.setViewportSize({ width: 320, height: 480 })
  await phone.begin(TAXI, 'HomePage')
  const still = await boxes(phone, 'svg image[height="40"]')
  const pins = phone.top.locator('.maplibregl-marker')
  // Loading and rendering the map takes real time, but the app only gets new frames during `phone.wait`.
  await expect(async () => {
    await phone.wait(50)
    expect(await pins.count()).toBe(5)
  }).toPass({ timeout: 120_000 })
  await phone.wait(500)
  const live = await boxes(phone, '.maplibregl-marker')
  live.forEach((pin, index) => {
    expect(Math.hypot(pin.x - (still[index]?.x ?? 0), pin.y - (still[index]?.y ?? 0))).toBeLessThan(2)
  })
  await phone.misses('Compass')
  await phone.tap('Map tools')
  await phone.tap('Buildings')
  const needle = phone.find('Compass').locator('svg')
  const needleStyle = () => needle.getAttribute('style')
  await expect(async () => {
    await phone.wait(200)
    expect(await needleStyle()).toMatch(/rotate\(-?[1-9]/)
  }).toPass()
  await phone.tap('Whole way')
  await phone.wait(2000)
  const [from, to] = (await boxes(phone, '.maplibregl-marker')).slice(-2)
  expect(from.y - to.y, 'the ends of the route are far apart').toBeLessThan(-80)
  expect(to.bottom, 'both ends are in view').toBeLessThan(480)
  await phone.tap('Map tools')
  await phone.misses('Compass')
})

test('only one live map is open at a time: that of the home page on top', async ({ phone }) => {
  // Replace the live map with a stub: the real one takes seconds to render.
  await phone.page.route(/liveMap[^/]*\.js$/, (request) =>
    request.fulfill({
      contentType: 'text/javascript',
      body: `export function openMap(container) {
        const map = container.appendChild(document.createElement('canvas'))
        return { isLoaded: { value: true }, bearing: { value: 0 }, close: () => map.remove() }
      }`,
    }),
  )
  const maps = phone.page.locator('canvas')
  const expectMap = () =>
    expect(async () => {
      await phone.wait(100)
      await expect(maps.and(phone.top.locator('canvas'))).toHaveCount(1, { timeout: 1 })
      await expect(maps).toHaveCount(1, { timeout: 1 })
    }).toPass({ intervals: [50], timeout: 10_000 })

  await phone.begin(TAXI, 'HomePage')
  await expectMap()
  await maps.evaluate((map) => {
    map.id = 'first'
  })
  await phone.go('Where to?')
  await phone.back()
  await phone.go('Work')
  await phone.back()
  await phone.wait(1000)
  await expect(phone.top.locator('#first'), 'the first map is still open').toHaveCount(1)
  for (const _ of ['a fresh home', 'another']) {
    await phone.go('Profile')
    await phone.go('Back')
    await expectMap()
  }
  // Check at 450 ms: the closing page slides for 400 ms, and from 500 ms on, the page below opens its own map.
  await phone.back(450)
  await expect(maps, 'no map is open while the page slides').toHaveCount(0)
  await expectMap()
  await phone.back()
  await expectMap()
  await phone.back()
  await expect(maps).toHaveCount(0)
})

const boxes = (phone: Phone, pins: string) =>
  phone.top.locator(pins).evaluateAll((all) => all.map((pin) => pin.getBoundingClientRect().toJSON()))

test("the map's button covers no pin, even in right-to-left layout", async ({ phone }) => {
  await beginAtHome(phone)
  await phone.page.evaluate(() => {
    document.documentElement.dir = 'rtl'
  })
  const [button] = await boxes(phone, '[aria-label="Map tools"]')
  for (const pin of await boxes(phone, 'svg image[href$="pin.svg"]'))
    expect(pin.right < button.left || pin.bottom < button.top, 'the button covers no pin').toBe(true)
})

test('each entry of the menu opens its page, and going back opens a new home page with the menu closed', async ({
  phone,
}) => {
  await beginAtHome(phone)
  await phone.sees('14 Jasmine Lane', 'Work', 'Coffee Shop')
  await phone.go('Where to?')
  await phone.tap('Surat-Mumbai')
  await phone.wait(300)
  await phone.sees('Surat-Mumbai', 'Coffee Shop')
  await phone.go('Menu')
  await phone.back()
  await phone.misses('Close menu')
  await phone.sees('Surat-Mumbai', 'Menu')
  const pages = {
    'My Trip': ['My Trips', 'Upcoming', 'Today - 9:30 AM', 'Ride Cost', '$50'],
    Address: ['My Address', '14 Jasmine Lane, Old Town, near the River Walk', 'ADD NEW ADDRESS'],
    Payment: ['Payment Method', 'Cash', 'Add Payment Method'],
    'Book Later': ['Book Later', 'Select your schedule', 'Tomorrow', 'March 2026', 'BOOK RIDE'],
  }
  for (const [entry, texts] of Object.entries(pages)) {
    await phone.tapTwice('Menu')
    await phone.wait(500)
    await phone.misses('Menu')
    await phone.go(entry)
    await phone.sees(...texts)
    if (entry === 'Address') await phone.go('Back')
    else await phone.back()
    await phone.wait(500)
    await phone.sees('Where to?', 'Menu')
    await phone.expectPages(2)
  }
  await phone.go('Menu')
  await phone.go('Home')
  await phone.misses('Close menu')
  await phone.go('Menu')
  await phone.go('Edit profile')
  await phone.sees('Personal Details')
  await phone.go('Back')
  await phone.go('Menu')
  await phone.go('Logout')
  await phone.wait(2000)
  await phone.sees('Welcome Back!')
  await phone.go('Login')
  await phone.sees('Where to?')
})

test('a ride can be booked, taken and rated, and ends on a home page with only the catalogue below it', async ({
  phone,
}) => {
  await beginAtHome(phone)
  await phone.go('Work')
  await phone.wait(2100)
  await phone.sees('DROP-OFF', '8 Liberty Avenue', 'Economy')
  await phone.tap('31 Market Road, New Market')
  await phone.tap('Deluxe$80')
  await phone.go('**** **** 0568')
  await phone.wait(2100)
  await phone.sees('Payment Method', 'Cash')
  await phone.go('APPLY')
  await phone.go('BOOK RIDE')
  await phone.sees('Booking Confirmed!')
  await phone.tapTwice('DONE')
  await phone.wait(500)
  await phone.sees('Your Ride is arriving in 10 mins', 'David Cole', 'Call Driver', '8 Liberty Avenue', '$80')
  await expect(phone.top).toContainText('OTP :2746')
  await phone.back()
  await expect(phone.top.getByRole('button', { pressed: true })).toContainText('Deluxe')
  await phone.go('BOOK RIDE')
  await phone.go('DONE')
  await phone.go('Work')
  await phone.sees('Reaching Destination in', 'David Cole')
  await phone.go('END RIDE')
  await phone.sees('$80.00', '8 Liberty Avenue', 'How Was your trip with David Cole?')
  const stars = phone.find('Rating')
  const box = await stars.boundingBox()
  if (!box) throw new Error('There are no stars')
  const tapStar = (starNumber: number) =>
    stars.tap({ position: { x: (box.width * (starNumber - 0.5)) / 5, y: box.height / 2 } })
  await tapStar(4)
  await phone.wait(500)
  await phone.sees('You Reached Destination')
  await tapStar(5)
  await phone.wait(500)
  await phone.sees('Your Ride', 'You rated 5 star to David Cole', 'Type Your Review')
  await phone.tap('$30')
  await phone.go('DONE')
  await phone.sees('Where to?')
  await phone.expectPages(2)
  await phone.back()
  await phone.seesCatalogue()
})

test('a swipe to another list of trips also selects its tab', async ({ phone }) => {
  await phone.begin(TAXI, 'CabrovaMyTrips')
  await phone.wait(2600)
  await phone.swipe([350, 600], [50, 600])
  await phone.wait(500)
  await expect(phone.top.getByRole('tab', { selected: true })).toHaveText('Completed')
  await phone.sees('40.00', 'Yesterday - 10:30 AM')
})

test('after selecting a tab by keyboard, Tab moves the focus to its trips, even if pressed at once', async ({
  phone,
}) => {
  await phone.begin(TAXI, 'CabrovaMyTrips')
  await phone.wait(2600)
  const canceled = phone.top.getByRole('tab', { name: 'Canceled' })
  await canceled.focus()
  for (const key of ['Enter', 'Tab', 'Tab']) {
    await phone.page.keyboard.press(key)
    await phone.wait(60)
  }
  await expect(phone.top.getByRole('button', { name: 'Cancel', exact: true }).first()).toBeFocused()
  await phone.wait(500)
  await expect(canceled).toHaveAttribute('aria-selected', 'true')
})

test('a ride can be booked for later', async ({ phone }) => {
  await phone.begin(TAXI, 'CabrovaBookLater')
  await phone.go('BOOK RIDE')
  await phone.go('DONE')
  await phone.sees('Reaching Destination in')
})

test('the forms for a new address and a new card lead back to the home page and the cards', async ({
  phone,
}) => {
  await phone.begin(TAXI, 'CabrovaMyAddress')
  await phone.wait(2000)
  await phone.go('ADD NEW ADDRESS')
  await phone.wait(2000)
  await phone.sees('Type of address', 'Shopping', 'Pincode', 'Street Name')
  await phone.go('SAVE ADDRESS')
  await phone.go('Menu')
  await phone.go('Payment')
  await phone.wait(2000)
  await phone.go('Add Payment Method')
  await phone.sees('Card Number', 'CVV')
  await phone.go('ADD NEW CARD')
  await phone.sees('Cash')
})

test('only one reason can be selected for cancelling a trip', async ({ phone }) => {
  await phone.begin(TAXI, 'CabrovaTripDetail')
  await phone.go('CANCEL RIDE')
  await phone.sees('Cancel My Ride', 'Give a Reason')
  await phone.tap('Driver is late')
  await phone.tap('I got lift')
  await expect(phone.top.getByRole('button', { pressed: true })).toHaveText('I got lift')
  await phone.go('CANCEL RIDE')
  await phone.sees('How Was your trip with David Cole?')
})

test('saving the profile form opens the unchanged profile on top of it', async ({ phone }) => {
  await phone.begin(TAXI, 'CabrovaEditProfileShow')
  await phone.go('Edit')
  await phone.type('Rowan M. Teller', 'Somebody')
  await phone.tap('Female')
  await phone.go('SAVE PROFILE')
  await phone.sees(
    'Personal Details',
    'Rowan Teller',
    'Male',
    '14 Jasmine Lane, Old Town, near the River Walk',
  )
  await phone.go('Change password')
  await phone.sees('Set your new password', 'Old Passsword')
  await phone.go('Update Password')
  await phone.sees('Personal Details')
  await phone.expectPages(5)
})
