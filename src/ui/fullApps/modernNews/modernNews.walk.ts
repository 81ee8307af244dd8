import { expect, type Phone, test } from '@/toolkit/testing/phone'

const NEWS = '/fullApps/modernNews'

/** Opens the app as a returning user, with the values of `stored` in `localStorage`, and waits for the home page. */
async function enter(phone: Phone, stored: Readonly<Record<string, unknown>> = {}) {
  await phone.page.addInitScript(
    (values) => {
      if (sessionStorage.length) return // after a reload, keep what the app itself has stored
      sessionStorage.setItem('remembered', 'yes')
      for (const [key, value] of Object.entries(values)) localStorage.setItem(key, JSON.stringify(value))
    },
    { 'loginfirstNews App': true, ...stored },
  )
  await phone.open(NEWS)
  // The opening animation starts once the texts have loaded. That takes real time, not the fake time of `phone.wait`.
  await expect(async () => {
    await phone.wait(16)
    expect(await phone.top.getByAltText('NEWs').count()).toBe(1)
  }).toPass({ timeout: 20_000 })
  await phone.wait(6000)
}

const storedValue = (phone: Phone, key: string) =>
  phone.page.evaluate((name) => JSON.parse(localStorage.getItem(name) ?? 'null'), key)

const expectDark = (phone: Phone, dark: boolean) =>
  expect(phone.page.locator(`[data-dark="${dark}"]`)).toHaveCount(1)

test('the opening animation leads to the introduction once, and to the home page after that', async ({
  phone,
}) => {
  await phone.open(NEWS)
  await phone.wait(1300)
  await expect(phone.top.getByAltText('NEWs')).toBeHidden()
  await phone.wait(3700)
  await expect(phone.top.getByText(/^Fastest Tr/)).toBeVisible()
  await phone.wait(1200)
  await phone.sees('Always Up to Date', 'The stories that matter, minutes after they happen')
  await phone.misses('Forward')
  for (const _ of ['to the second slide', 'to the third']) {
    await phone.swipe([350, 300], [50, 300])
    await phone.wait(500)
  }
  await phone.sees('News You Choose')
  await phone.go('Forward')
  await phone.sees('E-mail', 'Password', 'Create an account', 'Google Btn', 'facebook Btn')
  await phone.page.reload()
  await phone.wait(6500)
  await phone.sees('Breaking News')
})

test('going back during the opening animation leaves the app', async ({ phone }) => {
  await phone.open(NEWS)
  await phone.back()
  await phone.wait(6000)
  await phone.seesCatalogue()
})

test('the app also works in a browser that blocks localStorage', async ({ phone }) => {
  await phone.page.addInitScript(() => {
    Object.defineProperty(window, 'localStorage', {
      get() {
        throw new DOMException('refused', 'SecurityError')
      },
    })
  })
  await phone.open(NEWS)
  await phone.wait(6000)
  await phone.sees('Always Up to Date')
})

test('the home page shows the weather, and opens breaking, recent and personal news', async ({ phone }) => {
  await enter(phone)
  await phone.sees('Weather', '30.1℃', 'Monday', 'Live News', 'Categories', 'bookmark icon', 'share icon')
  const firstArticles = {
    'Breaking News': '1. File your income tax return',
    'Recent News': 'Shooting for their fourth film together starts in February',
    'News for You': 'Banks closed, and flights were cancelled',
  }
  for (const [row, text] of Object.entries(firstArticles)) {
    const articles = phone.top.locator('section', { hasText: row }).getByRole('article')
    await phone.go(articles.first().getByRole('button').first())
    await phone.sees(text)
    await phone.go('back icon')
  }
})

test('a tag opens the articles with that tag, and a tap on a picture shows it in full screen', async ({
  phone,
}) => {
  await enter(phone)
  await phone.go('Cricket')
  await phone.sees(
    'back icon',
    "Live updates: the Test captain meets the press before the team's flight south",
  )
  await phone.go("Live updates: the Test captain meets the press before the team's flight south")
  await phone.go('Picture 1')
  await phone.misses('Text Size')
  await phone.sees('Pictures')
  await phone.go('back icon')
  await phone.sees('Text Size')
})

test('the settings lead to the preferences, each text about the app, and the login page with its links to the terms', async ({
  phone,
}) => {
  await enter(phone)
  await phone.tap('Setting')
  await phone.sees('Harbex', 'Notifications', 'Rate Us', 'Share the App')
  const pages = {
    Preferences: ['Choose your favourite topics', 'Travels', 'Save'],
    'Contact Us': ['Write to the newsroom'],
    'About Us': ['News you can read on one ride', 'Who we are'],
    'Terms & Conditions': ['Using the app'],
    'Privacy Policy': ['What stays on your phone'],
  }
  for (const [entry, texts] of Object.entries(pages)) {
    await phone.go(entry)
    await phone.sees(entry, ...texts)
    await phone.go('back icon')
  }
  await phone.go('Preferences')
  await phone.go('Save')
  await phone.sees('Harbex')
  await phone.go('Log in')
  await phone.sees('Create an account')
  await phone.go('Terms of Service')
  await phone.sees('Using the app')
  await phone.go('back icon')
  await phone.go('Privacy Policy')
  await phone.sees('What stays on your phone')
})

