import { readdirSync, readFileSync } from 'node:fs'
import { sep } from 'node:path'
import { expect, test } from 'vitest'

const filesIn = (folder: string) =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => `${entry.parentPath}/${entry.name}`.replaceAll(sep, '/'))

const made = filesIn('tools/made').flatMap((record) => Object.keys(JSON.parse(readFileSync(record, 'utf8'))))

/** 'latestMovie-1': latest, movie. */
const wordsOf = (text: string) => (text.match(/[A-Z]?[a-z]+|[A-Z]+/g) ?? []).map((word) => word.toLowerCase())

/** The words of each demo, and of all that belongs to none. */
const spoken = new Map<string, Set<string>>()
for (const file of ['index.html', 'public/manifest.webmanifest', ...filesIn('src')]) {
  if (/\.(test|walk)\.ts|\/testing\/|\/blurHashes\.ts/.test(file)) continue
  const demo = /^src\/ui\/\w+\/\w+/.exec(file)?.[0] ?? ''
  const words = spoken.get(demo) ?? new Set()
  for (const word of wordsOf(readFileSync(file, 'utf8'))) words.add(word)
  spoken.set(demo, words)
}

test('every picture, clip and song in public/ is made by a list in tools/', () => {
  const shipped = ['assets', 'remote', 'logo'].flatMap((folder) => filesIn(`public/${folder}`))
  expect(
    shipped.map((file) => file.slice('public/'.length)).filter((file) => !made.includes(file)),
    'add them to tools/lists, or delete them',
  ).toEqual([])
})

test('some demo speaks of every file that a list makes', () => {
  const isNamed = (file: string) => {
    const [folder = '', name = ''] = file.split('/').slice(-2)
    // Numbers and single letters are counted up in the code.
    const words = wordsOf(`${folder} ${name.replace(/\.\w+$/, '')}`).filter((word) => word.length > 1)
    return [...spoken.values()].some((known) => words.every((word) => known.has(word)))
  }
  expect(
    made.filter((file) => !isNamed(file)),
    'show them, or take them out of tools/lists and run tools/make.mjs',
  ).toEqual([])
})
