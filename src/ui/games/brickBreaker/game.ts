import { computed, createModel, effect, signal } from '@preact/signals'
import { screenSize } from '@/toolkit/device/screen'
import { mix } from '@/toolkit/motion/curves'
import { eachStep } from '@/ui/games/eachStep'
import { justLaid } from '@/ui/games/justLaid'
import { onNewSize } from '@/ui/games/onNewSize'
import { type BrickGame, newGame, platformWidth, tick } from './rules'

const TICK_MS = 10
/** The platform moves a little less than the finger. */
const PLATFORM_PACE = 1.275
/** px a tick, while an arrow key is held down. */
const KEY_PACE = 5

export type BrickBreaker = InstanceType<typeof BrickBreaker>
/** A game under way. The platform can be moved before it starts, and keeps its place when it starts again. */
export const BrickBreaker = createModel(() => {
  const game = signal(newGame(screenSize.peek()))
  /** The game a tick ago, and the way since then to the next tick, 0 to 1. */
  const before = signal(game.peek())
  const nextTick = signal(0)

  const platform = signal(0.5)
  const platformX = computed(() => platform.value * (game.value.width - platformWidth(game.value)))

  const started = signal(false)
  const fresh = justLaid<BrickGame>(500)
  const result = computed(() => {
    if (game.value.gameCompleted) return 'won'
    return game.value.gameOver ? 'lost' : undefined
  })
  const playing = computed(() => started.value && !fresh.value && !result.value)
  effect(() => {
    if (!playing.value) return
    return eachStep(
      TICK_MS,
      () => {
        before.value = game.peek()
        game.value = tick(game.peek(), platformX.peek())
      },
      (way) => {
        nextTick.value = way
      },
    )
  })

  /** For another round; one that has ended keeps its result. */
  const layField = (ended?: Pick<BrickGame, 'score' | 'gameOver' | 'gameCompleted'>) => {
    const laid = { ...newGame(screenSize.peek(), game.peek().ballXDirection), ...ended }
    fresh.value = laid
    game.value = laid
    before.value = laid
  }
  onNewSize(game, playing, () => {
    const { score, gameOver, gameCompleted } = game.peek()
    layField(result.peek() && { score, gameOver, gameCompleted })
  })

  const movePlatform = (distance: number) => {
    if (result.peek()) return
    const moved = platform.peek() + (distance / game.peek().width) * PLATFORM_PACE
    platform.value = Math.min(1, Math.max(0, moved))
  }
  /** Which way the keys push it: -1 to the left, 1 to the right. */
  const pushed = signal(0)
  effect(() => {
    const way = pushed.value
    if (way) return eachStep(TICK_MS, () => movePlatform(way * KEY_PACE))
  })

  return {
    game,
    result,
    platformX,
    /** Drawn between its last two places, so that it glides on every screen. */
    ball: computed(() => ({
      x: mix(before.value.ballX, game.value.ballX, nextTick.value),
      y: mix(before.value.ballY, game.value.ballY, nextTick.value),
    })),
    startTimer() {
      started.value = true
    },
    movePlatform,
    steer(way: number) {
      pushed.value = way
    },
    restartGame: () => layField(),
  }
})
