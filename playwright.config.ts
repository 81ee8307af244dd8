import { defineConfig } from '@playwright/test'
import { findChromium, findFirefox, findWebKit, missing } from './scripts/browsers.mjs'

/** Two checkouts that are tested at the same time need ports of their own: on a taken one lies another's build. */
const PORT = Number(process.env.WALK_PORT ?? 4198)
const APP = `http://localhost:${PORT + 1}`
const TOOLKIT = `http://localhost:${PORT}`
/** Where `phone.begin` finds single screens. */
process.env.SCREENS = `${TOOLKIT}/screens.html`
const app = { baseURL: APP }

const chromium = await findChromium()
if (!chromium) throw new Error(missing)
const firefox = findFirefox()
// The workers read this file, too, and need not search again.
Object.assign(process.env, { CHROMIUM: chromium, FIREFOX: firefox || '' })

/** The built app is walked through as it ships; the toolkit's bare pages, which never ship, have a build of their own. */
export default defineConfig({
  testMatch: '**/*.walk.ts',
  testDir: 'src',
  fullyParallel: true,
  workers: process.env.CI ? 6 : 4,
  // On a machine at its limits a touch can come too late for its frame; a real fault fails twice.
  retries: 1,
  timeout: 90_000,
  reporter: [['list'], ['json', { outputFile: 'test-results/walks.json' }]],
  use: {
    launchOptions: { executablePath: chromium },
    viewport: { width: 412, height: 915 },
    hasTouch: true,
    isMobile: true,
    serviceWorkers: 'block',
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
          // Without a window it has no pointer of its own: 1 is a finger, 7 that and a mouse.
          firefoxUserPrefs: { 'ui.primaryPointerCapabilities': 1, 'ui.allPointerCapabilities': 7 },
        },
        // It can't play a phone, only be as small as one.
        isMobile: false,
        hasTouch: false,
      },
      testMatch: firefox ? '**/*.firefox.ts' : [],
    },
    // Its time is real.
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
