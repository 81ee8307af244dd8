import { expect, type Phone, test } from '@/toolkit/testing/phone'

const DOCTOR = '/fullApps/doctorLive'

/** Opens the home page, and waits until it has loaded and its entrance animations have ended. */
async function enter(phone: Phone) {
  await phone.begin(DOCTOR, 'DoctorHomeScreen')
  await phone.wait(2500)
}

test('the introduction leads to a sign-in form that requires both fields, and then to the home page', async ({
  phone,
}) => {
  await phone.open(DOCTOR)
  await phone.wait(1700)
  await phone.sees('Find your best Doctor', 'Treatment from the best specialist at your home.')
  await phone.tap('Next')
  await phone.tap('Next')
  await phone.sees('Easy Communicate', 'Get Started')
  await phone.swipe([100, 300], [380, 300])
  await phone.wait(500)
  await phone.sees('Create Schedule.', 'Next')
  await phone.go('Skip')
  await phone.sees('Welcome to Dr. Live')
  await phone.go('Sign In')
  await phone.wait(1000)
  await phone.sees('Sign in to your account', 'Remember me', 'Facebook')
  await phone.tap('Sign In')
  await phone.sees('Enter valid email', 'Enter valid Password!')
  await phone.type('Email', ' ')
  await phone.type('Password', 'secret')
  await phone.misses('Enter valid email', 'Enter valid Password!')
  await phone.go('Sign In')
  await phone.misses('Specialist Doctor')
  await phone.wait(1000)
  await phone.sees('Specialist Doctor', '252 Doctors', 'Dr. Alex Marlow', 'Dr. Kim Aldana')
  await phone.back()
  await phone.seesCatalogue()
})

test('signing up leads through the profile form to the home page', async ({ phone }) => {
  await phone.begin(DOCTOR, 'DoctorWelcomeScreen')
  await phone.go('Sign Up')
  await phone.wait(1000)
  await phone.sees('Sign up for free')
  await phone.type('Email', 'ann@example.com')
  await phone.type('Password', 'secret')
  await phone.go('Sign Up')
  await phone.wait(1500)
  await phone.sees('Upload Photo Profile')
  await phone.type('Full Name', 'Ann')
  await phone.type('Email', 'ann@example.com')
  await phone.tap('Gender')
  await phone.wait(200)
  await phone.tap('Female')
  await phone.wait(200)
  await phone.go('Choose a date')
  await phone.tap('Monday, 9 March 2026')
  await phone.go('OK')
  await expect(phone.find('Date of Birth')).toHaveValue('Mar 9, 2026')
  await phone.type('Address', '14 Jasmine Lane')
  await phone.go('Confirm')
  await phone.sees('Congrats!')
  await phone.go('Go to homepage')
  await phone.wait(1000)
  await phone.sees('Specialist Doctor')
})

test('the sign-in and sign-up forms link to each other, and "Google" opens the home page without a sign-in', async ({
  phone,
}) => {
  await phone.begin(DOCTOR, 'DoctorSignInScreen')
  await phone.wait(2500)
  await phone.go('Sign Up')
  await phone.wait(1500)
  await phone.sees('Sign up for free')
  await phone.go('Sign In')
  await phone.wait(2500)
  await phone.sees('Sign in to your account')
  await phone.go('Google')
  await phone.wait(1000)
  await phone.sees('Specialist Doctor')
})

test('going back during the splash keeps the next page from opening', async ({ phone }) => {
  await phone.open(DOCTOR)
  await phone.back()
  await phone.wait(2000)
  await phone.seesCatalogue()
})

test('a password can be reset by e-mail, and one eye button reveals both fields', async ({ phone }) => {
  await phone.open(DOCTOR)
  await phone.wait(1700)
  await phone.go('Skip')
  await phone.go('Sign In')
  await phone.wait(1000)
  await phone.go('Forgot the password?')
  await phone.sees('via SMS:', '+9198*******10')
  await phone.tap(phone.top.getByRole('button', { name: /via Email/ }))
  await phone.go('Continue')
  await phone.sees('Code has been send to el****@ashdown.mail', 'One-time code')
  await phone.wait(65_000)
  await expect(phone.top.getByText(/Resend/)).toHaveText(/in 5\d s/)
  await phone.go('Verify')
  await phone.wait(1000)
  await phone.type('New Password', 'one')
  await phone.tap('Save')
  await expect(phone.top.getByRole('alert')).toHaveText(['Enter valid password'])
  await phone.type('Confirm New Password', 'another')
  await phone.tap('Show password')
  await expect(phone.top.locator('[data-mark]')).toHaveCount(0)
  await phone.go('Save')
  await phone.sees('Sign in to your account')
})

