import { computed, createModel, effect, signal } from '@preact/signals'
import { secureRandom } from '@/toolkit/device/random'
import { screenSize } from '@/toolkit/device/screen'
import { mix } from '@/toolkit/motion/curves'
import { eachStep } from '@/ui/games/eachStep'
import { justLaid } from '@/ui/games/justLaid'
import { onNewSize } from '@/ui/games/onNewSize'
import { flap, newGame, STEP_MS, step } from './rules'

export type FlappyBall = InstanceType<typeof FlappyBall>
/** One game, from the still picture at its start to the bric that ends it. */
export const FlappyBall = createModel(() => {
  const game = signal(newGame(screenSize.peek(), secureRandom))
  /** The game a step ago, and the way since then to the next step, 0 to 1. */
  const before = signal(game.peek())
  const nextStep = signal(0)

  const fresh = justLaid(1000, game.peek())
  const gameOver = computed(() => game.value.gameOver)
  const playing = computed(() => !fresh.value && !gameOver.value)
  // It begins again; one that is over stays so.
  onNewSize(game, playing, () => {
    const laid = { ...newGame(screenSize.peek(), secureRandom), gameOver: gameOver.peek() }
    fresh.value = laid
    game.value = laid
    before.value = laid
  })
  effect(() => {
    if (!playing.value) return
    return eachStep(
      STEP_MS,
      () => {
        before.value = game.peek()
        game.value = step(game.peek(), secureRandom)
      },
      (way) => {
        nextStep.value = way
      },
    )
  })

  return {
    game,
    gameOver,
    /** Drawn between their last two places, so that they glide on every screen. */
    ballY: computed(() => mix(before.value.circleDy, game.value.circleDy, nextStep.value)),
    /** The left edges of the pairs. One that comes in again on the right is there at once. */
    bricsX: computed(() =>
      game.value.topBrics.map(({ x }, place) => {
        const from = before.value.topBrics[place]?.x ?? x
        return x > from ? x : mix(from, x, nextStep.value)
      }),
    ),
    onTap() {
      if (playing.peek()) game.value = flap(game.peek())
    },
  }
})
