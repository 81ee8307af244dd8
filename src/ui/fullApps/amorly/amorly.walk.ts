import { expect, type Phone, test } from '@/toolkit/testing/phone'

const DATING = '/fullApps/amorly'

const enter = (phone: Phone) => phone.begin(DATING, 'MainActivity')

test('the splash closes by itself, and the user can sign in with a phone number', async ({ phone }) => {
  await phone.open(DATING)
  await phone.wait(2200)
  await phone.sees('Find Your Perfect Match Today')
  await phone.tap("Let's Get Started")
  await phone.wait(400)
  await phone.misses('Sign in to Continue')
  await phone.wait(900)
  await phone.sees('Sign in to Continue', 'Google')
  await phone.go('Login with Phone Number')
  await phone.sees("What's your number?", '+91', 'Phone number')
  await phone.tapTwice('Continue')
  await phone.wait(500)
  await phone.type('One-time code', '1234')
  await phone.sees('+91 0000 000 000')
  await phone.go('Continue')
  await phone.sees('Profile Picture')
  await phone.tap('Add Photo')
  await phone.go('Skip')
  await phone.sees('Identify yourself', 'Month', 'Add your name here')
  await phone.tap('Female')
  await expect(phone.find('Female')).toHaveAttribute('aria-pressed', 'true')
  await expect(phone.find('Male')).toHaveAttribute('aria-pressed', 'false')
  await phone.go('Continue')
  await phone.sees('Congratulation!! your account has been created succesful. Continue to start using app')
  await phone.go('Continue')
  await phone.sees('What are you interested in?', 'Everyone')
  await phone.go('Done')
  await phone.sees('DatingApp', 'Theo')
  await phone.back()
  await phone.seesCatalogue()
})

test('signing in with a social network leads to the profile picture', async ({ phone }) => {
  await phone.begin(DATING, 'LoginActivity')
  await phone.go('Continue with facebook')
  await phone.sees('Profile Picture', 'Add Photo')
})

test('going back during the splash keeps the next page from opening', async ({ phone }) => {
  await phone.open(DATING)
  await phone.back()
  await phone.wait(4000)
  await phone.seesCatalogue()
})

test('every way to leave the password recovery leads back to the unchanged sign-in form', async ({
  phone,
}) => {
  await phone.begin(DATING, 'LoginActivity')
  await phone.go('Login with Email')
  await phone.type('Enter Username', 'mira')
  await phone.type('Enter Password', 'secret')
  await expect(phone.find('Enter Password')).toHaveAttribute('data-mark', '*')
  await phone.tap('Show password')
  await expect(phone.find('Enter Password')).not.toHaveAttribute('data-mark')
  for (const leave of [() => phone.go('Continue'), () => phone.go('Skip'), () => phone.back()]) {
    await phone.go('Forgot Password?')
    await phone.sees('Recovery Email', 'Enter Email')
    await leave()
    await expect(phone.find('Enter Username')).toHaveValue('mira')
  }
  await phone.go('Done')
  await phone.sees('Continue')
})

test('cards follow the finger, spring back, fly off in either direction and never run out', async ({
  phone,
}) => {
  await phone.begin(DATING, 'DiscoverActivity')
  const inFront = (name: string) =>
    expect(phone.top.locator('[aria-hidden=false]').getByText(name, { exact: true })).toBeVisible()
  const card = () => phone.top.locator('[aria-hidden=false]').first()
  const left = async () => (await card().boundingBox())?.x ?? 0

  const atRest = await left()
  await phone.swipe([250, 400], [190, 400], { hold: true })
  expect(await left()).toBeLessThan(atRest - 50)
  await phone.wait(200)
  await phone.release()
  await phone.wait(400)
  await inFront('Theo')
  expect(await left()).toBeCloseTo(atRest, 0)

  for (const name of ['Ines', 'Maya', 'Jonah', 'Theo']) {
    await phone.swipe([300, 400], [100, 430])
    await phone.wait(100)
    await inFront(name)
  }
  await phone.swipe([100, 400], [300, 430])
  await phone.wait(500)
  await inFront('Jonah')
  expect(await left()).toBeCloseTo(atRest, 0)
})

test('each tab opens its page, whose back arrow opens the home page', async ({ phone }) => {
  await enter(phone)
  const pages = {
    Favorite: ['Favourite', 'Freya'],
    Chat: ['Message', 'Jonah'],
    Profile: ['Clara', 'Toronto City, Ontario CA', '159', 'Gallery'],
  }
  for (const [tab, texts] of Object.entries(pages)) {
    await phone.tap(tab)
    await phone.sees(...texts)
    await phone.go('Back')
    await phone.sees('DatingApp', 'Sami')
  }
})