test('the search on the home page highlights the matching text, and is kept when the tab changes', async ({
  phone,
}) => {
  await enter(phone)
  await phone.type('Search', 'x')
  await expect(phone.top.getByText(/ Doctors$/)).toHaveCount(0)
  await phone.type('Search', 'EY')
  await expect(phone.top.locator('mark')).toHaveText(['Ey'])
  await phone.go('Eye Specialist 263 Doctors')
  await phone.sees('Eye Specialist -Harbour Clinic')
  await phone.back()
  await phone.tap('History')
  await phone.tap('Home')
  await expect(phone.find('Search')).toHaveValue('EY')
  await phone.type('Search', '')
  await phone.sees('Cardio Specialist 252 Doctors')
})

test('the home page leads to all specialities, notifications and nearby doctors, with reviews and appointments in other weeks', async ({
  phone,
}) => {
  await enter(phone)
  const seeAll = phone.top.getByRole('button', { name: 'See all' })
  await phone.go(seeAll.first())
  await phone.go('Mouth Specialist')
  await phone.sees('Mouth Specialist-Harbour Clinic')
  await phone.back()
  await phone.back()
  await phone.go('Notifications')
  await phone.sees('Today,March 10 2022', 'New Feature Available')
  await phone.back()
  await phone.go(seeAll.nth(2))
  await phone.go('Dr. Toni Averill Mouth Specialist')
  await phone.wait(2500)
  await phone.go('See reviews')
  await phone.sees('Morgan Ellis', 'Woohoooo!')
  await phone.tap('1')
  await phone.wait(500)
  await phone.sees('Timing not proper')
  await phone.go(phone.top.getByText('Back'))
  await phone.go('Another day')
  await phone.tap('Thursday, 12 March 2026')
  await phone.go('OK')
  await phone.go('Book Appointment')
  await phone.sees('Thursday, 12 March 2026')
})

test("a heart tapped in a list is filled on every page with this list, but not on the doctor's page; the chips follow a swipe", async ({
  phone,
}) => {
  await enter(phone)
  await phone.go('Cardio Specialist 252 Doctors')
  await phone.tap('Add Dr. Jamie Ortega to favorites')
  await phone.back()
  await phone.go(phone.top.getByRole('button', { name: 'See all' }).nth(1))
  await phone.wait(1000)
  await phone.tap('Cardio')
  await phone.wait(300)
  const page = (index: number) => phone.top.getByLabel('Doctors', { exact: true }).locator('> *').nth(index)
  await expect(page(2).getByLabel('Remove Dr. Jamie Ortega from favorites')).toBeInViewport()
  await phone.go(page(2).getByLabel('Dr. Jamie Ortega', { exact: true }))
  await phone.sees('Add to favorites')
  await phone.back()
  await phone.tap(page(2).getByLabel('Remove Dr. Jamie Ortega from favorites'))
  await expect(page(2).getByLabel('Add Dr. Jamie Ortega to favorites')).toBeInViewport()
  await phone.swipe([50, 500], [350, 500])
  await phone.wait(500)
  await expect(phone.top.getByRole('tab', { name: 'Brain' })).toHaveAttribute('aria-selected', 'true')
  await phone.tapTwice('Search')
  await phone.type('Search', 'noor')
  await expect(page(1).locator('mark')).toHaveText(['Noor'])
  await phone.wait(500)
  await phone.tapTwice('End search')
  await phone.sees('Top Doctor', 'Dr. Robin Hale')
})

test('a doctor removed from the favourites is back when the page is opened again', async ({ phone }) => {
  await enter(phone)
  await phone.go('Favorites')
  await phone.wait(1000)
  await phone.tap('Search')
  await phone.type('Search', 'alex')
  await phone.tap('Remove Dr. Alex Marlow')
  await phone.wait(300)
  await phone.tap('Yes,Remove')
  await phone.wait(300)
  await phone.tap('End search')
  await expect(phone.top.getByRole('button', { name: /^Remove/ })).toHaveCount(9)
  await phone.back()
  await phone.go('Favorites')
  await expect(phone.top.getByRole('button', { name: /^Remove/ })).toHaveCount(10)
})

