import fs from 'node:fs'
import { expect, test } from 'vitest'

// The sets import packages from tools/package.json, which aren't installed if you only build the app.
const installed = fs.existsSync(`${import.meta.dirname}/node_modules`)
const pictures = installed ? await (await import('./lib/studio.mjs')).setPictures() : []

test.skipIf(!installed)('every picture in the table of a set has been made, and its scene exists', () => {
  const files = fs.readdirSync(`${import.meta.dirname}/sets`, { recursive: true }) as string[]
  const scenes = [...files, ...fs.readdirSync(`${import.meta.dirname}/studio`)].map((file) =>
    file.replace(/.*\//, ''),
  )
  const missing = pictures.flatMap(({ name, entry }) => [
    ...(files.some((file) => `sets/${file}`.replace(/\.webp$/, '') === name) ? [] : [name]),
    ...(entry.scene && !scenes.includes(`${entry.scene[0]}.py`) ? [`${name}: ${entry.scene[0]}.py`] : []),
  ])
  expect(missing).toEqual([])
})
