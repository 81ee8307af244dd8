import { computed, createModel, effect, signal } from '@preact/signals'
import { screenSize } from '@/toolkit/device/screen'
import { mix } from '@/toolkit/motion/curves'
import { autoReset } from '@/ui/games/autoReset'
import { eachStep } from '@/ui/games/eachStep'
import { onNewSize } from '@/ui/games/onNewSize'
import { type BrickGame, newGame, platformWidth, tick } from './rules'

const TICK_MS = 10
/**
 * How fast the platform follows a drag. At 1, a drag across the whole field would move it from one end to the other. At
 * this value, it moves about 0.9 px for each px of the finger.
 */
const PLATFORM_PACE = 1.275
/** While an arrow key is held down, each tick moves the platform like a drag of this length in px. */
const KEY_PACE = 5

export type BrickBreaker = InstanceType<typeof BrickBreaker>
/** The state of the game. The platform can be moved before the start, and keeps its position after a restart. */
export const BrickBreaker = createModel(() => {
  const game = signal(newGame(screenSize.peek()))
  /** For interpolation: the game before the last tick, and how much of the next tick has passed, 0 to 1. */
  const previous = signal(game.peek())
  const tickProgress = signal(0)

  const platform = signal(0.5)
  const platformX = computed(() => platform.value * (game.value.width - platformWidth(game.value)))

  const started = signal(false)
  const newField = autoReset<BrickGame>(500)
  const result = computed(() => {
    if (game.value.gameCompleted) return 'won'
    return game.value.gameOver ? 'lost' : undefined
  })
  const playing = computed(() => started.value && !newField.value && !result.value)
  effect(() => {
    if (!playing.value) return
    return eachStep(
      TICK_MS,
      () => {
        previous.value = game.peek()
        game.value = tick(game.peek(), platformX.peek())
      },
      (progress) => {
        tickProgress.value = progress
      },
    )
  })

  /** Creates a new field. `ended` is the result that stays on display if the screen is resized after a round. */
  const createField = (ended?: Pick<BrickGame, 'score' | 'gameOver' | 'gameCompleted'>) => {
    const field = { ...newGame(screenSize.peek(), game.peek().ballXDirection), ...ended }
    newField.value = field
    game.value = field
    previous.value = field
  }
  onNewSize(game, playing, () => {
    const { score, gameOver, gameCompleted } = game.peek()
    createField(result.peek() && { score, gameOver, gameCompleted })
  })

  const movePlatform = (distance: number) => {
    if (result.peek()) return
    const position = platform.peek() + (distance / game.peek().width) * PLATFORM_PACE
    platform.value = Math.min(1, Math.max(0, position))
  }
  /** Direction in which the arrow keys move the platform: -1 is left, 1 is right. */
  const keyDirection = signal(0)
  effect(() => {
    const direction = keyDirection.value
    if (direction) return eachStep(TICK_MS, () => movePlatform(direction * KEY_PACE))
  })

  return {
    game,
    result,
    platformX,
    /** Interpolated between its last two positions, so that the ball moves smoothly at every refresh rate. */
    ball: computed(() => ({
      x: mix(previous.value.ballX, game.value.ballX, tickProgress.value),
      y: mix(previous.value.ballY, game.value.ballY, tickProgress.value),
    })),
    startTimer() {
      started.value = true
    },
    movePlatform,
    steer(direction: number) {
      keyDirection.value = direction
    },
    restartGame: () => createField(),
  }
})
