import './brickBreaker.css'
import { useComputed, useModel, useSignal, useSignalEffect } from '@preact/signals'
import { useEffect, useMemo } from 'preact/hooks'
import { useWait } from '@/toolkit/motion/wait'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { showResult } from '@/ui/games/ResultDialog'
import { useHeldKeys } from '@/ui/games/useHeldKeys'
import PlayIcon from '~icons/ic/baseline-play-arrow'
import type { Brick } from './brick'
import { BrickBreaker } from './game'
import { platformWidth, platformY } from './rules'

export function BrickBreakerScreen() {
  useStatusBar('light', '#000000')
  const breaker = useModel(BrickBreaker)
  const isGameReady = useSignal(false)
  const gameStarted = useSignal(false)
  const wait = useWait()
  useEffect(() => {
    wait(500).then(() => {
      isGameReady.value = true
    })
  }, [])
  useResultDialog(breaker)
  useHeldKeys((held) => breaker.steer(Number(held.has('ArrowRight')) - Number(held.has('ArrowLeft'))))

  const start = () => {
    if (!isGameReady.peek()) return
    gameStarted.value = true
    breaker.startTimer()
  }
  return (
    <main class="relative size-full overflow-hidden border-x-0 text-white">
      {isGameReady.value && <Field breaker={breaker} />}
      {!gameStarted.value && (
        <button
          type="button"
          aria-label="Start"
          class="ink absolute right-[max(16px,var(--end-inset))] bottom-[max(16px,var(--bottom-inset))] flex size-56 items-center justify-center rounded-full bg-white text-black elevation-6"
          onClick={start}
        >
          <PlayIcon class="text-40" />
        </button>
      )}
    </main>
  )
}

function useResultDialog(breaker: BrickBreaker) {
  const navigation = useNavigation()
  useSignalEffect(() => {
    if (!breaker.result.value) return
    const won = breaker.result.value === 'won'
    showResult(navigation, {
      title: won ? 'You won' : 'Game over',
      text: `Score is : ${breaker.game.peek().score}`,
      answers: ['Restart', 'Exit'],
      press: won ? 'ink' : 'dims',
    }).then((answer) => (answer === 'Restart' ? breaker.restartGame() : navigation.pop()))
  })
}

const Field = ({ breaker }: { breaker: BrickBreaker }) => (
  <div class="absolute inset-0 transition-opacity starting:opacity-0" dir="ltr">
    <Bricks breaker={breaker} />
    <BallContainer breaker={breaker} />
    <PlatformContainer breaker={breaker} />
    <Score breaker={breaker} />
    <DragStrip onDrag={breaker.movePlatform} />
  </div>
)

function Bricks({ breaker }: { breaker: BrickBreaker }) {
  const bricks = useComputed(() => breaker.game.value.bricks)
  return (
    <>
      {bricks.value.map((brick, index) => (
        <BrickContainer key={index} {...brick} />
      ))}
    </>
  )
}

const BrickContainer = ({ x, y, width, height, isBroken }: Brick) => (
  <div
    class={`absolute rounded-5 bg-white ${isBroken ? 'scale-50 opacity-0 transition duration-120' : ''}`}
    style={`left:${x}px;top:${y}px;width:${width}px;height:${height}px`}
  />
)

function BallContainer({ breaker }: { breaker: BrickBreaker }) {
  const style = useComputed(() => `transform:translate(${breaker.ball.value.x}px,${breaker.ball.value.y}px)`)
  return (
    <div class="absolute top-0 left-0 size-20 rounded-full bg-white will-change-transform" style={style} />
  )
}

function PlatformContainer({ breaker }: { breaker: BrickBreaker }) {
  const style = useComputed(() => {
    const field = breaker.game.value
    return `width:${platformWidth(field)}px;top:${platformY(field)}px;transform:translateX(${breaker.platformX.value}px)`
  })
  return <div class="absolute left-0 h-30 bg-white will-change-transform" style={style} />
}

function Score({ breaker }: { breaker: BrickBreaker }) {
  const score = useComputed(() => breaker.game.value.score)
  return <p class="absolute bottom-30 left-[max(20px,var(--start-inset))] text-18/22">Score : {score}</p>
}

/**
 * The area in which fingers drag the platform. They move it from the first pixel on, even at the screen's edge, where a
 * swipe would normally go back.
 */
function DragStrip({ onDrag }: { onDrag: (distance: number) => void }) {
  /** Last x position of each finger: players who alternate thumbs put one down before they lift the other. */
  const fingers = useMemo(() => new Map<number, number>(), [])
  return (
    <div
      class="absolute inset-x-0 bottom-0 h-[30dvh] touch-none"
      onPointerDown={(event) => {
        event.stopPropagation()
        event.currentTarget.setPointerCapture(event.pointerId)
        fingers.set(event.pointerId, event.clientX)
      }}
      onPointerMove={({ pointerId, clientX }) => {
        const last = fingers.get(pointerId)
        if (last === undefined) return
        onDrag(clientX - last)
        fingers.set(pointerId, clientX)
      }}
      onLostPointerCapture={({ pointerId }) => {
        fingers.delete(pointerId)
      }}
    />
  )
}
