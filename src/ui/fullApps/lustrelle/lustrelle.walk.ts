import { expect, type Phone, test } from '@/toolkit/testing/phone'

const SALON = '/fullApps/lustrelle'

const openLoginPage = async (phone: Phone) => {
  await phone.open(SALON)
  await phone.wait(2500)
}

test('a tapped button stays down for a moment, then opens one page; going back leaves the demo', async ({
  phone,
}) => {
  await openLoginPage(phone)
  await phone.tapTwice('Sign In')
  await phone.wait(200)
  await phone.sees('Welcome', 'Email Address', 'Password', 'Google')
  await expect(phone.find('Sign In')).toHaveAttribute('data-pressed', 'true')
  await phone.wait(800)
  await phone.sees('Find Specialist')
  await phone.expectPages(3)
  await phone.back()
  await expect(phone.find('Sign In')).toHaveAttribute('data-pressed', 'false')
  await phone.back()
  await phone.seesCatalogue()
})

test('a tapped button opens nothing if its page has been closed or covered in the meantime', async ({
  phone,
}) => {
  await openLoginPage(phone)
  await phone.tap('Sign In')
  await phone.go('Forgot Password')
  await phone.wait(500)
  await phone.sees('Send OTP', 'Email Address')
  await phone.back()
  await phone.tap('Sign In')
  await phone.back(1000)
  await phone.seesCatalogue()
})

test('a one-time code leads to a new password or, after signing up, to the home page', async ({ phone }) => {
  await openLoginPage(phone)
  await phone.go('Forgot Password')
  await phone.tap('Send OTP')
  await phone.wait(900)
  await phone.type('One-time code', '1234')
  await phone.tap('Submit')
  await phone.wait(900)
  await phone.sees('Confirm Password')
  await phone.type('New Password', 'secret')
  await phone.tap('Show password', 1)
  await expect(phone.find('New Password')).not.toHaveAttribute('data-mark')
  await phone.back()
  await phone.sees('OTP Verification')
  await phone.back()
  await phone.back()
  await phone.go('Sign up')
  await phone.sees('Full Name', 'Email Address', 'Password', 'Date of Birth')
  await phone.tap('Sign Up')
  await phone.wait(900)
  await phone.sees('OTP Verification')
  await phone.tap('Submit')
  await phone.wait(900)
  await phone.sees('Find Specialist')
})

test('each tab opens its page, and the profile leads to the form for a new password', async ({ phone }) => {
  await phone.begin(SALON, 'MainHomePage')
  await phone.sees('What do you want to do ?', 'Hurry up! Valid till 5th July', 'Facial', 'Hairdresser')
  await phone.sees('Plus Beauty Lounge', 'By Floyd Barber Shop', 'Mike Spa Center', 'Mounrich Spa Services')
  const pages = {
    Nearby: ['Search', 'Directions', 'Hair. Facial'],
    Appointments: ['Book Appointment', 'Plush Beauty Lounge'],
    Messages: ['Message', 'Sienna Marlowe'],
    Home: ['Find Specialist', 'Hairdresser'],
    Profile: ['Robin Ashgrove', 'Visits (In 6 Months)', 'Refer & Get Rewards'],
  }
  for (const [tab, texts] of Object.entries(pages)) {
    await phone.tap(tab)
    await phone.sees(...texts)
  }
  await phone.go('Change Password')
  await phone.sees('Old Password', 'New Password', 'Update')
})

test("the cards on the home page open the salon's details", async ({ phone }) => {
  await phone.begin(SALON, 'MainHomePage')
  for (const button of ['Plus Beauty Lounge', 'Learn More', 'Mounrich Spa Services']) {
    await phone.go(button)
    await phone.sees('Opening Hours')
    await phone.back()
  }
})

test('promotions advance automatically, and leaving the tab resets the selected service', async ({
  phone,
}) => {
  await phone.begin(SALON, 'MainHomePage')
  const current = () => phone.top.locator('[aria-current=true]')
  await expect(current()).toHaveText('1')
  await phone.wait(5200)
  await expect(current()).toHaveText('2')
  await phone.tap('5')
  await phone.wait(5000)
  await expect(current()).toHaveText('1')
  await phone.tap('Nails')
  await phone.tap('Messages')
  await phone.sees('Sienna Marlowe')
  await phone.tap('Home')
  await expect(phone.find('Facial')).toHaveAttribute('aria-pressed', 'true')
  await expect(phone.find('Nails')).toHaveAttribute('aria-pressed', 'false')
})

test('a card and its "Learn More" button open different pages, and its arrow opens none', async ({
  phone,
}) => {
  await phone.begin(SALON, 'MainHomePage')
  await phone.tap('Appointments')
  await phone.tap('Send')
  await phone.wait(500)
  await phone.sees('Learn More')
  await phone.go('Learn More')
  await phone.sees('4.7(2.7k)', 'Opening Hours', 'Monday - Friday', 'Waxing', 'Bob/Lob Cut')
  await phone.sees('See all', 'Yuna', 'Leilani')
  await phone.tap(' ...Read more')
  await phone.tap(' Read less')
  await phone.go('Back')
  const card = phone.top.getByRole('article').filter({ hasText: 'Plush Beauty Lounge' }).first()
  const picture = (await card.locator('img').getAttribute('src')) ?? ''
  const salon = () => phone.top.getByRole('img', { name: 'The salon' })
  await phone.go('Plush Beauty Lounge')
  // The salon's card has a smaller picture, which would be blurry at the size of the screen.
  await expect(salon()).toHaveJSProperty('naturalHeight', 1830)
  await phone.go('View More Details')
  await expect(salon()).toHaveAttribute('src', picture)
  await phone.go('Continue Booking')
  await phone.sees('Choose your Service')
  // If no date is selected, the appointment is tomorrow.
  await phone.go('Book Now')
  await phone.go('Continue')
  await phone.sees('03 March, 2026', '09:00 AM')
  for (const _ of ['to the time', 'to the services']) await phone.back()
  await phone.back()
  await phone.sees('Plush Beauty Lounge')
  await phone.back()
  await phone.sees('View More Details')
})

