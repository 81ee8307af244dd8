import { expect, test } from '@/toolkit/testing/phone'

test('a long text is cut after three lines, whatever its width, and can be expanded', async ({ phone }) => {
  await phone.open('texts', { file: 'toolkit.html' })
  const story = phone.find('Story').locator('p')
  const lines = async () => Math.round(((await story.boundingBox())?.height ?? 0) / 24)
  const shownText = () => story.locator('span').innerText()
  const moreButton = story.getByRole('button', { name: 'Read more' })
  expect(await lines()).toBe(3)
  const wideText = await shownText()
  expect(wideText.length).toBeGreaterThan(60)
  await phone.tap('Other width')
  await expect(async () => expect((await shownText()).length).toBeLessThan(wideText.length - 20)).toPass()
  expect(await lines()).toBe(3)
  await phone.tap(moreButton)
  expect(await shownText()).toMatch(/^The baker .* is open\.$/)
  expect(await lines()).toBeGreaterThan(6)
  await phone.tap(story.getByRole('button', { name: 'Read less' }))
  expect(await lines()).toBe(3)
  // A text that fits is shown in full, without a button.
  await expect(phone.find('Note').getByRole('button')).toHaveCount(0)
})
