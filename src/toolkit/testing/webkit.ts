import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdirSync, writeFileSync } from 'node:fs'
import { type AddressInfo, createServer } from 'node:net'
import { setTimeout as wait } from 'node:timers/promises'
import { isDeepStrictEqual } from 'node:util'
import { test as base, expect } from '@playwright/test'

/** Steps are usually quick, but can be slow on a busy machine. */
const STEP_TIMEOUT_MS = 60_000

/** Size of the page, and height of the browser's toolbar above it, in px. */
const [WIDTH, HEIGHT, TOOLBAR_HEIGHT] = [412, 915, 38]

/** A phone with the Linux version of WebKit, Safari's engine. It is used with a mouse, and its clock is real. */
class WebKitPhone {
  constructor(
    private readonly appUrl = '',
    private driverUrl: string,
  ) {}

  async start() {
    const { sessionId } = await this.post('/session', { capabilities: {} })
    this.driverUrl += `/session/${sessionId}`
    await this.post('/window/rect', { x: 0, y: 0, width: WIDTH, height: HEIGHT + TOOLBAR_HEIGHT })
    // On desktop, the app runs in an iframe named `stage`. If the window itself has this name, the app runs in it
    // directly. The app reads the name when it starts, so set it on another page of the server first.
    await this.post('/url', { url: `${this.appUrl}/LICENSES.txt` })
    await this.run(() => {
      window.name = 'stage'
    })
    await this.post('/url', { url: this.appUrl })
    await this.run(recordErrors)
  }

  private async post(path: string, body: object) {
    const signal = AbortSignal.timeout(STEP_TIMEOUT_MS)
    const response = await fetch(this.driverUrl + path, {
      method: 'POST',
      body: JSON.stringify(body),
      signal,
    })
    const { value } = await response.json()
    if (!response.ok) throw new Error(`${value.error}: ${value.message}`)
    return value
  }

  /** Runs code in the page. */
  run<Values extends unknown[], Result>(
    code: (...values: Values) => Result,
    ...args: Values
  ): Promise<Result> {
    return this.post('/execute/sync', { script: `return (${code})(...arguments)`, args })
  }

  /** Opens a demo without reloading the page: a reload would remove the listeners of `recordErrors`. */
  open(route: string) {
    return this.run((name) => {
      location.hash = name
    }, route)
  }

  /**
   * Taps the texts in `taps` one after the other until the text `last` is shown. On a busy machine, a tap can be too
   * early to have an effect. Its text is then still shown, and is tapped again.
   */
  async follow(taps: readonly string[], last: string) {
    const texts = [last, ...taps.toReversed()]
    const tapNext = async () => {
      const found = await this.run(findFirst, texts)
      await wait(200)
      const isAtRest = isDeepStrictEqual(found, await this.run(findFirst, texts))
      if (found && isAtRest && found.text !== last) await this.tap(found)
      return found?.text === last
    }
    await expect.poll(tapNext, { message: last, intervals: [1000], timeout: 2 * STEP_TIMEOUT_MS }).toBe(true)
  }

  private tap({ x, y }: { x: number; y: number }) {
    const actions = [
      { type: 'pointerMove', x, y },
      { type: 'pointerDown', button: 0 },
      { type: 'pointerUp', button: 0 },
    ]
    return this.post('/actions', { actions: [{ type: 'pointer', id: 'mouse', actions }] })
  }
}

/** Runs in the page. Returns the first of these texts that the top page shows or uses as a label, and where to tap. */
function findFirst(texts: readonly string[]) {
  const collapseSpaces = (text?: string | null) => text?.replace(/\s+/g, ' ').trim()
  const pages = document.querySelectorAll(
    ':is(.page, .overlay):not([inert], [inert] *, [data-closing], [data-closing] *)',
  )
  // What is hidden from screen readers is left out, such as the neighbouring pages of a pager.
  const shown = ':not([aria-hidden=true], [aria-hidden=true] *)'
  // Reversed, because inner elements follow their ancestors in the document, and should be found first.
  const elements = [...(pages[pages.length - 1]?.querySelectorAll(shown) ?? [])].reverse()
  for (const text of texts)
    for (const element of elements) {
      const names = [element.ariaLabel, element.getAttribute('placeholder'), element.textContent]
      if (!names.map(collapseSpaces).includes(collapseSpaces(text))) continue
      element.scrollIntoView({ block: 'nearest', inline: 'nearest' })
      const { left, top, width, height } = element.getBoundingClientRect()
      const [x, y] = [Math.round(left + width / 2), Math.round(top + height / 2)]
      const hit = document.elementFromPoint(x, y)
      // A text may be covered by a transparent element that handles swipes, but a button may not.
      if (hit && (element.contains(hit) || hit.contains(element) || !element.closest('button, a')))
        return { text, x, y }
    }
  return null
}

type WindowWithErrors = Window & { pageErrors?: string[] }

/** Runs in the page, before the demo is opened. Records all errors from then on. */
function recordErrors() {
  const pageErrors: string[] = []
  const record = ({ message, target }: ErrorEvent) =>
    pageErrors.push(message ?? (target as Element).outerHTML)
  ;(window as WindowWithErrors).pageErrors = pageErrors
  addEventListener('error', record, true)
  addEventListener('unhandledrejection', ({ reason }) => pageErrors.push(`${reason}`))
  addEventListener('vite:preloadError', ({ payload }) => pageErrors.push(`${payload}`))
}

/** Returns a port that is not in use, because tests of other checkouts may run at the same time. */
async function freePort() {
  const server = createServer().listen(0, '127.0.0.1')
  await once(server, 'listening')
  const { port } = server.address() as AddressInfo
  server.close()
  return port
}

export const test = base.extend<{ driverUrl: string; phone: WebKitPhone }>({
  /** URL of the WebDriver server that controls the browser. The browser has a virtual display of its own. */
  // biome-ignore lint/correctness/noEmptyPattern: a fixture has to name what it needs
  driverUrl: async ({}, use, { outputDir }) => {
    mkdirSync(`${outputDir}/gtk-3.0`, { recursive: true })
    // Without this, the browser's toolbar would be wider than a phone, and so would the page.
    writeFileSync(`${outputDir}/gtk-3.0/gtk.css`, 'window * { min-width: 0 }')
    const size = `${WIDTH}x${HEIGHT + TOOLBAR_HEIGHT}x24`
    const displayProcess = spawn('Xvfb', ['-displayfd', '1', '-screen', '0', size], {
      stdio: ['ignore', 'pipe', 'ignore'],
    })
    const [displayNumber] = await once(displayProcess.stdout, 'data')
    const port = await freePort()
    const driver = spawn('WebKitWebDriver', [`--port=${port}`], {
      env: { ...process.env, DISPLAY: `:${displayNumber}`.trim(), XDG_CONFIG_HOME: outputDir },
      stdio: 'ignore',
    })
    const url = `http://127.0.0.1:${port}`
    try {
      await expect(() => fetch(`${url}/status`)).toPass({ timeout: STEP_TIMEOUT_MS })
      await use(url)
    } finally {
      driver.kill()
      // Ending the virtual display also closes the browser.
      displayProcess.kill()
    }
  },
  phone: async ({ baseURL, driverUrl }, use) => {
    const phone = new WebKitPhone(baseURL, driverUrl)
    await phone.start()
    await use(phone)
    expect(await phone.run(() => (window as WindowWithErrors).pageErrors), 'errors in the page').toEqual([])
  },
})
