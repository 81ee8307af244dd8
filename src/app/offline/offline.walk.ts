import { spawn } from 'node:child_process'
import { createHash } from 'node:crypto'
import { cpSync, mkdtempSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import { createServer } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { test as base, expect as expectSoon, type Page } from '@playwright/test'
import { tune } from '@/toolkit/testing/tune'

/** The browser starts a worker when it has nothing better to do. */
const expect = expectSoon.configure({ timeout: 60_000 })

/** A remote picture that the second release changes. */
const PICTURE = 'remote/plumora/woman_a1.webp'

/** A server of its own with the app in a folder, where a walk can bring out a new release or pull the plug. */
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
      Buffer.from(Array.from({ length: 200 }, (_, at) => at)),
    )
    writeFileSync(join(this.folder, 'song.wav'), Buffer.from(await tune().arrayBuffer()))
    const greeting = await new Promise((heard) => this.server.stdout.once('data', heard))
    return `${String(greeting).match(/http\S+/)?.[0]}kit/`
  }

  unplug() {
    this.server.kill()
    return new Promise((gone) => this.server.once('exit', gone))
  }

  /**
   * The same app with another title and song; its scripts have new names, and the old ones are gone. All of them: one
   * that still asked for the old first script would start the app a second time.
   */
  release(title: string) {
    const scripts = readdirSync(join(this.folder, 'app')).filter((file) => file.endsWith('.js'))
    const script = scripts.find((file) => file.startsWith('index-'))
    if (!script) throw new Error('The built app has no first script')
    const renamed = (file: string) =>
      scripts.includes(file) ? file.replace(/\.js$/, `-${title.replace(/\W/g, '')}.js`) : file
    const change = (file: string, how: (text: string) => string) =>
      writeFileSync(join(this.folder, file), how(readFileSync(join(this.folder, file), 'utf8')))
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

  /** Any of the demos' clips. */
  clip() {
    const files = readdirSync(this.folder, { recursive: true }).map(String)
    return files.find((file) => file.endsWith('.mp4')) ?? ''
  }

  end() {
    this.server.kill()
    rmSync(this.root, { recursive: true })
  }
}

const test = base.extend<{ site: Site; address: string }>({
  // biome-ignore lint/correctness/noEmptyPattern: a fixture has to name what it needs
  site: async ({}, use) => {
    const site = new Site()
    await use(site)
    site.end()
  },
  address: async ({ site }, use) => use(await site.start()),
})
test.use({ serviceWorkers: 'allow' })
test.describe.configure({ timeout: 120_000 })

/** Opens the app and lets it rest until the device has all of it. */
async function visit(page: Page, address: string, { hurried = true } = {}) {
  if (hurried) await page.addInitScript(hurry)
  await page.goto(address)
  await expect.poll(() => page.evaluate(() => !!navigator.serviceWorker.controller)).toBe(true)
}

/** Timers run ahead. (The clock that walks usually stop would also hide what the page has loaded.) */
function hurry() {
  const later = setTimeout
  const soon = (step: () => void, ms = 0) => later(step, ms / 20)
  window.setTimeout = soon as typeof setTimeout
}

/** What the app starts with next time. */
const keptPage = (page: Page) => page.evaluate(async () => (await caches.match('./'))?.text())

const isKept = (page: Page, file: string) => page.evaluate(async (file) => !!(await caches.match(file)), file)

/** How many files the device holds for the app itself. */
const keptFiles = (page: Page) => page.evaluate(async () => (await (await caches.open('app')).keys()).length)

/** As the demos' pictures are kept when they are shown. */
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

/** A player asks for the file in several parts, and gives up if they do not fit together. */
const playTwoParts = (page: Page, clip: string) =>
  page.evaluate(async (clip) => {
    const video = document.createElement('video')
    video.muted = true
    video.src = clip
    await video.play()
    video.currentTime = video.duration / 2
    await new Promise((found, fail) => {
      video.onseeked = found
      video.onerror = () => fail(video.error)
    })
  }, clip)

const partOf = (page: Page, file: string, range: string) =>
  page.evaluate(
    async ([file = '', range = '']) => {
      const answer = await fetch(file, { headers: { range } })
      const bytes = [...new Uint8Array(await answer.arrayBuffer())]
      return [answer.status, answer.headers.get('content-range'), bytes.length, bytes[0]]
    },
    [file, range],
  )

