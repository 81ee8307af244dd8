import { test as base, type CDPSession, expect, type Locator, type Page } from '@playwright/test'
import { coveredButtons } from './watch/buttons'
import { watchChoice } from './watch/choices'
import { unknownClasses } from './watch/classes'
import { leftovers, recordListenersAndPlayers } from './watch/leftovers'
import { watchRequests } from './watch/requests'

const FRAME_MS = 16

/**
 * A phone with the app, for end-to-end tests. Its clock is fake and stands still unless the test advances it, so a
 * splash screen of three seconds takes no time. Elements are found by their visible text or accessible name, on the
 * page or dialog on top.
 */
export class Phone {
  constructor(readonly page: Page) {}

  /**
   * Opens the app at a route, by default the catalogue, and lets the first frames pass. `file` selects another HTML
   * page, such as `toolkit.html` with the toolkit's test pages.
   */
  open(route = '', { file = '' } = {}) {
    return this.visit(`${file}${route && `#${route}`}`)
  }

  /** Opens a demo at any view that needs no props, as if the user had navigated there from the demo's first view. */
  begin(route: string, screen: string) {
    return this.visit(`${process.env.SCREENS}#${route}#${screen}`)
  }

  private async visit(url: string) {
    // Starts the clock a minute early: it runs until it is paused, which can take seconds on a busy machine.
    await this.page.clock.install({ time: new Date('2026-03-02T09:59:00') })
    await this.page.clock.pauseAt(new Date('2026-03-02T10:00:01'))
    await this.page.goto(url)
    // After `begin`, nothing is rendered until the demo's code has loaded, which takes real time.
    await expect(this.page.locator('.page').first()).toBeAttached({ timeout: 20_000 })
    // Makes the wait below end on a frame boundary, so that animations are at the same point in every test run.
    const elapsed = await this.page.evaluate((frame) => performance.now() % frame, FRAME_MS)
    // The catalogue is prerendered. It becomes interactive only after a few frames.
    await this.wait(FRAME_MS * 3 - elapsed)
    await this.waitUntilLoaded()
  }

  /** The page or dialog on top, which is the one that the user can interact with. */
  get top() {
    return this.page
      .locator(':is(.page, .overlay):not([inert], [inert] *, [data-closing], [data-closing] *)')
      .last()
  }

  /** Elements that float above all pages of a nested app, such as a mini player. */
  private get above() {
    return this.page.locator('.layer:not([inert] *, [data-closing] *)')
  }

  /**
   * Finds an element by its accessible name, placeholder or text. `index` selects one if several elements match. The
   * content of elements with `aria-hidden` is left out, such as that of a pager's neighbouring pages.
   */
  find(what: string | Locator, index = 0): Locator {
    if (typeof what !== 'string') return what
    const scope = this.top.or(this.above)
    const named = scope.locator(':is(button, a, input, textarea, label, [role], img, section)')
    return named
      .and(this.page.getByLabel(what, { exact: true }))
      .or(scope.getByRole('button', { name: what, exact: true }))
      .or(scope.getByPlaceholder(what, { exact: true }))
      .or(scope.getByText(what, { exact: true }))
      .filter({ visible: true })
      .and(this.page.locator(':not([aria-hidden=true] *)'))
      .nth(index)
  }

  async tap(what: string | Locator, index = 0) {
    await this.runChecks()
    await this.endDrag()
    const target = this.find(what, index)
    await this.prepareTap(target)
    this.checkChoice = await watchChoice(target)
    await target.tap()
    await this.wait(FRAME_MS * 2)
    await this.waitUntilLoaded()
  }

  /**
   * Scrolls to the element. If the last tap was at nearly the same position, also waits: the app ignores the second tap
   * of a double tap on a page that has just opened.
   */
  private async prepareTap(target: Locator) {
    await target.scrollIntoViewIfNeeded()
    const box = await target.boundingBox()
    if (!box) return
    const position = { x: box.x + box.width / 2, y: box.y + box.height / 2 }
    if (this.lastTap && Math.hypot(position.x - this.lastTap.x, position.y - this.lastTap.y) < 40)
      await this.wait(400)
    this.lastTap = position
  }
  private lastTap?: { x: number; y: number }

  /** Taps an element that opens or closes a page, and waits until the page has finished sliding. */
  async go(what: string | Locator) {
    await this.tap(what)
    await this.wait(500)
  }

  /** Taps twice on the same spot, before the app can react to the first tap. */
  async tapTwice(what: string | Locator, index = 0) {
    await this.endDrag()
    await this.find(what, index).scrollIntoViewIfNeeded()
    const box = await this.find(what, index).boundingBox()
    if (!box) throw new Error(`${what} is not to be seen`)
    for (const _ of [1, 2]) await this.page.touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2)
    await this.wait(FRAME_MS * 2)
    await this.waitUntilLoaded()
  }

  async type(field: string | Locator, text: string) {
    await this.find(field).fill('')
    await this.find(field).pressSequentially(text)
    await this.wait(FRAME_MS)
  }

  /** Advances the clock, frame by frame. */
  wait(ms: number) {
    return this.page.clock.runFor(ms)
  }

  /**
   * Resizes the screen while the app is open, as when the phone is rotated. The `resize` event fires in real time. The
   * fake clock must not advance before it, or the app would render more frames in the old layout.
   */
  async turn(width: number, height: number) {
    const handle = await this.page.evaluateHandle(() => ({
      resized: new Promise<void>((resolve) => addEventListener('resize', () => resolve(), { once: true })),
    }))
    await this.page.setViewportSize({ width, height })
    await handle.evaluate(({ resized }) => resized)
    await this.wait(FRAME_MS)
  }

