import { expect, type Phone, test } from '@/toolkit/testing/phone'

const APP = '/fullApps/lexora'

const home = (phone: Phone) => phone.begin(APP, 'HomeActivityMobile')

/** Returns the horizontal centre of a tab's button, or of the circle with the selected tab's icon. */
const middle = async (phone: Phone, what: 'circle' | string) => {
  const part =
    what === 'circle'
      ? phone.top.locator('.accent-gradient.size-60')
      : phone.top.getByRole('navigation').getByRole('button', { name: what, exact: true })
  const box = await part.boundingBox()
  if (!box) throw new Error(`${what} is not there`)
  return box.x + box.width / 2
}

const scrollTo = async (phone: Phone, top: number) => {
  await phone.top
    .locator('.scroll-y')
    .first()
    .evaluate((area, offset) => {
      const scrollEvent = new Promise((done) => area.addEventListener('scroll', done, { once: true }))
      area.scrollTo(0, offset)
      return scrollEvent
    }, top)
  await phone.wait(50)
}

test('the introduction opens a single sign-in page, and going back from there leads to the catalogue', async ({
  phone,
}) => {
  await phone.open(APP)
  await phone.wait(3500)
  await phone.sees('Welcome to Lexora')
  await phone.tapTwice('Next')
  await phone.wait(200)
  await phone.swipe([350, 600], [50, 600])
  await phone.wait(400)
  await phone.sees('Ready to find Course?')
  await phone.tapTwice('Get Started')
  await phone.wait(600)
  await phone.sees('Log in', 'Email', 'Password')
  await phone.expectPages(2)
  await phone.go('Forgot Password')
  await phone.sees('Create Password')
  await phone.type('Password', 'secret')
  await expect(phone.find('Password')).toHaveAttribute('data-mark', '*')
  await phone.tap('Show password')
  await expect(phone.find('Password')).not.toHaveAttribute('data-mark')
  await phone.go('SIGN IN')
  await phone.sees('Log in')
  await phone.back()
  await phone.sees('Log in')
  await phone.back()
  await phone.seesCatalogue()
})

test('pressing Enter again and again leads through all slides', async ({ phone }) => {
  await phone.open(APP)
  await phone.wait(3500)
  await phone.find('Next').focus()
  for (const _ of [1, 2, 3]) {
    // `getByRole` only finds the button of the current slide: the other slides are hidden from screen readers.
    await expect(phone.top.getByRole('button')).toBeFocused()
    await phone.page.keyboard.press('Enter')
    await phone.wait(500)
  }
  await phone.sees('Log in')
})

test('the login form leads to the home page', async ({ phone }) => {
  await phone.begin(APP, 'LoginActivityMobile')
  await phone.go('CONTINUE')
  await phone.sees('Hello Lexora.')
})

test('after signing up, the home page is the only one, and going back opens a new catalogue', async ({
  phone,
}) => {
  await phone.begin(APP, 'LoginActivityMobile')
  await phone.go('Sign Up')
  await phone.sees('New Account', 'Email', 'Password')
  await phone.go('CONTINUE')
  await phone.sees("Let's Get Started", 'Mobile Number')
  await phone.go('CONTINUE')
  await phone.sees('Verification', 'RESEND')
  await phone.type('One-time code', '1234')
  await phone.go('CONTINUE')
  await phone.sees('Hello Lexora.')
  await phone.expectPages(1)
  await phone.back()
  await phone.seesCatalogue()
})

for (const direction of ['ltr', 'rtl'])
  test(`the circle slides to the selected tab, and can be redirected on its way, ${direction}`, async ({
    phone,
  }) => {
    await home(phone)
    await phone.page.evaluate((dir) => {
      document.documentElement.dir = dir
    }, direction)
    const start = await middle(phone, 'circle')
    expect(start).toBeCloseTo(await middle(phone, 'Home'), 0)
    await phone.tap('Profile')
    await phone.wait(60)
    const midway = await middle(phone, 'circle')
    const end = await middle(phone, 'Profile')
    expect(Math.abs(midway - start)).toBeGreaterThan(30)
    expect(Math.abs(end - midway)).toBeGreaterThan(30)
    await phone.top.getByRole('button', { name: 'Lessons', exact: true }).tap()
    await phone.wait(16)
    expect(Math.abs((await middle(phone, 'circle')) - midway)).toBeLessThan(60)
    await phone.wait(400)
    expect(await middle(phone, 'circle')).toBeCloseTo(await middle(phone, 'Lessons'), 0)
  })

test('each tab opens its page, and its back arrow or the system back button opens a single new home page', async ({
  phone,
}) => {
  await home(phone)
  await phone.expectPages(2)
  const tabs = {
    Lessons: ['TASK', 'Economics - 2'],
    Course: ['SAVED', 'Ultimate Web Develope Course for 2021'],
    Notification: ['50% off on your saved course'],
    Profile: ['lexora@example.com', 'Logout', 'Edit Profile', 'Contact Us'],
  }
  for (const [tab, texts] of Object.entries(tabs))
    for (const leave of [() => phone.back(), () => phone.go('Back')]) {
      await phone.tap(phone.top.getByRole('navigation').getByRole('button', { name: tab }))
      await phone.wait(400)
      await phone.sees(...texts)
      await leave()
      await phone.sees('Hello Lexora.')
      await phone.expectPages(2)
    }
  await phone.back()
  await phone.seesCatalogue()
})

