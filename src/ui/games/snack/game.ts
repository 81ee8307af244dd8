import { computed, createModel, effect, signal } from '@preact/signals'
import { secureRandom } from '@/toolkit/device/random'
import { screenSize } from '@/toolkit/device/screen'
import { createWait } from '@/toolkit/motion/wait'
import { eachStep } from '@/ui/games/eachStep'
import { gridFor, move, newGame, type SnackDirection, turn } from './rules'

const MOVE_MS = 400

/** A game under way, on a grid that is measured once. */
export const Snack = createModel(() => {
  const grid = gridFor(screenSize.peek())
  const game = signal(newGame(grid, secureRandom))
  const started = signal(false)
  const playing = computed(() => started.value && !game.value.gameOver)
  /** Yet to be made, one a move: two quick ones would else fold the snake back on itself. */
  let turns: readonly SnackDirection[] = []

  const { wait, end } = createWait()
  effect(() => end)
  wait(100).then(() => {
    started.value = true
  })
  effect(() => {
    if (!playing.value) return
    return eachStep(MOVE_MS, () => {
      const [next = game.peek().snackDirection, ...later] = turns
      turns = later
      game.value = move(turn(game.peek(), next), secureRandom)
    })
  })

  return {
    game,
    turnTo(direction: SnackDirection) {
      const last = turns.at(-1) ?? game.peek().snackDirection
      if (direction !== last) turns = [...turns.slice(0, 1), direction]
    },
    reStart() {
      turns = []
      game.value = newGame(grid, secureRandom)
    },
  }
})
