import { readdirSync, readFileSync } from 'node:fs'
import { expect, test } from 'vitest'
import { demos } from '../src/app/demos'
import { animatedScreens, fullApps, games, snippets } from '../src/ui/screens/home/catalogue'

/*
 * How to write a file's name in the app so that it is found:
 * - in quotes with its ending, after as many folders as you like: 'nft/logo.svg'
 * - or as a template, whose gaps are numbers or letters, or stand as words in the same demo: `${suit}-${value}.svg`
 */
const ENDING = 'svg|png|jpe?g|webp|gif|json|mp4|webm|ogg|m4a|mp3'
const NAME = new RegExp(
  `(?<=["'\`(])(?:[\\w@. /-]|\\$\\{[^{}]*\\})+\\.(?:${ENDING}|\\$\\{[^{}]*\\})(?=["'\`)?#])`,
  'g',
)
const GAP = /\$\{[^{}]*\}/

const filesIn = (folder: string) =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => `${entry.parentPath}/${entry.name}`)

const assets = ['assets', 'remote', 'icons'].flatMap((folder) =>
  filesIn(`public/${folder}`).map((file) => file.slice('public/'.length)),
)

/** What ships; tests, the toolkit's bare pages and its example don't, and the BlurHash lists name every picture by themselves. */
const sources = [
  'index.html',
  'public/manifest.webmanifest',
  ...filesIn('public/pages'),
  ...filesIn('src').filter(
    (file) =>
      /\.(tsx?|css|html)$/.test(file) &&
      !/\.(test|walk)\.ts|\/testing\/|\/bakery\/|\/blurHashes\.ts/.test(file),
  ),
].map((file) => ({
  file,
  text: readFileSync(file, 'utf8').replace(/\/\*[\s\S]*?\*\/|(?<=^|\s)\/\/.*/gm, ''),
}))

const escaped = (text: string) => text.replace(/[.*+?^$()[\]\\|-]/g, '\\$&')
const pattern = (template: string) => template.split(GAP).map(escaped).join('(.+)')

/** Numbers and capitals don't tell words apart: 'man_a5' may stand for man_a1 to man_a5. */
const plainWord = (word: string) => word.toLowerCase().replace(/\d+/g, '1')
const demoOf = (file: string) => /^src\/ui\/\w+\/\w+/.exec(file)?.[0] ?? ''
const textsOf = (demo: string) => sources.filter(({ file }) => demoOf(file) === demo).map(({ text }) => text)
const spoken = new Map(
  [...new Set(sources.map(({ file }) => demoOf(file)))].map((demo) => [
    demo,
    {
      words: new Set(
        textsOf(demo)
          .flatMap((text) => text.match(/[\w.-]*\w/g) ?? [])
          .map(plainWord),
      ),
      /** `slider_${letter}` */
      stems: textsOf(demo)
        .flatMap((text) => text.match(/(?<=`)\w{3,}\$\{[^{}]*\}(?=`)/g) ?? [])
        .map((stem) => new RegExp(`^${pattern(stem)}$`)),
    },
  ]),
)
const isKnownIn = (file: string) => {
  const own = spoken.get(demoOf(file))
  return (gap = '') =>
    gap
      .split('/')
      .every(
        (word) =>
          /^(\d*|[a-z])$/.test(word) ||
          own?.words.has(plainWord(word)) ||
          own?.stems.some((stem) => stem.test(word)),
      )
}

const names = sources.flatMap(({ file, text }) =>
  [...text.matchAll(NAME)]
    // data beside the code, such as the texts of a language, comes with it
    .filter(([name]) => !/^\.\/.*\.json$/.test(name))
    .map(([name]) => name.replace(/^(\.?\/)+/, ''))
    // with an open ending it is a file only if it lies in a folder
    .filter((name) => !name.startsWith('node_modules/') && (!name.endsWith('}') || name.includes('/')))
    .map((name) => ({ name, file })),
)

const plain = new Set(names.filter(({ name }) => !GAP.test(name)).map(({ name }) => name))
const shapeOf = (template: string) => new RegExp(`(?:^|/)${pattern(template)}$`)
const templates = names
  .filter(({ name }) => GAP.test(name))
  .map(({ name, file }) => ({ shape: shapeOf(name), isKnown: isKnownIn(file) }))

/** 'a/b/c.svg' is named by 'a/b/c.svg', 'b/c.svg' and 'c.svg'. */
const endsOf = (asset: string) => asset.split('/').map((_, n, folders) => folders.slice(n).join('/'))
const named = new Set(assets.flatMap(endsOf))
const isNamed = (asset: string) =>
  endsOf(asset).some((end) => plain.has(end)) ||
  templates.some(({ shape, isKnown }) => shape.exec(asset)?.slice(1).every(isKnown))

/** Pictures come before their demo: they count from the day it has its walk, and all of them once no demo is missing. */
const walked = new Set(filesIn('src/ui').flatMap((file) => /([^/]+)\/[^/]+\.walk\.ts$/.exec(file)?.[1] ?? []))
const allBuilt = [...fullApps, ...animatedScreens, ...snippets, ...games].every(({ route }) => route in demos)
const shared = ['assets', 'images', 'remote', 'icons', ...readdirSync('src/ui')]
const counts = (asset: string) => {
  const demo = asset.split('/').find((folder) => !shared.includes(folder))
  return allBuilt || !demo || demo.includes('.') || walked.has(demo)
}

test('every picture, clip and song that the app names exists', () => {
  const missing = names.filter(({ name }) => {
    if (!GAP.test(name)) return !named.has(name)
    const shape = shapeOf(name)
    return !assets.some((asset) => shape.test(asset))
  })
  expect(
    missing.map(({ name, file }) => `${name} in ${file}`),
    'named by the app, but not in public/: add them to tools/lists, or mend their names',
  ).toEqual([])
})

test('the app uses every picture, clip and song that it ships', () => {
  expect(
    assets.filter((asset) => counts(asset) && !isNamed(asset)),
    'nothing names these files: take them out of tools/lists, or write their names as told at the top of this test',
  ).toEqual([])
})
