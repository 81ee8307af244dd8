import { expect, type Phone, test } from '@/toolkit/testing/phone'

const open = (phone: Phone) => phone.open('pictures', { file: 'toolkit.html' })

/** Bytes of the kept file; 0 while there is none. */
const kept = (phone: Phone, file: string) =>
  phone.page.evaluate(async (name) => {
    const root = await navigator.storage.getDirectory()
    const folder = await root.getDirectoryHandle('pictures', { create: true })
    const handle = await folder.getFileHandle(encodeURIComponent(name)).catch(() => undefined)
    return (await handle?.getFile())?.size ?? 0
  }, file)

test('a picture is fetched once and kept; a missing one shows the error icon', async ({ phone }) => {
  const fetched: string[] = []
  phone.page.on('request', (request) => fetched.push(request.url().split('/remote/')[1] ?? ''))
  await open(phone)
  const sample = phone.page.getByAltText('Sample')
  await expect(sample).toHaveJSProperty('complete', true)
  await expect(phone.page.getByLabel('Picture not available')).toBeVisible()
  const file = fetched.find((name) => name.endsWith('.webp') && !name.includes('missing')) ?? ''
  await phone.wait(6000)
  await expect.poll(() => kept(phone, file)).toBeGreaterThan(1000)

  fetched.length = 0
  await phone.page.route('**/remote/**', (route) => route.abort())
  await phone.page.reload()
  await phone.wait(50) // the page starts to look, and the device answers in real time
  await expect.poll(() => sample.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0)
  expect(fetched).not.toContain(file)
})

test('without a place to keep them, pictures appear all the same', async ({ phone }) => {
  await phone.page.addInitScript(() => {
    StorageManager.prototype.getDirectory = () => Promise.reject(new Error('No room'))
  })
  await open(phone)
  await phone.wait(500)
  const sample = phone.page.getByAltText('Sample')
  await expect.poll(() => sample.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0)
})
