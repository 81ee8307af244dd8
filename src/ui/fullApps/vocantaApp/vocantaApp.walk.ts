import { expect, type Phone, test } from '@/toolkit/testing/phone'

const JOBS = '/fullApps/vocantaApp'

const openLoginPage = async (phone: Phone) => {
  await phone.open(JOBS)
  await phone.wait(3500)
  await phone.go('Next')
}

test("the introduction's last button opens the login page, from which going back leaves the demo", async ({
  phone,
}) => {
  await phone.open(JOBS)
  await phone.sees('Job Search')
  await phone.wait(3500)
  await phone.sees('Search your job')
  for (const _ of [1, 2, 3]) {
    await phone.swipe([350, 400], [50, 400])
    await phone.wait(500)
  }
  await phone.sees('Make your career')
  await phone.misses('Skip')
  await phone.go('Explore')
  await phone.sees('Welcome Back', 'E-mail', 'Password', 'Or continue with')
  await phone.back()
  await phone.seesCatalogue()
})

test("in landscape, the introduction's button is in view and opens the login page", async ({ phone }) => {
  await phone.page.setViewportSize({ width: 780, height: 360 })
  await phone.open(JOBS)
  await phone.wait(3500)
  await expect(phone.find('Next')).toBeInViewport({ ratio: 1 })
  await phone.go('Next')
  await phone.sees('Welcome Back')
})

test('going back during the splash screen leaves the app', async ({ phone }) => {
  await phone.open(JOBS)
  await phone.back()
  await phone.wait(3500)
  await phone.seesCatalogue()
})

test("an invalid email address is reported, but doesn't block; a code leads back to the login page", async ({
  phone,
}) => {
  await openLoginPage(phone)
  await phone.type('E-mail', 'ada@')
  await phone.tap('Password')
  await phone.sees('Enter a valid email address')
  await phone.go('Register')
  await phone.sees('Registration', 'Full Name', 'Confirm Password')
  await phone.go('Log in')
  await expect(phone.find('E-mail')).toHaveValue('ada@')
  await phone.go('Forgot Password?')
  await phone.tap('Mobile Number')
  await phone.sees('+91')
  await phone.go('Send code')
  await phone.type('One-time code', '1a2345')
  await expect(phone.find('One-time code')).toHaveValue('1234')
  await expect(phone.find('Verify')).toBeFocused()
  await phone.back()
  await phone.sees('Forgot Password')
  await phone.go('Send code')
  await phone.go('Verify')
  await phone.sees('Welcome Back')
  await phone.go('Log in')
  await phone.sees('Featured Jobs')
})

test('each tab shows its page, the home page keeps its scroll position, and the drawer stays open below the profile', async ({
  phone,
}) => {
  await openLoginPage(phone)
  await phone.tapTwice('Google')
  await phone.wait(2500)
  await phone.sees('Search a job or position', 'Featured Jobs', 'Recommended Jobs', 'Popular Jobs')
  await expect(phone.find('Ionic Developer', 2), 'the same job in the third list').toBeVisible()
  await expect(phone.top.getByRole('navigation').locator('svg')).toHaveCount(4)
  const home = phone.top.locator('main').first()
  await home.evaluate((page) => page.scrollTo(0, 100))
  await phone.tap('Messages')
  await phone.sees('We are looking forward to taking', 'Individual Messages', 'Victor Hallam')
  await phone.tap('Notifications')
  await phone.sees('New activity', 'Fiver', 'BMW', 'Beats')
  await phone.tap('Settings')
  await phone.sees('Change Password', 'Help Center')
  await phone.tap('Home')
  expect(await home.evaluate((page) => page.scrollTop)).toBe(100)
  await home.evaluate((page) => page.scrollTo(0, 0))
  await phone.go('Menu')
  await phone.sees('UX Designer', 'Personal info', 'Logout')
  await phone.go('View Profile')
  await phone.sees('Reviewed', 'UX intern', 'Education', 'Computer Science', 'CV')
  await phone.back()
  await phone.sees('Go Premium')
  await phone.back()
  await phone.misses('Go Premium')
  // A swipe from the edge opens the drawer, even on a row that scrolls horizontally.
  await phone.swipe([8, 540], [300, 540])
  await phone.wait(400)
  await phone.sees('Go Premium')
  await phone.back()
  await phone.back()
  await phone.seesCatalogue()
})

