import { expect, type Phone, test } from '@/toolkit/testing/phone'

const CINEMA = '/fullApps/reelwick'
const chosenTab = (phone: Phone) => phone.top.locator('nav [aria-current=page]')
const openTab = (phone: Phone, name: string) =>
  phone.tap(phone.top.getByRole('navigation').getByRole('button', { name }))
const pageTitle = (phone: Phone) => phone.top.getByRole('heading', { level: 1 })

test('the entry pages replace one another, and accept empty fields', async ({ phone }) => {
  await phone.open(CINEMA)
  await expect(phone.top.getByRole('img', { name: 'Reelwick' })).toBeVisible()
  await phone.wait(1500)
  await phone.sees('Welcome Back', 'Sign in with Social Media')
  await phone.go('Sign up')
  await phone.sees('Create Your Account')
  await phone.go('Sign in')
  await phone.sees('Hello, Sign in!', 'User Name', 'Forgot Password')
  await expect(phone.find('Password')).toHaveAttribute('data-mark', '•')
  await phone.go('Sign in')
  await phone.sees('Home', 'New', 'Recommend')
  await phone.expectPages(2)
  await phone.back()
  await phone.seesCatalogue()
})

test('the sign-in page leads through the sign-up form to the home page', async ({ phone }) => {
  await phone.begin(CINEMA, 'LoginActivity')
  await phone.go('Sign in')
  await phone.go('Sign up')
  await phone.sees('Full Name', 'Phone or Email', 'Password', 'Confirm Password')
  await phone.go('Sign up')
  await expect(pageTitle(phone)).toHaveText('Home')
})

test('each row on the home page opens its films and its whole list', async ({ phone }) => {
  await phone.begin(CINEMA, 'MainActivity')
  const rows = {
    New: 'Neon Halcyon',
    Recommend: 'Brickyard Romeo',
    'Top score': 'Three Keels Down',
    'This month': 'The Crimson Ferryman',
    'Up Next': 'Ellis Marrow',
  }
  for (const [title, film] of Object.entries(rows)) {
    await phone.go(film)
    await expect(pageTitle(phone)).toHaveText(film)
    await phone.back()
    await phone.go(`More: ${title}`)
    await expect(pageTitle(phone)).toHaveText(title)
    await phone.sees(film)
    await phone.back()
  }
})

test('the notifications and the profile open from the home page', async ({ phone }) => {
  await phone.begin(CINEMA, 'MainActivity')
  await phone.go('Notifications')
  await phone.tap(phone.top.getByRole('button', { name: 'Henrike Solberg' }))
  await phone.wait(300)
  await phone.sees('Like Brickyard Romeo Movie')
  await phone.back()
  await phone.go('Account')
  await phone.sees('Change picture', 'User Name', 'Phone Number', 'Email Address', 'Logout')
})

test('going back from a tab leads to the first one, and the back arrow or "Cancel" opens a new main page', async ({
  phone,
}) => {
  await phone.begin(CINEMA, 'MainActivity')
  await openTab(phone, 'Download')
  await phone.sees('Whitefall Pass', '• 1GB')
  await phone.back()
  await expect(chosenTab(phone)).toHaveText('Home')
  const tabs = {
    Watchlist: ['Your watchlist', 'Corin Ashdown'],
    Search: ['Find Your Movie'],
    More: ['Continue Watching', 'Log out'],
  }
  for (const [tab, texts] of Object.entries(tabs)) {
    await openTab(phone, tab)
    await phone.sees(...texts)
    await phone.go(tab === 'Search' ? 'Cancel' : 'Back')
    await expect(chosenTab(phone)).toHaveText('Home')
    await phone.expectPages(2)
  }
  await phone.back()
  await phone.seesCatalogue()
})

test('lists say when the device is offline, and can be loaded once it is online, even by cable', async ({
  phone,
}) => {
  await phone.begin(CINEMA, 'MainActivity')
  await phone.page.evaluate(() => {
    Object.defineProperty(navigator, 'connection', { value: { type: 'ethernet' } })
  })
  await phone.page.context().setOffline(true)
  for (const tab of ['Watchlist', 'Download']) {
    await openTab(phone, tab)
    await phone.sees('No internet Connection')
    const drawing = phone.top.locator('img[src$="no_internet.svg"]').filter({ visible: true })
    await expect(drawing).not.toHaveJSProperty('naturalWidth', 0)
    await phone.tap('Try again')
    await phone.sees('No internet Connection')
  }
  await phone.page.context().setOffline(false)
  await phone.tap('Try again')
  await phone.sees('Whitefall Pass')
})

test('swiping the slider does not change the genre, and other genres show the slide with the same number', async ({
  phone,
}) => {
  await phone.begin(CINEMA, 'MainActivity')
  for (const next of [2, 3, 4, 5]) {
    await phone.swipe([350, 200], [100, 200])
    await phone.wait(500)
    await phone.sees(`Film ${next} of 5`)
  }
  const genre = (name: string) => phone.top.getByRole('tab', { name })
  await expect(genre('Action')).toHaveAttribute('aria-selected', 'true')
  await phone.tap(genre('Music'))
  await phone.wait(500)
  await expect(genre('Music')).toHaveAttribute('aria-selected', 'true')
  const { name, index } = await phone.page.evaluate(() => {
    const slide = document.elementFromPoint(200, 200)?.closest('button')
    const slides = [...(slide?.closest('.pager')?.children ?? [])]
    return { name: slide?.ariaLabel ?? '', index: slides.findIndex((page) => page.contains(slide ?? null)) }
  })
  expect(index).toBe(4)
  // `watchList`, which provides the films' details, is shorter than the slider. The last slide has to open, too.
  await phone.page.touchscreen.tap(200, 200)
  await phone.wait(600)
  await expect(phone.top.getByRole('heading', { name, level: 1 })).toBeVisible()
  await phone.sees('2:34:14')
})

