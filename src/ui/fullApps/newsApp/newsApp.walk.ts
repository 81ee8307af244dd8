import { expect, type Phone, test } from '@/toolkit/testing/phone'

const NEWS = '/fullApps/newsApp'

const login = (phone: Phone) => phone.top.getByRole('button', { name: 'Login' })

/** Opens the app and gets from the splash screen to the four tabs. */
async function enter(phone: Phone) {
  await phone.open(NEWS)
  await phone.wait(3500)
  await phone.go('Get Started')
  await phone.go(login(phone))
  await phone.go('Hindi')
  await phone.tap('Economy')
  await phone.wait(800)
}

/** Returns the position of the mini player's upper right corner. */
async function cornerOf(phone: Phone) {
  const box = await phone.find('Close').boundingBox()
  if (!box) throw new Error('There is no mini player')
  return [Math.round(box.x + box.width), Math.round(box.y)]
}

test('through the introduction and the login to an article with its picture and comments, and back again', async ({
  phone,
}) => {
  await phone.open(NEWS)
  await phone.wait(3500)
  const turn = async (forward: boolean) => {
    await phone.swipe([forward ? 350 : 60, 400], [forward ? 60 : 350, 400])
    await phone.wait(900)
  }
  await phone.sees('Real time updates')
  await turn(true)
  await phone.sees('Breaking News')
  await turn(true)
  await phone.sees('"World News" would like to send you Notification')
  await phone.go('No')
  await phone.sees('Watch Anywhere')
  await turn(false)
  await turn(true)
  await phone.misses('Yes')

  await phone.go('Get Started')
  await phone.sees('Signin to continue', 'Forgot Password ?', 'Google')
  await phone.type('Email Address', 'robin@worldnews')
  await phone.type('Password', '   ')
  await phone.tap(login(phone))
  await phone.sees('Enter Valid Email Address', 'Enter Password')
  await phone.type('Email Address', 'robin@worldnews.example')
  await phone.type('Password', 'x')
  await phone.go(login(phone))
  await phone.sees('Select Language')
  await phone.go('Gujarati')

  // A tapped tile first springs back, then opens the next page.
  await phone.tap('Science')
  await phone.sees('Choose Topic')
  await phone.wait(800)
  await phone.sees('World News', 'Share', 'Marisol Venn')

  await phone.tap('Education')
  await phone.swipe([350, 700], [60, 700])
  await phone.wait(500)
  await expect(phone.top.getByRole('tab', { name: 'Health' })).toHaveAttribute('aria-selected', 'true')
  await phone.tap(phone.top.getByRole('button', { name: /^Winger/ }).nth(1))
  await phone.wait(700)
  await phone.sees(
    'Winger Dario Quell suspended for three games after late tackle',
    'Tobias Wrenfield, PublishedOn: Dec 12,2020',
    'Share on WhatsApp',
  )
  await expect(phone.top).toContainText('he will be back for the last match of the year')
  await phone.tap('Enlarge picture')
  await phone.wait(700)
  await phone.misses('Comments')
  await phone.go('Back')
  await phone.tap('Comments')
  await phone.wait(700)
  await phone.sees('Harbex03')
  await phone.go('Back')
  await phone.go('Back')
  await expect(phone.top.getByRole('tab', { name: 'Health' })).toHaveAttribute('aria-selected', 'true')
  await phone.back()
  await phone.seesCatalogue()
})

test('the sign-up form opens from the login page', async ({ phone }) => {
  await phone.open(NEWS)
  await phone.wait(3500)
  await phone.go('Get Started')
  await phone.go("Don't have account ? Signup")
  await phone.sees('Signup to continue', 'Username', 'Female')
  await phone.tap('Male')
  await expect(phone.top.getByRole('radio', { checked: true })).toHaveText('Male')
})

test('going back during the splash screen leaves the app', async ({ phone }) => {
  await phone.open(NEWS)
  await phone.wait(1000)
  await phone.back()
  await phone.wait(4000)
  await phone.seesCatalogue()
})

test('a live video shrinks to a mini player, which stays above all pages and can be dragged and thrown', async ({
  phone,
}) => {
  await enter(phone)
  await phone.tap('Live')
  await phone.tap('Live Video')
  await phone.wait(500)
  // The button appears once the video has loaded. The mini player's height depends on the video's aspect ratio.
  await phone.sees('Pause')
  await expect(phone.page.getByText(/moved inland late Saturday/)).toBeVisible()
  await phone.go('Shrink')
  expect(await cornerOf(phone)).toEqual([412, 690])

  await phone.tap('Home')
  await phone.tap(phone.top.getByRole('button', { name: /^Hurricane/ }).first())
  await phone.wait(700)
  await phone.sees('Comments')

  // The mini player follows the finger diagonally, too, and stays where it is released.
  await phone.swipe([380, 726], [300, 436], { hold: true })
  expect(await cornerOf(phone)).toEqual([332, 400])
  await phone.wait(300)
  await phone.release()
  await phone.wait(500)
  expect(await cornerOf(phone)).toEqual([332, 400])
  await phone.swipe([300, 416], [260, 266], { steps: 6 })
  await phone.wait(500)
  expect(await cornerOf(phone)).toEqual([200, 48])

  // A tap on the video enlarges the player. If it is shrunk again, even before it has reached its full size, it returns
  // to the lower right corner.
  await phone.page.touchscreen.tap(20, 70)
  await phone.wait(50)
  await phone.go('Shrink')
  expect(await cornerOf(phone)).toEqual([412, 690])

  await phone.back()
  await phone.sees('World News', 'Close')
  await phone.back()
  await phone.misses('Close')
  await phone.sees('World News')
  await phone.back()
  await phone.seesCatalogue()
})

