import { expect, type Phone, test } from '@/toolkit/testing/phone'

const TAXI = '/fullApps/cabrova'

/** The home with its still map: drawing the live one takes seconds where there is no graphics card. */
async function beginAtHome(phone: Phone) {
  await phone.page.route('**/liveMap*', (request) => request.abort())
  await phone.begin(TAXI, 'HomePage')
  await phone.wait(2100)
}

test('from the splash over the slides to the sign-in, and back to the welcome', async ({ phone }) => {
  await phone.open(TAXI)
  await phone.wait(2600)
  await phone.go("Let's Get Started")
  await phone.tap('Skip')
  await phone.sees('Choose your Ride')
  await phone.swipe([350, 700], [50, 700])
  await phone.wait(400)
  await phone.sees('Enjoy your ride')
  await phone.go('Next')
  await phone.wait(1500)
  await phone.sees('Welcome Back!')
  await phone.back()
  await phone.sees("Let's Get Started")
})

test('leaving the splash early never moves the user later', async ({ phone }) => {
  await phone.open(TAXI)
  await phone.back()
  await phone.wait(2500)
  await phone.sees('NFT App')
})

test('a forgotten password leads over any code to a new sign-in', async ({ phone }) => {
  await phone.begin(TAXI, 'CabrovaLoginScreen')
  await phone.wait(2000)
  await phone.go('Forgot Password?')
  await phone.go('Reset My Password')
  await phone.type('One-time code', '12')
  await phone.go('Verify Code')
  await phone.go('Update Password')
  await phone.go('Login')
  await phone.wait(2000)
  await phone.sees('Welcome Back!')
  await phone.back()
  await phone.sees('New Credentials')
})

test('the map draws itself over its picture, car on car and pin on pin, and turns', async ({ phone }) => {
  test.slow()
  // Without a graphics card every pixel costs time.
  await phone.page.setViewportSize({ width: 320, height: 480 })
  await phone.begin(TAXI, 'HomePage')
  const still = await boxes(phone, 'svg image[height="40"]')
  const pins = phone.top.locator('.maplibregl-marker')
  // It loads and draws in real time, but only while frames pass.
  await expect(async () => {
    await phone.wait(50)
    expect(await pins.count()).toBe(5)
  }).toPass({ timeout: 120_000 })
  await phone.wait(500)
  const live = await boxes(phone, '.maplibregl-marker')
  live.forEach((pin, place) => {
    expect(Math.hypot(pin.x - (still[place]?.x ?? 0), pin.y - (still[place]?.y ?? 0))).toBeLessThan(2)
  })
  await phone.misses('Compass')
  await phone.tap('Map tools')
  await phone.tap('Buildings')
  const needle = phone.find('Compass').locator('svg')
  const turned = () => needle.getAttribute('style')
  await expect(async () => {
    await phone.wait(200)
    expect(await turned()).not.toBe('transform:rotate(0deg)')
  }).toPass()
  await phone.tap('Whole way')
  await phone.wait(2000)
  const [from, to] = (await boxes(phone, '.maplibregl-marker')).slice(-2)
  expect(from.y - to.y, 'the two ends of the way, apart').toBeLessThan(-80)
  expect(to.bottom, 'both in view').toBeLessThan(480)
  await phone.tap('Map tools')
  await phone.misses('Compass')
})