test('selecting a language changes all open pages at once, and survives a reload', async ({ phone }) => {
  await enter(phone)
  await phone.tap('Setting')
  await phone.tap('Change Language')
  await phone.wait(300)
  await phone.tap('português')
  await phone.tap('Türk')
  await phone.sees('Bir Dil Seçin')
  await expect(phone.page.getByText('Karanlık Mod')).toBeVisible()
  await phone.go('Kaydet')
  await phone.go('Hakkımızda')
  await phone.sees('Biz kimiz?')
  await phone.page.reload()
  await phone.wait(6500)
  await phone.sees('Son Dakika')
})

test('a missing translation falls back to English, and settings with equal labels keep their own actions', async ({
  phone,
}) => {
  await phone.page.route(/\/es-[\w-]+\.js$/, async (route) => {
    const file = await route.fetch()
    const texts = (await file.text()).replace('about_us:', 'gone:').replace('Contacto', 'Modo oscuro')
    await route.fulfill({ response: file, body: texts })
  })
  await enter(phone, { languageCode: 'es' })
  await phone.tap('Setting')
  await phone.sees('About Us')
  await phone.tap('Modo oscuro')
  await expectDark(phone, true)
  await phone.go(phone.top.getByRole('button', { name: 'Modo oscuro' }).nth(1))
  await phone.sees('Escribe a la redacción')
})

test('the theme follows that of the phone until the user selects one', async ({ phone }) => {
  await phone.page.emulateMedia({ colorScheme: 'dark' })
  await enter(phone, { 'App Theme': 'no such theme' })
  await expectDark(phone, true)
  await phone.tap('Setting')
  await phone.tap('Dark Mode')
  await expectDark(phone, false)
  expect(await storedValue(phone, 'App Theme')).toBe('light')
  await phone.tap('Dark Mode')
  await phone.page.emulateMedia({ colorScheme: 'light' })
  await phone.wait(50)
  await expectDark(phone, true)
  expect(await storedValue(phone, 'App Theme')).toBe('Dark')
})

test('a survey can be answered, and chips filter a category until the user switches to another one', async ({
  phone,
}) => {
  await enter(phone)
  const chip = (name: string) => phone.top.locator('.sticky').getByRole('button', { name, exact: true })
  const football = "Sunday's derby postponed after COVID-19 cases in the home squad"
  const list = phone.top.locator('.pager > div')
  // Selecting a chip scrolls to the first of its articles, even from far down the list.
  await list.first().getByRole('article').last().scrollIntoViewIfNeeded()
  await phone.tap(chip('Top 10'))
  await expect(list.first().getByRole('article').first()).toBeInViewport({ ratio: 0.9 })
  await phone.tap('Sports')
  await phone.wait(400)
  await phone.tap(chip('FootBall'))
  await expect(list.nth(2).getByRole('article')).toHaveCount(1)
  await phone.tap(chip('All Sports'))
  await expect(list.nth(2).getByRole('article')).toHaveCount(3)
  await phone.sees('Which type of news you most like?')
  const answer = list.nth(2).getByRole('button', { name: 'Entertainment', exact: true })
  await phone.tap(answer)
  await expect(answer).toHaveAttribute('aria-pressed', 'true')
  await phone.tap(chip('FootBall'))
  await phone.tap('Health')
  await phone.wait(400)
  await expect(chip('All Health')).toHaveAttribute('aria-pressed', 'true')
  await expect(list.nth(3).getByRole('article')).toHaveCount(2)
  await phone.tap('Sports')
  await phone.wait(400)
  await expect(chip('All Sports')).toHaveAttribute('aria-pressed', 'true')
  await phone.go(list.nth(2).getByRole('button', { name: football }))
  await phone.swipe([350, 700], [50, 700])
  await phone.wait(500)
  await phone.sees('"I was lucky": star striker ends his career after a heart condition is found')
})

test('text size and comment field are reset once the article is out of sight', async ({ phone }) => {
  await enter(phone)
  await phone.go('Search')
  await phone.sees('No news found')
  await phone.type('Search', 'oMICRON')
  await expect(phone.top.getByRole('listitem')).toHaveCount(3)
  await phone.go(phone.top.getByRole('listitem').first().getByRole('button'))
  await phone.tap('Text Size')
  await phone.wait(300)
  await phone.top.getByRole('slider').press('ArrowRight')
  await phone.back()
  await phone.sees('like icon')
  const story = phone.top.getByText(/^Viruses change all the time/)
  await expect(story).toHaveCSS('font-size', '18px')
  expect(await storedValue(phone, 'fontValue')).toBe('18')

  await phone.tap('Comment')
  await phone.sees('perfect news')
  await phone.type('Share your thoughts', 'so true')
  await phone.tap('Send')
  await phone.tapTwice('Replies to Mira')
  await phone.sees('All 2 Replies')
  await expect(phone.find('Add a public reply')).not.toBeFocused()
  await phone.wait(500)
  await phone.tapTwice('close icon')
  await expect(phone.find('Share your thoughts')).toHaveValue('so true')
  for (const [from, to] of [
    [350, 50],
    [50, 350],
  ] as const) {
    await phone.swipe([from, 880], [to, 880])
    await phone.wait(500)
  }
  await expect(story).toHaveCSS('font-size', '15px')
  await phone.tap('Comment')
  await expect(phone.find('Share your thoughts')).toHaveValue('')
})

