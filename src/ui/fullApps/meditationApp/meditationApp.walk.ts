import { expect, type Phone, test } from '@/toolkit/testing/phone'

const APP = '/fullApps/meditationApp'

/**
 * Looks up a tab only in the navigation, as some cards and interests have the same names as tabs. Cards are always in
 * the DOM, even while they are off-screen.
 */
const tab = (phone: Phone, name: string) =>
  phone.top.getByRole('navigation').getByRole('button', { name, exact: true })
const card = (phone: Phone, name: string) => phone.top.getByRole('button', { name, exact: true }).first()

const fling = async (phone: Phone, direction: 'up' | 'down') => {
  const [from, to] = direction === 'down' ? [300, 600] : [600, 300]
  await phone.swipe([206, from], [206, to])
}

/** Collects the messages that the app logs to the console. */
const collectLogs = (phone: Phone) => {
  const logs: string[] = []
  phone.page.on('console', (message) => message.type() === 'log' && logs.push(message.text()))
  return logs
}

test('onboarding: slides, sign-in with any input, and interests that stay selected', async ({ phone }) => {
  await phone.open(APP)
  await phone.sees('Track your activity')
  await phone.swipe([350, 300], [60, 300])
  await phone.wait(500)
  await phone.sees('Plan to meditate')
  await phone.go('Get Started')
  await phone.go('Start')

  const password = phone.find('Password')
  await expect(password).toHaveValue('908070')
  await expect(password).toHaveAttribute('data-mark')
  await phone.tap('Show password')
  await expect(password).not.toHaveAttribute('data-mark')
  await phone.go('Forgot password?')
  await phone.sees('vie SMS', 'vie Email', 'dale@example.com', 'SEND')
  await phone.back()
  await phone.go('Sign up')
  await phone.sees('Create An Account', 'Name', 'RePassword', 'Sign up with Google', 'Sign up with Facebook')
  await phone.back()
  await phone.type('Email', '')
  await phone.type('Password', '')
  await phone.go('Sign in')
  await phone.sees('How can we help you?')

  const selectedInterests = () =>
    phone.top.locator('[aria-pressed=true]').evaluateAll((all) => all.map((tile) => tile.ariaLabel))
  expect(await selectedInterests()).toEqual(['Sleep', 'Stress', 'Emotions', 'Inner Peace'])
  await phone.tap('Focus')
  await phone.tap('Stress')
  await phone.go('Get Started')
  await phone.sees('Hi\nCorwin Dale')

  // A tap on a story selects the interest with the same index.
  await phone.tap(tab(phone, 'Sleep'))
  await phone.tap('The Last Caravan')
  await phone.back()
  await phone.sees('Hi\nCorwin Dale')
  await phone.back()
  await phone.expectPages(1)

  await phone.page.evaluate((route) => {
    location.hash = route
  }, APP)
  await phone.wait(1000)
  await phone.go('Get Started')
  await phone.go('Start')
  await phone.go('Skip')
  expect(await selectedInterests()).toEqual(['Sleep', 'Anxiety', 'Focus', 'Emotions', 'Inner Peace'])
})

test('signing up leads to the interests, and so does signing in from the sign-up page', async ({ phone }) => {
  await phone.begin(APP, 'SignupActivity')
  await phone.go('Get Started')
  await phone.sees('How can we help you?')
  await phone.back()
  await phone.go('Sign In')
  await phone.go('Sign in')
  await phone.sees('How can we help you?')
})

test('the tabs for sleep, meditations, music and the profile show their lists', async ({ phone }) => {
  await phone.begin(APP, 'MainActivity')
  const lists = {
    Sleep: ['Piano for Falling Snow', 'Above the Valley', 'Recommended for you', 'Birds', 'Shower'],
    Meditations: ['Try 7 days for free and get Premium access', 'Jupiter'],
    Music: ['Nature', 'Birds', 'Shower', 'Jupiter'],
    Profile: [
      'corwin.dale@example.com',
      'Account Info',
      'Downloads',
      'My Favorites',
      'Help & Support',
      'Logout',
    ],
  }
  for (const [name, texts] of Object.entries(lists)) {
    await phone.tap(tab(phone, name))
    await phone.sees(...texts)
  }
  // These sessions are in several lists of the same tab.
  await phone.tap(tab(phone, 'Sleep'))
  await expect(phone.top.getByText('Walk into Stillness')).toHaveCount(2)
  await phone.tap(tab(phone, 'Meditations'))
  await expect(phone.top.getByText('River Journey')).toHaveCount(3)
})

test('a fling shows the next group of cards, and leaving the tab resets the stack', async ({ phone }) => {
  await phone.begin(APP, 'MainActivity')
  const logs = collectLogs(phone)
  await expect(card(phone, 'Emotions')).toBeInViewport()
  await fling(phone, 'up')
  await phone.wait(1000)
  await expect(card(phone, 'Emotions')).toBeInViewport()

  await fling(phone, 'down')
  await phone.wait(500)
  // This fling is ignored, because the cards are still moving.
  await fling(phone, 'down')
  await phone.wait(2000)
  for (const name of ['Work', 'Self Care', 'Inner Peace', 'Focus'])
    await expect(card(phone, name)).toBeInViewport()
  await expect(card(phone, 'Emotions')).not.toBeInViewport()
  // Turning the mouse wheel counts as a fling, too: a single one, however many `wheel` events it fires.
  await phone.page.mouse.move(206, 300)
  for (const _ of [1, 2, 3]) await phone.page.mouse.wheel(0, -100)
  await phone.wait(2200)
  await expect(card(phone, 'Stress')).toBeInViewport()
  await expect(card(phone, 'Work')).not.toBeInViewport()
  expect(logs).toEqual(['Up Direction', ...Array(3).fill('Down Direction')])

  await fling(phone, 'up')
  await phone.wait(300)
  await phone.tap(tab(phone, 'Music'))
  await phone.wait(2000)
  await phone.tap(tab(phone, 'Home'))
  await phone.wait(2000)
  await expect(card(phone, 'Emotions')).toBeInViewport()
  await expect(card(phone, 'Stress')).not.toBeInViewport()
})