test('applying for a job: profile and resume are selected together, an upload adds or removes a file', async ({
  phone,
}) => {
  await phone.begin(JOBS, 'HomePage')
  await phone.wait(2000)
  await phone.go(phone.top.getByRole('button', { name: 'Android Developer' }))
  await phone.sees('$180.00/year', 'Reviews')
  await phone.tap('Reqruiments')
  await expect(phone.top.getByText(/^Charge expenses/)).toBeVisible()
  await phone.go('Apply Now')
  await phone.wait(1200)
  await phone.sees('Select a profile', 'Select a resume', 'Write a cover letter...')
  await phone.tap(phone.top.getByRole('button', { name: 'UI Designer' }).last())
  await expect(phone.top.locator('[aria-pressed=true]')).toHaveText([/Samira/, /Samira/])

  await phone.go(phone.top.getByRole('button', { name: /PDF/ }))
  await phone.sees('Upload a Doc/Docs/PDF', 'Portfolio Link')
  await phone.tap('Upload')
  await phone.wait(700)
  await phone.tap('Upload')
  await phone.wait(1600)
  await phone.sees('Upload a Doc/Docs/PDF')
  await phone.tap('Upload')
  await phone.wait(1600)
  await phone.sees('287 KB')
  await phone.tap('Upload')
  await phone.wait(1600)
  await phone.sees('Upload a Doc/Docs/PDF')
  await phone.back()

  await phone.go('Apply Now')
  await phone.wait(1000)
  await phone.sees('Successful', 'Android Developer')
  await phone.go('Browse Jobs ')
  await phone.sees('293 Jobs Found', 'UX Designer L3', 'Popular jobs', '$80,000/y')
  await phone.go('Filters')
  await phone.sees('Salary Range')
  await phone.back()
  await phone.back()
  await phone.go('Track')
  await phone.sees('Android Developer', 'Reviewed by Facebook team', '01/07/22')
  await phone.back()
  await phone.back()
  await phone.sees('Select a resume')
})

test('the home page leads to the filters, whose salary slider moves from step to step and logs each change', async ({
  phone,
}) => {
  const logged: string[] = []
  phone.page.on('console', (message) => message.text().startsWith('START') && logged.push(message.text()))
  await phone.begin(JOBS, 'HomePage')
  await phone.wait(2000)
  await phone.go('Filters')
  await phone.sees('Add a role or company or type', 'Microsoft', 'Experience Level', 'Location', 'Job Types')
  const end = phone.top.getByRole('slider', { name: 'Salary, to' })
  await expect(end).toHaveAttribute('aria-valuetext', '200000')
  await end.press('ArrowRight')
  await end.press('End')
  await end.press('End')
  await expect(end).toHaveAttribute('aria-valuetext', '2000000$')
  await expect(phone.top.getByRole('slider', { name: 'Salary, from' })).toHaveAttribute(
    'aria-valuetext',
    '1$',
  )
  expect(logged).toEqual(['START: 1.0, End: 400000.8', 'START: 1.0, End: 2000000.0'])
  await phone.tap('Contract')
  await expect(phone.top.locator('[aria-pressed=true]')).toHaveText('Contract')
})

test("the profile's header shrinks while scrolling, and grows when pulled down", async ({ phone }) => {
  await phone.begin(JOBS, 'Profile_Page')
  const photo = phone.top.locator('header img')
  const width = async () => (await photo.boundingBox())?.width ?? 0
  expect(await width()).toBe(90)
  await phone.top.locator('.scroll-y').evaluate((area) => area.scrollTo(0, 9999))
  // The browser fires `scroll` events in real time, which the test's clock doesn't control. So check repeatedly.
  await expect(async () => {
    await phone.wait(300)
    expect(await width()).toBeLessThan(45)
  }).toPass({ timeout: 5000 })
  await phone.top.locator('.scroll-y').evaluate((area) => area.scrollTo(0, 0))
  await phone.wait(300)
  const atRest = await width()
  expect(atRest).toBeLessThan(88)
  await phone.swipe([200, 400], [200, 700], { hold: true })
  expect(await width()).toBeGreaterThan(atRest)
  await phone.release()
  await phone.wait(700)
  expect(await width()).toBeCloseTo(atRest, 0)
})