test('one map lives at a time: that of the home in front', async ({ phone }) => {
  // The real one takes seconds to draw.
  await phone.page.route(/liveMap[^/]*\.js$/, (request) =>
    request.fulfill({
      contentType: 'text/javascript',
      body: `export function openMap(holder) {
        const map = holder.appendChild(document.createElement('canvas'))
        return { drawn: { value: true }, bearing: { value: 0 }, close: () => map.remove() }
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
  await expect(phone.top.locator('#first'), 'the map that was left').toHaveCount(1)
  for (const _ of ['a fresh home', 'another']) {
    await phone.go('Profile')
    await phone.go('Back')
    await expectMap()
  }
  // At 400 ms its last frame may only just have passed; from 500 ms on the next map comes.
  await phone.back(450)
  await expect(maps, 'while the page slides').toHaveCount(0)
  await expectMap()
  await phone.back()
  await expectMap()
  await phone.back()
  await expect(maps).toHaveCount(0)
})

const boxes = (phone: Phone, pins: string) =>
  phone.top.locator(pins).evaluateAll((all) => all.map((pin) => pin.getBoundingClientRect().toJSON()))

test("the map's button covers no pin, also right-to-left", async ({ phone }) => {
  await beginAtHome(phone)
  await phone.page.evaluate(() => {
    document.documentElement.dir = 'rtl'
  })
  const [button] = await boxes(phone, '[aria-label="Map tools"]')
  for (const pin of await boxes(phone, 'svg image[href$="pin.svg"]'))
    expect(pin.right < button.left || pin.bottom < button.top, 'beside the button').toBe(true)
})

test('the menu leads to pages whose back is always a fresh, closed home', async ({ phone }) => {
  await beginAtHome(phone)
  await phone.go('Where to?')
  await phone.tap('Surat-Mumbai')
  await phone.wait(300)
  await phone.sees('Surat-Mumbai')
  await phone.go('Menu')
  await phone.back()
  await phone.sees('Surat-Mumbai', 'Menu')
  const places = {
    'My Trip': 'My Trips',
    Address: 'My Address',
    Payment: 'Payment Method',
    'Book Later': 'Book Later',
  }
  for (const [entry, title] of Object.entries(places)) {
    await phone.tapTwice('Menu')
    await phone.wait(500)
    await phone.misses('Menu')
    await phone.go(entry)
    await expect(phone.top.getByRole('heading', { name: title, exact: true })).toBeVisible()
    if (entry === 'Address') await phone.go('Back')
    else await phone.back()
    await phone.wait(500)
    await phone.sees('Where to?', 'Menu')
    await phone.expectPages(2)
  }
})

test('a ride from the choice to the last star, after which back leads from the home to the catalogue', async ({
  phone,
}) => {
  await beginAtHome(phone)
  await phone.go('Work')
  await phone.wait(2100)
  await phone.tap('31 Market Road, New Market')
  await phone.tap('Deluxe$80')
  await phone.go('**** **** 0568')
  await phone.wait(2100)
  await phone.go('APPLY')
  await phone.go('BOOK RIDE')
  await phone.sees('Booking Confirmed!')
  await phone.tapTwice('DONE')
  await phone.wait(500)
  await phone.sees('Your Ride is arriving in 10 mins', '8 Liberty Avenue', '$80')
  await phone.back()
  await expect(phone.top.getByRole('button', { pressed: true })).toContainText('Deluxe')
  await phone.go('BOOK RIDE')
  await phone.go('DONE')
  await phone.go('Work')
  await phone.go('END RIDE')
  await phone.sees('$80.00')
  const stars = phone.find('Rating')
  const box = await stars.boundingBox()
  if (!box) throw new Error('There are no stars')
  const star = (place: number) =>
    stars.tap({ position: { x: (box.width * (place - 0.5)) / 5, y: box.height / 2 } })
  await star(4)
  await phone.wait(500)
  await phone.sees('You Reached Destination')
  await star(5)
  await phone.wait(500)
  await phone.tap('$30')
  await phone.go('DONE')
  await phone.sees('Where to?')
  await phone.expectPages(2)
  await phone.back()
  await phone.sees('NFT App')
})

test('a swipe through the trips takes the mark along', async ({ phone }) => {
  await phone.begin(TAXI, 'CabrovaMyTrips')
  await phone.wait(2600)
  await phone.swipe([350, 600], [50, 600])
  await phone.wait(500)
  await expect(phone.top.getByRole('tab', { selected: true })).toHaveText('Completed')
  await phone.sees('40.00', 'Yesterday - 10:30 AM')
})

test('the keyboard goes on to the trips under the tab that it has chosen, however quick', async ({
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

test('a trip is cancelled with one reason or none', async ({ phone }) => {
  await phone.begin(TAXI, 'CabrovaCancelTrip')
  await phone.tap('Driver is late')
  await phone.tap('I got lift')
  await expect(phone.top.getByRole('button', { pressed: true })).toHaveText('I got lift')
  await phone.go('CANCEL RIDE')
  await phone.sees('How Was your trip with David Cole?')
})

test('a profile that was saved shows what it always shows, over the form', async ({ phone }) => {
  await phone.begin(TAXI, 'CabrovaEditProfileShow')
  await phone.go('Edit')
  await phone.type('Rowan M. Teller', 'Somebody')
  await phone.tap('Female')
  await phone.go('SAVE PROFILE')
  await phone.sees('Rowan Teller', 'Male')
  await phone.go('Change password')
  await phone.go('Update Password')
  await phone.expectPages(5)
})
