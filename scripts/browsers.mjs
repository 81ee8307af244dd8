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
  ]
  return (
    process.env.CHROMIUM ||
    onPath(names) ||
    (await fromPlaywright()) ||
    (install &&
      ((fromSystemPackages('Chromium', 'chromium-headless-shell fonts-liberation') && onPath(names)) ||
        (fromSystemPackages('Chromium', 'chromium fonts-liberation') && onPath(names)) ||
        (await fromPlaywright({ download: true }))))
  )
}

/** The second one, in the same way. Its clips need a package more. */
export function findFirefox({ install = false } = {}) {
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

/** What to do where CHROMIUM or FIREFOX is not to be found. */
export const missing = (name) =>
  `No ${name} was found. \`npm test\` installs one where it can; else name one: ${name}=/path/to/it`

const onPath = (names, others) => filesOnPath(names, others).find(works)

function filesOnPath(names, others = []) {
  const folders = [...(process.env.PATH ?? '').split(delimiter), ...others]
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).filter(existsSync)
}

/** Some systems put a script in the browser's place that only tells how to install it. */
const works = (file) => spawnSync(file, ['--version'], { stdio: 'ignore' }).status === 0

function fromSystemPackages(browser, packages) {
  if (process.platform !== 'linux' || spawnSync('apt-get', ['--version']).status !== 0) return false
  const asRoot = process.getuid() === 0 ? '' : process.stdin.isTTY ? 'sudo ' : 'sudo -n '
  console.log(`Installing ${browser} from the system's packages ...`)
  const apt = `${asRoot}env DEBIAN_FRONTEND=noninteractive apt-get -q -y`
  run(`${apt} update`)
  return run(`${apt} install --no-install-recommends ${packages}`) === 0
}

async function fromPlaywright({ download = false } = {}) {
  if (download) run('npx --no playwright install chromium')
  const { chromium } = await import('@playwright/test')
  const file = chromium.executablePath()
  return existsSync(file) ? file : undefined
}
