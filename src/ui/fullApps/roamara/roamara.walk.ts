import { expect, type Phone, test } from '@/toolkit/testing/phone'

const TRAVEL = '/fullApps/roamara'

const isInCatalogue = async (phone: Phone) => {
  await phone.sees('NFT App')
  await phone.expectPages(1)
}

test('the splash gives way after a second, unless it was left, and back from the way in ends it', async ({
  phone,
}) => {
  await phone.open(TRAVEL)
  await phone.back(1500)
  await isInCatalogue(phone)
  await phone.open(TRAVEL)
  await phone.wait(1500)
  await phone.sees('Plan your trips safely by browsing places through a safety parameter.')
  await phone.swipe([350, 300], [60, 300])
  await phone.wait(400)
  await phone.swipe([350, 800], [60, 800])
  await phone.wait(400)
  await phone.sees('Have a safety at\nRoamara')
  await phone.go('Skip')
  await phone.go('Login')
  await phone.sees('Welcome')
  await phone.back()
  await isInCatalogue(phone)
})

test('signing up keeps its choices while the newsletter asks, then leaves nothing behind', async ({
  phone,
}) => {
  await phone.begin(TRAVEL, 'SignUpActivity')
  await phone.go('India')
  await phone.go('Seychelles')
  await phone.tap('I agree to all terms')
  await phone.go(phone.top.getByRole('button', { name: 'Sign up' }))
  await phone.sees('Weekly Newsletter')
  await phone.go('Close')
  await phone.sees('Seychelles')
  await expect(phone.top.getByRole('checkbox')).toBeChecked()
  await phone.go(phone.top.getByRole('button', { name: 'Sign up' }))
  await phone.go('Subscribe')
  await phone.sees('Tower Bridge')
  await phone.expectPages(1)
  await phone.back()
  await isInCatalogue(phone)
})

test('the birthday starts at a day that can be chosen, and comes back to the chosen one', async ({
  phone,
}) => {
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

test('places turn to their ends, and the glass in front keeps its touches', async ({ phone }) => {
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

test('each place keeps its own state under the places opened from it', async ({ phone }) => {
  await phone.begin(TRAVEL, 'MainActivity')
  await phone.go('Colosseum,')
  /** A picture has one address, wherever it is shown. */
  const shownBy = (button: string) => phone.find(button).locator('img').getAttribute('src')
  const colosseum = await shownBy('Pictures')
  const third = await shownBy('Picture 3')
  await phone.tap('Read More...')
  await phone.tap('Picture 3')
  expect(await shownBy('Pictures')).toBe(third)
  await phone.tap('Reviews')
  await phone.top
    .locator('.scroll-y')
    .first()
    .evaluate((page) => page.scrollTo(0, 9999))
  expect((await phone.find('Related').boundingBox())?.y, 'free of the bar').toBeGreaterThan(85)
  await phone.tap('Related')
  await phone.wait(400)
  await phone.go(phone.top.getByRole('button', { name: 'Colosseum,' }))
  await phone.sees('Read More...')
  expect(await shownBy('Pictures')).toBe(colosseum)
  await phone.back()
  await phone.sees('Read Less')
  expect(await shownBy('Pictures')).toBe(third)

  // The preview shows the place itself, whatever its header shows.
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

test('back closes the drawer, then leads to the first tab, then out, past all that lies between', async ({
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
  await phone.sees('My Trips')
  await phone.back()
  await phone.sees('Toronto, ON, Canada')
  await phone.back()
  await phone.sees('Top trips')
  await phone.expectPages(3)
  await phone.back()
  await isInCatalogue(phone)
})
