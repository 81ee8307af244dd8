import { spawn } from 'node:child_process'
import { createHash } from 'node:crypto'
import { cpSync, mkdtempSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import { createServer } from 'node:net'
import { tmpdir } from 'node:os'
import { join, sep } from 'node:path'
import { test as base, expect as expectSoon, type Page } from '@playwright/test'
import { melody } from '@/toolkit/testing/melody'
import { anyApp, anyGame, lastApp } from '@/ui/screens/home/anyDemos'

/** A long timeout, since the browser starts a service worker only when it is idle. */
const expect = expectSoon.configure({ timeout: 60_000 })

/** Two remote pictures. The second release changes the first one. */
const [PICTURE = '', UNCHANGED_PICTURE = ''] = readdirSync('public/remote', { recursive: true })
  .map((file) => `remote/${String(file).replaceAll(sep, '/')}`)
  .filter((file) => file.endsWith('.webp'))

/** A separate server with the app in a subfolder. A test can publish a new release on it, or shut it down. */
class Site {
  readonly root = mkdtempSync(join(tmpdir(), 'showcase-'))
  readonly folder = join(this.root, 'kit')
  private server = spawn(process.execPath, ['scripts/serve.mjs', this.root], {
    env: { ...process.env, PORT: '0' },
  })

  async start() {
    cpSync('dist', this.folder, { recursive: true })
    writeFileSync(
      join(this.folder, 'remote-song.ogg'),
      Buffer.from(Array.from({ length: 200 }, (_, index) => index)),
    )
    writeFileSync(join(this.folder, 'song.wav'), Buffer.from(await melody().arrayBuffer()))
    const greeting = await new Promise((resolve) => this.server.stdout.once('data', resolve))
    return `${String(greeting).match(/http\S+/)?.[0]}kit/`
  }

  shutDown() {
    this.server.kill()
    return new Promise((resolve) => this.server.once('exit', resolve))
  }

  /**
   * Publishes the same app with another title, song and picture, and returns the old name of the entry script. All
   * scripts are renamed, not only the entry script: a cached script that still imported the old entry script would
   * start the app a second time.
   */
  release(title: string) {
    const scripts = readdirSync(join(this.folder, 'app')).filter((file) => file.endsWith('.js'))
    const script = scripts.find((file) => file.startsWith('index-'))
    if (!script) throw new Error('The built app has no first script')
    const renamed = (file: string) =>
      scripts.includes(file) ? file.replace(/\.js$/, `-${title.replace(/\W/g, '')}.js`) : file
    const change = (file: string, edit: (text: string) => string) =>
      writeFileSync(join(this.folder, file), edit(readFileSync(join(this.folder, file), 'utf8')))
    for (const file of ['index.html', 'sw.js', ...scripts.map((file) => `app/${file}`)])
      change(file, (text) => text.replace(/(?<![\w.-])[\w.-]+\.js\b/g, renamed))
    for (const file of scripts)
      renameSync(join(this.folder, 'app', file), join(this.folder, 'app', renamed(file)))
    const digest = createHash('sha256').update('another picture').digest('base64')
    for (const file of ['index.html', 'sw.js'])
      change(file, (text) =>
        text
          .replace(/<title>.*?<\/title>/, `<title>${title}</title>`)
          .replace(new RegExp(`(?<="${PICTURE}":.).{4}`), digest.slice(0, 4)),
      )
    writeFileSync(join(this.folder, 'remote-song.ogg'), 'another song')
    writeFileSync(join(this.folder, PICTURE), 'another picture')
    return script
  }

  /** Returns the path of any demo's video clip. */
  clip() {
    const files = readdirSync(this.folder, { recursive: true }).map(String)
    return files.find((file) => file.endsWith('.mp4')) ?? ''
  }

  end() {
    this.server.kill()
    rmSync(this.root, { recursive: true })
  }
}

const test = base.extend<{ site: Site; appUrl: string }>({
  // biome-ignore lint/correctness/noEmptyPattern: a fixture has to name what it needs
  site: async ({}, use) => {
    const site = new Site()
    await use(site)
    site.end()
  },
  appUrl: async ({ site }, use) => use(await site.start()),
})
test.use({ serviceWorkers: 'allow' })
test.describe.configure({ timeout: 120_000 })

/** Opens the app and waits until it is cached completely. */
async function visit(page: Page, url: string, { fastTimers = true } = {}) {
  if (fastTimers) await page.addInitScript(speedUpTimers)
  await page.goto(url)
  await expect.poll(() => page.evaluate(() => !!navigator.serviceWorker.controller)).toBe(true)
}

/**
 * Makes timers run 20 times as fast. The fake clock of other tests can't be used here: it also replaces `performance`,
 * from which the app reads which files have been loaded.
 */
function speedUpTimers() {
  const originalSetTimeout = setTimeout
  const fastSetTimeout = (step: () => void, ms = 0) => originalSetTimeout(step, ms / 20)
  window.setTimeout = fastSetTimeout as typeof setTimeout
}

/** Returns the cached page, with which the app starts next time. */
const cachedPage = (page: Page) => page.evaluate(async () => (await caches.match('./'))?.text())

const isCached = (page: Page, file: string) =>
  page.evaluate(async (file) => !!(await caches.match(file)), file)

/** Returns the number of cached code files. */
const countCodeFiles = (page: Page) =>
  page.evaluate(async () => (await (await caches.open('app')).keys()).length)

/** Stores a remote picture as the pages do when they show one. */
const storePicture = (page: Page, picture: string, content?: string) =>
  page.evaluate(
    async ([picture = '', content]) => {
      const root = await navigator.storage.getDirectory()
      const folder = await root.getDirectoryHandle('pictures', { create: true })
      const name = encodeURIComponent(picture.replace('remote/', ''))
      const file = await (await folder.getFileHandle(name, { create: true })).createWritable()
      await file.write(content ?? (await (await fetch(picture)).blob()))
      await file.close()
    },
    [picture, content],
  )

const storedPictures = (page: Page) =>
  page.evaluate(async () => {
    const root = await navigator.storage.getDirectory()
    const names: string[] = []
    for await (const name of (await root.getDirectoryHandle('pictures')).keys()) names.push(name)
    return names
  })

/**
 * Plays a clip from its start and then from its middle. The player requests several byte ranges, and fails if they
 * don't fit together.
 */
const playTwoParts = (page: Page, clip: string) =>
  page.evaluate(async (clip) => {
    const video = document.createElement('video')
    video.muted = true
    video.src = clip
    await video.play()
    video.currentTime = video.duration / 2
    await new Promise((resolve, reject) => {
      video.onseeked = resolve
      video.onerror = () => reject(video.error)
    })
  }, clip)

const fetchRange = (page: Page, file: string, range: string) =>
  page.evaluate(
    async ([file = '', range = '']) => {
      const response = await fetch(file, { headers: { range } })
      const bytes = [...new Uint8Array(await response.arrayBuffer())]
      return [response.status, response.headers.get('content-range'), bytes.length, bytes[0]]
    },
    [file, range],
  )

test('after one visit, the catalogue and all files loaded so far work offline', async ({
  page,
  site,
  appUrl,
}) => {
  await visit(page, appUrl)
  const whole = [206, 'bytes 0-199/200', 200, 0]
  expect(await fetchRange(page, 'remote-song.ogg', 'bytes=0-')).toEqual(whole)
  await expect.poll(() => isCached(page, 'remote-song.ogg')).toBe(true)
  await storePicture(page, PICTURE, 'a picture')
  const header = await page.evaluate(async () =>
    (await caches.match('./'))?.headers.get('x-content-type-options'),
  )
  expect(header, "the cached page keeps the server's headers").toBe('nosniff')

  await site.shutDown()
  await page.reload()
  await expect(page.getByRole('button', { name: 'Applications' })).toBeVisible()
  const logo = page.locator('img[src*=quillon_logo]').first()
  await expect.poll(() => logo.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0)

  const needed = [
    'assets/images/games.svg', // an icon that only the last tab shows
    lastApp.imageUrl, // the last card's logo, which can load before the worker is active
    'assets/images/emoji/waving-hand.webp', // belongs to no demo
  ]
  for (const file of needed) expect(await isCached(page, file), file).toBe(true)

  const picture = await page.evaluate(async (file) => (await fetch(file)).text(), PICTURE)
  expect(picture, "the picture comes from the pages' own store").toBe('a picture')

  expect(await fetchRange(page, 'remote-song.ogg', 'bytes=0-')).toEqual(whole)
  expect(await fetchRange(page, 'remote-song.ogg', 'bytes=50-59')).toEqual([206, 'bytes 50-59/200', 10, 50])
  expect(await fetchRange(page, 'remote-song.ogg', 'bytes=-30')).toEqual([206, 'bytes 170-199/200', 30, 170])
  expect(await fetchRange(page, 'remote-song.ogg', 'bytes=200-')).toEqual([416, 'bytes */200', 0, undefined])

  // Cache an empty page, as Firefox does on a full disk.
  await page.evaluate(async () =>
    (await caches.open('app')).put('./', new Response('', await caches.match('./'))),
  )
  await page.reload()
  await expect(page.getByRole('button', { name: 'Applications' })).toBeVisible()
})

test('a demo that was opened once works offline with all its pictures; another one reports missing ones', async ({
  page,
  site,
  appUrl,
}) => {
  // Real timers, so that the splash screen closes before the demo is cached, as it does for users.
  await visit(page, appUrl, { fastTimers: false })
  const open = (route: string) =>
    page.evaluate((name) => {
      location.hash = name
    }, route)
  await open('/fullApps/plumora')
  const picture = 'remote/plumora/woman_a1.webp'
  await expect.poll(() => isCached(page, picture)).toBe(true)
  await site.shutDown()
  await page.reload()
  await expect(page.getByText(/Discover New Spring/)).toBeVisible()
  await open(anyApp.route)
  await expect(page.getByRole('status')).toHaveText(/You are offline|could not be loaded/)
  const countBrokenImages = () =>
    page
      .locator('img')
      .evaluateAll((all) => all.filter((image) => (image as HTMLImageElement).naturalWidth === 0).length)
  await expect.poll(countBrokenImages).toBe(0)

  const silentServer = createServer().listen(Number(new URL(appUrl).port))
  const status = await page.evaluate(async (file) => (await fetch(file)).status, picture)
  expect(status, 'a cached file is returned even if the server never responds').toBe(200)
  silentServer.close()
})

test('a clip and a song play from their start and their middle, online and offline', async ({
  page,
  site,
  appUrl,
}) => {
  const files = [site.clip(), 'song.wav']
  await visit(page, appUrl)
  for (const file of files) {
    await playTwoParts(page, file)
    await expect.poll(() => isCached(page, file)).toBe(true)
  }
  await site.shutDown()
  await page.reload()
  for (const file of files) await playTwoParts(page, file)
})

test('open pages stay on their release, and the next start uses the new one', async ({
  page,
  site,
  appUrl,
}) => {
  const unchangedClip = site.clip()
  await visit(page, appUrl)
  for (const file of ['remote-song.ogg', unchangedClip]) {
    await fetchRange(page, file, 'bytes=0-')
    await expect.poll(() => isCached(page, file)).toBe(true)
  }
  await page.evaluate(async (file) => {
    const { active } = await navigator.serviceWorker.ready
    active?.postMessage({ loaded: [new URL(file, location.href).href] })
  }, PICTURE)
  await expect.poll(() => isCached(page, PICTURE)).toBe(true)
  await storePicture(page, PICTURE)
  await storePicture(page, UNCHANGED_PICTURE)
  const files = await countCodeFiles(page)
  const oldScript = site.release('Second release')
  // Cache an HTML page instead of the new script: many servers return one for a file that they don't have yet.
  await page.evaluate(
    async (file) => {
      const response = new Response('<p>', { headers: { 'content-type': 'text/html' } })
      await (await caches.open('app')).put(file, response)
    },
    `app/${oldScript.replace('.js', '-Secondrelease.js')}`,
  )
  await page.evaluate(async () => (await navigator.serviceWorker.ready).update())
  await expect.poll(() => cachedPage(page)).toContain('Second release')

  expect(await page.evaluate(async (file) => (await fetch(file)).status, `app/${oldScript}`)).toBe(200)
  const secondPage = await page.context().newPage()
  await secondPage.goto(appUrl)
  await expect(secondPage).toHaveTitle('Second release')
  await expect(secondPage.getByRole('button', { name: 'Applications' })).toBeVisible()
  await expect(page).toHaveTitle('UI Kit Showcase')

  expect(await fetchRange(secondPage, 'remote-song.ogg', 'bytes=0-')).toEqual([206, 'bytes 0-11/12', 12, 97])
  expect(await isCached(page, unchangedClip), 'an unchanged file stays cached').toBe(true)
  expect(await secondPage.evaluate(async (file) => (await fetch(file)).text(), PICTURE)).toBe(
    'another picture',
  )
  expect(await storedPictures(page), 'only the changed picture is deleted').toEqual([
    encodeURIComponent(UNCHANGED_PICTURE.replace('remote/', '')),
  ])

  await page.close()
  await secondPage.close()
  // Count the files from a page outside the app: a new page of the app could open before the browser has released the
  // two closed ones, and would keep the old release in use.
  const outsidePage = await page.context().newPage()
  await outsidePage.goto(new URL('..', appUrl).href)
  await expect
    .poll(() => countCodeFiles(outsidePage), 'the old release is deleted after its last page is closed')
    .toBe(files)
})

test('on a full disk, a new release is not installed, and no cached file is deleted', async ({
  page,
  site,
  appUrl,
}) => {
  await visit(page, appUrl)
  const cdp = await page.context().newCDPSession(page)
  await cdp.send('Storage.overrideQuotaForOrigin', { origin: new URL(appUrl).origin, quotaSize: 1 })
  const worker = join(site.folder, 'sw.js')
  writeFileSync(worker, `${readFileSync(worker, 'utf8')}// Another release`)
  const finalState = await page.evaluate(async () => {
    const { installing } = await (await navigator.serviceWorker.ready).update()
    await new Promise((resolve) => installing?.addEventListener('statechange', resolve, { once: true }))
    return installing?.state
  })
  expect(finalState).toBe('redundant')
  expect(await isCached(page, 'assets/images/quillon_logo.svg')).toBe(true)
})

test('a page with missing code reloads and reopens the demo, once for each release', async ({
  page,
  site,
  appUrl,
}) => {
  let pageLoads = 0
  page.on('request', (request) => {
    if (request.isNavigationRequest()) pageLoads++
  })
  /** Simulates code that fails to load, and waits until the page has asked the server for the latest release. */
  const failToLoadCode = async () => {
    const response = page.waitForResponse((candidate) => candidate.request().resourceType() === 'fetch')
    await page.evaluate(() => void dispatchEvent(new Event('vite:preloadError')))
    await (await response).finished()
  }
  const nextFrame = () => page.evaluate(() => new Promise((resolve) => requestAnimationFrame(resolve)))
  const demo = page.locator('.page').nth(1).locator('> :not([data-loading])')
  /**
   * Marks the demo as a page whose code could not be loaded. Waits for the demo first, since rendering it would remove
   * the mark.
   */
  const markMissingCode = () => demo.evaluate((root) => root.setAttribute('data-misses-code', ''))

  const expectReload = async (title: string) => {
    const load = page.waitForEvent('load')
    await failToLoadCode()
    await load
    await expect(page).toHaveTitle(title)
    await expect(page).toHaveURL(`${appUrl}#${anyGame.route}`)
    await expect(page.locator('.page')).toHaveCount(2)
    const before = pageLoads
    await markMissingCode()
    await failToLoadCode()
    await nextFrame()
    expect(pageLoads, 'no second reload for the same release').toBe(before)
  }

  await page.goto(`${appUrl}#${anyGame.route}`)
  await failToLoadCode()
  await nextFrame()
  expect(pageLoads, 'no reload for code that the demo can do without').toBe(1)
  await markMissingCode()
  await expectReload(`${anyGame.title} - UI Kit Showcase`)
  site.release('Second release')
  await expectReload(`${anyGame.title} - Second release`)

  site.release('Third release')
  const before = pageLoads
  await page.evaluate(() => {
    const originalFetch = fetch
    window.fetch = async (...args) => {
      const response = await originalFetch(...args)
      history.back()
      await new Promise((resolve) => addEventListener('popstate', resolve, { once: true }))
      return response
    }
  })
  await failToLoadCode()
  await expect(page.locator('.page')).toHaveCount(1)
  expect(pageLoads, 'no reload if the user has left the demo before the server responds').toBe(before)
})