test('the heart below the cards opens the favourites on top of the first main page', async ({ phone }) => {
  await enter(phone)
  await phone.tap('Chat')
  await phone.tapTwice('Discover')
  await phone.wait(500)
  await phone.expectPages(3)
  await phone.go('Favorite')
  await phone.sees('Favourite')
  await phone.back()
  await phone.sees('DatingApp')
  await phone.back()
  await phone.sees('Message')
  await phone.back()
  await phone.sees('DatingApp')
})

test('the filter shows the values of its sliders, and is reset each time it opens', async ({ phone }) => {
  await enter(phone)
  await phone.go('Filter')
  await phone.sees('Toronto City, Ontario CA', '1km - 100km', '18 - 35Years', 'Women', 'Done')
  for (const _ of ['to the second stop', 'to the third']) await phone.find('Distance, to').press('ArrowRight')
  await phone.wait(50)
  await phone.misses('1km - 100km')
  await phone.find('Distance, to').press('End')
  await phone.sees('1km - 500km')
  await phone.tap('Clear')
  await phone.sees('1km - 500km')
  await phone.go('Close')
  await phone.go('Filter')
  await phone.sees('1km - 100km', '18 - 35Years')
})

test('the panel over a picture can be pulled up, and springs back when released', async ({ phone }) => {
  await enter(phone)
  await phone.go(phone.top.getByRole('button', { name: /Zoe/ }))
  await expect(phone.top.getByText(/^i'm Zoe/)).toContainText('based in Toronto City.')
  await phone.sees('UX/UI Designer', 'Toronto City, Ontario CA', 'Travelling')
  await expect(phone.top.getByAltText('Zoe', { exact: true }).first()).toBeVisible()
  const gallery = phone.top.getByRole('region', { name: 'Zoe' }).locator('img')
  await expect(gallery).not.toHaveCount(0)
  const top = async () => (await phone.find('Zoe', 1).boundingBox())?.y ?? 0
  const atRest = await top()
  await phone.swipe([200, 300], [200, 100], { hold: true })
  expect(await top()).toBeLessThan(atRest - 40)
  await phone.release()
  await phone.wait(700)
  expect(await top()).toBeCloseTo(atRest, 0)
})

test('changes to the profile are lost when the page closes', async ({ phone }) => {
  await enter(phone)
  await phone.tap('Profile')
  await phone.go('Edit')
  await phone.sees('Camera', 'Date of birth')
  const name = () => phone.top.getByRole('textbox', { name: 'Username' })
  await phone.type(name(), 'Somebody else')
  await phone.tap('Done')
  await phone.go('Save')
  await phone.go('Edit')
  await expect(name()).toHaveValue('Clara Winter')
  await phone.back()
  await phone.sees('Gallery')
  await phone.back()
  await phone.sees('DatingApp')
})

test('accepting a request opens the match page, and going back closes the pages one by one', async ({
  phone,
}) => {
  await enter(phone)
  await phone.go('Notifications')
  await phone.sees('Jonah', 'Pending Request')
  const nico = phone.top.getByRole('listitem').filter({ hasText: 'Nico' }).locator('img')
  await expect(nico).toHaveAttribute('src', /^blob:/)
  const face = await nico.getAttribute('src')
  await phone.tapTwice('Accept')
  await phone.wait(500)
  await phone.sees('Congrats you are now friends', 'Send Message', 'Find new friend')
  await expect(phone.top.locator(`img[src="${face}"]`)).toBeVisible()
  await phone.go('Notifications')
  await phone.expectPages(5)
  await phone.back()
  await phone.back()
  await phone.sees('Pending Request')
})

test("the list of chats counts unread messages; a chat shows the other person's name, and sends nothing", async ({
  phone,
}) => {
  await enter(phone)
  await phone.tap('Chat')
  const chat = phone.top.getByRole('button', { name: /Freya/ })
  await expect(chat.getByText('3', { exact: true })).toBeVisible()
  await phone.go(chat)
  await phone.sees('Freya', "Oh Great i'm also working", 'Nothing just doing design.')
  await phone.type('Write something here...', 'Hello')
  await phone.find('Write something here...').press('Enter')
  await expect(phone.find('Write something here...')).toHaveValue('Hello')
  await phone.back()
  await phone.go('Back')
  await phone.sees('DatingApp')
})
