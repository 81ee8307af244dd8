import { expect, type Phone, test } from '@/toolkit/testing/phone'

const scrollPositions = (phone: Phone) =>
  phone.find('Long strip').evaluate((strip) => ({
    strip: Math.round(strip.scrollLeft),
    page: Math.round(strip.parentElement?.scrollTop ?? 0),
  }))

test('a horizontal strip handles swipes to the side, even at its end, and no others', async ({ phone }) => {
  await phone.open('strips', { file: 'toolkit.html' })
  await phone.swipe([200, 120], [200, 40])
  await expect.poll(async () => (await scrollPositions(phone)).page).toBeGreaterThan(30)
  // The first swipe scrolls the inner list under the finger to its end, the second one scrolls the page.
  for (const _ of [1, 2]) await phone.swipe([200, 300], [200, 200])
  await expect.poll(async () => (await scrollPositions(phone)).page).toBeGreaterThan(100)
  await phone.open('strips', { file: 'toolkit.html' })
  for (const y of [260, 120, 120, 120, 120, 120, 120]) await phone.swipe([380, y], [10, y])
  await phone.wait(500)
  await expect(phone.find('Page 1')).toBeInViewport()
  expect((await scrollPositions(phone)).strip).toBeGreaterThan(600)
  // The focused pager fills the screen, so the focus ring is drawn inside it.
  await phone.page.keyboard.press('Tab')
  await phone.wait(50)
  const ring = await phone.page.locator('.focus-ring').boundingBox()
  expect(ring).toMatchObject({ x: 6, y: 6, width: 400, height: 903 })
  // Near the screen's edge, the swipe back takes precedence, although the strip could scroll in that direction.
  await phone.swipe([8, 120], [350, 120])
  await phone.wait(500)
  await phone.sees('Toolkit')
})

const pageScroll = async (phone: Phone) => (await scrollPositions(phone)).page

async function openInLandscape(phone: Phone) {
  const browser = await phone.page.context().newCDPSession(phone.page)
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: { left: 59, right: 59 } })
  await phone.page.setViewportSize({ width: 852, height: 393 })
  await phone.open('strips', { file: 'toolkit.html' })
  // `touchForwarding.ts` is loaded in real time, which the test's clock doesn't control.
  await phone.page.waitForLoadState('networkidle')
}

test('in landscape, lists and pagers follow the thumbs at the sides of the screen', async ({ phone }) => {
  await openInLandscape(phone)
  for (const [x, dir] of [
    [830, 'ltr'],
    [40, 'ltr'],
    [30, 'rtl'],
  ] as const) {
    await phone.page.evaluate((to) => {
      document.documentElement.dir = to
    }, dir)
    const before = await pageScroll(phone)
    await phone.swipe([x, 300], [x, 200])
    const atRelease = await pageScroll(phone)
    expect(atRelease - before, `at ${x}, ${dir}`).toBeGreaterThan(95)
    await phone.wait(2500)
    expect(await pageScroll(phone), 'glides on').toBeGreaterThan(atRelease + 20)
  }
  await phone.swipe([30, 200], [250, 200])
  await phone.wait(500)
  await expect(phone.find('Page 2')).toBeInViewport()
})

test('if both thumbs at the sides drag the same list, the later one moves it', async ({ phone }) => {
  await openInLandscape(phone)
  await phone.touch('touchStart', [35, 300])
  await phone.touch('touchMove', [35, 200])
  await phone.touch('touchStart', [35, 200], [817, 300])
  await phone.touch('touchMove', [35, 200], [817, 200])
  await phone.touch('touchMove', [35, 201], [817, 200])
  expect(await pageScroll(phone)).toBe(200)
  await phone.touch('touchEnd')
})

test('the two thumbs at the sides can drag two lists at once', async ({ phone }) => {
  await openInLandscape(phone)
  await phone.touch('touchStart', [817, 120])
  await phone.touch('touchMove', [777, 120])
  await phone.touch('touchStart', [777, 120], [35, 300])
  await phone.touch('touchMove', [777, 120], [35, 250])
  await phone.touch('touchMove', [737, 120], [35, 250])
  expect(await scrollPositions(phone)).toEqual({ strip: 80, page: 50 })
  await phone.touch('touchEnd')
})

test('a list that glides on after a swipe stops when it is tapped or scrolled by something else', async ({
  phone,
}) => {
  await openInLandscape(phone)
  const list = phone.find('Long strip').locator('..')
  const taps = await list.evaluateHandle((element) => {
    const scrollTops: number[] = []
    element.addEventListener('click', () => scrollTops.push(element.scrollTop))
    return scrollTops
  })
  await phone.swipe([30, 300], [30, 200])
  // The first tap only stops the list: its `click` is suppressed, that of the second tap is not.
  for (const _ of [1, 2]) {
    await phone.page.touchscreen.tap(400, 300)
    await phone.wait(500)
  }
  await expect.poll(() => taps.jsonValue()).toEqual([await pageScroll(phone)])
  await phone.swipe([30, 300], [30, 200])
  await phone.page.touchscreen.tap(740, 25)
  await phone.wait(50)
  await phone.sees('Over the list: 1')
  await phone.swipe([30, 300], [30, 250])
  await list.evaluate((element) => element.scrollTo(0, 500))
  await phone.wait(500)
  expect(await pageScroll(phone)).toBe(500)
})
