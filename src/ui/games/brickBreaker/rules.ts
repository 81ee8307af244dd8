import { type Brick, breakBrick, layBricks, TOP } from './brick'

type BallDirection = 'UP' | 'DOWN' | 'LEFT' | 'RIGHT'

export interface BrickGame {
  /** The screen's size when the game began. */
  readonly width: number
  readonly height: number
  /** The ball's top left corner. */
  readonly ballX: number
  readonly ballY: number
  readonly ballXDirection: BallDirection
  readonly ballYDirection: BallDirection
  readonly bricks: readonly Brick[]
  readonly score: number
  readonly gameOver: boolean
  readonly gameCompleted: boolean
  /** How often the platform has sent the ball back since it last broke a brick. */
  readonly returns: number
}

const BALL = 20
/** px a tick, both ways. */
const SPEED = 3

export const platformWidth = (game: BrickGame) => 0.3 * game.width
/** The platform's top edge. */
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
  bricks: layBricks({ width, height }),
  score: 0,
  gameOver: false,
  gameCompleted: false,
  returns: 0,
})

/** What happens in 10 ms. `platformX` is the platform's left edge. */
export function tick(game: BrickGame, platformX: number): BrickGame {
  const next = moveBall(changeBallDirection(breakBricks(game), platformX))
  return { ...next, gameCompleted: next.bricks.every((brick) => brick.isBroken) }
}

/** At most one brick a tick. Only the ball's top left corner breaks bricks. */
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
  const atWall = ballX < 0 ? 'RIGHT' : ballX > width - BALL ? 'LEFT' : game.ballXDirection
  const turned = { ...game, ballXDirection: atWall } as const
  if (ballY >= platformY(game) - BALL) {
    return isBallTouchesToPlatform(game, platformX)
      ? { ...turned, ballYDirection: 'UP', returns: game.returns + 1 }
      : { ...turned, gameOver: true }
  }
  return ballY < TOP ? { ...turned, ballYDirection: 'DOWN' } : turned
}

const isBallTouchesToPlatform = (game: BrickGame, platformX: number) =>
  game.ballX >= platformX && game.ballX <= platformX + platformWidth(game)

/**
 * On some screens the ball's path closes to a loop that misses the last bricks. After ten returns in vain it flies a
 * little steeper, and leaves the loop.
 */
function moveBall(game: BrickGame): BrickGame {
  const across = game.returns > 10 ? SPEED - 0.5 : SPEED
  return {
    ...game,
    ballX: game.ballX + (game.ballXDirection === 'RIGHT' ? across : -across),
    ballY: game.ballY + (game.ballYDirection === 'DOWN' ? SPEED : -SPEED),
  }
}
