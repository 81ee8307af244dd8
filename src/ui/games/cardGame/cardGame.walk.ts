import { expect, test } from '@/toolkit/testing/phone'

const FLIP = 750

test('each deal shows one result, however fast the cards are tapped', async ({ phone }) => {
  await phone.open('/games/cardGame')
  const faceDown = phone.top.getByLabel('Face down')
  const myCards = phone.top.getByRole('button', { name: 'Tap here' })
  await faceDown.first().tap({ force: true })
  await phone.wait(2 * FLIP)
  await expect(faceDown).toHaveCount(3)

  await phone.tap('Tap here')
  await phone.wait(FLIP)
  await expect(faceDown, 'the computer’s card is turned up only after the user’s').toHaveCount(3)
  await phone.wait(FLIP)
  await expect(faceDown).toHaveCount(2)

  await phone.tapTwice(myCards.last())
  await phone.tapTwice(myCards.first())
  await phone.wait(2 * FLIP + 100)
  await phone.misses('Tap here', 'Face down', 'Play again')
  // Another tap on a card that is already face up changes nothing.
  await phone.tapTwice(phone.top.getByRole('button', { name: / of / }).last())
  await phone.wait(900)
  await phone.expectPages(3)
  await phone.back()
  await phone.tap('Play again')
  await phone.wait(3000)
  await phone.expectPages(2)
  await expect(faceDown).toHaveCount(3)
  await phone.back()
  await phone.expectPages(1)
})
