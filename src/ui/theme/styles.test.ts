import { readdirSync, readFileSync } from 'node:fs'
import { expect, test } from 'vitest'

/** Whatever moves writes its style in each frame: the browser would look through the whole page for it, in every demo. */
test('no style sheet selects by a style attribute', () => {
  const sheets = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((file) =>
    file.endsWith('.css'),
  )
  expect(sheets.length).toBeGreaterThan(20)
  expect(sheets.filter((sheet) => readFileSync(`src/${sheet}`, 'utf8').includes('[style'))).toEqual([])
})