test('a tap opens a card in place, a second tap opens its session with the player, and back closes them one by one', async ({
  phone,
}) => {
  await phone.begin(APP, 'MainActivity')
  // Tap where the card in front is cut off. A double tap has the same effect as a single one.
  const { x = 0, y = 0, width = 0 } = (await card(phone, 'Kids Meditation').boundingBox()) ?? {}
  for (const _ of [1, 2]) await phone.page.touchscreen.tap(x + width - 15, y + 20)
  await phone.wait(50)
  await expect(phone.top.getByRole('navigation')).toHaveCount(0)
  // A later tap counts, although the card is still opening.
  await phone.wait(500)
  await phone.page.touchscreen.tap(206, 300)
  await phone.wait(500)
  await phone.sees('Start Daily meditation')
  await phone.back()
  await expect.poll(async () => (await card(phone, 'Relationships').boundingBox())?.y).toBe(0)
  await expect(card(phone, 'Kids Meditation')).not.toBeInViewport()
  await phone.sees('The third eye', '00:45 / 10:30')

  await phone.go(card(phone, 'Relationships'))
  await phone.sees('Start Daily meditation')
  await phone.back()
  await phone.go('Play')
  await phone.sees(
    'Relationships',
    "Meditation isn't about becoming a different person. It is about being there for the one beside you.",
  )
  await phone.go('Start Daily meditation')
  await phone.sees('Relationships', 'Stretching')
  await phone.go('Close')
  await phone.sees('Start Daily meditation')
  await phone.back()

  await phone.back(1100)
  await expect(phone.top.getByRole('navigation')).toHaveCount(0)
  await phone.wait(200)
  await expect(tab(phone, 'Home')).toBeVisible()
  await expect(card(phone, 'Emotions')).toBeInViewport()
  await phone.back()
  await phone.expectPages(1)
})

test('a double tap on the back button only closes the card, and opens no session', async ({ phone }) => {
  await phone.begin(APP, 'MainActivity')
  await phone.page.touchscreen.tap(206, 400)
  await phone.wait(1300)
  const { x = 0, y = 0 } = (await phone.find('Back').boundingBox()) ?? {}
  for (const _ of [1, 2]) {
    await phone.page.touchscreen.tap(x + 24, y + 24)
    await phone.wait(250)
  }
  await phone.wait(1000)
  await phone.misses('Start Daily meditation')
  await expect(tab(phone, 'Home')).toBeVisible()
})

test('the player reports a sound that fails to load, plays it on the next try, and hides its controls', async ({
  phone,
}) => {
  await phone.page.route('**/shore.mp3', (request) => request.abort())
  const logs = collectLogs(phone)
  await phone.begin(APP, 'PlayMeditationActivity')
  await expect(async () => {
    await phone.wait(50)
    expect(logs.join()).toContain('Error loading audio source: ')
  }).toPass()
  await phone.sees('00:00', '“Relationships” could not be loaded.')

  await phone.page.unroute('**/shore.mp3')
  await phone.tap('Play')
  await expect(phone.top.getByText(/^01:3\d$/)).toBeVisible()
  await phone.top.getByRole('slider').press('End')
  await phone.sees('01:40', '00:00', 'Pause')

  // The heart icon isn't a button: a tap on it reaches the picture behind.
  const heart = await phone.top.locator('[src$="fav.svg"]').boundingBox()
  await phone.page.touchscreen.tap(heart?.x ?? 0, heart?.y ?? 0)
  await phone.wait(50)
  await phone.sees('10:30')
  await phone.misses('Stretching')
  await phone.tap('Show controls')
  await phone.sees('Pause')
  await phone.go('Close')
  await phone.expectPages(1)
})

test('a sleep track opens a product of the furniture shop, in the colours of that shop, and back returns to the tab', async ({
  phone,
}) => {
  await phone.begin(APP, 'MainActivity')
  await phone.tap(tab(phone, 'Sleep'))
  await phone.go('Rain on My Window')
  await phone.wait(1500)
  await phone.sees('Yellow Chair')
  await expect(phone.top).toHaveCSS('background-color', 'rgb(246, 241, 235)')
  await phone.go('Add to Cart')
  await phone.wait(1500)
  await phone.sees('Checkout')
  await phone.back()
  await phone.back()
  await phone.sees('Popular Stories')
})

test('the selected plan is reset when its page is closed', async ({ phone }) => {
  await phone.begin(APP, 'MainActivity')
  await phone.tap(tab(phone, 'Profile'))
  await phone.tap('Logout')
  await phone.go('Be Premium')
  await phone.sees(
    'Start your journey',
    'Unlimited access to 500+ content',
    '3,650.00 for 1 Year',
    'Continue',
  )
  for (const _ of [1, 2]) {
    await phone.go('View all Plans')
    await phone.sees('Unlimited Access', 'New topic everyday', '1 week for FREE', 'Continue')
    await expect(phone.top.locator('[aria-pressed=true]')).toHaveText('1year$12.99')
    await phone.tap('3 month, $6.99')
    await expect(phone.top.locator('[aria-pressed=true]')).toHaveText('3month$6.99')
    await phone.go('Close')
  }
  await phone.go('Close')
  await phone.sees('Corwin_da')
})
