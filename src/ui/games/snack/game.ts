import { computed, createModel, effect, signal } from '@preact/signals'
import { secureRandom } from '@/toolkit/device/random'
import { screenSize } from '@/toolkit/device/screen'
import { createWait } from '@/toolkit/motion/wait'
import { eachStep } from '@/ui/games/eachStep'
import { gridFor, move, newGame, type SnackDirection, turn } from './rules'

const MOVE_MS = 400

/** The state of the game. The grid's size is set once, when the page opens. */
export const Snack = createModel(() => {
  const grid = gridFor(screenSize.peek())
  const game = signal(newGame(grid, secureRandom))
  const started = signal(false)
  const playing = computed(() => started.value && !game.value.gameOver)

  const { wait, end } = createWait()
  effect(() => end)
  wait(100).then(() => {
    started.value = true
  })
  effect(() => {
    if (!playing.value) return
    return eachStep(MOVE_MS, () => {
      game.value = move(game.peek(), secureRandom)
    })
  })

  return {
    game,
    turnTo(direction: SnackDirection) {
      game.value = turn(game.peek(), direction)
    },
    reStart() {
      game.value = newGame(grid, secureRandom)
    },
  }
})
