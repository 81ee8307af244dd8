import { expect, type Phone, test } from '@/toolkit/testing/phone'
import { anotherGame, anyApp, anyGame, anySnippet, lastApp } from './anyDemos'
import { fullApps } from './catalogue'

/** Returns the current widths of the bottom bar's four buttons. */
const buttonWidths = (phone: Phone) =>
  phone.page
    .locator('nav button')
    .evaluateAll((buttons) => buttons.map((button) => Math.round(button.getBoundingClientRect().width)))

/** Expects that a demo is open and has loaded. */
async function seesDemo(phone: Phone) {
  await phone.expectPages(2)
  await expect(phone.top).not.toHaveText(/^$|could not be loaded/)
}

test('the catalogue animates in, and keeps its tab while a demo is open', async ({ phone }) => {
  await phone.open()
  expect(await buttonWidths(phone)).toEqual([0, 0, 0, 0])
  await phone.wait(1000)
  expect(await buttonWidths(phone)).toEqual([50, 50, 50, 50])
  const lastCard = phone.page.locator('div:has(> button)', { hasText: lastApp.appTitle }).last()
  // A card appears every 250 ms.
  await phone.wait(250 * fullApps.length - 800)
  await expect(lastCard).toHaveCSS('opacity', '0')
  await phone.wait(700)
  await expect(lastCard).toHaveCSS('opacity', '1')

  await phone.tap('Games')
  await phone.wait(1000)
  await phone.go(anyGame.title)
  await phone.back()
  await phone.sees(anotherGame.title)
  expect(await buttonWidths(phone)).toEqual([50, 50, 50, 50])
})

test('with reduced motion, all cards appear at once', async ({ phone }) => {
  await phone.page.emulateMedia({ reducedMotion: 'reduce' })
  await phone.open()
  await phone.wait(500)
  const card = phone.page.locator('div:has(> button)', {
    hasText: new RegExp(`^${lastApp.appTitle}`),
  })
  await expect(card).toHaveCSS('opacity', '1')
  await expect(card.locator('img')).toHaveCount(1)
})

test('after quick taps on the bottom bar, the last one decides, and no button stays small', async ({
  phone,
}) => {
  await phone.open()
  await phone.wait(1100)
  await phone.tap('Animations')
  await phone.wait(100)
  const snippets = phone.page.getByRole('button', { name: 'Snippets' })
  await phone.tap(snippets)
  await phone.wait(100)
  await phone.tapTwice(phone.page.getByRole('button', { name: 'Games' }))
  await phone.wait(1000)
  await phone.sees(anyGame.title)
  await phone.misses(anySnippet.title)
  expect(await buttonWidths(phone)).toEqual([50, 50, 50, 50])
})

test('a new colour theme and text direction apply everywhere, until the app is reloaded', async ({
  phone,
}) => {
  await phone.open()
  await phone.wait(1100)
  await phone.tapTwice('More')
  await phone.sees('Buy Now') // the settings sheet's code has loaded
  await phone.wait(300)
  await phone.tap('Colour theme 4')
  await phone.tap('RTL Enable', 1)
  await expect(phone.page.locator('html')).toHaveAttribute('data-haptics', '2')
  await phone.back()
  await expect(phone.find('Applications', 1)).toHaveCSS('direction', 'rtl')
  const firstCard = phone.page.getByText(anyApp.appTitle)
  await expect(firstCard).toHaveCSS('color', 'rgb(247, 105, 155)')
  const [first, last] = await Promise.all(
    ['Applications', 'Games'].map((name) => phone.page.getByRole('button', { name }).boundingBox()),
  )
  expect(first?.x).toBeGreaterThan(last?.x ?? 0)
  await phone.page.reload()
  await expect(async () => {
    await phone.wait(100)
    expect(await firstCard.count()).toBe(1)
  }).toPass()
  await expect(phone.page.locator('html')).toHaveAttribute('dir', 'ltr')
  await expect(firstCard).toHaveCSS('color', 'rgb(116, 109, 189)')
})

test('a URL opens its demo over the catalogue; an unknown one opens an empty page', async ({ phone }) => {
  await phone.open(anyGame.route)
  await seesDemo(phone)
  await phone.back()
  await phone.wait(1000)
  await phone.seesCatalogue()
  // `toString` is a property of every object, so a careless lookup would find it.
  for (const name of [anyGame.route.toUpperCase(), '%zz', 'toString']) {
    await phone.open(name)
    await phone.wait(1000)
    await phone.expectPages(2)
    await expect(phone.top).toHaveText('')
  }
})

/** Adds a picture with a missing file to the page, and waits until a placeholder replaces it. */
async function losePicture(phone: Phone) {
  const lost = await phone.top.evaluateHandle((page) => {
    const picture = Object.assign(new Image(), { src: 'assets/missing.webp' })
    page.append(picture)
    return picture
  })
  await expect.poll(() => lost.evaluate((picture) => picture.src)).toContain('data:')
  await phone.wait(50)
}

test('a demo opened offline shows a message, and opens once the connection is back', async ({ phone }) => {
  await phone.open()
  await phone.wait(1100)
  await phone.tap('Snippets')
  await phone.wait(1000)
  const pageAndCode = /\/(app\/.+)?$/
  await phone.page.route(pageAndCode, (route) => route.abort())
  await phone.go(anySnippet.title)
  await phone.sees('This demo could not be loaded. Check your connection and open it again.')
  const message = phone.page.getByRole('status')
  await losePicture(phone)
  await expect(message, 'no snack bar, since the page itself has a message').toHaveCount(0)
  await phone.go('Back')
  await losePicture(phone)
  await expect(message).toHaveText('Some pictures could not be loaded.')
  await phone.tap('More')
  await expect(message).toHaveText('The menu could not be loaded. Check your connection and try again.')
  await phone.page.unroute(pageAndCode)
  await phone.go(anySnippet.title)
  await seesDemo(phone)
})

test('in landscape, the settings scroll, and a pull closes them only from the top', async ({ phone }) => {
  await phone.page.setViewportSize({ width: 740, height: 360 })
  await phone.open()
  await phone.wait(1500)
  await phone.go('More')
  const scrolled = () => phone.top.locator('.scroll-y').evaluate((area) => area.scrollTop)
  await expect(async () => {
    await phone.swipe([300, 330], [300, 200])
    await phone.wait(500)
    expect(await scrolled()).toBeGreaterThan(50)
  }).toPass()
  const before = await scrolled()
  await phone.swipe([300, 150], [300, 200])
  await phone.wait(500)
  expect(await scrolled(), 'a pull scrolls the settings back instead of closing them').toBeLessThan(before)
  await phone.sees('RTL Enable')
  await phone.top.locator('.scroll-y').evaluate((area) => area.scrollTo(0, 0))
  // While the browser is still finishing the last scroll, it can treat the first pull as part of that scroll.
  await expect(async () => {
    await phone.swipe([300, 110], [300, 340])
    await phone.wait(500)
    await expect(phone.find('Theme')).toHaveCount(0, { timeout: 300 })
  }).toPass({ timeout: 15_000 })
})