test('booking: going back leads to the previous step first, and all selections are kept', async ({
  phone,
}) => {
  await phone.begin(SALON, 'BookAppointmentListPage')
  await phone.go('Plush Beauty Lounge')
  await phone.sees('Hair. Facial')
  await phone.go('Book Now')
  await phone.sees('Gender', 'Choose your Service', '$50.00')
  const field = (name: string) => phone.top.getByRole('button', { name: `${name}: ` })
  await phone.tap(field('Hair cut'))
  await phone.wait(300)
  // The open list moves along with its field when the page is scrolled.
  await phone.swipe([60, 700], [60, 620])
  await phone.wait(300)
  await phone.tap('Two')
  await phone.wait(300)
  await phone.tap('Female')
  await expect(field('Hair cut')).toHaveText('Two')
  await expect(field('Spa')).toHaveText('One')
  const face = phone.top.getByRole('img', { name: 'Female' })
  expect((await face.boundingBox())?.y).toBe(0)

  await phone.tapTwice('Book Now')
  await phone.wait(600)
  await phone.sees('Select your date', 'Select Specialist', 'Avilable Slot')
  await expect(phone.find('09:00 AM')).toHaveAttribute('aria-pressed', 'true')
  expect(
    await phone.top
      .locator('.scroll-y')
      .first()
      .evaluate((sheet) => sheet.scrollTop),
  ).toBe(0)
  await phone.tap('Select Appointment Date')
  await phone.wait(300)
  await expect(phone.find('Sunday, 1 March 2026')).toBeDisabled()
  await phone.tap('Monday, 9 March 2026')
  await phone.tap('OK')
  await phone.wait(300)
  await phone.tap('Yuna')
  for (const leave of [() => phone.back(), () => phone.go('Back')]) {
    await leave()
    await phone.sees('Choose your Service')
    await phone.tap('Book Now')
    await phone.wait(600)
    await phone.sees('09 March, 2026')
    await expect(phone.find('Yuna')).toHaveAttribute('aria-pressed', 'true')
  }

  await phone.tap('02:00 PM')
  await phone.go('Continue')
  await phone.sees('Plush Beauty Lounge', '$50.00', '09 March, 2026', '02:00 PM')
  await phone.tap('Bank Account')
  await phone.tap('Paypal')
  await expect(phone.top.getByRole('radio', { checked: true })).toHaveText(/Paypal/)
  await phone.tap('Continue')
  await phone.wait(300)
  await phone.sees('Your Appointment Booked Successfully.')
  await phone.go('Continue Booking')
  await phone.sees('$50.00')
  await phone.back()
  await phone.sees('Avilable Slot')
  await phone.back()
  await phone.back()
  await phone.misses('Choose your Service')
})

test('a chat shows the right person, and a rating can be lowered to one star, but not to none', async ({
  phone,
}) => {
  await phone.begin(SALON, 'MainHomePage')
  await phone.tap('Messages')
  const conversation = (name: string) => phone.top.getByRole('button', { name })
  await expect(conversation('Elias Brandt')).toHaveText(/tokyo3$/)
  await expect(conversation('Dario Venn')).toHaveText(/tokyo$/)
  await phone.go('Elias Brandt')
  await phone.sees('20 June', "Oh Great i'm also working", 'Play', 'Message...')
  const face = await phone.top.locator('header [data-remote][src]').getAttribute('src')
  await expect(phone.top.locator('.scroll-y [data-remote]').first()).toHaveAttribute('src', face ?? '')
  await phone.go('Back')
  await phone.tap('Profile')
  await phone.go('Feedback')
  await phone.sees('Write your feedback..', 'Add your Photos', 'Submit')
  const given = phone.top.locator('[data-given=true]')
  await phone.tap('5 of 5 stars')
  await expect(given).toHaveCount(5)
  await phone.tap('1 of 5 stars')
  await phone.tap('1 of 5 stars')
  await expect(given).toHaveCount(1)
})

test("in landscape, the salon's card doesn't cover the title, and booking shows its first question", async ({
  phone,
}) => {
  await phone.page.setViewportSize({ width: 844, height: 390 })
  await phone.begin(SALON, 'BookAppointmentListPage')
  await phone.go('Plush Beauty Lounge')
  const title = await phone.top.getByRole('heading', { name: 'Book Appointment' }).boundingBox()
  const card = await phone.top.locator('section').boundingBox()
  expect((title?.y ?? 0) + (title?.height ?? 0)).toBeLessThan(card?.y ?? 0)
  await phone.go('Book Now')
  await expect(phone.find('Female')).toBeInViewport({ ratio: 1 })
})