test('after one visit the catalogue and what was seen need no network', async ({ page, site, address }) => {
  await visit(page, address)
  const whole = [206, 'bytes 0-199/200', 200, 0]
  expect(await partOf(page, 'remote-song.ogg', 'bytes=0-')).toEqual(whole)
  await expect.poll(() => isKept(page, 'remote-song.ogg')).toBe(true)
  await storePicture(page, 'remote/plumora/woman.webp', 'a picture')
  const said = await page.evaluate(async () =>
    (await caches.match('./'))?.headers.get('x-content-type-options'),
  )
  expect(said, "the server's own headers hold offline, too").toBe('nosniff')

  await site.unplug()
  await page.reload()
  await expect(page.getByText('NFT App')).toBeVisible()
  const logo = page.locator('img[src*=quillon_logo]').first()
  await expect.poll(() => logo.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0)

  const needed = [
    'assets/images/games.svg', // a sign that only the last tab shows
    'assets/images/fullApps/newsapp/appLogo.svg', // the last card comes in while the worker takes over
    'assets/images/emoji/waving-hand.webp', // lies in no demo's folder
  ]
  for (const file of needed) expect(await isKept(page, file), file).toBe(true)

  const picture = await page.evaluate(async () => (await fetch('remote/plumora/woman.webp')).text())
  expect(picture, "from the pictures' own store").toBe('a picture')

  expect(await partOf(page, 'remote-song.ogg', 'bytes=0-')).toEqual(whole)
  expect(await partOf(page, 'remote-song.ogg', 'bytes=50-59')).toEqual([206, 'bytes 50-59/200', 10, 50])
  expect(await partOf(page, 'remote-song.ogg', 'bytes=-30')).toEqual([206, 'bytes 170-199/200', 30, 170])
  expect(await partOf(page, 'remote-song.ogg', 'bytes=200-')).toEqual([416, 'bytes */200', 0, undefined])

  // As Firefox leaves it on a full disk.
  await page.evaluate(async () =>
    (await caches.open('app')).put('./', new Response('', await caches.match('./'))),
  )
  await page.reload()
  await expect(page.getByText('NFT App')).toBeVisible()
})

test('a demo that was opened once keeps working offline, with pictures never seen; another says why it lacks them', async ({
  page,
  site,
  address,
}) => {
  // Its splash gives way before the demo is put on the device, unless timers run ahead.
  await visit(page, address, { hurried: false })
  const open = (route: string) =>
    page.evaluate((name) => {
      location.hash = name
    }, route)
  await open('/fullApps/plumora')
  await expect.poll(() => isKept(page, 'remote/plumora/woman_a1.webp')).toBe(true)
  await site.unplug()
  await page.reload()
  await expect(page.getByText(/Discover New Spring/)).toBeVisible()
  await open('/animations/recipeAnimation')
  await expect(page.getByRole('status')).toHaveText(/You are offline|could not be loaded/)
  const broken = () =>
    page
      .locator('img')
      .evaluateAll((all) => all.filter((one) => (one as HTMLImageElement).naturalWidth === 0).length)
  await expect.poll(broken).toBe(0)

  const silent = createServer().listen(Number(new URL(address).port))
  const answer = await page.evaluate(async (file) => (await fetch(file)).status, PICTURE)
  expect(answer, 'what is kept waits for no server that takes requests and never answers').toBe(200)
  silent.close()
})

test('a clip and a song play from their start and their middle, with a network and without', async ({
  page,
  site,
  address,
}) => {
  const files = [site.clip(), 'song.wav']
  await visit(page, address)
  for (const file of files) {
    await playTwoParts(page, file)
    await expect.poll(() => isKept(page, file)).toBe(true)
  }
  await site.unplug()
  await page.reload()
  for (const file of files) await playTwoParts(page, file)
})

