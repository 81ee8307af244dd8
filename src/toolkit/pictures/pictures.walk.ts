import { expect, type Phone, test } from '@/toolkit/testing/phone'

async function open(phone: Phone) {
  await phone.open('pictures', { file: 'toolkit.html' })
  // On a busy machine the device's store may take longer than a picture waits for it.
  await phone.wait(200)
}

/** A missing picture under a text has none. */
const errorIcons = (phone: Phone) => phone.page.getByLabel('Picture not available').filter({ visible: true })

/** Sees a file kept. That begins up to 5 s after it has come, which may take longer than any wait before. */
async function keeps(phone: Phone, file: string) {
  const bytes = async () => {
    await phone.wait(6000)
    return phone.page.evaluate(async (name) => {
      const root = await navigator.storage.getDirectory()
      const folder = await root.getDirectoryHandle('pictures', { create: true })
      const handle = await folder.getFileHandle(encodeURIComponent(name)).catch(() => undefined)
      return (await handle?.getFile())?.size ?? 0
    }, file)
  }
  await expect.poll(bytes, { timeout: 30_000 }).toBeGreaterThan(1000)
}

test('a picture is fetched once and kept; a missing one shows the error icon', async ({ phone }) => {
  const fetched: string[] = []
  phone.page.on('request', (request) => fetched.push(request.url().split('/remote/')[1] ?? ''))
  await open(phone)
  const sample = phone.page.getByAltText('Sample')
  await expect(sample).toHaveJSProperty('complete', true)
  await expect(errorIcons(phone)).toHaveCount(1)
  const file = fetched.find((name) => name.endsWith('.webp') && !name.includes('missing')) ?? ''
  await keeps(phone, file)

  fetched.length = 0
  await phone.page.route('**/remote/**', (route) => route.abort())
  await phone.page.reload()
  await phone.wait(50) // the page starts to look, and the device answers in real time
  await expect.poll(() => sample.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0)
  expect(fetched).not.toContain(file)

  // A line that does not answer, and a store that takes its time.
  await phone.page.route('**/remote/**', () => {})
  await phone.page.addInitScript(() => {
    const { getFile } = FileSystemFileHandle.prototype
    FileSystemFileHandle.prototype.getFile = async function () {
      await new Promise((over) => setTimeout(over, 400))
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

test('an index that was left half made is made whole', async ({ phone }) => {
  await phone.page.goto('toolkit.html')
  await phone.page.evaluate(async () => {
    const root = await navigator.storage.getDirectory()
    const index = await root.getDirectoryHandle('.picture-index', { create: true })
    const files = await index.getDirectoryHandle('.opaque', { create: true })
    await files.getFileHandle('first', { create: true })
  })
  await open(phone)
  await keeps(phone, 'signInForm/google.webp')
})

test('the first pictures of a page are on their way while the finger is still on its card', async ({
  phone,
}) => {
  await open(phone)
  const box = await phone.find('Fetches ahead').boundingBox()
  const spot: [number, number] = [(box?.x ?? 0) + 20, (box?.y ?? 0) + 10]
  const request = phone.page.waitForRequest('**/remote/signInForm/facebook.webp', { timeout: 5000 })
  await phone.swipe(spot, spot, { steps: 15, hold: true })
  await request
  await phone.letGo()
})

test('a picture that could not come appears with the connection', async ({ phone }) => {
  await phone.page.route('**/remote/**', (route) => route.abort())
  await open(phone)
  await expect(errorIcons(phone)).toHaveCount(2)
  await phone.page.unroute('**/remote/**')
  await phone.page.evaluate(() => dispatchEvent(new Event('online')))
  await expect(phone.page.getByAltText('Sample')).toHaveCSS('opacity', '1')
  await expect(errorIcons(phone)).toHaveCount(1)
})

test('without a place to keep them, pictures appear all the same', async ({ phone }) => {
  await phone.page.addInitScript(() => {
    StorageManager.prototype.getDirectory = () => Promise.reject(new Error('No room'))
  })
  await open(phone)
  const sample = phone.page.getByAltText('Sample')
  await expect.poll(() => sample.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0)
})
