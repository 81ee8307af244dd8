import { expect, type Page, test } from '@playwright/test'

const desktop = { viewport: { width: 1440, height: 900 }, isMobile: false, hasTouch: false }

/** The stage with the app in its phone, as someone with a mouse finds it. */
async function openStage(page: Page, address = '') {
  await page.goto(`./${address}`)
  const phone = page.frameLocator('iframe[name=stage]')
  return {
    phone,
    back: page.getByRole('button', { name: 'Back' }),
    card: (name: string) => phone.getByRole('button', { name }),
    shows: (title: string) => expect(page.getByRole('heading', { level: 1 })).toHaveText(title),
    pages: (count: number) => expect(phone.locator('.navigator > *')).toHaveCount(count),
  }
}

test.describe('on a desktop', () => {
  test.use(desktop)

  test('the app runs in a phone, with a way back beside it', async ({ page }) => {
    const stage = await openStage(page)
    await stage.card('Music App').click()
    await stage.shows('Music App')
    await expect(page).toHaveURL(/#\/fullApps\/musicApp$/)

    await stage.back.dblclick()
    await stage.pages(1)
    await stage.shows('UI Kit Showcase')
    await expect(page).not.toHaveURL(/#/)

    await stage.card('Hotel Booking App').click()
    await stage.shows('Hotel Booking App')
    await stage.back.focus()
    await page.keyboard.press('Escape')
    await stage.pages(1)
    await stage.back.press('Enter')
    await stage.pages(1)
  })

  test('the window and the phone agree on the address', async ({ page }) => {
    const stage = await openStage(page, '#/games/brickBreaker')
    await stage.shows('Brick Breaker')
    await stage.pages(2)
    await page.evaluate(() => {
      location.hash = '#/games/snack'
    })
    await stage.shows('Snack')
    await stage.pages(2)
    await page.reload()
    await stage.shows('Snack')
    await stage.pages(2)
    await page.goBack()
    await stage.shows('UI Kit Showcase')
  })

  test('neither the title nor a typed address waits for the pictures', async ({ page }) => {
    await page.route('**/assets/**', () => {})
    await page.goto('./#/fullApps/vodoDod', { waitUntil: 'commit' })
    const title = page.getByRole('heading', { level: 1 })
    await expect(title).toHaveText('Quiz App')
    await page.evaluate(() => {
      location.hash = '#/games/snack'
    })
    await expect(title).toHaveText('Snack')
  })

  test('an address typed before the phone has started opens in it', async ({ page }) => {
    await page.route('./', async (route) => {
      const isPhone = route.request().frame() !== page.mainFrame()
      if (isPhone) await page.evaluate(() => location.assign('#/games/snack'))
      await route.continue().catch(() => {}) // By then the phone may be on its way to that address.
    })
    const stage = await openStage(page)
    await stage.shows('Snack')
    await page.goBack()
    await stage.shows('UI Kit Showcase')
  })

  test('the mouse drags a list as a finger would, and opens nothing by it', async ({ page }) => {
    const stage = await openStage(page)
    const card = stage.card('Fitness App')
    const from = await card.boundingBox()
    if (!from) throw new Error('no card to drag')
    await page.mouse.move(from.x + 100, from.y + 50)
    await page.mouse.down()
    // No page hears of a button that is let go over the browser's own menu: the mouse just moves on without it.
    const browser = await page.context().newCDPSession(page)
    const elsewhere = { x: from.x + 100, y: from.y - 50, buttons: 0 }
    await browser.send('Input.dispatchMouseEvent', { type: 'mouseMoved', ...elsewhere })
    await expect(stage.phone.locator('.scroll-y').first()).toHaveJSProperty('scrollTop', 0)
    await page.mouse.down()
    await page.mouse.move(from.x + 100, from.y - 150, { steps: 10 })
    await expect.poll(async () => (await card.boundingBox())?.y).toBeLessThan(from.y - 150)
    await page.mouse.up()
    await stage.pages(1)
    await stage.card('Hotel Booking App').click()
    await stage.shows('Hotel Booking App')
  })

  test('a window of another size changes nothing; a trackpad and the keys move on', async ({ page }) => {
    const stage = await openStage(page, '#/fullApps/pagination')
    const field = stage.phone.getByRole('textbox')
    const shows = (picture: number) =>
      expect(stage.phone.getByAltText(`Page ${picture}`)).toBeInViewport({ ratio: 0.9 })
    await stage.phone.getByAltText('Page 1').hover()
    await page.mouse.wheel(100, 4)
    await shows(2)
    // With Alt an arrow is the browser's.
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
    await stage.pages(1)
    const first = stage.card('NFT App')
    await expect(first).toBeInViewport()
    await page.keyboard.press('Space', { delay: 100 })
    await expect(first).not.toBeInViewport()
  })

  test("the phone's status bar covers nothing of the catalogue", async ({ page }) => {
    const { phone } = await openStage(page)
    const bar = page.locator('.status-bar')
    const logo = phone.locator('img[src*=quillon_logo]').first()
    // The header comes in from above, and the phone from below.
    await expect
      .poll(async () => {
        const [above, below] = [await bar.boundingBox(), await logo.boundingBox()]
        return above && below && below.y - above.y - above.height
      })
      .toBeGreaterThan(0)
  })
})

test('a phone loads nothing of the stage', async ({ page }) => {
  const loaded: string[] = []
  page.on('request', (request) => loaded.push(request.url()))
  await page.goto('./')
  await expect(page.getByText('NFT App')).toBeVisible()
  await page.waitForLoadState('networkidle')
  expect(loaded.filter((address) => /stage/i.test(address))).toEqual([])
})
