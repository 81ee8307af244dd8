import { readdirSync, readFileSync } from 'node:fs'
import { sep } from 'node:path'
import { expect, test } from 'vitest'

const filesIn = (folder: string) =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => `${entry.parentPath}/${entry.name}`.replaceAll(sep, '/'))

const made = filesIn('tools/made').flatMap((record) => Object.keys(JSON.parse(readFileSync(record, 'utf8'))))

/** Returns the words of a name in lower case: 'latestMovie-1' consists of "latest" and "movie". */
const wordsOf = (text: string) => (text.match(/[A-Z]?[a-z]+|[A-Z]+/g) ?? []).map((word) => word.toLowerCase())

/** The words that each demo's source code contains. The key '' has those of the files outside the demos. */
const wordsByDemo = new Map<string, Set<string>>()
for (const file of ['index.html', 'public/manifest.webmanifest', ...filesIn('src')]) {
  if (/\.(test|walk)\.ts|\/testing\/|\/blurHashes\.ts|\/demos\.ts/.test(file)) continue
  const demo = /^src\/ui\/\w+\/\w+/.exec(file)?.[0] ?? ''
  const words = wordsByDemo.get(demo) ?? new Set()
  for (const word of wordsOf(readFileSync(file, 'utf8'))) words.add(word)
  wordsByDemo.set(demo, words)
}

test('every picture, clip and song in public/ is made by a list in tools/', () => {
  const shipped = ['assets', 'remote', 'logo'].flatMap((folder) => filesIn(`public/${folder}`))
  expect(
    shipped.map((file) => file.slice('public/'.length)).filter((file) => !made.includes(file)),
    'add them to tools/lists, or delete them',
  ).toEqual([])
})

test('every file that a list makes is mentioned in the source of some demo', () => {
  const isNamed = (file: string) => {
    const [folder = '', name = ''] = file.split('/').slice(-2)
    // Ignore numbers and single letters, since the demos often add them to file names in a loop.
    const words = wordsOf(`${folder} ${name.replace(/\.\w+$/, '')}`).filter((word) => word.length > 1)
    return [...wordsByDemo.values()].some((demoWords) => words.every((word) => demoWords.has(word)))
  }
  expect(
    made.filter((file) => !isNamed(file)),
    'use them in a demo, or remove them from tools/lists and run tools/make.mjs',
  ).toEqual([])
})