test('an appointment can be booked, from the choice of the day to the payment', async ({ phone }) => {
  await enter(phone)
  await phone.go('Dr. Robin Hale Cardio Specialist')
  await phone.wait(2500)
  await phone.sees('4.9(3841 reviews)', '5000+', 'About Doctor', 'Mon-Fri, 9:00 AM -20:00 PM')
  for (const day of ['Saturday, 7 March', 'Sunday, 1 March', 'Thursday, 5 March']) {
    await phone.find(day).dispatchEvent('click') // `phone.tap` would scroll to the day itself.
    await phone.wait(1100)
    await expect(phone.find(day), 'the selected day is scrolled into view').toBeInViewport({ ratio: 1 })
  }
  await phone.tap('Add to favorites')
  await phone.go('Book Appointment')
  await phone.sees('Thursday, 5 March 2026')
  await phone.tap('Evening')
  await phone.tap('10:00 AM')
  await phone.tap('Video call')
  await expect(phone.top.getByRole('button', { pressed: true })).toHaveText([
    'Evening',
    '10:00 AM',
    /^Video call/,
  ])
  await phone.go('Next')
  await phone.wait(1000)
  await phone.tap('30+')
  await phone.type('Full Name', 'A')
  await phone.type('Full Name', '')
  await phone.sees('Enter your name')
  await phone.type('Phone Number', '1')
  await phone.type('Phone Number', '')
  await phone.misses('Enter phone number')
  await phone.tap('Next')
  await phone.sees('Enter phone number', 'Please select gender', 'Enter your problem')
  await phone.type('Full Name', 'Ann')
  await phone.type('Phone Number', '1')
  await phone.type('Tell doctor about your problem', ' ')
  await phone.tap('Gender')
  await phone.wait(200)
  await phone.tap('Female')
  await phone.wait(200)
  await phone.go('Next')
  await phone.wait(1000)
  await phone.tap('Pay Now')
  await phone.sees('Enter valid data', 'Enter date', 'Enter CVV')
  await phone.go('Country')
  await phone.go('Albania')
  await phone.sees('Albania')
  await phone.type('Full Name', 'Ann')
  await phone.type('Expiry Date', '12')
  await phone.type('CVV', 'x')
  await phone.tap('Pay Now')
  await phone.wait(300)
  await expect(phone.top.getByText(/completed,Dr. Robin Hale message you soon/)).toBeVisible()
  await phone.tapTwice('OK')
  await phone.wait(2500)
  await phone.sees('Specialist Doctor')
  await phone.expectPages(1)
})

test('an appointment can be found by its doctor, opened as a chat, ended and reviewed', async ({ phone }) => {
  await enter(phone)
  await phone.tap('Appointment')
  await phone.wait(1200)
  await phone.go(phone.top.getByRole('button', { name: /^Dr\./ }).nth(3))
  await phone.sees('Dr. Jamie Ortega', '5000+', 'Afternoon', 'Today,March 27 2022', 'Elliot Ashdown')
  await phone.sees('$20 (Paid)', 'Video call Now (Start at 2:00 PM)')
  await phone.back()
  await phone.type('Search', 'casey')
  await expect(phone.top.getByRole('button', { name: /^Dr\./ })).toHaveCount(0)
  await phone.sees('Tomorrow,March 28 2022', 'Today,March 27 2022')
  await phone.tap('Past')
  await expect(phone.top.getByRole('button', { name: 'Dr. Casey Brandt' })).toHaveCount(1)
  await phone.go('Dr. Casey Brandt')
  await phone.wait(1000)
  await phone.go('Message Now (Start at 10:00 AM)')
  await expect(phone.top.getByText(/I am Dr. Casey Brandt/)).toBeVisible()
  await phone.sees('Type Message...')
  await phone.go('Dr. Casey Brandt')
  await phone.wait(1500)
  await phone.sees('Messaging Ended')
  await phone.go('Write a Review')
  await phone.wait(700)
  await phone.sees('Rating', 'Tell people about your experience', 'Yes', 'No')
  await phone.go('Submit Review')
  await phone.wait(1000)
  await phone.sees('Specialist Doctor')
  await phone.back()
  await phone.wait(1200)
  await phone.go('Go to Dashboard')
  await phone.wait(1000)
  await phone.sees('Specialist Doctor')
  await phone.expectPages(1)
})

test('voice and video calls ring until the user ends them', async ({ phone }) => {
  await enter(phone)
  await phone.tap('Appointment')
  await phone.wait(1200)
  for (const [doctor, call] of [
    ['Dr. Robin Hale', 'Voice call'],
    ['Dr. Sam Whitfield', 'Video call'],
  ] as const) {
    await phone.go(doctor)
    await phone.go(phone.top.getByRole('button', { name: `${call} Now` }))
    await phone.sees('Ringing...', doctor)
    await phone.go('End call')
    await phone.sees(`${call} Ended`)
    for (const _ of [1, 2, 3]) await phone.back()
  }
})

test('a tab tapped while the home page is still loading opens, and is marked in the bottom bar', async ({
  phone,
}) => {
  await phone.begin(DOCTOR, 'DoctorHomeScreen')
  await phone.tap('History')
  await phone.wait(1500)
  await phone.sees('okay,thanks for your time')
  await phone.swipe([350, 500], [50, 500])
  await phone.wait(1000)
  await phone.sees('Today,10:00-10:30 AM')
  await expect(phone.top.getByRole('button', { name: 'History' })).toHaveAttribute('aria-current', 'page')
})

