import type { RandomSource } from '@/toolkit/device/random'
import { type Bric, getHeight } from './bric'

/** The state of the game. Lengths and positions are in px, within an area of `width` x `height`. */
export interface FlappyBallGame {
  readonly width: number
  readonly height: number
  /** Position of the ball's centre. */
  readonly circleDx: number
  readonly circleDy: number
  /** In px per step; positive is downwards. */
  readonly velocity: number
  /** Brics with the same index in both lists form a pair, one above the other. */
  readonly topBrics: readonly Bric[]
  readonly bottomBrics: readonly Bric[]
  readonly gameOver: boolean
}

export const STEP_MS = 1000 / 60
export const RADIUS = 30
const GRAVITY = 0.95
const DAMPING = 0.9
const TAP_VELOCITY = -14.25
/** How far the brics move, in px per step. */
const BRIC_SPEED = 150 / 60

const bricWidth = (area: { width: number }) => 0.075 * area.width

export function newGame(area: { width: number; height: number }, random: RandomSource): FlappyBallGame {
  const { width, height } = area
  const brics = (isTop: boolean) =>
    Array.from({ length: 5 }, (_, index) => ({
      x: (0.4625 + 0.2 * index) * width,
      height: getHeight(random),
      isTop,
    }))
  return {
    width,
    height,
    circleDx: 0.3 * width,
    circleDy: 0.5 * height - 15,
    velocity: 0,
    topBrics: brics(true),
    bottomBrics: brics(false),
    gameOver: false,
  }
}

export const flap = (game: FlappyBallGame): FlappyBallGame => ({
  ...game,
  velocity: game.velocity + TAP_VELOCITY,
})

export function step(game: FlappyBallGame, random: RandomSource): FlappyBallGame {
  if ([...game.topBrics, ...game.bottomBrics].some((bric) => isHit(game, bric)))
    return { ...game, gameOver: true }
  const move = (bric: Bric) => moveBric(bric, game, random)
  return {
    ...game,
    ...moveBall(game),
    topBrics: game.topBrics.map(move),
    bottomBrics: game.bottomBrics.map(move),
  }
}

/** Horizontally only the ball's centre counts, so its side may overlap a bric without hitting it. */
function isHit({ width, height, circleDx, circleDy }: FlappyBallGame, bric: Bric) {
  if (circleDx < bric.x || circleDx > bric.x + bricWidth({ width })) return false
  const end = height * bric.height + RADIUS
  return bric.isTop ? circleDy <= end : circleDy >= height - end
}

/** Moves the ball by one step. On the floor it rests until a tap lifts it; at the ceiling it stops and falls again. */
function moveBall({ height, circleDy, velocity }: FlappyBallGame) {
  const floor = height - RADIUS
  if (circleDy >= floor && velocity >= 0) return { circleDy: floor, velocity: 0 }
  if (circleDy <= RADIUS && velocity < 0) return { circleDy: RADIUS, velocity: 0 }
  const falling = (velocity + GRAVITY) * DAMPING
  return { circleDy: circleDy + falling, velocity: falling }
}

/** Moves a bric to the left by one step. Once off screen, it reappears on the right with a new height. */
function moveBric(bric: Bric, area: { width: number }, random: RandomSource): Bric {
  if (bric.x >= -bricWidth(area)) return { ...bric, x: bric.x - BRIC_SPEED }
  return { ...bric, x: area.width, height: getHeight(random) }
}
