import { spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { run } from './packages.mjs'

const names = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome']

/** The browser for the walks: the one that CHROMIUM names, else one on PATH, else one that is installed now. */
export async function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  return (
    onPath() ?? (await fromPlaywright()) ?? fromSystemPackages() ?? (await fromPlaywright({ download: true }))
  )
}

function onPath() {
  const folders = (process.env.PATH ?? '').split(delimiter)
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(works)
}

/** Some systems put a script in the browser's place that only tells how to install it. */
const works = (file) => existsSync(file) && spawnSync(file, ['--version'], { stdio: 'ignore' }).status === 0

function fromSystemPackages() {
  if (process.platform !== 'linux' || spawnSync('apt-get', ['--version']).status !== 0) return undefined
  const asRoot = process.getuid() === 0 ? '' : process.stdin.isTTY ? 'sudo ' : 'sudo -n '
  console.log("Installing Chromium from the system's packages ...")
  const apt = `${asRoot}env DEBIAN_FRONTEND=noninteractive apt-get -q -y`
  run(`${apt} update`)
  run(`${apt} install --no-install-recommends chromium fonts-liberation`)
  return onPath()
}

async function fromPlaywright({ download = false } = {}) {
  if (download) run('npx --no playwright install chromium')
  const { chromium } = await import('@playwright/test')
  const file = chromium.executablePath()
  return existsSync(file) ? file : undefined
}
