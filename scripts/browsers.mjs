// Finds or installs the browsers for the end-to-end tests. The system's packages are preferred: the test runner's own
// builds are downloads of several hundred MB, which many networks block.
import { spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { run } from './packages.mjs'

/**
 * Returns the path of a Chromium: the one in the environment variable CHROMIUM, else one on PATH, else the one that the
 * test runner has downloaded, else a newly installed one if `install` is set. The headless shell is preferred, because
 * it starts four times as fast.
 */
export async function findChromium({ install = false } = {}) {
  const names = [
    'chromium-headless-shell',
    'chromium',
    'chromium-browser',
    'google-chrome-stable',
    'google-chrome',
    'Google Chrome',
  ]
  const find = () => findOnPath(names, ['/Applications/Google Chrome.app/Contents/MacOS'])
  return (
    process.env.CHROMIUM ||
    find() ||
    (await findPlaywrightChromium()) ||
    (install &&
      ((installSystemPackages('Chromium', 'chromium-headless-shell fonts-liberation') && find()) ||
        (installSystemPackages('Chromium', 'chromium fonts-liberation') && find()) ||
        (await findPlaywrightChromium({ download: true }))))
  )
}

/** The error message if no Chromium was found. */
export const missing = `No Chromium was found that starts. \`npm test\` installs one where it can; else name one: CHROMIUM=/path/to/it
If it was downloaded and lacks libraries, \`npx playwright install-deps chromium\` installs them.`

/**
 * Returns the path of Firefox: the one in the environment variable FIREFOX, else one on PATH, else a newly installed
 * one, with codecs for video clips, if `install` is set. Returns `undefined` on Windows, where Playwright can't start
 * Firefox through the script `firefox.mjs`.
 */
export function findFirefox({ install = false } = {}) {
  if (process.platform === 'win32') return undefined
  const names = ['firefox-esr', 'firefox']
  return (
    process.env.FIREFOX ||
    findOnPath(names, ['/Applications/Firefox.app/Contents/MacOS']) ||
    (install && installSystemPackages('Firefox', 'firefox-esr libavcodec-extra') && findOnPath(names))
  )
}

/**
 * Returns whether tests can run in WebKit, Safari's engine. It is available as a system package only on Linux, and
 * needs a display, which Xvfb provides.
 */
export function findWebKit({ install = false } = {}) {
  const isInstalled = () => ['WebKitWebDriver', 'Xvfb'].every((name) => filesOnPath([name]).length)
  return (
    isInstalled() ||
    (install && installSystemPackages("Safari's engine", 'webkit2gtk-driver xvfb') && isInstalled())
  )
}

const findOnPath = (names, extraFolders) => filesOnPath(names, extraFolders).find(canStart)

function filesOnPath(names, extraFolders = []) {
  const folders = [...(process.env.PATH ?? '').split(delimiter), ...extraFolders]
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).filter(existsSync)
}

/**
 * Returns whether a browser starts. On some systems, the file is only a script that prints how to install the browser.
 * On Windows this isn't checked, since `--version` would open a window.
 */
const canStart = (file) =>
  process.platform === 'win32' || spawnSync(file, ['--version'], { stdio: 'ignore' }).status === 0

function installSystemPackages(browser, packages) {
  const areAvailable = () =>
    spawnSync('apt-get', ['--simulate', 'install', ...packages.split(' ')]).status === 0
  // Don't ask for a password if the packages can't be installed anyway.
  if ((needsPassword() && !areAvailable()) || !aptGet()) return false
  console.log(`Installing ${browser} from the system's packages ...`)
  return run(`${aptGet()} install --no-install-recommends ${packages}`) === 0
}

/** Returns the path of the test runner's own Chromium, unless it can't start for lack of system libraries. */
async function findPlaywrightChromium({ download = false } = {}) {
  if (download) run('npx --no playwright install chromium')
  const { chromium } = await import('@playwright/test')
  const file = chromium.executablePath()
  if (!existsSync(file)) return undefined
  if (download && !canStart(file) && aptGet()) run('npx --no playwright install-deps chromium')
  return canStart(file) ? file : undefined
}

const isRoot = process.getuid?.() === 0
const needsPassword = () => !isRoot && spawnSync('sudo', ['-n', 'true']).status !== 0
let aptCommand

/**
 * Returns the command for apt-get, or an empty string if it can't install packages. Asks for a password only once, not
 * for each browser.
 */
function aptGet() {
  aptCommand ??= prepareApt()
  return aptCommand
}

function prepareApt() {
  if (process.platform !== 'linux' || spawnSync('apt-get', ['--version']).status !== 0) return ''
  const sudo = isRoot ? '' : process.stdin.isTTY ? 'sudo ' : 'sudo -n '
  const password = sudo && ', for which sudo may ask for your password'
  console.log(`The browsers for the end-to-end tests need system packages${password}.`)
  if (sudo && run(`${sudo}true`)) return ''
  const command = `${sudo}env DEBIAN_FRONTEND=noninteractive apt-get -q -y`
  run(`${command} update`)
  return command
}