test('back leads to the first tab, and leaves the app only on a second press', async ({ phone }) => {
  await enter(phone)
  await phone.tap('Saved Bookmark')
  await phone.sees('Bookmarks')
  await expect(phone.top.getByRole('article')).toHaveCount(8)
  await phone.back()
  await phone.sees('Breaking News')
  await phone.back(0)
  // The hint's CSS animation runs in real time, so finish it here. The app then has to remove the hint.
  await phone.find('Press back again to leave').evaluate((hint) => hint.getAnimations()[0]?.finish())
  await phone.misses('Press back again to leave')
  await phone.tap('Setting')
  await phone.go('Log Out')
  await phone.go('skip icon')
  await phone.back()
  await phone.back(0)
  await phone.sees('Press back again to leave')
  await phone.wait(2100)
  await phone.back(0)
  await phone.sees('Breaking News')
  await phone.back()
  await phone.seesCatalogue()
})

test('pull-to-refresh restores only the notifications deleted since the tab was opened', async ({
  phone,
}) => {
  await enter(phone)
  const rows = phone.top.locator('[aria-pressed]')
  const pull = async () => {
    await phone.swipe([200, 300], [200, 700])
    await phone.wait(800)
  }
  await phone.tap('Notification')
  await expect(rows.first()).toContainText('Detained leaders are to appear before a court')
  await phone.tap(rows.nth(1))
  await phone.tap(rows.nth(3))
  await phone.tap('Delete')
  await expect(rows).toHaveCount(3)
  await phone.misses('Delete')
  await pull()
  await expect(rows).toHaveCount(5)
  await phone.tap(rows.first())
  await phone.tap('Delete')
  await phone.tap('Home')
  await phone.tap('Notification')
  await pull()
  await expect(rows).toHaveCount(4)
})

test('the notifications also list news, which open as articles', async ({ phone }) => {
  await enter(phone)
  await phone.tap('Notification')
  await phone.tap('News')
  await phone.wait(400)
  await phone.go(phone.top.locator('button:has(img)').first())
  await phone.sees('Two film stars are to marry in a palace by the lake this weekend', 'Listen')
})

test('after logging out in the settings, logging in or signing up leads back to the settings', async ({
  phone,
}) => {
  await enter(phone)
  await phone.tap('Setting')
  await phone.go('Log Out')
  await phone.go('Create an account')
  await phone.sees('Name *', 'Confirm password *')
  await phone.go('Log In')
  await phone.go(phone.find('Log In', 1))
  await phone.sees('Harbex')
  await phone.go('Log Out')
  await phone.go('Create an account')
  await phone.go(phone.find('Sign Up', 1))
  await phone.sees('Harbex')
})

test('a new user signs in with any phone number and without a code, and then selects favourite topics', async ({
  phone,
}) => {
  await phone.begin(NEWS, 'Login')
  await phone.go('phone Btn')
  await phone.sees('Enter your mobile number')
  await phone.type('999-999-9999', '98-76 five')
  await phone.go('Request Code')
  await phone.sees("We've sent a code to", '+91 9876', 'New code available in')
  await phone.wait(60_000)
  await expect(phone.find('Send a new code')).toBeDisabled()
  await phone.wait(1000)
  await phone.tap('Send a new code')
  await phone.sees('New code available in')
  await phone.go('Submit')
  await phone.sees('Choose your favourite topics', 'skip icon')
  await phone.tap('Travels')
  await expect(phone.find('Travels')).toHaveAttribute('aria-pressed', 'true')
  // No other category may contain a tick: in dark mode, it would look selected.
  await expect(phone.top.locator('[aria-pressed]:has(svg)')).toHaveText(['Travels'])
})

test('the forgotten-password sheet stays above the keyboard, and shares its e-mail address with the login form', async ({
  phone,
}) => {
  await phone.begin(NEWS, 'Login')
  await phone.tap('Forgot password?')
  await phone.wait(300)
  await phone.page.evaluate(() => {
    Object.defineProperty(visualViewport, 'height', { value: innerHeight - 320 })
    visualViewport?.dispatchEvent(new Event('resize'))
  })
  const submit = await phone.find('Submit').boundingBox()
  expect(submit && submit.y + submit.height).toBeLessThan(915 - 320)
  await phone.type('Your e-mail address', 'mira@news.example')
  await phone.go('Submit')
  await expect(phone.find('E-mail')).toHaveValue('mira@news.example')
})

test("Enter moves the focus to the next field, skipping a password's eye button", async ({ phone }) => {
  await phone.begin(NEWS, 'SignUp')
  await phone.tap('E-mail *')
  await phone.page.keyboard.press('Enter')
  await phone.page.keyboard.press('Enter')
  await expect(phone.find('Confirm password *')).toBeFocused()
})
