import { expect, type Page, test } from '@playwright/test'
import { anotherApp, anotherGame, anyApp, anyGame } from '@/ui/screens/home/anyDemos'

const desktop = { viewport: { width: 1440, height: 900 }, isMobile: false, hasTouch: false }

/** Opens the app as on desktop, where it runs inside a drawn phone. */
async function openStage(page: Page, hash = '') {
  await page.goto(`./${hash}`)
  const phone = page.frameLocator('iframe[name=stage]')
  return {
    phone,
    back: page.getByRole('button', { name: 'Back' }),
    card: (name: string) => phone.getByRole('button', { name }),
    shows: (title: string) => expect(page.getByRole('heading', { level: 1 })).toHaveText(title),
    expectPages: (count: number) => expect(phone.locator('.navigator > *')).toHaveCount(count),
  }
}

/** Changes the URL as if the user had typed it into the address bar. */
const typeRoute = (page: Page, route: string) =>
  page.evaluate((hash) => {
    location.hash = hash
  }, route)

test.describe('on a desktop', () => {
  test.use(desktop)

  test('the app runs in a drawn phone, with a back button beside it', async ({ page }) => {
    const stage = await openStage(page)
    await stage.card(anyApp.appTitle).click()
    await stage.shows(anyApp.appTitle)
    await expect(page).toHaveURL(new RegExp(`#${anyApp.route}$`))

    await stage.back.dblclick()
    await stage.expectPages(1)
    await stage.shows('UI Kit Showcase')
    await expect(page).not.toHaveURL(/#/)

    for (const [key, { appTitle }] of [
      ['Escape', anotherApp],
      ['Enter', anyApp],
    ] as const) {
      await stage.card(appTitle).click()
      await stage.shows(appTitle)
      await stage.back.press(key)
      await stage.expectPages(1)
      await stage.shows('UI Kit Showcase')
    }
  })

  test("the window's URL and the app's URL stay in sync", async ({ page }) => {
    const stage = await openStage(page, `#${anyGame.route}`)
    await stage.shows(anyGame.title)
    await stage.expectPages(2)
    await typeRoute(page, anotherGame.route)
    await stage.shows(anotherGame.title)
    await stage.expectPages(2)
    await page.reload()
    await stage.shows(anotherGame.title)
    await stage.expectPages(2)
    await page.goBack()
    await stage.shows('UI Kit Showcase')
  })

  test('neither the title nor a typed URL waits for the pictures to load', async ({ page }) => {
    await page.route('**/assets/**', () => {})
    await page.goto(`./#${anyApp.route}`, { waitUntil: 'commit' })
    const title = page.getByRole('heading', { level: 1 })
    await expect(title).toHaveText(anyApp.appTitle)
    await typeRoute(page, anyGame.route)
    await expect(title).toHaveText(anyGame.title)
  })

  test('a URL typed before the app has started opens in the phone', async ({ page }) => {
    await page.route('./', async (route) => {
      const isPhone = route.request().frame() !== page.mainFrame()
      if (isPhone) await typeRoute(page, anyGame.route)
      await route.continue().catch(() => {}) // `continue` fails if the typed URL has already cancelled this request.
    })
    const stage = await openStage(page)
    await stage.shows(anyGame.title)
    await page.goBack()
    await stage.shows('UI Kit Showcase')
  })

  test('dragging a list with the mouse scrolls it, and opens nothing', async ({ page }) => {
    const stage = await openStage(page)
    const card = stage.card(anyApp.appTitle)
    const from = await card.boundingBox()
    if (!from) throw new Error('no card to drag')
    await page.mouse.move(from.x + 100, from.y + 50)
    await page.mouse.down()
    // A mouse button released over the browser's own menu fires no event. Only the next mouse move shows that no button
    // is pressed any more.
    const cdp = await page.context().newCDPSession(page)
    const released = { x: from.x + 100, y: from.y - 50, buttons: 0 }
    await cdp.send('Input.dispatchMouseEvent', { type: 'mouseMoved', ...released })
    await expect(stage.phone.locator('.scroll-y').first()).toHaveJSProperty('scrollTop', 0)
    await page.mouse.down()
    await page.mouse.move(from.x + 100, from.y - 150, { steps: 10 })
    await expect.poll(async () => (await card.boundingBox())?.y).toBeLessThan(from.y - 150)
    await page.mouse.up()
    await stage.expectPages(1)
    await stage.card(anotherApp.appTitle).click()
    await stage.shows(anotherApp.appTitle)
  })

  test('resizing the window turns no page; a trackpad and the keyboard scroll', async ({ page }) => {
    const stage = await openStage(page, '#/fullApps/pagination')
    const field = stage.phone.getByRole('textbox')
    const shows = (picture: number) =>
      expect(stage.phone.getByAltText(`Page ${picture}`)).toBeInViewport({ ratio: 0.9 })
    await stage.phone.getByAltText('Page 1').hover()
    await page.mouse.wheel(100, 4)
    await shows(2)
    // Alt with an arrow key is a browser shortcut, so the pager must not turn.
    await stage.phone.getByAltText('Page 2').click()
    await page.keyboard.press('Alt+ArrowRight')
    await field.fill('4')
    for (const [width, height] of [
      [640, 800],
      [683, 325],
      [1440, 900],
    ] as const) {
      await page.setViewportSize({ width, height })
      await field.scrollIntoViewIfNeeded()
      await expect(field).toHaveValue('4')
    }
    await shows(2)

    await stage.back.click()
    await stage.expectPages(1)
    const first = stage.card(anyApp.appTitle)
    await expect(first).toBeInViewport()
    await page.keyboard.press('Space', { delay: 100 })
    await expect(first).not.toBeInViewport()
  })

  test("the phone's status bar covers nothing of the catalogue", async ({ page }) => {
    const { phone } = await openStage(page)
    const bar = page.locator('.status-bar')
    const logo = phone.locator('img[src*=quillon_logo]').first()
    // Poll, since the header first slides in from the top, and the phone from the bottom.
    await expect
      .poll(async () => {
        const [barBox, logoBox] = [await bar.boundingBox(), await logo.boundingBox()]
        return barBox && logoBox && logoBox.y - barBox.y - barBox.height
      })
      .toBeGreaterThan(0)
  })
})

test("a real phone doesn't load the desktop page's code", async ({ page }) => {
  const loadedUrls: string[] = []
  page.on('request', (request) => loadedUrls.push(request.url()))
  await page.goto('./')
  await expect(page.getByRole('button', { name: 'Applications' })).toBeVisible()
  await page.waitForLoadState('networkidle')
  expect(loadedUrls.filter((url) => /stage/i.test(url))).toEqual([])
})
