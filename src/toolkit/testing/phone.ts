import { test as base, type CDPSession, expect, type Locator, type Page } from '@playwright/test'
import { watchAnswers } from './watch/answers'
import { coveredButtons } from './watch/buttons'
import { watchChoice } from './watch/choices'
import { unknownClasses } from './watch/classes'
import { leftovers, noteLeftovers } from './watch/leftovers'

/** One frame of a phone's screen, in ms. */
const FRAME = 16

/**
 * A phone in a user's hands. Time stands still unless the walk lets it pass, so a splash of three seconds costs none.
 * Everything is looked for on the page or dialog on top, by the words that a user reads or hears.
 */
export class Phone {
  constructor(readonly page: Page) {}

  /** Opens the app at a route's address, `''` for the catalogue, and lets the first frames pass. */
  open(route = '', { file = '' } = {}) {
    return this.visit(`${file}${route && `#${route}`}`)
  }

  /** Begins inside a demo, at a view that needs nothing handed to it: as if the demo's entry had led there. */
  begin(route: string, screen: string) {
    return this.visit(`${process.env.SCREENS}#${route}#${screen}`)
  }

  private async visit(address: string) {
    // On a busy machine seconds may pass until it stands still.
    await this.page.clock.install({ time: new Date('2026-03-02T09:59:00') })
    await this.page.clock.pauseAt(new Date('2026-03-02T10:00:01'))
    await this.page.goto(address)
    // A screen further in first fetches its demo.
    await expect(this.page.locator('.page').first()).toBeAttached({ timeout: 20_000 })
    // Frames begin where the walk does: else each run would look at other moments of a motion.
    const begun = await this.page.evaluate((frame) => performance.now() % frame, FRAME)
    // The catalogue is drawn before it comes to life.
    await this.wait(FRAME * 3 - begun)
    await this.loaded()
  }

  /** What the user can reach: the page or dialog on top, with what is shown inside it. */
  get top() {
    return this.page
      .locator(':is(.page, .overlay):not([inert], [inert] *, [data-leaving], [data-leaving] *)')
      .last()
  }

  /** Lies over the pages of an application, such as a small player. */
  private get above() {
    return this.page.locator('.layer:not([inert] *, [data-leaving] *)')
  }

  /** By its accessible name, as a screen reader would find it, or by its text: the first one on the page. */
  find(what: string | Locator, place = 0): Locator {
    if (typeof what !== 'string') return what
    const reach = this.top.or(this.above)
    const named = reach.locator(':is(button, a, input, textarea, label, [role], img, section)')
    return named
      .and(this.page.getByLabel(what, { exact: true }))
      .or(reach.getByRole('button', { name: what, exact: true }))
      .or(reach.getByPlaceholder(what, { exact: true }))
      .or(reach.getByText(what, { exact: true }))
      .filter({ visible: true })
      .nth(place)
  }

  async tap(what: string | Locator, place = 0) {
    await this.look()
    await this.lift()
    const target = this.find(what, place)
    await this.lookAt(target)
    this.looksChosen = await watchChoice(target)
    await target.tap()
    await this.wait(FRAME * 2)
    await this.loaded()
  }

  /** Who taps the same spot again has first seen what came of the last tap; else it would be a double tap. */
  private async lookAt(target: Locator) {
    await target.scrollIntoViewIfNeeded()
    const box = await target.boundingBox()
    if (!box) return
    const spot = { x: box.x + box.width / 2, y: box.y + box.height / 2 }
    if (this.tapped && Math.hypot(spot.x - this.tapped.x, spot.y - this.tapped.y) < 40) await this.wait(400)
    this.tapped = spot
  }
  private tapped?: { x: number; y: number }

  /** Taps what opens or closes a page, and lets that page slide all the way. */
  async go(what: string | Locator) {
    await this.tap(what)
    await this.wait(500)
  }

  /** Two taps on the same spot, faster than anything can react. */
  async tapTwice(what: string | Locator, place = 0) {
    await this.lift()
    await this.find(what, place).scrollIntoViewIfNeeded()
    const box = await this.find(what, place).boundingBox()
    if (!box) throw new Error(`${what} is not to be seen`)
    for (const _ of [1, 2]) await this.page.touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2)
    await this.wait(FRAME * 2)
    await this.loaded()
  }

  async type(field: string | Locator, text: string) {
    await this.find(field).fill('')
    await this.find(field).pressSequentially(text)
    await this.wait(FRAME)
  }

  /** Lets time pass, frame by frame. */
  wait(ms: number) {
    return this.page.clock.runFor(ms)
  }

  /** Turned while in use. The page hears of it with its next real frame; until then no time may pass. */
  async turn(width: number, height: number) {
    const page = await this.page.evaluateHandle(() => ({
      heard: new Promise<void>((hear) => addEventListener('resize', () => hear(), { once: true })),
    }))
    await this.page.setViewportSize({ width, height })
    await page.evaluate(({ heard }) => heard)
    await this.wait(FRAME)
  }

