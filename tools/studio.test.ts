import fs from 'node:fs'
import { expect, test } from 'vitest'
import { setPictures } from './lib/studio.mjs'

const pictures = await setPictures()

test('every picture that a set can make is there, and so is its scene', () => {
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
