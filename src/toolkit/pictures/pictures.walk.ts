import { expect, type Phone, test } from '@/toolkit/testing/phone'

async function open(phone: Phone) {
  await phone.open('pictures', { file: 'toolkit.html' })
  // Advance the clock past the timeout for reading the cache, so that pictures are fetched even if the cache is slow.
  await phone.wait(200)
}

/** All visible error icons. A missing picture with a text on top of it shows none. */
const errorIcons = (phone: Phone) => phone.page.getByLabel('Picture not available').filter({ visible: true })

/**
 * Waits until the page's only existing picture is cached. The worker that caches it starts up to 5 s after the picture
 * has loaded, so each attempt advances the clock by 6 s. There may be several attempts, as the picture itself loads in
 * real time.
 */
async function waitUntilCached(phone: Phone) {
  const bytes = async () => {
    await phone.wait(6000)
    return phone.page.evaluate(async () => {
      const root = await navigator.storage.getDirectory()
      const folder = await root.getDirectoryHandle('pictures', { create: true })
      let size = 0
      for await (const name of folder.keys())
        size += (await (await folder.getFileHandle(name)).getFile()).size
      return size
    })
  }
  await expect.poll(bytes, { timeout: 30_000 }).toBeGreaterThan(1000)
}

test('a picture is fetched once and then cached; a missing one shows the error icon', async ({ phone }) => {
  const fetched: string[] = []
  phone.page.on('request', (request) => fetched.push(request.url().split('/remote/')[1] ?? ''))
  await open(phone)
  const sample = phone.page.getByAltText('Sample')
  await expect(errorIcons(phone)).toHaveCount(1)
  const file = fetched.find((name) => name.endsWith('.webp') && !name.includes('missing')) ?? ''
  await waitUntilCached(phone)

  fetched.length = 0
  await phone.page.route('**/remote/**', (route) => route.abort())
  await phone.page.reload()
  // Long enough for the page to start reading the cache, but shorter than the timeout after which it fetches pictures.
  await phone.wait(50)
  await expect.poll(() => sample.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0)
  expect(fetched).not.toContain(file)

  // A server that never responds, and a slow cache.
  await phone.page.route('**/remote/**', () => {})
  await phone.page.addInitScript(() => {
    const { getFile } = FileSystemFileHandle.prototype
    FileSystemFileHandle.prototype.getFile = async function () {
      await new Promise((resolve) => setTimeout(resolve, 400))
      return getFile.call(this)
    }
  })
  await phone.page.reload()
  const width = async () => {
    await phone.wait(100)
    return sample.evaluate((image: HTMLImageElement) => image.naturalWidth)
  }
  await expect.poll(width).toBeGreaterThan(0)
})

test('a picture database that was only partly created is completed', async ({ phone }) => {
  await phone.page.goto('toolkit.html')
  await phone.page.evaluate(async () => {
    const root = await navigator.storage.getDirectory()
    const index = await root.getDirectoryHandle('.picture-index', { create: true })
    const files = await index.getDirectoryHandle('.opaque', { create: true })
    await files.getFileHandle('first', { create: true })
  })
  await open(phone)
  await waitUntilCached(phone)
})

test("a page's first pictures are requested while the finger is still on its card", async ({ phone }) => {
  await open(phone)
  const button = phone.find('Fetches ahead')
  const file = await button.getAttribute('data-preload')
  const box = await button.boundingBox()
  const point: [number, number] = [(box?.x ?? 0) + 20, (box?.y ?? 0) + 10]
  const request = phone.page.waitForRequest(`**/remote/${file}`, { timeout: 5000 })
  await phone.swipe(point, point, { steps: 15, hold: true })
  await request
  await phone.release()
})

test('a picture that failed to load appears once the connection is back', async ({ phone }) => {
  await phone.page.route('**/remote/**', (route) => route.abort())
  await open(phone)
  await expect(errorIcons(phone)).toHaveCount(2)
  await phone.page.unroute('**/remote/**')
  await phone.page.evaluate(() => dispatchEvent(new Event('online')))
  await expect(phone.page.getByAltText('Sample')).toHaveCSS('opacity', '1')
  await expect(errorIcons(phone)).toHaveCount(1)
})

test("pictures appear even if they can't be cached", async ({ phone }) => {
  await phone.page.addInitScript(() => {
    StorageManager.prototype.getDirectory = () => Promise.reject(new Error('No room'))
  })
  await open(phone)
  const sample = phone.page.getByAltText('Sample')
  await expect.poll(() => sample.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0)
})
