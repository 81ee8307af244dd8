// `npm start`: installs the packages, builds the app if its sources have changed, and serves it.
import { readdirSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { installPackages, run } from './packages.mjs'

const sources = [
  'src',
  'public',
  'scripts/range.mjs',
  'index.html',
  'package-lock.json',
  'package.json',
  'tsconfig.json',
  'vite.config.ts',
]

installPackages()
if (lastChange(sources) > changedAt('dist/index.html')) {
  console.log('Building the app ...')
  const status = run('npm run --silent build -- --logLevel warn')
  if (status) process.exit(status)
}
await import('./serve.mjs')

function lastChange(paths) {
  let time = 0
  for (const path of paths) {
    const stats = statSync(path, { throwIfNoEntry: false })
    if (!stats) continue
    // A folder's modification time also changes when a file in it is deleted.
    time = Math.max(time, stats.mtimeMs)
    if (stats.isDirectory())
      time = Math.max(time, lastChange(readdirSync(path).map((name) => join(path, name))))
  }
  return time
}

function changedAt(file) {
  return statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0
}
