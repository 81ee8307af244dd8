import { spawnSync } from 'node:child_process'
import { readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

const root = fileURLToPath(new URL('..', import.meta.url))
process.chdir(root)

/** Runs a command in the project's folder, without standard input, and returns its exit code. */
export function run(command) {
  const { status, error } = spawnSync(command, {
    cwd: root,
    shell: true,
    stdio: ['ignore', 'inherit', 'inherit'],
  })
  if (error) console.error(error.message)
  return status ?? 1
}

/** Installs the npm packages, unless exactly the versions of the lock file are installed already. */
export function installPackages() {
  if (arePackagesInstalled()) return
  console.log('Installing the npm packages ...')
  // None of the packages needs its install scripts.
  const status = run(
    'npm ci --ignore-scripts --include=dev --include=optional --no-audit --no-fund --loglevel=error',
  )
  if (status) process.exit(status)
}

function arePackagesInstalled() {
  try {
    const wanted = packagesIn('package-lock.json')
    const installed = packagesIn('node_modules/.package-lock.json')
    return Object.entries(wanted).every(
      ([folder, { version, optional }]) => !folder || optional || installed[folder]?.version === version,
    )
  } catch {
    return false
  }
}

const packagesIn = (lock) => JSON.parse(readFileSync(lock, 'utf8')).packages
