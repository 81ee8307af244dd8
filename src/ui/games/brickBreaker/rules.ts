import { type Brick, breakBrick, createBricks, TOP } from './brick'

type BallDirection = 'UP' | 'DOWN' | 'LEFT' | 'RIGHT'

export interface BrickGame {
  /** The screen's size in px when the field was created. */
  readonly width: number
  readonly height: number
  /** Position of the ball's top left corner. */
  readonly ballX: number
  readonly ballY: number
  readonly ballXDirection: BallDirection
  readonly ballYDirection: BallDirection
  readonly bricks: readonly Brick[]
  readonly score: number
  readonly gameOver: boolean
  readonly gameCompleted: boolean
  /** How many times the platform has returned the ball since the last brick was broken. */
  readonly returns: number
}

const BALL = 20
/** In px per tick, both horizontally and vertically. */
const SPEED = 3

export const platformWidth = (game: BrickGame) => 0.3 * game.width
/** The y position of the platform's top edge. */
export const platformY = (game: BrickGame) => 0.7 * game.height

export const newGame = (
  { width, height }: { width: number; height: number },
  ballXDirection: BallDirection = 'LEFT',
): BrickGame => ({
  width,
  height,
  ballX: (width - BALL) / 2,
  ballY: (height - BALL) / 2,
  ballXDirection,
  ballYDirection: 'UP',
  bricks: createBricks({ width, height }),
  score: 0,
  gameOver: false,
  gameCompleted: false,
  returns: 0,
})

/** Advances the game by one tick of 10 ms. `platformX` is the x position of the platform's left edge. */
export function tick(game: BrickGame, platformX: number): BrickGame {
  const next = moveBall(changeBallDirection(breakBricks(game), platformX))
  return { ...next, gameCompleted: next.bricks.every((brick) => brick.isBroken) }
}

/** Breaks at most one brick per tick: the one that the ball's top left corner is on. */
function breakBricks(game: BrickGame): BrickGame {
  const { ballX, ballY, bricks } = game
  const hit = bricks.findLast(
    ({ x, y, width, height, isBroken }) =>
      !isBroken && ballY >= y && ballY <= y + height && ballX >= x && ballX <= x + width,
  )
  if (!hit) return game
  return {
    ...game,
    bricks: bricks.map((brick) => (brick === hit ? breakBrick(brick) : brick)),
    score: game.score + 1,
    ballYDirection: 'DOWN',
    returns: 0,
  }
}

function changeBallDirection(game: BrickGame, platformX: number): BrickGame {
  const { ballX, ballY, width } = game
  const xDirection = ballX < 0 ? 'RIGHT' : ballX > width - BALL ? 'LEFT' : game.ballXDirection
  const bounced = { ...game, ballXDirection: xDirection } as const
  if (ballY >= platformY(game) - BALL) {
    return isBallTouchesToPlatform(game, platformX)
      ? { ...bounced, ballYDirection: 'UP', returns: game.returns + 1 }
      : { ...bounced, gameOver: true }
  }
  return ballY < TOP ? { ...bounced, ballYDirection: 'DOWN' } : bounced
}

const isBallTouchesToPlatform = (game: BrickGame, platformX: number) =>
  game.ballX >= platformX && game.ballX <= platformX + platformWidth(game)

/**
 * Moves the ball by one tick. On some screen sizes its path would become an endless loop that misses the last bricks.
 * After more than ten returns without a broken brick, the ball therefore flies a little steeper.
 */
function moveBall(game: BrickGame): BrickGame {
  const speedX = game.returns > 10 ? SPEED - 0.5 : SPEED
  return {
    ...game,
    ballX: game.ballX + (game.ballXDirection === 'RIGHT' ? speedX : -speedX),
    ballY: game.ballY + (game.ballYDirection === 'DOWN' ? SPEED : -SPEED),
  }
}
