import { readdirSync, readFileSync } from 'node:fs'
import { expect, test } from 'vitest'

const sheets = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.css'))
  .map((file) => ({ file, text: readFileSync(`src/${file}`, 'utf8') }))

/** Whatever moves writes its style in each frame: the browser would look through the whole page for it, in every demo. */
test('no style sheet selects by a style attribute', () => {
  expect(sheets.length).toBeGreaterThan(20)
  expect(sheets.filter(({ text }) => text.includes('[style')).map(({ file }) => file)).toEqual([])
})

/** A typeface is known to the whole page: a demo opened before would lend its own letters to the next. */
test('each typeface is declared in one style sheet only', () => {
  const places = new Map<string, Set<string>>()
  for (const { file, text } of sheets)
    for (const [, name = ''] of text.matchAll(/@font-face \{\s*font-family: "?(.+?)"?;/g))
      places.set(name, (places.get(name) ?? new Set()).add(file))
  expect(places.size).toBeGreaterThan(5)
  expect([...places].filter(([, files]) => files.size > 1)).toEqual([])
})
