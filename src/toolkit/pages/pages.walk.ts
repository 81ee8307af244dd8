import { expect, type Phone, test } from '@/toolkit/testing/phone'

const open = (phone: Phone) => phone.open('pages', { file: 'toolkit.html' })

/** Returns how far the top page is from its final position, in px. */
const offset = (phone: Phone) =>
  phone.page
    .locator('.page')
    .last()
    .evaluate((page) => page.getBoundingClientRect().left)

test('a page slides in, gets the focus and returns a result', async ({ phone }) => {
  await open(phone)
  await phone.tap('Slide')
  await phone.wait(100)
  const moving = await offset(phone)
  expect(moving).toBeGreaterThan(10)
  expect(moving).toBeLessThan(400)
  await phone.wait(400)
  expect(await offset(phone)).toBe(0)
  await expect(phone.top, 'so that screen readers announce it').toBeFocused()
  await expect(phone.top).toHaveAccessibleName('Sliding page')
  await phone.tapTwice('Close with a result')
  await phone.wait(500)
  await phone.sees('Answer: a result')
  await phone.expectPages(2)
})

test('a double tap opens one page; going back and Escape close one page each', async ({ phone }) => {
  await open(phone)
  await phone.tapTwice('Slide')
  await phone.wait(500)
  await phone.expectPages(3)
  await phone.go('Next')
  await phone.back()
  await phone.sees('Sliding page')
  await phone.page.keyboard.press('Escape')
  await phone.wait(500)
  await phone.sees('Answer: undefined')
  await phone.go('Slide')
  await phone.back()
  await phone.back()
  await phone.sees('Toolkit')
})

test('a second tap on the same spot is ignored just after a page has opened or closed, and counts later', async ({
  phone,
}) => {
  await open(phone)
  await phone.go('Slide')
  const next = await phone.find('Next').boundingBox()
  const tapThere = () => phone.page.touchscreen.tap((next?.x ?? 0) + 20, (next?.y ?? 0) + 10)
  for (const pause of [60, 200, 350]) {
    await tapThere()
    await phone.wait(pause)
    await tapThere()
    await phone.wait(500)
    await phone.expectPages(4)
    await phone.back()
  }
  await tapThere()
  await phone.wait(450)
  await tapThere()
  await phone.wait(500)
  await phone.expectPages(5)
  // The page below has the same button in the same place, which the second tap would press if it weren't ignored.
  const close = await phone.find('Close with a result').boundingBox()
  for (const pause of [150, 450]) {
    await phone.page.touchscreen.tap((close?.x ?? 0) + 20, (close?.y ?? 0) + 10)
    await phone.wait(pause)
  }
  await phone.expectPages(4)
})

test('a page follows a swipe from the leading edge, then slides back or closes', async ({ phone }) => {
  await open(phone)
  await phone.go('Slide')
  await phone.swipe([5, 400], [150, 400], { steps: 40, hold: true })
  expect(await offset(phone)).toBeCloseTo(145, -1)
  await phone.release()
  await phone.wait(500)
  await phone.sees('Sliding page')
  await phone.swipe([5, 400], [380, 400])
  await phone.wait(500)
  await phone.sees('Answer: undefined')
})

test('a finger that rests at the edge does not move the page once a dialog has opened above it', async ({
  phone,
}) => {
  await open(phone)
  await phone.go('Slide')
  await phone.find('Ask').focus()
  await phone.touch('touchStart', [5, 400])
  await phone.page.keyboard.press('Enter')
  await phone.wait(500)
  for (const x of [50, 150, 300]) await phone.touch('touchMove', [x, 400])
  expect(await offset(phone)).toBe(0)
  await phone.touch('touchEnd')
  await phone.wait(500)
  await phone.expectPages(4)
})

test('going back closes a page or a sheet even while a finger is dragging it', async ({ phone }) => {
  await open(phone)
  for (const [name, from, to] of [
    ['Slide', [5, 400], [150, 400]],
    ['Sheet', [300, 850], [300, 880]],
  ] as const) {
    await phone.go(name)
    await phone.swipe([...from], [...to], { hold: true })
    await phone.page.keyboard.press('Escape')
    await phone.wait(50)
    await phone.release()
    await phone.wait(500)
    await phone.expectPages(2)
  }
})

