import { expect, test } from '@/toolkit/testing/phone'

test('a pressed button springs back, then acts once, however often it is tapped', async ({ phone }) => {
  await phone.open('actions', { file: 'toolkit.html' })
  await phone.wait(300)
  await phone.tapTwice('Press')
  await phone.wait(300)
  await phone.sees('Presses: 0')
  await phone.wait(200)
  await phone.sees('Presses: 1')
  await phone.tap('Press')
  await phone.wait(450)
  await phone.sees('Presses: 2')
})

test('rows fade in one after another, and not again when re-rendered', async ({ phone }) => {
  await phone.open('actions', { file: 'toolkit.html' })
  const opacity = (row: string) =>
    phone.find(row).evaluate((text) => Number(getComputedStyle(text.parentElement as Element).opacity))
  await phone.wait(500)
  expect(await opacity('In after 300 ms, redrawn 0 times')).toBeGreaterThan(0)
  expect(await opacity('In after 600 ms, redrawn 0 times')).toBe(0)
  await phone.wait(1000)
  await phone.tap('Redraw')
  expect(await opacity('In after 600 ms, redrawn 1 times')).toBe(1)
})

test('the user can choose a file, cancel, and choose the same file again', async ({ phone }) => {
  await phone.open('actions', { file: 'toolkit.html' })
  const choose = async (files: string[]) => {
    const opened = phone.page.waitForEvent('filechooser')
    await phone.tap('Choose a file')
    const chooser = await opened
    if (files.length) await chooser.setFiles(files)
    else await chooser.element().dispatchEvent('cancel')
    await phone.wait(50)
  }
  await choose(['package.json'])
  await phone.sees('File: package.json')
  await choose([])
  await phone.sees('File: nothing chosen')
  await choose(['package.json'])
  await phone.sees('File: package.json')
})
