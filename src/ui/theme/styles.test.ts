import { readdirSync, readFileSync } from 'node:fs'
import { expect, test } from 'vitest'

const sheets = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.css'))
  .map((file) => ({ file, text: readFileSync(`src/${file}`, 'utf8') }))

/**
 * Animations set the `style` attribute in every frame. With a selector for that attribute, the browser would restyle
 * the whole page each time, in every demo.
 */
test('no style sheet has a selector for the `style` attribute', () => {
  expect(sheets.length).toBeGreaterThan(20)
  expect(sheets.filter(({ text }) => text.includes('[style')).map(({ file }) => file)).toEqual([])
})

/**
 * `@font-face` applies to the whole document: the font of a demo opened earlier would replace the next demo's font of
 * the same name.
 */
test('each typeface is declared in one style sheet only', () => {
  const filesByFont = new Map<string, Set<string>>()
  for (const { file, text } of sheets)
    for (const [, name = ''] of text.matchAll(/@font-face \{\s*font-family: "?(.+?)"?;/g))
      filesByFont.set(name, (filesByFont.get(name) ?? new Set()).add(file))
  expect(filesByFont.size).toBeGreaterThan(5)
  expect([...filesByFont].filter(([, files]) => files.size > 1)).toEqual([])
})