test('the history opens chats, which are read-only there, and recorded video calls', async ({ phone }) => {
  await enter(phone)
  await phone.tap('History')
  await phone.wait(1000)
  await phone.go('Dr.Robin Hale')
  await phone.sees('To much weakness')
  await phone.misses('Type Message...')
  await phone.back()
  await phone.tap('Video Call')
  await phone.wait(1000)
  await phone.go('Dr.Sasha Iverson')
  await phone.sees('Video Call', '30 minutes of video call have been recorded')
  await phone.go('Play Recording')
  await phone.sees('Played', '10:05 min', 'Stop')
})

test('the playback position of a recording follows the finger, and "Stop" resets it', async ({ phone }) => {
  await enter(phone)
  await phone.tap('History')
  await phone.tap('Voice Call')
  await phone.wait(1000)
  const voiceCalls = phone.top.getByLabel('Consultations').locator('> *').nth(1)
  await phone.go(voiceCalls.getByRole('button', { name: 'Dr.Jamie Ortega' }).first())
  await phone.sees('Today,10:00-10:30 AM', '30 minutes of voice call have been recorded')
  await phone.go('Play Recording')
  await phone.wait(1000)
  const wave = phone.top.getByRole('slider', { name: 'Played' })
  await expect(wave).toHaveAttribute('aria-valuenow', '21')
  const { x, y, width } = (await wave.boundingBox()) as { x: number; y: number; width: number }
  await wave.tap({ position: { x: width * 0.75, y: 20 } })
  await expect(wave).toHaveAttribute('aria-valuenow', '39')
  // While one finger drags, a second finger must have no effect.
  await phone.touch('touchStart', [x + 40, y])
  for (const distance of [10, 60]) await phone.touch('touchMove', [x + 40 + distance, y])
  const played = (await wave.getAttribute('aria-valuenow')) ?? ''
  await phone.touch('touchStart', [x + 100, y], [x + width - 10, y])
  await phone.touch('touchMove', [x + 101, y], [x + width - 10, y])
  await expect(wave).toHaveAttribute('aria-valuenow', played)
  await phone.touch('touchEnd')
  await phone.swipe([x + width / 2, y + 20], [x + width + 20, y + 20])
  await expect(wave).toHaveAttribute('aria-valuenow', '53')
  await phone.tap('Stop')
  await expect(wave).toHaveAttribute('aria-valuenow', '21')
})

test('each entry of the profile and of the help opens its page', async ({ phone }) => {
  await enter(phone)
  await phone.tap('Profile')
  await phone.wait(1000)
  await phone.sees('Elliot Ashdown')
  const openEach = async (pages: Record<string, string[]>) => {
    for (const [entry, texts] of Object.entries(pages)) {
      await phone.go(entry)
      await phone.sees(...texts)
      await phone.back()
    }
  }
  await openEach({
    Notification: ['Vibrate', 'New tips available'],
    Security: ['Face ID', 'Touch ID'],
    Appearances: ['Dark mode', 'Full screen mode'],
    'Invite Friends': ['Milo Reyes', 'Invite Milo Reyes'],
  })
  await phone.go('Help')
  await openEach({
    FAQ: ['Account', 'What is Medrune?'],
    'Contact us': ['Full Name', 'Email', 'Message', 'Send Message'],
    'Terms & Condition': ['Terms and Condition'],
  })
  await phone.go('Privacy Policy')
  await expect(phone.top.getByRole('heading', { name: 'Privacy Policy' })).toBeVisible()
})

test('the photo stays if the user cancels or chooses a file that is not a picture, and logging out closes all other pages', async ({
  phone,
}) => {
  await enter(phone)
  await phone.tap('Profile')
  const chooseFrom = async (source: string) => {
    await phone.tap('Change photo')
    await phone.wait(300)
    const chooser = phone.page.waitForEvent('filechooser')
    await phone.tap(source)
    await phone.wait(300)
    return chooser
  }
  await (await chooseFrom('Photo Library')).setFiles('public/logo/icon-192.png')
  await expect(phone.top.getByAltText('You')).toHaveAttribute('src', /^blob:/)
  await chooseFrom('Camera')
  await phone.page.locator('input[type=file]').dispatchEvent('cancel')
  await expect(phone.top.getByAltText('You')).toHaveAttribute('src', /^blob:/)
  await (await chooseFrom('Photo Library')).setFiles('README.md')
  await phone.sees("This browser can't show that photo")
  await expect(phone.top.getByAltText('You')).not.toHaveJSProperty('naturalWidth', 0)
  await phone.go('Edit profile')
  await expect(phone.top.getByAltText('You')).toHaveAttribute('src', /^blob:/)
  await phone.back()
  await phone.go('Logout')
  await phone.expectPages(1)
  await phone.back()
  await phone.seesCatalogue()
})