test('the focus stays out of covered pages, and returns to the same element later', async ({ phone }) => {
  await open(phone)
  const { keyboard } = phone.page
  for (const name of ['Slide', 'Dialog']) {
    await phone.find(name).focus()
    await keyboard.press('Enter')
    await phone.wait(500)
    await keyboard.press('Shift+Tab')
    await expect(phone.page.locator('.navigator > :not(:last-child) :focus')).toHaveCount(0)
    await keyboard.press('Escape')
    await phone.wait(500)
    await expect(phone.find(name)).toBeFocused()
    await expect(phone.page.locator('.focus-ring')).toBeVisible()
  }
})

test('Escape first leaves a text field, and held down it closes one page only', async ({ phone }) => {
  await phone.open('controls', { file: 'toolkit.html' })
  const { keyboard } = phone.page
  await phone.type('Only digits', '12')
  await keyboard.press('Escape')
  await phone.wait(500)
  await expect(phone.find('Only digits')).not.toBeFocused()
  await phone.go('Country: +91 India')
  for (const _ of [1, 2, 3]) {
    await keyboard.down('Escape')
    await phone.wait(500)
  }
  await phone.sees('Country: +91 India')
})

test('a menu is aligned with the leading edge of its button, even after the phone is rotated', async ({
  phone,
}) => {
  await open(phone)
  await phone.page.evaluate(() => {
    document.documentElement.dir = 'rtl'
  })
  const button = phone.page.getByText('Open menu')
  const rightEdges = async () => {
    const boxes = await Promise.all(
      [button, phone.page.getByRole('menu')].map((element) => element.boundingBox()),
    )
    return boxes.map((box) => Math.round((box?.x ?? 0) + (box?.width ?? Number.NaN)))
  }
  await phone.tap('Open menu')
  await phone.wait(300)
  for (const width of [412, 915]) {
    await phone.page.setViewportSize({ width, height: 700 })
    await expect.poll(async () => new Set(await rightEdges()).size).toBe(1)
  }
})

test('a long menu fits on the screen, and the arrow keys move the focus through its choices', async ({
  phone,
}) => {
  await open(phone)
  const { keyboard } = phone.page
  const button = phone.page.getByText('Open menu')
  const top = (await button.boundingBox())?.y ?? 0
  await phone.page.setViewportSize({ width: 412, height: Math.round(top * 2 + 20) })
  await button.focus()
  await keyboard.press('Enter')
  await phone.wait(300)
  await expect(phone.page.getByRole('menu')).toBeInViewport({ ratio: 1 })
  for (const [key, choice] of [
    ['ArrowDown', 'Tea'],
    ['ArrowDown', 'Coffee'],
    ['ArrowUp', 'Tea'],
    ['ArrowUp', 'Water'],
  ] as const) {
    await keyboard.press(key)
    await expect(phone.find(choice)).toBeFocused()
  }
  await keyboard.press('Enter')
  await phone.wait(300)
  await phone.sees('Answer: water')
})

test('in right-to-left layouts, pages slide in from the left and out to the left', async ({ phone }) => {
  await open(phone)
  await phone.page.evaluate(() => {
    document.documentElement.dir = 'rtl'
  })
  await phone.tap('Slide')
  await phone.wait(100)
  expect(await offset(phone)).toBeLessThan(-10)
  await phone.wait(500)
  await phone.swipe([407, 400], [30, 400], { hold: true })
  expect(await offset(phone)).toBeLessThan(-10)
  await phone.release()
  await phone.wait(500)
  await phone.sees('Answer: undefined')
})

test('a timer of a page opens nothing once the page is closed or covered', async ({ phone }) => {
  await open(phone)
  await phone.go('Late steps')
  await phone.tap('Open later')
  await phone.back()
  await phone.wait(2000)
  await phone.misses('Late page')
  await phone.go('Late steps')
  await phone.tap('Open later')
  await phone.tap('Cover')
  await phone.wait(2000)
  await phone.sees('Covering page')
})

