import { expect, test } from '@/toolkit/testing/phone'

test('each field keeps its own text, and the last one stays centred in its bar', async ({ phone }) => {
  await phone.open('/fullApps/searchBars')
  await phone.wait(500)
  const fields = phone.top.getByPlaceholder('Type Keyword...')
  await expect(fields).toHaveCount(7)
  const words = ['tea', '', 'milk', 'jam', 'honey', '', 'a slice of bread']
  for (const [index, word] of words.entries()) if (word) await phone.type(fields.nth(index), word)
  expect(await fields.evaluateAll((all) => all.map((field) => (field as HTMLInputElement).value))).toEqual(
    words,
  )

  const [left, right] = await fields.last().evaluate((field) => {
    const bar = field.parentElement as HTMLElement
    const outer = bar.getBoundingClientRect()
    const icon = bar.firstElementChild as Element
    return [icon.getBoundingClientRect().left - outer.left, outer.right - field.getBoundingClientRect().right]
  })
  expect(left).toBeGreaterThan(40)
  expect(Math.abs((left ?? 0) - (right ?? 0))).toBeLessThan(2)
})
