import { expect, test } from '@/toolkit/testing/phone'

test('a tap lifts the ball, hitting a bric ends the game, and another can start', async ({ phone }) => {
  await phone.open('/games/flappyGame')
  const ball = phone.top.locator('.rounded-full')
  const pair = phone.find('Flappy ball').locator('> div').nth(1)
  const height = async () => (await ball.boundingBox())?.y ?? 0
  const start = await height()
  await phone.tap('Flappy ball')
  await phone.wait(800)
  expect(await height(), 'the ball waits before it starts to fall').toBe(start)
  await phone.wait(150)
  await phone.find('Flappy ball').tap() // `phone.tap()` would wait first, but the ball is already falling
  await phone.wait(100)
  expect(await height()).toBeLessThan(start)
  expect((await pair.boundingBox())?.x, 'the first brics move closer').toBeLessThan(0.4625 * 412 - 10)

  const before = await height()
  await phone.page.keyboard.press('Space')
  await phone.wait(60)
  expect(await height(), 'lifted by the space bar').toBeLessThan(before - 25)

  await phone.wait(4000)
  await phone.sees('Game Over')
  await phone.tap('Play Agian')
  await phone.misses('Game Over')
  expect(await height()).toBe(start)
  await phone.wait(5000)
  await phone.tapTwice('Go Back')
  await phone.wait(500)
  await phone.expectPages(1)
})

test('rotating the phone restarts the round, but a game that is over stays over', async ({ phone }) => {
  await phone.open('/games/flappyGame')
  const ball = phone.top.locator('.rounded-full')
  const middle = async () => {
    const { x = 0, y = 0 } = (await ball.boundingBox()) ?? {}
    return [Math.round(x + 30), Math.round(y + 30)]
  }
  const sideways = [275, 191]
  await phone.wait(1300)
  await phone.turn(915, 412)
  await phone.wait(900)
  expect(await middle()).toEqual(sideways)
  await phone.wait(300)
  expect(await middle(), 'the ball falls again').not.toEqual(sideways)

  await phone.wait(5000)
  await phone.sees('Game Over')
  await phone.turn(412, 915)
  await phone.wait(3000)
  expect(await middle()).toEqual([124, 443])
  await phone.sees('Game Over')
})
