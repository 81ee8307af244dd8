import { expect, test } from '@/toolkit/testing/phone'

const TRAVEL = '/fullApps/roamara'

test('the splash opens the introduction, unless the user has left, and going back leads to the catalogue', async ({
  phone,
}) => {
  await phone.open(TRAVEL)
  await phone.back(1500)
  await phone.seesCatalogue()
  await phone.open(TRAVEL)
  await phone.wait(1500)
  await phone.sees('Plan your trips safely by browsing places through a safety parameter.')
  await phone.swipe([350, 300], [60, 300])
  await phone.wait(400)
  await phone.sees('Connect with a community of registered travellers and know their experiences.')
  await phone.swipe([350, 800], [60, 800])
  await phone.wait(400)
  await phone.sees('Have a safety at\nRoamara')
  await phone.go('Skip')
  await phone.sees('Sign up', 'Google')
  await phone.go('Login')
  await phone.sees('Welcome', 'Username', 'Password', 'Remember me')
  await phone.back()
  await phone.seesCatalogue()
})

test('the login form leads to the sign-up form and to the home page', async ({ phone }) => {
  await phone.begin(TRAVEL, 'SignInActivity')
  await phone.go('Sign up')
  await phone.sees('Email', 'Birthday')
  await phone.back()
  await phone.go('Login')
  await phone.sees('Top trips')
})

test('the sign-up form stays filled in below the newsletter page, and both close at the end', async ({
  phone,
}) => {
  await phone.begin(TRAVEL, 'SignUpActivity')
  await phone.go('India')
  await phone.go('Seychelles')
  await phone.tap('I agree to all terms')
  await phone.go(phone.top.getByRole('button', { name: 'Sign up' }))
  await phone.sees('Weekly Newsletter', 'Email address')
  await phone.go('Close')
  await phone.sees('Seychelles')
  await expect(phone.top.getByRole('checkbox')).toBeChecked()
  await phone.go(phone.top.getByRole('button', { name: 'Sign up' }))
  await phone.go('Subscribe')
  await phone.sees('Tower Bridge', 'London, United Kingdom', 'Top trips', 'Milford Sound,', 'Forest')
  await phone.expectPages(1)
  await phone.back()
  await phone.seesCatalogue()
})

test('the birthday picker starts at a selectable day, and reopens at the selected one', async ({ phone }) => {
  await phone.begin(TRAVEL, 'LoginActivity')
  await phone.page.clock.pauseAt(new Date('2051-06-15T10:00:00'))
  await phone.go('Sign up')
  await phone.go('Birthday')
  await phone.sees('Sat, Jan 1')
  await phone.tap('Previous month')
  await phone.wait(400)
  await phone.tap('Friday, 3 December 2049')
  await phone.go('OK')
  await phone.sees('Birthday')
  await phone.go('Birthday')
  await phone.sees('Fri, Dec 3')
})

test('each tab opens its page, and the bell opens the notifications', async ({ phone }) => {
  await phone.begin(TRAVEL, 'MainActivity')
  const pages = {
    Search: ['Search for...'],
    Favourites: ['Toronto, ON, Canada'],
    Profile: ['Downtown Toronto, Ontario, Canada', 'Purchases', 'Logout'],
    Home: ['Top trips', 'Forest'],
  }
  for (const [tab, texts] of Object.entries(pages)) {
    await phone.tap(tab)
    await phone.sees(...texts)
  }
  await phone.go('Notifications')
  await phone.sees('No notification found')
  await phone.go('Back')
  await phone.sees('Top trips')
})

test('a swipe over the picture or a tap on an arrow shows another place, but a swipe over the card does not', async ({
  phone,
}) => {
  await phone.begin(TRAVEL, 'MainActivity')
  const title = phone.top.locator('h1')
  const turn = async (to: 'Previous' | 'Next') => {
    await phone.tap(to)
    await phone.wait(400)
  }
  await turn('Previous')
  await expect(title).toHaveText('Tower Bridge')
  await phone.swipe([350, 350], [60, 350])
  await phone.wait(500)
  await expect(title).toHaveText('Tower Bridge')
  await phone.tap(title)
  await phone.tap('Discover', 1)
  await phone.expectPages(2)

  await phone.swipe([350, 150], [60, 150])
  await phone.wait(500)
  await expect(title).toHaveText('Burj Khalifa')
  for (const _ of [1, 2, 3]) await turn('Next')
  await expect(title).toHaveText('British Columbia')
  await phone.go(phone.top.getByRole('button', { name: 'British Columbia' }))
  await phone.sees('$329')
})

test('each place keeps its state while other places are open on top of it', async ({ phone }) => {
  await phone.begin(TRAVEL, 'MainActivity')
  await phone.go('Colosseum,')
  await phone.sees('$229', 'Favourite', 'Book now')
  await expect(phone.find('About the place')).toContainText('Lorem Ipsum')
  /** Returns the URL of the picture on a button. The same picture has the same URL everywhere. */
  const pictureUrl = (button: string) => phone.find(button).locator('img').getAttribute('src')
  const colosseum = await pictureUrl('Pictures')
  const third = await pictureUrl('Picture 3')
  await phone.tap('Read More...')
  await phone.tap('Picture 3')
  expect(await pictureUrl('Pictures')).toBe(third)
  await phone.tap('Reviews')
  await phone.wait(400)
  await phone.sees('ISOLDE WHITCOMBE')
  await phone.top
    .locator('.scroll-y')
    .first()
    .evaluate((page) => page.scrollTo(0, 9999))
  expect((await phone.find('Related').boundingBox())?.y, 'the tabs are below the bar').toBeGreaterThan(85)
  await phone.tap('Related')
  await phone.wait(400)
  await phone.go(phone.top.getByRole('button', { name: 'Colosseum,' }))
  await phone.sees('Read More...')
  expect(await pictureUrl('Pictures')).toBe(colosseum)
  await phone.back()
  await phone.sees('Read Less')
  expect(await pictureUrl('Pictures')).toBe(third)

  // The preview shows the place's own picture, even if another one was selected for the header.
  await phone.go('+1')
  await expect(phone.top.getByAltText('Colosseum,')).toHaveAttribute('src', String(colosseum))
  await phone.swipe([150, 600], [300, 600])
  await phone.wait(500)
  await phone.go('Picture 4')
  await expect(phone.top.getByAltText('Picture 1')).toBeInViewport()
  await phone.back()
  await phone.go('Book now')
  await phone.sees('Top trips')
  await phone.expectPages(1)
})

test('going back closes the drawer, then opens the first tab, then the catalogue, skipping pages in between', async ({
  phone,
}) => {
  await phone.begin(TRAVEL, 'MainActivity')
  await phone.go('Mountains')
  await phone.go('Favourites')
  await phone.sees('Toronto, ON, Canada')
  await phone.expectPages(3)
  await phone.tap('Remove')
  await phone.sees('London, United Kingdom')
  await phone.go('Menu')
  await phone.sees('My Trips', 'Privacy Policy')
  await phone.back()
  await phone.sees('Toronto, ON, Canada')
  await phone.back()
  await phone.sees('Top trips')
  await phone.expectPages(3)
  await phone.back()
  await phone.seesCatalogue()
})
