import { readdirSync, readFileSync } from 'node:fs'
import { sep } from 'node:path'
import { expect, test } from 'vitest'
import { animatedScreens, fullApps, games, snippets } from '@/ui/screens/home/catalogue'
import { demos, linkedPictures, pictureFolders } from './demos'
import { nameOf } from './nameOf'

const cards = [...fullApps, ...animatedScreens, ...snippets, ...games]
const files = readdirSync('src/ui', { recursive: true, encoding: 'utf8' })

/** All code of a demo, or its styles. */
const textOf = (name: string, ending: RegExp) =>
  files
    .filter((file) => file.split(sep)[1] === name && ending.test(file))
    .map((file) => readFileSync(`src/ui/${file}`, 'utf8'))
    .join('\n')

/** Else it would open without its colours, or lack its pictures once the connection has gone. */
test.each(Object.keys(demos))('%s: folder, skin and pictures go by one name', (route) => {
  const name = nameOf(route)
  expect(textOf(name, /\.css$/)).toContain(`:where(.${name}) {`)
  const folders = textOf(name, /\.tsx?$/).matchAll(/assets\/images\/[a-zA-Z]+\/(\w+)\//g)
  expect([name, pictureFolders[route]]).toEqual(
    expect.arrayContaining([...folders].map(([, folder]) => folder)),
  )
})

/** A walk that was copied from another demo passes without having seen its own. */
test('every card of the catalogue has a walk that opens its demo', () => {
  const unwalked = cards.filter(({ route }) => !textOf(nameOf(route), /\.walk\.ts$/).includes(`'${route}'`))
  expect(unwalked.map(({ route }) => route)).toEqual([])
})

test('what a demo leads to in another one is kept with it', () => {
  const links = Object.keys(demos).flatMap((route) => {
    const pushed = textOf(nameOf(route), /\.tsx?$/).matchAll(/push\('(\/\w+\/\w+)'/g)
    return [...pushed].filter(([, to = '']) => demos[to]).map(([, to = '']) => [route, nameOf(to)])
  })
  expect(Object.fromEntries(links)).toEqual(linkedPictures)
})

test('every folder of remote pictures belongs to a demo', () => {
  const names = Object.keys(demos).map((route) => pictureFolders[route] ?? nameOf(route))
  expect(names).toEqual(expect.arrayContaining(readdirSync('public/remote')))
})

test('a demo is opened by the one view that its first file exports', () => {
  const entries = [...readFileSync('src/app/demos.ts', 'utf8').matchAll(/import\('@\/(.+)'\)/g)]
  for (const [, file] of entries)
    expect(readFileSync(`src/${file}.tsx`, 'utf8').match(/^export /gm), file).toHaveLength(1)
})

test('every card of the catalogue opens its demo', () => {
  expect(Object.keys(demos)).toEqual(expect.arrayContaining(cards.map(({ route }) => route)))
})