test('a guard is asked when the user goes back or swipes, but not by pop()', async ({ phone }) => {
  await open(phone)
  await phone.go('Guarded')
  await phone.back()
  await phone.sees('Asked: inner outer')
  await phone.swipe([5, 700], [380, 700])
  await phone.wait(500)
  await phone.sees('Asked: inner outer inner outer')
  await phone.tap('Allow back')
  await phone.back()
  await phone.misses('Allow back')
  await phone.go('Guarded')
  await phone.go('Close anyway')
  await phone.sees('Answer: none yet')
})

test('going back closes a nested application page by page, and opens the home page after the last page', async ({
  phone,
}) => {
  await open(phone)
  await phone.go('Nested application')
  await phone.go('Next')
  expect(await phone.page.evaluate(() => history.state.depth), 'one history entry per page').toBe(3)
  await phone.back()
  await phone.sees('Nested first')
  await phone.back()
  await phone.sees('Answer: none yet')
  for (const leave of [() => phone.back(), () => phone.swipe([5, 700], [380, 700])]) {
    await phone.go('Slide')
    await phone.go('Clear away all')
    await phone.expectPages(1)
    await leave()
    await phone.wait(500)
    await phone.sees('Toolkit')
    await phone.go('Pages, dialogs, sheets, menus, messages')
  }
})

test('going back can close a nested application as a whole, and its pages can open pages outside of it', async ({
  phone,
}) => {
  await open(phone)
  await phone.go('Left as a whole')
  await phone.go('Next')
  await phone.go('Close with a result')
  await phone.sees('Nested first')
  await phone.go('Next')
  await phone.go('Out of here')
  await phone.sees('Outside')
  await phone.back()
  await phone.sees('Next page')
  await phone.back()
  await phone.sees('Answer: none yet')
  await phone.go('Left as a whole')
  await phone.go('Close with a result')
  await phone.sees('Answer: none yet')

  await phone.go('Left as a whole')
  await phone.go('Next')
  await phone.go('Ask')
  await phone.back()
  await phone.sees('Next page')
  await phone.swipe([5, 500], [350, 500])
  await phone.wait(500)
  await phone.sees('Answer: none yet')
})

test('the content above an application also covers pages opened later, and its guard is asked first', async ({
  phone,
}) => {
  await open(phone)
  await phone.go('Nested application')
  await phone.go('Next')
  await phone.go('Card')
  await phone.sees('From the card', 'Card')
  await phone.tap('Large')
  await phone.back()
  await phone.sees('From the card', 'Large')
  await phone.back()
  await phone.sees('Next page', 'Card')
  await phone.back()
  await phone.tap('Large')
  await phone.back()
  await phone.sees('Nested first', 'Large')
  await phone.back()
  await phone.misses('Card')
})

test('a splash is replaced only while it is open; back can open a new home page', async ({ phone }) => {
  await open(phone)
  await phone.go('Splash')
  await phone.back()
  await phone.wait(1500)
  await phone.sees('Answer: none yet')
  for (const leave of [() => phone.back(), () => phone.tap('Back to a fresh home')]) {
    await phone.go('Splash')
    await phone.wait(1100)
    await leave()
    await phone.wait(500)
    await phone.sees('Fresh home')
    await phone.back()
    await phone.sees('Answer: none yet')
  }
})

test('overlays return an answer, and close by a tap outside, a swipe or going back', async ({ phone }) => {
  await open(phone)
  for (const overlay of ['Dialog', 'Sheet']) {
    await phone.tapTwice(overlay)
    await phone.wait(400)
    await phone.tap('Yes')
    await phone.wait(400)
    await phone.sees('Answer: yes')
    await phone.tap(overlay)
    await phone.wait(400)
    await phone.page.touchscreen.tap(200, 30)
    await phone.wait(400)
    await phone.sees('Answer: undefined')
  }
  await phone.tap('Sheet')
  await phone.wait(400)
  await phone.swipe([300, 850], [300, 880], { steps: 20 })
  await phone.wait(400)
  await phone.sees('Really?')
  await phone.swipe([300, 850], [300, 910], { steps: 3 })
  await phone.wait(400)
  await phone.misses('Really?')
  await phone.tap('Open menu')
  await phone.wait(400)
  await phone.tap('Coffee')
  await phone.wait(400)
  await phone.sees('Answer: coffee')
  await phone.tap('Drawer')
  await phone.wait(400)
  await phone.back()
  await phone.sees('Answer: coffee')
})

