import { expect, type Phone, test } from '@/toolkit/testing/phone'

const MUSIC = '/fullApps/musicApp'

const flying = (phone: Phone) => phone.page.locator('.flights > *')

/** Records all `<audio>` elements that the app creates. They are never added to the page, so no selector finds them. */
async function recordSounds(phone: Phone) {
  await phone.page.addInitScript(() => {
    const { createElement } = document
    const songs: HTMLElement[] = []
    document.createElement = ((name: string, options?: ElementCreationOptions) => {
      const element = createElement.call(document, name, options)
      if (name === 'audio') songs.push(element)
      return element
    }) as typeof createElement
    Object.assign(window, { songs })
  })
  /** Returns how many `<audio>` elements are playing. */
  return () =>
    phone.page.evaluate(
      () => (window as unknown as { songs: HTMLAudioElement[] }).songs.filter(({ paused }) => !paused).length,
    )
}

test('the splash opens the sign-in options unless the user has left it, and signing in opens the main page', async ({
  phone,
}) => {
  await phone.open()
  await phone.wait(2000) // until the demo's card in the catalogue has appeared
  const logo = phone.top.getByText('Music App', { exact: true })
  await phone.go(logo)
  await phone.back()
  await phone.wait(4000)
  await phone.expectPages(1)

  await phone.go(logo)
  await phone.wait(3500)
  await phone.sees('Find The best music')
  await phone.tap('Sign In with Apple')
  await phone.go('Log In')
  await phone.sees('Enter your Email', 'Enter your Password')
  await phone.go('Continue')
  await phone.sees('Popular Playlist')
  await phone.back()
  await phone.sees('Sign In with Google')
  await phone.go('Sign Up')
  await phone.sees('Enter your Email', 'Enter your Password')
  await phone.type('Enter your Name', 'Ada')
  await phone.go('Continue')
  await phone.sees('Popular Playlist')
  await phone.expectPages(2)
  await phone.back()
  await phone.expectPages(1)
})

test('the bottom bar shows an icon and a label for each tab, and a tap opens its page', async ({ phone }) => {
  await phone.begin(MUSIC, 'CustomBottomNavigationBar')
  const tabs = phone.top.getByRole('navigation').getByRole('button')
  await expect(tabs).toHaveText(['Home', 'Explore', 'Collection', 'Profile'])
  await expect(tabs.locator('svg')).toHaveCount(4)
  const pages = {
    Explore: ['Artists, podcasts, songs', 'Podcast', 'Category', 'Jazz', 'Top Singers'],
    Collection: ['Tracks', 'Artists', 'Playlist', 'Download'],
    Home: ['Music', 'Artists, podcasts, songs', 'Popular Playlist'],
    Profile: ['Settings', 'Equalizer', 'Add Categories', 'Edit Profile'],
  }
  for (const [tab, texts] of Object.entries(pages)) {
    await phone.tap(tab)
    await phone.sees(...texts)
  }
})

test('each section of the home tab opens its entries, and "View All" opens the whole list', async ({
  phone,
}) => {
  await phone.begin(MUSIC, 'CustomBottomNavigationBar')
  await phone.wait(1200)
  const sections = {
    'Popular Playlist': 'Playlist Info',
    'Recently Played': 'Song Info',
    'Popular Singer': 'Playlist Info',
    'Songs For you': 'Song Info',
    "Today's Hits": 'Song Info',
  }
  for (const [title, openedText] of Object.entries(sections)) {
    const section = phone.top.getByRole('region', { name: title })
    await phone.go(section.getByRole('button').nth(1))
    await phone.sees(openedText)
    await phone.back()
    await phone.go(section.getByRole('button', { name: 'View All' }))
    await phone.go('Freya Lindqvar')
    await phone.sees(openedText)
    await phone.back()
    await phone.back()
  }
})

test('each time the profile tab opens, its numbers count up and its rows slide in', async ({ phone }) => {
  await phone.begin(MUSIC, 'CustomBottomNavigationBar')
  const logoutOpacity = () =>
    phone
      .find('Logout')
      .evaluate((text) => getComputedStyle(text.closest('p')?.parentElement as Element).opacity)
  for (const _ of [1, 2]) {
    await phone.tap('Profile')
    await phone.misses('86')
    expect(await logoutOpacity()).toBe('0')
    await phone.wait(1100)
    await phone.sees('86', '47', '42', '101')
    expect(await logoutOpacity()).toBe('1')
    await phone.tap('Home')
  }
  await phone.tap('Profile')
  await phone.tap('Collection')
  await phone.wait(600)
  await phone.go('Back')
  await phone.expectPages(1)
})

