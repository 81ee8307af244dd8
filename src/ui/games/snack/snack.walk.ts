import { expect, test } from '@/toolkit/testing/phone'

const MOVE = 400

test('the snake eats, is turned by thumb and by keyboard, and dies at the wall', async ({ phone }) => {
  // Fixed random numbers: the first food is four cells below the snake's head, later food in the top left corner.
  await phone.page.addInitScript(() => {
    const draws = [82]
    crypto.getRandomValues = (numbers) => {
      if (numbers instanceof Uint32Array) numbers[0] = draws.shift() ?? 0
      return numbers
    }
  })
  await phone.open('/games/snack')
  await phone.sees('Score : 0')
  await phone.wait(500 + 3 * MOVE + 50)
  await phone.sees('Score : 1')

  await phone.tap('Right')
  await phone.wait(7 * MOVE)
  await phone.misses('Score 1')
  await phone.wait(2 * MOVE)
  await phone.sees('Score 1')

  await phone.tap('Play Again')
  await phone.misses('Score 1')
  await phone.sees('Score : 0')
  await phone.page.keyboard.press('ArrowLeft')
  await phone.wait(5 * MOVE + 50)
  await phone.sees('Score 0')
  // CSS animations run in real time, so wait until the dialog has taken the focus and its answers can be seen.
  // Otherwise, the dialog would take the focus back after the Tab press.
  await expect(phone.top.getByRole('dialog')).toBeFocused()
  await expect(phone.find('Back')).toBeVisible()
  await phone.page.keyboard.press('Tab')
  await phone.page.keyboard.press('Enter')
  await phone.wait(500)
  await phone.expectPages(1)
})