test('in landscape, the camera covers no content', async ({ phone }) => {
  const insets = { left: 59, right: 59, bottom: 21 }
  const browser = await phone.page.context().newCDPSession(phone.page)
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets })
  await phone.page.setViewportSize({ width: 852, height: 393 })
  await open(phone)
  const isClear = async (text: string) => {
    const { x = 0, width = 0 } = (await phone.find(text).boundingBox()) ?? {}
    expect([x >= insets.left, x + width <= 852 - insets.right], `"${text}" is clear of the camera`).toEqual([
      true,
      true,
    ])
  }
  await isClear('Answer: none yet')
  await phone.go('Sheet')
  await isClear('Really?')
  await phone.back()
  await phone.go('Nested application')
  await isClear('Nested first')
})

test('a message is replaced by a newer one, covers no button and closes with its page', async ({ phone }) => {
  await open(phone)
  await phone.tap('Two messages')
  const message = phone.page.getByRole('status')
  await expect(message).toHaveText('Second message')
  const page = await phone.page.evaluateHandle(
    () => new WeakRef(document.querySelector('.page:last-child') as Element),
  )
  await phone.back()
  await phone.sees('Toolkit')
  await expect(message).toHaveCount(0)
  await phone.go('Pages, dialogs, sheets, menus, messages')
  await phone.go('Message over a sheet')
  await phone.page.requestGC()
  expect(await page.evaluate((page) => page.deref() && 'still there'), 'the closed page').toBeUndefined()
  await phone.go('Order')
  await expect(message).toContainText('Ordered')
  await phone.go('Order')
  await phone.tap('Undo')
  await phone.wait(500)
  await expect(message).toHaveCount(0)
})

test('a shared element flies from its place on one page to its place on the other', async ({ phone }) => {
  await open(phone)
  const flying = phone.page.locator('.flights > *')
  await phone.tap('Flight')
  await phone.wait(250)
  await expect(flying, 'only the first of two elements with the same tag').toHaveCount(1)
  const midway = await flying.boundingBox()
  expect(midway?.x).toBeGreaterThan(18)
  expect(midway?.x).toBeLessThan(104)
  expect(midway?.width).toBeGreaterThan(62)
  expect(midway?.width).toBeLessThan(198)
  await phone.wait(400)
  await expect(flying).toHaveCount(0)
  await phone.back(100)
  await expect(flying).toHaveCount(1)
  await phone.wait(600)
  await expect(flying).toHaveCount(0)
  await expect(phone.page.locator('[data-flying]')).toHaveCount(0)
})

test('a swipe from the edge opens a drawer, and back closes it before the page', async ({ phone }) => {
  await phone.open('pages', { file: 'toolkit.html' })
  await phone.swipe([5, 500], [100, 500], { steps: 30 })
  await phone.wait(400)
  await phone.misses('Really?')
  await phone.swipe([5, 500], [250, 500])
  await phone.wait(400)
  await phone.sees('Really?')
  await phone.back()
  await phone.misses('Really?')
  await phone.sees('Answer: none yet')
  // A finger that rests at the edge must not move a dialog that opens in the meantime.
  await phone.touch('touchStart', [5, 500])
  await phone.find('Dialog').press('Enter')
  await phone.wait(400)
  for (const x of [15, 30, 60]) await phone.touch('touchMove', [x, 500])
  await expect(phone.page.locator('.overlay .barrier')).toHaveCSS('opacity', '1')
  await phone.touch('touchEnd')
  await phone.back()
})