  /** Goes back with the system's back button, and waits until the page has slid out. */
  async back(ms = 500) {
    await this.page.evaluate(
      () =>
        new Promise<void>((resolve) => {
          addEventListener('popstate', () => resolve(), { once: true })
          history.back()
        }),
    )
    await this.wait(ms)
  }

  /** Swipes with one finger from one point to another, in px of the screen. With `hold`, the finger then stays down. */
  async swipe(from: [x: number, y: number], to: [x: number, y: number], { steps = 8, hold = false } = {}) {
    const session = await this.page.context().newCDPSession(this.page)
    // The timestamps are one frame apart, so the speed of the swipe doesn't depend on how fast the test runs.
    let timestamp = Date.now() / 1000 - (steps * FRAME_MS) / 1000
    const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', progress: number) => {
      const [x, y] = [from[0] + (to[0] - from[0]) * progress, from[1] + (to[1] - from[1]) * progress]
      const touchPoints = type === 'touchEnd' ? [] : [{ x, y }]
      timestamp += FRAME_MS / 1000
      return session.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp })
    }
    await send('touchStart', 0)
    for (let step = 1; step <= steps; step++) {
      await send('touchMove', step / steps)
      await this.wait(FRAME_MS)
    }
    if (!hold) await send('touchEnd', 1)
    this.touchSession = session
    await this.wait(FRAME_MS)
  }

  /** Sends a touch event with the positions of all fingers. `touchEnd` lifts them all and takes no positions. */
  async touch(type: 'touchStart' | 'touchMove' | 'touchEnd', ...positions: [x: number, y: number][]) {
    this.touchSession ??= await this.page.context().newCDPSession(this.page)
    const touchPoints = positions.map(([x, y], id) => ({ x, y, id }))
    await this.touchSession.send('Input.dispatchTouchEvent', { type, touchPoints })
    await this.wait(FRAME_MS)
  }

  /** Releases the finger after a swipe with `hold`. */
  async release() {
    await this.touchSession?.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
    await this.wait(FRAME_MS)
  }

  /** Runs the checks that are part of every test: before each tap, and at the end. */
  async runChecks() {
    expect(await this.top.evaluate(unknownClasses), 'classes that no style sheet defines').toEqual([])
    await expect(
      this.top.locator('[data-bottom-bar] button:empty'),
      'tabs without icon and label',
    ).toHaveCount(0)
    await this.checkButtons()
    await this.checkChoice?.()
    this.checkChoice = undefined
  }
  private checkChoice?: () => Promise<void>

  private async checkButtons() {
    const covered = () => this.top.evaluate(coveredButtons)
    if (!(await covered()).length) return
    // The element that covers a button may still be moving away.
    await expect(async () => {
      await this.wait(100)
      expect(await covered(), "buttons that are covered and can't be tapped").toEqual([])
    }).toPass({ intervals: [50], timeout: 2000 })
  }

  /** Puts a short touch between a drag and the next tap. Otherwise Chromium would treat the tap as part of the drag. */
  private async endDrag() {
    if (!this.touchSession) return
    await this.touchSession.send('Input.dispatchTouchEvent', {
      type: 'touchStart',
      touchPoints: [{ x: 206, y: 1 }],
    })
    await this.touchSession.send('Input.dispatchTouchEvent', { type: 'touchCancel', touchPoints: [] })
    this.touchSession = undefined
  }
  private touchSession?: CDPSession

  async sees(...texts: string[]) {
    for (const text of texts) await expect(this.find(text), `"${text}" should be seen`).toBeVisible()
  }

  async misses(...texts: string[]) {
    for (const text of texts) await expect(this.find(text), `"${text}" should not be seen`).toHaveCount(0)
  }

  /** Expects that only the catalogue is open, as after leaving a demo. */
  async seesCatalogue() {
    await this.expectPages(1)
    await this.sees('Applications')
  }

  /** Expects this number of open pages and dialogs. */
  async expectPages(count: number) {
    await expect(this.page.locator('.navigator').first().locator('> :is(.page, .overlay)')).toHaveCount(count)
  }

  /**
   * Waits until a demo's code has loaded, which happens on first use and in real time. A frame passes before each
   * check, so that the app can render.
   */
  private async waitUntilLoaded() {
    await expect(async () => {
      await this.wait(FRAME_MS)
      expect(await this.page.locator('[data-loading]').count()).toBe(0)
    }).toPass({ intervals: [10], timeout: 10_000 })
  }
}

export const test = base.extend<{ phone: Phone }>({
  phone: async ({ page }, use, { errors }) => {
    const pageErrors: string[] = []
    page.on('pageerror', (error) => pageErrors.push(String(error)))
    page.on('console', (message) => {
      if (message.text().includes('Content Security Policy')) pageErrors.push(message.text())
    })
    const failedFiles = watchRequests(page)
    await page.clock.install()
    await recordListenersAndPlayers(page)
    const phone = new Phone(page)
    await use(phone)
    if (!errors.length) {
      await phone.runChecks()
      expect(await leftovers(page), 'still active after the demo was closed').toEqual([])
    }
    expect(pageErrors, 'errors in the page').toEqual([])
    expect([...failedFiles], 'pictures, fonts, clips and sounds that could not be loaded').toEqual([])
  },
})

export { expect }
