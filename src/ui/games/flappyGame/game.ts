import { computed, createModel, effect, signal } from '@preact/signals'
import { secureRandom } from '@/toolkit/device/random'
import { screenSize } from '@/toolkit/device/screen'
import { mix } from '@/toolkit/motion/curves'
import { autoReset } from '@/ui/games/autoReset'
import { eachStep } from '@/ui/games/eachStep'
import { onNewSize } from '@/ui/games/onNewSize'
import { flap, newGame, STEP_MS, step } from './rules'

export type FlappyBall = InstanceType<typeof FlappyBall>
/** The state of one round, from the pause before the ball starts to fall until it hits a bric. */
export const FlappyBall = createModel(() => {
  const game = signal(newGame(screenSize.peek(), secureRandom))
  /** For interpolation: the game before the last step, and how much of the next step has passed, 0 to 1. */
  const previous = signal(game.peek())
  const stepProgress = signal(0)

  const newField = autoReset(1000, game.peek())
  const gameOver = computed(() => game.value.gameOver)
  const playing = computed(() => !newField.value && !gameOver.value)
  // When the screen size changes, the round starts again, but a game that is over stays over.
  onNewSize(game, playing, () => {
    const field = { ...newGame(screenSize.peek(), secureRandom), gameOver: gameOver.peek() }
    newField.value = field
    game.value = field
    previous.value = field
  })
  effect(() => {
    if (!playing.value) return
    return eachStep(
      STEP_MS,
      () => {
        previous.value = game.peek()
        game.value = step(game.peek(), secureRandom)
      },
      (progress) => {
        stepProgress.value = progress
      },
    )
  })

  return {
    game,
    gameOver,
    /** Ball and brics are interpolated between their last two positions, to move smoothly at every refresh rate. */
    ballY: computed(() => mix(previous.value.circleDy, game.value.circleDy, stepProgress.value)),
    /** The left edge of each pair of brics. A pair that reappears on the right jumps there without interpolation. */
    bricsX: computed(() =>
      game.value.topBrics.map(({ x }, index) => {
        const from = previous.value.topBrics[index]?.x ?? x
        return x > from ? x : mix(from, x, stepProgress.value)
      }),
    ),
    onTap() {
      if (playing.peek()) game.value = flap(game.peek())
    },
  }
})