test('each card opens its own course, whose header expands as soon as the user scrolls up', async ({
  phone,
}) => {
  await home(phone)
  await phone.sees(
    'Search here...',
    'Categories',
    'IT & Software',
    'Learn Autodesk Maya 2021 with Experts',
    '$ 395.00',
  )
  // This course is listed both as a top rated course and as a top course in marketing.
  await expect(phone.top.getByText('Complete Tessra & Finch App Dev Course')).toHaveCount(2)
  // The circle rises above the tab bar. A tap on it doesn't open the card behind it, but a tap beside it does.
  await phone.page.touchscreen.tap(41, 840)
  await phone.wait(500)
  await phone.expectPages(2)
  await phone.page.touchscreen.tap(300, 840)
  await phone.wait(500)
  await phone.sees('BUY NOW')
  await phone.back()
  await phone.go('Web Programming Masterclass')
  await expect(phone.top.locator('s')).toHaveText('2599.00')
  await phone.back()
  await phone.go('Adobe Illustrator cc 2021 - MasterClass')
  await phone.sees('999.00', '7999.00', 'LIFESTYLE', 'Courses Details', 'Economics - 2', 'mira_reads')
  const visibleHeight = () =>
    phone.top.locator('header').evaluate((header) => {
      const hidden = /([\d.]+)px\)/.exec(getComputedStyle(header).clipPath)
      return header.clientHeight - Number(hidden?.[1] ?? 0)
    })
  const fullHeight = await visibleHeight()
  await scrollTo(phone, 600)
  expect(await visibleHeight()).toBe(56)
  await scrollTo(phone, 550)
  expect(await visibleHeight()).toBe(106)
  await scrollTo(phone, 0)
  expect(await visibleHeight()).toBe(fullHeight)
  await phone.swipe([350, 150], [50, 150])
  await phone.wait(400)
  await phone.tap('Read more')
  await phone.go('BUY NOW')
  await phone.back()
  await phone.sees('Read less')
  await expect(phone.top.locator('.w-25 ~ span')).toHaveCount(2)
})

test('after paying for a course and going back, the bank is still selected', async ({ phone }) => {
  await home(phone)
  await phone.tap('Course')
  await phone.tap('SAVED')
  await phone.wait(500)
  await phone.sees('Adobe XD cc 2021 - MasterClass')
  await phone.tap('MY COURSES')
  await phone.wait(500)
  await phone.go('Learn Autodesk Maya 2021 with Experts')
  await phone.go('BUY NOW')
  await phone.sees('Payment Methods', 'Google Pay', 'PayPal')
  await phone.tap('Credit Card')
  await phone.wait(300)
  const chosen = phone.top.getByRole('radio', { checked: true })
  await expect(chosen).toHaveCount(0)
  await phone.tap('Axis Bank')
  await phone.tap('HDFC Bank')
  await expect(chosen).toHaveAccessibleName('HDFC Bank')
  await phone.go('BUY NOW')
  await phone.sees('Payment Successfull', 'Payment ID: 979416, 09 Mar, 2021 - 12:02 pm')
  await phone.go('Goto Home')
  await phone.sees('Hello Lexora.')
  await phone.back()
  await expect(chosen).toHaveAccessibleName('HDFC Bank')
})

test('tabs stay in view while their lists scroll, and a lesson can be opened', async ({ phone }) => {
  await home(phone)
  await phone.tap('Lessons')
  await phone.page.setViewportSize({ width: 360, height: 640 })
  await scrollTo(phone, 200)
  expect((await phone.find('TASK').boundingBox())?.y).toBe(56)
  await phone.tap('TASK')
  await phone.wait(500)
  await phone.sees('Homework - 06', 'Pending')
  await phone.tap('LESSONS')
  await phone.wait(500)
  await phone.go('Economics - 1')
  await phone.go('Deep Water.')
  await phone.tap('Read more')
  await phone.tap('Read less')
  await phone.go('Back')
  await phone.sees('6 Lessons', 'Poets And Pancakes.')
  await phone.misses('The Interview.')
})

test('the profile picture scrolls with the page, and shrinks to nothing before it reaches the bar', async ({
  phone,
}) => {
  await home(phone)
  await phone.page.setViewportSize({ width: 360, height: 640 })
  await phone.tap('Profile')
  await phone.wait(400)
  const picture = () => phone.top.locator('.size-104').boundingBox()
  const atRest = await picture()
  if (!atRest) throw new Error('no picture')
  for (const [scrolled, size] of [
    [atRest.y - 96, 104],
    [atRest.y - 72, 52],
    [atRest.y - 48, 0],
    [0, 104],
  ] as const) {
    await scrollTo(phone, scrolled)
    const { y = 0, width = 0 } = (await picture()) ?? {}
    expect(width).toBeCloseTo(size, 0)
    expect(y + width / 2).toBeCloseTo(atRest.y + 52 - scrolled, 0)
  }
})
