// Finds browsers for the walks, or installs them. The test runner's own builds are downloads of several hundred MB,
// which many networks refuse; a system's packages are at hand.
import { spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { run } from './packages.mjs'

/**
 * The browser for the walks: the one that CHROMIUM names, else one on PATH, else one that is installed now if that is
 * asked for. The one without windows of its own comes first: it starts in a quarter of the time, and each walk starts
 * it anew.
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
  const find = () => onPath(names, ['/Applications/Google Chrome.app/Contents/MacOS'])
  return (
    process.env.CHROMIUM ||
    find() ||
    (await fromPlaywright()) ||
    (install &&
      ((fromSystemPackages('Chromium', 'chromium-headless-shell fonts-liberation') && find()) ||
        (fromSystemPackages('Chromium', 'chromium fonts-liberation') && find()) ||
        (await fromPlaywright({ download: true }))))
  )
}

/** What to do without one. */
export const missing = `No Chromium was found that starts. \`npm test\` installs one where it can; else name one: CHROMIUM=/path/to/it
If it was downloaded and lacks libraries, \`npx playwright install-deps chromium\` installs them.`

/** The second one, in the same way. Its clips need a package more. Windows can't start `firefox.mjs`. */
export function findFirefox({ install = false } = {}) {
  if (process.platform === 'win32') return undefined
  const names = ['firefox-esr', 'firefox']
  return (
    process.env.FIREFOX ||
    onPath(names, ['/Applications/Firefox.app/Contents/MacOS']) ||
    (install && fromSystemPackages('Firefox', 'firefox-esr libavcodec-extra') && onPath(names))
  )
}

/** Safari's engine, which only Linux has apart from Safari. It needs a screen to draw on. */
export function findWebKit({ install = false } = {}) {
  const isThere = () => ['WebKitWebDriver', 'Xvfb'].every((name) => filesOnPath([name]).length)
  return (
    isThere() || (install && fromSystemPackages("Safari's engine", 'webkit2gtk-driver xvfb') && isThere())
  )
}

const onPath = (names, others) => filesOnPath(names, others).find(works)

function filesOnPath(names, others = []) {
  const folders = [...(process.env.PATH ?? '').split(delimiter), ...others]
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).filter(existsSync)
}

/**
 * Some systems put a script in the browser's place that only tells how to install it. On Windows a browser opens a
 * window instead of telling its version.
 */
const works = (file) =>
  process.platform === 'win32' || spawnSync(file, ['--version'], { stdio: 'ignore' }).status === 0

function fromSystemPackages(browser, packages) {
  const isKnown = () => spawnSync('apt-get', ['--simulate', 'install', ...packages.split(' ')]).status === 0
  // Nobody is asked for a password in vain.
  if ((needsPassword() && !isKnown()) || !aptGet()) return false
  console.log(`Installing ${browser} from the system's packages ...`)
  return run(`${aptGet()} install --no-install-recommends ${packages}`) === 0
}

/** The test runner's own build, which may lack libraries of the system. */
async function fromPlaywright({ download = false } = {}) {
  if (download) run('npx --no playwright install chromium')
  const { chromium } = await import('@playwright/test')
  const file = chromium.executablePath()
  if (!existsSync(file)) return undefined
  if (download && !works(file) && aptGet()) run('npx --no playwright install-deps chromium')
  return works(file) ? file : undefined
}

const isRoot = process.getuid?.() === 0
const needsPassword = () => !isRoot && spawnSync('sudo', ['-n', 'true']).status !== 0
let apt

/** How to call apt-get; empty where it can't install. Asks for a password once, not for each browser. */
function aptGet() {
  apt ??= prepareApt()
  return apt
}

function prepareApt() {
  if (process.platform !== 'linux' || spawnSync('apt-get', ['--version']).status !== 0) return ''
  const sudo = isRoot ? '' : process.stdin.isTTY ? 'sudo ' : 'sudo -n '
  const password = sudo && ', for which sudo may ask for your password'
  console.log(`Browsers for the walks need packages of the system${password}.`)
  if (sudo && run(`${sudo}true`)) return ''
  const command = `${sudo}env DEBIAN_FRONTEND=noninteractive apt-get -q -y`
  run(`${command} update`)
  return command
}
