import { expect, test } from 'vitest'
import { getHeight } from './bric'
import { type FlappyBallGame, flap, newGame, step } from './rules'

const lowest = () => 0
/** A game of 400 x 1000 px with brics 200 px high and 30 px wide. The ball is at x = 120, far from them. */
const game = (change: Partial<FlappyBallGame> = {}) => ({
  ...newGame({ width: 400, height: 1000 }, lowest),
  ...change,
})
const play = (start: FlappyBallGame, steps: number) => {
  let now = start
  for (let done = 0; done < steps; done++) now = step(now, lowest)
  return now
}
const alone = { topBrics: [], bottomBrics: [] }

test('bric heights range from 0.2 to 0.4', () => {
  expect([getHeight(lowest), getHeight(() => 10_500), getHeight((end) => end - 1)]).toEqual([0.2, 0.31, 0.4])
})

test('an idle ball falls to the floor and rests; a tap lifts it again', () => {
  const resting = play(game(alone), 200)
  expect(resting).toMatchObject({ circleDy: 970, velocity: 0, gameOver: false })
  expect(play(flap(resting), 5).circleDy).toBeLessThan(950)
})

test('a ball tapped up to the ceiling stops there and falls again', () => {
  const above = play(flap(flap(game({ ...alone, circleDy: 40 }))), 2)
  expect(above).toMatchObject({ circleDy: 30, velocity: 0 })
  expect(play(above, 20).circleDy).toBeGreaterThan(60)
})

test.each([
  ['under the top bric', 230, 100, true],
  ['a little lower', 231, 100, false],
  ['on the bottom bric', 770, 100, true],
  ['a little higher', 769, 100, false],
  ['with its centre at the bric’s edge', 230, 120, true],
  ['with its centre beside the bric', 230, 121, false],
])('a ball %s', (_, circleDy, x, gameOver) => {
  const pair = {
    topBrics: [{ x, height: 0.2, isTop: true }],
    bottomBrics: [{ x, height: 0.2, isTop: false }],
  }
  expect(step(game({ ...pair, circleDy }), lowest).gameOver).toBe(gameOver)
})

test('a pair of brics that has left the screen reappears together, with new heights', () => {
  const flying = (now: FlappyBallGame) => ({ ...now, circleDy: 500, velocity: 0 })
  let now = game()
  while (now.topBrics[0]?.x !== 400) now = step(flying(now), () => 10_000)
  expect(now.bottomBrics[0]).toEqual({ x: 400, height: 0.3, isTop: false })
  expect(now.topBrics[0]?.height).toBe(0.3)
  expect(now.topBrics[1]?.x).toBeLessThan(100)
})