test('a new video takes the place of the old one, and a fling to the left closes it', async ({ phone }) => {
  await enter(phone)
  await phone.tap('Live')
  // A video that fails to load shows an error message.
  await phone.page.route('**/live.mp4', (route) => route.abort())
  await phone.tap('Live Video')
  await phone.wait(500)
  await expect(async () => {
    await phone.wait(16)
    expect(await phone.page.getByText('The video could not be loaded.').count()).toBe(1)
  }).toPass()
  await phone.back()
  await expect(phone.page.locator('video')).toHaveCount(0)
  await phone.page.unroute('**/live.mp4')
  await phone.tap('Live Video')
  await phone.wait(500)
  await phone.tapTwice('Shrink')
  await phone.wait(500)
  const first = await phone.page.locator('video').elementHandle()
  await phone.tap(phone.top.getByRole('button', { name: 'Live Video' }).nth(1))
  await phone.wait(500)
  await phone.sees('Shrink')
  await expect(phone.page.locator('video')).toHaveCount(1)
  expect(await first?.evaluate((video) => [video.isConnected, (video as HTMLVideoElement).paused])).toEqual([
    false,
    true,
  ])

  await phone.tap('Shrink')
  // A fling closes the video even before it has begun to shrink.
  await phone.swipe([350, 700], [60, 690], { steps: 5 })
  await phone.wait(800)
  await expect(phone.page.locator('video')).toHaveCount(0)
  // A fling closes the large video, too.
  await phone.tap('Live Video')
  await phone.wait(800)
  await phone.sees('Shrink')
  await phone.swipe([350, 500], [60, 490], { steps: 5 })
  await phone.wait(500)
  await expect(phone.page.locator('video')).toHaveCount(0)
})

test('the home page and the live videos lead to the form for new articles and to the notifications', async ({
  phone,
}) => {
  await enter(phone)
  for (const tab of ['Home', 'Live']) {
    await phone.tap(tab)
    await phone.go('Write Article')
    await phone.sees('Type Category Name', 'Write a Title', 'Publish Now')
    await phone.go('Add image, video and audio')
    await phone.sees('Choose Image')
    await phone.back()
    await phone.go('Back')
    await phone.go('Notifications')
    await phone.sees('Notification', 'Harbour Post Staff')
    await phone.go('Back')
  }
})

test('the search shows suggestions unless its field is blank', async ({ phone }) => {
  await enter(phone)
  await phone.go('Search')
  await phone.sees('Politics', "Today's Gold Price")
  await phone.type('Search Article', ' ')
  await phone.sees('Item not Found')
})

test('the settings have pages with options, and the text size changes the preview', async ({ phone }) => {
  await enter(phone)
  await phone.tap('Settings')
  await phone.sees('Compact Layout', 'Night Mode', 'Terms of Service')
  const options = {
    Languages: 'Hindi',
    'Autoplay Media': 'When using Wi-Fi',
    'Startup Screen': 'Top Stories',
    'Text Size': 'Big',
  }
  for (const [page, option] of Object.entries(options)) {
    await phone.tap(page)
    await phone.wait(700)
    await phone.sees('Save')
    await phone.go(option)
    const selected = phone.top.getByRole('button').filter({ has: phone.page.getByLabel('Chosen') })
    await expect(selected).toHaveText(option)
    if (page !== 'Text Size') await phone.go('Back')
  }
  await expect(phone.top.getByText(/^Hurricane Hanna/)).toHaveCSS('font-size', '22px')
})

test('the profile shows four kinds of posts, and leads to their comments and to the form for new articles', async ({
  phone,
}) => {
  await enter(phone)
  await phone.tap('Profile')
  await phone.sees('harbex@worldnews.example', 'followers')
  const post = 'Winger Dario Quell suspended for three games after late tackle'
  const tabs = { Videos: post, Sounds: 'Play', Bookmarks: post, Texts: 'Edit' }
  for (const [tab, text] of Object.entries(tabs)) {
    await phone.tap(phone.top.getByRole('tab', { name: tab }))
    await phone.wait(500)
    await phone.sees(text)
  }
  await phone.tap('Comments')
  await phone.wait(700)
  await phone.sees('Harbex03')
  await phone.go('Back')
  await phone.tap('Write Article')
  await phone.wait(700)
  await phone.sees('Publish Now')
})

test("the profile's header stays collapsed when the tab changes, and edits to a post are not saved", async ({
  phone,
}) => {
  await enter(phone)
  await phone.tap('Profile')
  await phone.swipe([200, 700], [200, 200], { steps: 20 })
  await phone.wait(500)
  const title = phone.top.getByRole('heading', { name: 'Profile' })
  await expect(title).toBeVisible()
  for (const tab of ['Bookmarks', 'Texts']) {
    await phone.tap(phone.top.getByRole('tab', { name: tab }))
    await phone.wait(500)
    await expect(title).toBeVisible()
  }
  await phone.tap('Edit', 1)
  await phone.wait(500)
  const field = phone.top.getByRole('textbox', { name: 'Title' })
  await expect(field).toHaveValue(/^Court lets singer/)
  await phone.sees('Short Description', 'Description')
  await phone.type('Title', 'Changed')
  await phone.go('Back')
  await phone.tap('Edit', 1)
  await phone.wait(500)
  await expect(field).toHaveValue(/^Court lets singer/)
})