test('a new release leaves open pages on theirs, and the next start brings it', async ({
  page,
  site,
  address,
}) => {
  await visit(page, address)
  await partOf(page, 'remote-song.ogg', 'bytes=0-')
  await expect.poll(() => isKept(page, 'remote-song.ogg')).toBe(true)
  await page.evaluate(async (file) => {
    const { active } = await navigator.serviceWorker.ready
    active?.postMessage({ loaded: [new URL(file, location.href).href] })
  }, PICTURE)
  await expect.poll(() => isKept(page, PICTURE)).toBe(true)
  await storePicture(page, PICTURE)
  await storePicture(page, 'remote/plumora/woman_a2.webp')
  const files = await keptFiles(page)
  const oldScript = site.release('Second release')
  // What many servers answer for a script that they don't have yet.
  await page.evaluate(
    async (file) => {
      const answer = new Response('<p>', { headers: { 'content-type': 'text/html' } })
      await (await caches.open('app')).put(file, answer)
    },
    `app/${oldScript.replace('.js', '-Secondrelease.js')}`,
  )
  await page.evaluate(async () => (await navigator.serviceWorker.ready).update())
  await expect.poll(() => keptPage(page)).toContain('Second release')

  expect(await page.evaluate(async (file) => (await fetch(file)).status, `app/${oldScript}`)).toBe(200)
  const another = await page.context().newPage()
  await another.goto(address)
  await expect(another).toHaveTitle('Second release')
  await expect(another.getByText('NFT App')).toBeVisible()
  await expect(page).toHaveTitle('UI Kit Showcase')

  expect(await partOf(another, 'remote-song.ogg', 'bytes=0-')).toEqual([206, 'bytes 0-11/12', 12, 97])
  expect(await isKept(page, 'assets/images/quillon_logo.svg'), 'what has not changed stays').toBe(true)
  expect(await another.evaluate(async (file) => (await fetch(file)).text(), PICTURE)).toBe('another picture')
  expect(await storedPictures(page), 'of these, what has changed goes').toEqual(['plumora%2Fwoman_a2.webp'])

  await page.close()
  await another.close()
  // Beside the app: a page of its own that came before the browser had let go of these would keep the old release.
  const beside = await page.context().newPage()
  await beside.goto(new URL('..', address).href)
  await expect.poll(() => keptFiles(beside), 'the old release goes with its last page').toBe(files)
})

test('a release that finds no room on the device takes nothing away from it', async ({
  page,
  site,
  address,
}) => {
  await visit(page, address)
  const device = await page.context().newCDPSession(page)
  await device.send('Storage.overrideQuotaForOrigin', { origin: new URL(address).origin, quotaSize: 1 })
  const worker = join(site.folder, 'sw.js')
  writeFileSync(worker, `${readFileSync(worker, 'utf8')}// Another release`)
  const outcome = await page.evaluate(async () => {
    const { installing } = await (await navigator.serviceWorker.ready).update()
    await new Promise((ended) => installing?.addEventListener('statechange', ended, { once: true }))
    return installing?.state
  })
  expect(outcome).toBe('redundant')
  expect(await isKept(page, 'assets/images/quillon_logo.svg')).toBe(true)
})

test('a page that misses code starts afresh where it was, once for each release', async ({
  page,
  site,
  address,
}) => {
  let starts = 0
  page.on('request', (request) => {
    if (request.isNavigationRequest()) starts++
  })
  /** Some code does not come. The page asks the server for its release before it does anything. */
  const loseCode = async () => {
    const answer = page.waitForResponse((answer) => answer.request().resourceType() === 'fetch')
    await page.evaluate(() => void dispatchEvent(new Event('vite:preloadError')))
    await (await answer).finished()
  }
  const aFrame = () => page.evaluate(() => new Promise((drawn) => requestAnimationFrame(drawn)))
  /** As the page of a demo that could not be loaded says; once the demo is there, which would take the mark away. */
  const demo = page.locator('.page').nth(1).getByRole('main')
  const missIt = () => demo.evaluate((main) => main.setAttribute('data-misses-code', ''))

  const startsAfresh = async (title: string) => {
    const start = page.waitForEvent('load')
    await loseCode()
    await start
    await expect(page).toHaveTitle(title)
    await expect(page).toHaveURL(`${address}#/games/brickBreaker`)
    await expect(page.locator('.page')).toHaveCount(2)
    const before = starts
    await missIt()
    await loseCode()
    await aFrame()
    expect(starts, 'what is still missing would not come by starting again and again').toBe(before)
  }

  await page.goto(`${address}#/games/brickBreaker`)
  await loseCode()
  await aFrame()
  expect(starts, 'the demo does without').toBe(1)
  await missIt()
  await startsAfresh('Brick Breaker - UI Kit Showcase')
  site.release('Second release')
  await startsAfresh('Brick Breaker - Second release')

  site.release('Third release')
  const before = starts
  await page.evaluate(() => {
    const ask = fetch
    window.fetch = async (...question) => {
      const answer = await ask(...question)
      history.back()
      await new Promise((arrived) => addEventListener('popstate', arrived, { once: true }))
      return answer
    }
  })
  await loseCode()
  await expect(page.locator('.page')).toHaveCount(1)
  expect(starts, 'who has gone on by the time the server answers is left in peace').toBe(before)
})
