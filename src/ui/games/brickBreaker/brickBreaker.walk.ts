import { expect, test } from '@/toolkit/testing/phone'

test('a missed ball ends the game; only the dialog’s buttons close the result', async ({ phone }) => {
  await phone.open('/games/brickBreaker')
  await phone.go('Start')
  await phone.sees('Score : 0')
  // A drag from the edge of the screen moves the platform instead of going back.
  await phone.swipe([5, 800], [405, 800])
  const platform = phone.top.locator('.h-30')
  const platformX = async () => (await platform.boundingBox())?.x ?? 0
  const right = await platformX()
  expect(right).toBeGreaterThan(280)
  for (const [key, from, to] of [
    ['ArrowLeft', 0, right - 50],
    ['ArrowRight', right - 1, right + 1],
  ] as const) {
    await phone.page.keyboard.down(key)
    // Wait for whole frames, so that the platform moves for the same number of frames in both directions.
    await phone.wait(20 * 16)
    await phone.page.keyboard.up(key)
    expect(await platformX(), key).toBeGreaterThanOrEqual(from)
    expect(await platformX(), key).toBeLessThanOrEqual(to)
  }

  await phone.tap('Start')
  await phone.misses('Start')
  await phone.wait(2700)
  await phone.sees('Game over', 'Score is : 1')
  await phone.back()
  await phone.sees('Game over')

  await phone.tap('Restart')
  await phone.wait(400)
  await phone.sees('Score : 0')
  await phone.misses('Game over', 'Start')
  await phone.wait(5000)
  await phone.tapTwice('Exit')
  await phone.wait(500)
  await phone.expectPages(1)
})

test('each thumb moves the platform, even while the other one is still down', async ({ phone }) => {
  await phone.open('/games/brickBreaker')
  await phone.wait(600)
  const platform = phone.top.locator('.h-30')
  const platformX = async () => (await platform.boundingBox())?.x ?? 0
  const start = await platformX()
  await phone.touch('touchStart', [100, 800])
  await phone.touch('touchStart', [100, 800], [300, 800])
  await phone.touch('touchMove', [100, 800], [350, 800])
  await expect.poll(platformX).toBeGreaterThan(start + 30)
  await phone.touch('touchMove', [50, 800], [350, 800])
  await expect.poll(platformX).toBeCloseTo(start, 0)
  await phone.touch('touchEnd')
})

test('rotating the phone creates a new field, and the round starts again', async ({ phone }) => {
  const ball = phone.page.locator('.brickBreaker .size-20')
  const middle = async () => {
    const { x = 0, y = 0 } = (await ball.boundingBox()) ?? {}
    return [x + 10, y + 10]
  }
  await phone.open('/games/brickBreaker')
  await phone.wait(600)
  await phone.turn(915, 412)
  expect(await middle(), 'before the start').toEqual([457.5, 206])

  await phone.tap('Start')
  await phone.wait(700)
  await phone.turn(915, 380)
  expect(await middle(), 'no new field when the address bar appears').not.toEqual([457.5, 190])
  // A window is resized in many steps. Each step creates a new field, and restarts the pause before the ball moves.
  for (const width of [600, 500, 412]) {
    await phone.turn(width, 915)
    await phone.wait(300)
    expect(await middle()).toEqual([width / 2, 457.5])
  }
  await phone.wait(400)
  expect(await middle(), 'the ball starts by itself').not.toEqual([206, 457.5])

  await phone.wait(2700)
  await phone.sees('Game over', 'Score is : 1')
  await phone.turn(915, 412)
  await phone.wait(3000)
  expect(await middle()).toEqual([457.5, 206])
  await phone.sees('Game over', 'Score is : 1')
  await phone.tap('Restart')
  await phone.wait(100)
  await phone.sees('Score : 0')
})
