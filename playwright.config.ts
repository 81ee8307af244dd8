import { defineConfig } from '@playwright/test'
import { findChromium, findFirefox, findWebKit, missing } from './scripts/browsers.mjs'

/** Two checkouts tested at the same time need different ports: a port in use serves the other checkout's build. */
const PORT = Number(process.env.WALK_PORT ?? 4198)
const APP = `http://localhost:${PORT + 1}`
const TOOLKIT = `http://localhost:${PORT}`
/** The URL where `phone.begin` opens single screens. */
process.env.SCREENS = `${TOOLKIT}/screens.html`
const app = { baseURL: APP }

const chromium = await findChromium()
if (!chromium) throw new Error(missing)
const firefox = findFirefox()
// Playwright's workers load this file, too. With these variables, they don't search for the browsers again.
Object.assign(process.env, { CHROMIUM: chromium, FIREFOX: firefox || '' })

/**
 * End-to-end tests of the app run against the build that is published. Those of the toolkit have a separate build with
 * test pages, which is never published.
 */
export default defineConfig({
  testMatch: '**/*.walk.ts',
  testDir: 'src',
  fullyParallel: true,
  workers: process.env.CI ? 6 : 4,
  // On an overloaded machine, a touch event can miss its frame. A real bug fails twice.
  retries: 1,
  timeout: 90_000,
  reporter: [['list'], ['json', { outputFile: 'test-results/walks.json' }]],
  use: {
    launchOptions: { executablePath: chromium },
    viewport: { width: 412, height: 915 },
    hasTouch: true,
    isMobile: true,
    serviceWorkers: 'block',
    // Without this limit, a test with a wrong label would run until its own timeout.
    actionTimeout: 15_000,
  },
  projects: [
    { name: 'app', use: app, testIgnore: '**/toolkit/**' },
    { name: 'toolkit', use: { baseURL: TOOLKIT }, testMatch: '**/toolkit/**/*.walk.ts' },
    {
      name: 'firefox',
      use: {
        ...app,
        browserName: 'firefox',
        channel: 'moz-firefox',
        launchOptions: {
          executablePath: 'scripts/firefox.mjs',
          // A headless Firefox has no pointing device. 1 stands for a touchscreen, 7 for a touchscreen and a mouse.
          firefoxUserPrefs: { 'ui.primaryPointerCapabilities': 1, 'ui.allPointerCapabilities': 7 },
        },
        // Firefox can't emulate a mobile device, only the size of its screen.
        isMobile: false,
        hasTouch: false,
      },
      testMatch: firefox ? '**/*.firefox.ts' : [],
    },
    // A long timeout, since these tests run in real time, without a fake clock.
    ...(findWebKit() ? [{ name: 'webkit', use: app, testMatch: '**/*.webkit.ts', timeout: 300_000 }] : []),
  ],
  webServer: [
    {
      command: 'node scripts/serve.mjs dist',
      url: APP,
      env: { PORT: `${PORT + 1}` },
      reuseExistingServer: false,
    },
    {
      command: 'npx vite build --mode toolkit --logLevel error && node scripts/serve.mjs dist-toolkit',
      url: `${TOOLKIT}/toolkit.html`,
      env: { PORT: `${PORT}` },
      reuseExistingServer: false,
    },
  ],
})