test("a film's page shows its reviews and the details from its list, and its videos open pages with their own names", async ({
  phone,
}) => {
  await phone.begin(CINEMA, 'MainActivity')
  await phone.go('More: Top score')
  await phone.sees('9.5')
  await phone.tapTwice('The Tenth Chair')
  await phone.wait(500)
  await phone.expectPages(4)
  await phone.sees('Action', '2:54:53', 'Leonie Brandt', 'Matteo Rinaldi and Others', 'Trailers')
  await expect(phone.top.locator('section', { hasText: 'Cast' }).last().locator('img')).not.toHaveCount(0)
  await phone.sees('Frightening and intense scenes: Mild')
  await phone.tap('Show More')
  await phone.misses('Frightening and intense scenes: Mild')
  await phone.tap('Show the whole guide')
  await phone.sees('Show More', 'Frightening and intense scenes: Mild')
  await phone.go('See all: Videos')
  await phone.go('Sable Quince Trailers')
  await expect(pageTitle(phone)).toHaveText('Sable Quince Trailers')
  await phone.sees('2:34:14')
  await phone.back()
  await expect(pageTitle(phone)).toHaveText('Videos')
  await phone.back()
  await phone.tap('Review')
  await phone.wait(500)
  await phone.sees('Imani Roe')
  await phone.go('Write a review')
  await phone.sees('Your review will be posted publicly.', 'Type Something here...', 'Submit')
  await phone.back()
  await phone.back()
  await phone.sees('Top score')
})

test('a tap selects whole stars, a swipe also half stars', async ({ phone }) => {
  await phone.begin(CINEMA, 'ReviewActivity')
  const stars = phone.find('Rating')
  await expect(stars).toHaveAttribute('aria-valuenow', '3')
  const box = await stars.boundingBox()
  if (!box) throw new Error('no stars')
  const y = box.y + 20
  await phone.page.touchscreen.tap(box.x + 165, y)
  await expect(stars).toHaveAttribute('aria-valuenow', '5')
  await phone.swipe([box.x + 180, y], [box.x + 92, y])
  await expect(stars).toHaveAttribute('aria-valuenow', '2.5')
  await phone.swipe([box.x + 92, y], [box.x - 30, y])
  await expect(stars).toHaveAttribute('aria-valuenow', '0')
})

test('searching, logging out and saving do nothing, and going back closes one page at a time', async ({
  phone,
}) => {
  await phone.begin(CINEMA, 'MainActivity')
  await openTab(phone, 'Search')
  await phone.tapTwice('Search')
  await phone.wait(500)
  await phone.sees('Search', 'History')
  await phone.go('Horror')
  await phone.sees('No result found !')
  await phone.back()
  await phone.go('Cancel')
  await phone.sees('Find Your Movie')
  await phone.expectPages(2)
  await openTab(phone, 'More')
  for (const answer of ['Yes', 'No']) {
    await phone.go('Log out')
    await phone.sees('Are you sure want to log out?')
    await phone.go(answer)
    await phone.sees('Subscription Management')
  }
  await phone.go('Account')
  await phone.type('First Name', 'Corwin')
  await phone.tap('Save Changes')
  await expect(phone.find('First Name')).toHaveValue('Corwin')
  await phone.back()
  await phone.expectPages(2)
})

test('each entry of the "More" tab opens its page', async ({ phone }) => {
  await phone.begin(CINEMA, 'MoreActivity')
  const pages = {
    Account: ['First Name', 'Save Changes', 'Devices Registered'],
    'Download preferences': ['Download on WIFI only', 'Video download quality', '5GB used'],
    'Subscription Management': ['Purchase History', 'Management Subscription'],
    'Parental Control': ['Suitable for 15 years and over'],
    Legal: ['Privacy Policy', 'Terms & Conditions'],
  }
  for (const [entry, texts] of Object.entries(pages)) {
    await phone.go(entry)
    await phone.sees(...texts)
    await phone.back()
  }
  await phone.go('Continue Watching')
  await phone.sees('No internet Connection')
  await phone.go('Go Back')
  await phone.go('Help')
  await phone.go('FAQ')
  await expect(phone.top).toContainText('Who wrote the script?')
  await phone.back()
  await phone.go('Contact Us')
  await phone.sees('Get in Touch', 'Email Address', 'abc', 'Comments', 'Submit')
})

test('Tab moves the focus into the selected genre, even while the pager is still turning to it', async ({
  phone,
}) => {
  await phone.begin(CINEMA, 'HomeActivity')
  const last = phone.top.getByRole('tab', { name: 'Animated' })
  // Delay in ms before Tab is pressed: the pager has hardly moved, is passing other genres, or has stopped.
  for (const ms of [16, 144, 500]) {
    await phone.tap('Action')
    await phone.wait(500)
    await last.focus()
    await phone.page.keyboard.press('Enter')
    await phone.wait(ms)
    await phone.page.keyboard.press('Tab')
    await phone.wait(500)
    await expect(last).toHaveAttribute('aria-selected', 'true')
    await expect(phone.find('Animated films')).toBeFocused()
  }
})
