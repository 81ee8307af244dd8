import { readdirSync, readFileSync } from 'node:fs'
import { sep } from 'node:path'
import { expect, test } from 'vitest'
import { animatedScreens, fullApps, games, snippets } from '@/ui/screens/home/catalogue'
import { demos, linkedDemos, pictureFolders } from './demos'
import { nameOf } from './nameOf'

const cards = [...fullApps, ...animatedScreens, ...snippets, ...games]
const files = readdirSync('src/ui', { recursive: true, encoding: 'utf8' })

/** Returns the text of all files of a demo whose paths match `ending`. */
const textOf = (name: string, ending: RegExp) =>
  files
    .filter((file) => file.split(sep)[1] === name && ending.test(file))
    .map((file) => readFileSync(`src/ui/${file}`, 'utf8'))
    .join('\n')

/** With different names, a demo would open without its colours, or lack its pictures offline. */
test.each(Object.keys(demos))('%s: folder, skin and pictures have the same name', (route) => {
  const name = nameOf(route)
  expect(textOf(name, /\.css$/)).toContain(`:where(.${name}) {`)
  const folders = textOf(name, /\.tsx?$/).matchAll(/assets\/images\/[a-zA-Z]+\/(\w+)\//g)
  expect([name, pictureFolders[route]]).toEqual(
    expect.arrayContaining([...folders].map(([, folder]) => folder)),
  )
})

/** Searches each test for the demo's route: a test copied from another demo would pass, but open the wrong demo. */
test('every card of the catalogue has an end-to-end test that opens its demo', () => {
  const untested = cards.filter(({ route }) => !textOf(nameOf(route), /\.walk\.ts$/).includes(`'${route}'`))
  expect(untested.map(({ route }) => route)).toEqual([])
})

test('`linkedDemos` lists every link from one demo to another', () => {
  const links = Object.keys(demos).flatMap((route) => {
    const pushed = textOf(nameOf(route), /\.tsx?$/).matchAll(/push\('(\/\w+\/\w+)'/g)
    return [...pushed].filter(([, to = '']) => demos[to]).map(([, to = '']) => [route, nameOf(to)])
  })
  expect(Object.fromEntries(links)).toEqual(linkedDemos)
})

test('every folder of remote pictures belongs to a demo', () => {
  const names = Object.keys(demos).map((route) => pictureFolders[route] ?? nameOf(route))
  expect(names).toEqual(expect.arrayContaining(readdirSync('public/remote')))
})

test('the first file of each demo exports only the view that opens', () => {
  const entries = [...readFileSync('src/app/demos.ts', 'utf8').matchAll(/import\('@\/(.+)'\)/g)]
  for (const [, file] of entries)
    expect(readFileSync(`src/${file}.tsx`, 'utf8').match(/^export /gm), file).toHaveLength(1)
})

test('every card of the catalogue opens its demo', () => {
  expect(Object.keys(demos)).toEqual(expect.arrayContaining(cards.map(({ route }) => route)))
})
