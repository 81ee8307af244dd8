import './flappyGame.css'
import { useComputed, useModel, useSignal, useSignalEffect } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { ResultLayer } from '@/ui/games/ResultDialog'
import { useHeldKeys } from '@/ui/games/useHeldKeys'
import type { Bric } from './bric'
import { FlappyBall } from './game'
import { RADIUS } from './rules'

export function FlappyBallScreen() {
  useStatusBar('light', '#000000')
  const navigation = useNavigation()
  const round = useSignal(1)
  const isGameOver = useSignal(false)
  const playAgain = () => {
    isGameOver.value = false
    round.value += 1
  }
  return (
    <main class="relative size-full border-x-0">
      <GameArea
        key={round.value}
        onGameOver={() => {
          isGameOver.value = true
        }}
      />
      {isGameOver.value && (
        <ResultLayer
          class="bg-white/30"
          title="Game Over"
          answers={['Play Agian', 'Go Back']} // sic
          press="ink"
          onAnswer={(answer) => (answer === 'Go Back' ? navigation.pop() : playAgain())}
        />
      )}
    </main>
  )
}

/** One round of the game. A tap anywhere or the space bar lifts the ball. */
function GameArea({ onGameOver }: { onGameOver: () => void }) {
  const flappyBall = useModel(FlappyBall)
  useSignalEffect(() => {
    if (flappyBall.gameOver.value) onGameOver()
  })
  useHeldKeys((held) => {
    if (held.has(' ')) flappyBall.onTap()
  })
  return (
    <div
      class="absolute inset-0 touch-none overflow-hidden"
      dir="ltr"
      role="application"
      aria-label="Flappy ball"
      onPointerDown={flappyBall.onTap}
    >
      <Ball flappyBall={flappyBall} />
      {flappyBall.game.peek().topBrics.map((_, index) => (
        <BricPair key={index} flappyBall={flappyBall} index={index} />
      ))}
    </div>
  )
}

function Ball({ flappyBall }: { flappyBall: FlappyBall }) {
  const style = useComputed(() => {
    const x = flappyBall.game.value.circleDx
    return `transform:translate(${x - RADIUS}px,${flappyBall.ballY.value - RADIUS}px)`
  })
  return (
    <div class="absolute top-0 left-0 size-60 rounded-full bg-white will-change-transform" style={style} />
  )
}

/** A top bric and the bottom bric below it, which move together. */
function BricPair({ flappyBall, index }: { flappyBall: FlappyBall; index: number }) {
  const { game, bricsX } = flappyBall
  const style = useComputed(() => `transform:translateX(${bricsX.value[index]}px)`)
  const top = useComputed(() => heightStyle(game.value.topBrics[index]))
  const bottom = useComputed(() => heightStyle(game.value.bottomBrics[index]))
  return (
    <div class="absolute inset-y-0 left-0 w-[7.5vw] will-change-transform" style={style}>
      <div class="absolute inset-x-0 top-0 bg-white" style={top} />
      <div class="absolute inset-x-0 bottom-0 bg-white" style={bottom} />
    </div>
  )
}

const heightStyle = (bric?: Bric) => `height:${100 * (bric?.height ?? 0)}%`