  /** The phone's own back, and the time that a page needs to slide away. */
  async back(ms = 500) {
    await this.page.evaluate(
      () =>
        new Promise<void>((arrived) => {
          addEventListener('popstate', () => arrived(), { once: true })
          history.back()
        }),
    )
    await this.wait(ms)
  }

  /** A finger that comes down at the first point, moves in steps and leaves at the last; in px of the screen. */
  async swipe(from: [x: number, y: number], to: [x: number, y: number], { steps = 8, hold = false } = {}) {
    const touch = await this.page.context().newCDPSession(this.page)
    // The finger moves at the pace of the frames, however fast the walk itself is.
    let timestamp = Date.now() / 1000 - (steps * FRAME) / 1000
    const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', way: number) => {
      const [x, y] = [from[0] + (to[0] - from[0]) * way, from[1] + (to[1] - from[1]) * way]
      const touchPoints = type === 'touchEnd' ? [] : [{ x, y }]
      timestamp += FRAME / 1000
      return touch.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp })
    }
    await send('touchStart', 0)
    for (let step = 1; step <= steps; step++) {
      await send('touchMove', step / steps)
      await this.wait(FRAME)
    }
    if (!hold) await send('touchEnd', 1)
    this.dragged = touch
    await this.wait(FRAME)
  }

  /** Several fingers, each where it is now; none once all have left. */
  async touch(type: 'touchStart' | 'touchMove' | 'touchEnd', ...places: [x: number, y: number][]) {
    this.dragged ??= await this.page.context().newCDPSession(this.page)
    const touchPoints = places.map(([x, y], id) => ({ x, y, id }))
    await this.dragged.send('Input.dispatchTouchEvent', { type, touchPoints })
    await this.wait(FRAME)
  }

  /** Ends a swipe that was held. */
  async letGo() {
    await this.dragged?.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
    await this.wait(FRAME)
  }

  /** What every walk sees by the way, whatever it is after. */
  async look() {
    expect(await this.top.evaluate(unknownClasses), 'classes that no style sheet knows').toEqual([])
    await this.reachesButtons()
    await this.looksChosen?.()
    this.looksChosen = undefined
  }
  private looksChosen?: () => Promise<void>

  private async reachesButtons() {
    const covered = () => this.top.evaluate(coveredButtons)
    if (!(await covered()).length) return
    // What is still on its way may make room.
    await expect(async () => {
      await this.wait(100)
      expect(await covered(), 'buttons that no finger can hit').toEqual([])
    }).toPass({ intervals: [50], timeout: 2000 })
  }

  /** Chromium takes a tap right after a drag for a part of it, unless another touch came between. */
  private async lift() {
    if (!this.dragged) return
    await this.dragged.send('Input.dispatchTouchEvent', {
      type: 'touchStart',
      touchPoints: [{ x: 206, y: 1 }],
    })
    await this.dragged.send('Input.dispatchTouchEvent', { type: 'touchCancel', touchPoints: [] })
    this.dragged = undefined
  }
  private dragged?: CDPSession

  async sees(...texts: string[]) {
    for (const text of texts) await expect(this.find(text), `"${text}" should be seen`).toBeVisible()
  }

  async misses(...texts: string[]) {
    for (const text of texts) await expect(this.find(text), `"${text}" should not be seen`).toHaveCount(0)
  }

  /** How many pages and dialogs lie on the stack. */
  async expectPages(count: number) {
    await expect(this.page.locator('.navigator').first().locator('> :is(.page, .overlay)')).toHaveCount(count)
  }

  /** A demo's code is fetched on first use, in real time; a frame passes at each look whether it is there. */
  private async loaded() {
    await expect(async () => {
      await this.wait(FRAME)
      expect(await this.page.locator('[data-loading]').count()).toBe(0)
    }).toPass({ intervals: [10], timeout: 10_000 })
  }
}

export const test = base.extend<{ phone: Phone }>({
  phone: async ({ page }, use, { errors }) => {
    const faults: string[] = []
    page.on('pageerror', (error) => faults.push(String(error)))
    page.on('console', (message) => {
      if (message.text().includes('Content Security Policy')) faults.push(message.text())
    })
    const unanswered = watchAnswers(page)
    await page.clock.install()
    await noteLeftovers(page)
    const phone = new Phone(page)
    await use(phone)
    if (!errors.length) {
      await phone.look()
      expect(await leftovers(page), 'what lives on after its demo').toEqual([])
    }
    expect(faults, 'errors in the page').toEqual([])
    expect([...unanswered], 'pictures, clips and sounds that the server has no answer for').toEqual([])
  },
})

export { expect }
