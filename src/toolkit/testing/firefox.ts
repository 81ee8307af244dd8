import { resolve } from 'node:path'
import { test as base, expect, type Locator } from '@playwright/test'
import { Phone } from './phone'

/** The same phone in Firefox, used with a mouse: touches can't be simulated in that browser. */
class FirefoxPhone extends Phone {
  override async tap(what: string | Locator, index = 0) {
    const [x, y] = await this.find(what, index).evaluate((element) => {
      element.scrollIntoView({ block: 'center', inline: 'nearest' })
      const { left, top, width, height } = element.getBoundingClientRect()
      return [left + width / 2, top + height / 2] as const
    })
    // Clicks a position, not the element: an element in front of it receives the click, as it would receive a touch.
    await this.page.mouse.click(x, y)
    // Waits until the demo's code has loaded, which happens on first use and in real time.
    await expect(async () => {
      await this.wait(32)
      expect(await this.page.locator('[data-loading]').count()).toBe(0)
    }).toPass({ intervals: [10], timeout: 20_000 })
  }

  override async swipe(from: [x: number, y: number], to: [x: number, y: number], { steps = 8 } = {}) {
    await this.page.mouse.move(...from)
    await this.page.mouse.down()
    await this.page.mouse.move(...to, { steps })
    await this.page.mouse.up()
  }
}

/** Tests with this phone fail if the page throws or logs an error, or if a picture, clip or sound can't be loaded. */
export const test = base.extend<{ phone: Phone }, { profiles: undefined }>({
  /** Moves the browser's profiles out of `/tmp`, which Ubuntu's Firefox can't read. */
  profiles: [
    // biome-ignore lint/correctness/noEmptyPattern: a fixture has to name what it needs
    async ({}, use) => {
      process.env.TMPDIR = resolve('test-results')
      await use(undefined)
    },
    { scope: 'worker', auto: true },
  ],
  phone: async ({ page }, use) => {
    const pageErrors: string[] = []
    page.on('pageerror', (error) => pageErrors.push(String(error)))
    page.on('console', (message) => message.type() === 'error' && pageErrors.push(message.text()))
    await page.addInitScript(() => {
      const logFailure = ({ target }: Event) => {
        if (target instanceof Element && target.matches('img, video, audio'))
          console.error(`could not be loaded: ${target.outerHTML}`)
      }
      addEventListener('error', logFailure, true)
    })
    await use(new FirefoxPhone(page))
    expect(pageErrors, 'errors in the page').toEqual([])
  },
})
