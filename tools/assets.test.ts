import { readdirSync, readFileSync } from 'node:fs'
import { expect, test } from 'vitest'
import { demos } from '../src/app/demos'
import { animatedScreens, fullApps, games, snippets } from '../src/ui/screens/home/catalogue'

/*
 * How to write a file's name in the app so that it is found:
 * - in quotes with its ending, after as many folders as you like: 'nft/logo.svg'
 * - or as a template, whose gaps are numbers or stand as words elsewhere in the app: `${suit}-${value}.svg`
 */
const ENDING = 'svg|png|jpe?g|webp|gif|json|mp4|webm|ogg|m4a|mp3'
const NAME = new RegExp(`(?<=["'\`(])(?:[\\w@. /-]|\\$\\{[^{}]*\\})+\\.(?:${ENDING})(?=["'\`)?#])`, 'g')
const GAP = /\$\{[^{}]*\}/

const filesIn = (folder: string) =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => `${entry.parentPath}/${entry.name}`)

const assets = ['assets', 'remote', 'icons'].flatMap((folder) =>
  filesIn(`public/${folder}`).map((file) => file.slice('public/'.length)),
)

/** What ships; tests and the toolkit's bare pages don't, and the BlurHash lists name every picture by themselves. */
const sources = [
  'index.html',
  'public/manifest.webmanifest',
  ...filesIn('public/pages'),
  ...filesIn('src').filter(
    (file) => /\.(tsx?|css|html)$/.test(file) && !/\.(test|walk)\.ts|\/testing\/|\/blurHashes\.ts/.test(file),
  ),
].map((file) => ({
  file,
  text: readFileSync(file, 'utf8').replace(/\/\*[\s\S]*?\*\/|(?<=^|\s)\/\/.*/gm, ''),
}))

const words = new Set(sources.flatMap(({ text }) => text.match(/[\w.-]*\w/g) ?? []))
const isKnown = (gap = '') => gap.split('/').every((word) => !word || /^\d+$/.test(word) || words.has(word))

const names = sources.flatMap(({ file, text }) =>
  [...text.matchAll(NAME)]
    .map(([name]) => name.replace(/^(\.?\/)+/, ''))
    .filter((name) => !name.startsWith('node_modules/'))
    .map((name) => ({ name, file })),
)

const plain = new Set(names.filter(({ name }) => !GAP.test(name)).map(({ name }) => name))
const escaped = (text: string) => text.replace(/[.*+?^$()[\]\\|-]/g, '\\$&')
const templates = new Map(
  names
    .filter(({ name }) => GAP.test(name))
    .map(({ name }) => [name, new RegExp(`(?:^|/)${name.split(GAP).map(escaped).join('(.+)')}$`)]),
)

/** 'a/b/c.svg' is named by 'a/b/c.svg', 'b/c.svg' and 'c.svg'. */
const endsOf = (asset: string) => asset.split('/').map((_, n, folders) => folders.slice(n).join('/'))
const named = new Set(assets.flatMap(endsOf))
const isNamed = (asset: string) =>
  endsOf(asset).some((end) => plain.has(end)) ||
  [...templates.values()].some((template) => template.exec(asset)?.slice(1).every(isKnown))

/** Pictures come before their demo: they count from the day its folder stands in src/ui, and all of them once no demo is missing. */
const foldersIn = (folder: string) =>
  readdirSync(folder, { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map((entry) => entry.name)
const kinds = foldersIn('src/ui')
const built = new Set(kinds.flatMap((kind) => foldersIn(`src/ui/${kind}`)))
const allBuilt = [...fullApps, ...animatedScreens, ...snippets, ...games].every(({ route }) => route in demos)
const counts = (asset: string) => {
  const folders = asset.split('/').slice(0, -1)
  const demo = folders.find((folder) => !['assets', 'images', 'remote', 'icons', ...kinds].includes(folder))
  return allBuilt || !demo || built.has(demo)
}

test('every picture, clip and song that the app names exists', () => {
  const missing = names.filter(({ name }) => {
    const template = templates.get(name)
    return template ? !assets.some((asset) => template.test(asset)) : !named.has(name)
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