test("covers fly between a song list and the player; on the home tab, only the singers' portraits fly", async ({
  phone,
}) => {
  await phone.begin(MUSIC, 'CustomBottomNavigationBar')
  await phone.wait(1200)
  const played = phone.top.getByRole('region', { name: 'Recently Played' })
  await phone.tap(played.getByRole('button').nth(1))
  await expect(flying(phone)).toHaveCount(0)
  await phone.sees('Song Info')
  await phone.back()
  await phone.go(played.getByRole('button', { name: 'View All' }))
  const card = phone.top.getByRole('button', { name: 'River Journey Talia Moreau' })
  const from = await card.boundingBox()
  await phone.tap(card)
  await expect(flying(phone)).toHaveCount(1)
  const start = await flying(phone).boundingBox()
  expect(Math.abs((start?.y ?? 0) - (from?.y ?? 0)), 'the cover flies from its card').toBeLessThan(60)
  await phone.wait(500)
  await expect(flying(phone)).toHaveCount(0)
  await phone.back(100)
  await expect(flying(phone)).toHaveCount(1)
  await phone.wait(500)
  await phone.back()

  // The covers of the playlist and of its first song have the same `data-shared` tag, so it occurs twice on one page.
  await phone.go(phone.top.getByRole('region', { name: 'Popular Playlist' }).getByRole('button').nth(1))
  await phone.go(phone.top.getByRole('button', { name: 'River Journey Talia Moreau' }))
  await phone.sees('Song Info')
  await phone.back()
  await phone.sees('Playlist Info')
  await phone.back()

  await phone.tap(
    phone.top.getByRole('region', { name: 'Popular Singer' }).getByRole('button', { name: 'View All' }),
  )
  await expect(flying(phone), 'only the five singers fly').toHaveCount(5)
  await phone.wait(500)
  await phone.go('Elias Okvara')
  await phone.sees('Elias Okvara', 'Shuffle')
})

test('the explore tab opens podcasts and singers, and a tap on one of their songs opens that song', async ({
  phone,
}) => {
  await phone.begin(MUSIC, 'CustomBottomNavigationBar')
  await phone.tap('Explore')
  await phone.sees('Podcast', 'River Journey', 'Counting Sheep')
  await phone.misses('Rain on tent')
  await phone.tap('Jazz')
  await phone.expectPages(2)
  await phone.tap(phone.top.getByRole('button', { name: 'Jupiter Noor Valence' }))
  await expect(flying(phone)).toHaveCount(1)
  await phone.wait(500)
  await phone.sees('Jupiter', 'Noor Valence', 'Shuffle', 'Playlist Info')
  await phone.go(phone.top.getByRole('button', { name: 'Wind in Trees Rosa Delmonte' }))
  await phone.sees('Wind in Trees', 'Rosa Delmonte', 'Song Info')
  await phone.back()
  await phone.back()
  await phone.go('Kofi Larkin')
  await phone.sees('Kofi Larkin', 'Playlist Info')
  await phone.back()
  await phone.sees('Top Singers')
})

test('a song plays after a tap, follows the seek bar, still shows "Pause" at its end, and stops when its page closes', async ({
  phone,
}) => {
  const countPlaying = await recordSounds(phone)
  await phone.page.addInitScript(() => {
    // Simulate a browser that doesn't support media controls on the lock screen.
    MediaSession.prototype.setActionHandler = () => {
      throw new TypeError('Not supported')
    }
  })
  await phone.begin(MUSIC, 'CustomBottomNavigationBar')
  await phone.wait(1200)
  await phone.go(phone.top.getByRole('region', { name: 'Recently Played' }).getByRole('button').nth(1))
  await expect(phone.top.getByText('03:07')).toHaveCount(2)
  expect(await countPlaying()).toBe(0)
  await phone.tap('Play')
  await expect(phone.top.getByText(/^03:0[0-6]$/)).toBeVisible()

  const thumb = phone.find('Position')
  await thumb.press('End')
  await expect(phone.top.getByText('00:00')).toBeVisible()
  await expect.poll(countPlaying).toBe(0)
  await phone.sees('Pause')
  await thumb.press('ArrowLeft')
  await expect.poll(countPlaying, 'seeking back from the end resumes playback').toBe(1)
  await phone.tap('Pause')
  await expect.poll(countPlaying).toBe(0)
  await phone.tap('Play')
  await expect.poll(countPlaying).toBe(1)
  await phone.back()
  expect(await countPlaying()).toBe(0)
})

test('a song that fails to load shows an error, and one that loads after its page has closed does not play', async ({
  phone,
}) => {
  const countPlaying = await recordSounds(phone)
  let loadSecondSong = () => {}
  const pageClosed = new Promise<void>((resolve) => {
    loadSecondSong = resolve
  })
  await phone.page.route('**/river.m4a', async (request) => {
    await new Promise((resolve) => setTimeout(resolve, 300)) // so that the request fails only after the tap
    await request.abort()
  })
  await phone.page.route('**/bowl.m4a', async (request) => {
    await pageClosed
    await request.continue().catch(() => {})
  })
  await phone.begin(MUSIC, 'CustomBottomNavigationBar')
  await phone.wait(1200)
  const songs = phone.top.getByRole('region', { name: 'Recently Played' }).getByRole('button')
  await phone.go(songs.nth(1))
  await phone.tap('Play')
  await phone.sees('Play')
  await phone.wait(50)
  await phone.sees('“River Journey” could not be loaded.')
  await phone.page.unroute('**/river.m4a')
  await phone.tap('Play')
  await expect.poll(countPlaying, 'once it can be loaded, a tap plays it').toBe(1)
  await phone.back()

  await phone.go(songs.nth(2))
  await phone.tap('Play')
  await phone.sees('Pause', 'Loading')
  await phone.back()
  loadSecondSong()
  await phone.page.waitForTimeout(300)
  expect(await countPlaying()).toBe(0)
})
