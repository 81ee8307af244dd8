import { expect, type Phone, test } from '@/toolkit/testing/phone'

const QUIZ = '/fullApps/vodoDod'

/** Opens the demo, and waits until the login page has slid over the splash page. */
async function enter(phone: Phone) {
  await phone.open(QUIZ)
  await phone.wait(3500)
}

const vibrationCount = (phone: Phone) =>
  phone.page.evaluate(() => Number(document.documentElement.dataset.haptics ?? 0))

async function middleOf(phone: Phone, name: string): Promise<[x: number, y: number]> {
  const box = await phone.find(name).boundingBox()
  if (!box) throw new Error(`${name} is not displayed`)
  return [box.x + box.width / 2, box.y + box.height / 2]
}

test('a whole game can be played after the login, and the system back button closes the app from any page', async ({
  phone,
}) => {
  await enter(phone)
  await phone.go('Continue with Google')
  await phone.sees('Hello Robin', "Let's play different types of Quizs", 'Most Played Quiz')
  await phone.sees('General knowladge', 'Question :- 250')
  await phone.go('start')
  await phone.sees('10 point')
  await phone.tap('Mathematics')
  await phone.sees('Category')
  await phone.go("Let's start game")
  await phone.sees('Level')
  await phone.wait(3000)
  await phone.go('10')
  await phone.tap('India')
  await phone.wait(20_000)
  await phone.sees('1/10', 'who won the first ever Cricket world Cup in 1975?')
  await phone.go('submit')
  await phone.sees('6/10', '56', 'Result of Maths Question')
  await expect(phone.top.getByAltText('right')).toHaveCount(6)
  await phone.go('next level')
  await phone.sees('Level')
  await phone.go('Back')
  await phone.go('Back')
  await phone.sees('Hello Robin')
  await phone.go('General knowladge')
  await phone.sees('Category')
  await phone.back()
  await phone.seesCatalogue()
})

for (const [page, button] of [
  ['LoginPage', 'Continue with Facebook'],
  ['RewardPage', 'home'],
] as const)
  test(`"${button}" opens the home page`, async ({ phone }) => {
    await phone.begin(QUIZ, page)
    await phone.wait(1500)
    await phone.go(button)
    await phone.sees('Hello Robin')
  })

test('a pressed button sinks, vibrates and rises, and only then runs its action', async ({ phone }) => {
  await enter(phone)
  const login = phone.find('Login')
  const point = await middleOf(phone, 'Login')

  await phone.swipe(point, point, { hold: true })
  await phone.wait(150)
  await expect(login).toHaveAttribute('style', /translate/)
  expect(await vibrationCount(phone)).toBe(2)
  await phone.swipe(point, [point[0], point[1] + 120])
  await phone.wait(500)
  await expect(login).not.toHaveAttribute('style', /translate/)
  await phone.sees('Let login to VodoDod')

  await phone.tap('Login')
  await phone.sees('Let login to VodoDod')
  await phone.wait(150)
  await phone.sees('Hello Robin')
})

test('a new press cancels the previous one, and a swipe over the cards presses none of them', async ({
  phone,
}) => {
  await enter(phone)
  const login = await middleOf(phone, 'Login')
  await phone.page.touchscreen.tap(...login)
  await phone.swipe(login, login, { hold: true })
  await phone.wait(500)
  await phone.sees('Let login to VodoDod')
  await phone.release()
  await phone.wait(600)
  await phone.sees('Hello Robin')

  const countBefore = await vibrationCount(phone)
  const [x, y] = await middleOf(phone, 'General knowladge')
  await phone.swipe([x, y], [x - 120, y])
  await phone.wait(500)
  expect(await vibrationCount(phone)).toBe(countBefore)
  await phone.sees('Hello Robin')
})

test('going back during the splash or a press leaves the app', async ({ phone }) => {
  await phone.open(QUIZ)
  await phone.sees("Let's play together")
  await phone.back()
  await phone.wait(3500)
  await phone.seesCatalogue()
  await phone.page.evaluate(() => {
    location.hash = '/fullApps/vodoDod'
  })
  await phone.wait(4000)
  await phone.tap('Login')
  await phone.back()
  await phone.wait(2000)
  await phone.seesCatalogue()
})

test('the registration opens a new, empty login page, and a swipe from the edge never returns to the splash', async ({
  phone,
}) => {
  await phone.open(QUIZ)
  await phone.page.evaluate(() => {
    document.documentElement.dir = 'rtl'
  })
  await phone.wait(3500)
  await phone.type('E-mail Address', 'mira@quiz.example')
  await phone.type('Password', 'secret')
  await phone.tap('Show password')
  await phone.sees('Hide password')
  await phone.go('Registration')
  await expect(phone.find('Let sign up to VodoDod')).toHaveCSS('direction', 'ltr')
  await phone.sees('Name', 'E-mail Address', 'Password', 'Confirm Password')
  await phone.go('Login')
  await phone.sees('Let login to VodoDod')
  await expect(phone.find('E-mail Address')).toHaveValue('')
  // Swipe back from the right edge: the demo is left-to-right, but the app around it is right-to-left here.
  await phone.swipe([407, 500], [100, 500])
  await phone.wait(500)
  await phone.seesCatalogue()
})

test('going back from the registration keeps the text typed on the login page', async ({ phone }) => {
  await enter(phone)
  await phone.type('E-mail Address', 'mira@quiz.example')
  await phone.go('Registration')
  await phone.go('Back')
  await expect(phone.find('E-mail Address')).toHaveValue('mira@quiz.example')
})

test('on a phone in landscape, the power-ups do not cover the answers', async ({ phone }) => {
  await phone.page.setViewportSize({ width: 915, height: 412 })
  await phone.begin(QUIZ, 'PlayPage')
  await phone.wait(1500)
  const [, powerUpY] = await middleOf(phone, 'Fifty-fifty')
  for (const answer of ['Australia', 'england', 'India', 'west Indies']) {
    const [, answerY] = await middleOf(phone, answer)
    expect(powerUpY - answerY).toBeGreaterThan(60)
  }
})
