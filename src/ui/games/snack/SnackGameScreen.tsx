import './snack.css'
import { useModel } from '@preact/signals'
import type { ComponentType } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { ResultLayer } from '@/ui/games/ResultDialog'
import { useHeldKeys } from '@/ui/games/useHeldKeys'
import DownIcon from '~icons/ic/baseline-arrow-downward'
import RightIcon from '~icons/ic/baseline-arrow-forward'
import UpIcon from '~icons/ic/baseline-arrow-upward'
import LeftIcon from '~icons/ic/round-arrow-back'
import { Snack } from './game'
import type { SnackDirection, SnackGame } from './rules'

/** If several arrow keys are held down, the first one in this list wins. */
const arrows: readonly [key: string, direction: SnackDirection][] = [
  ['ArrowLeft', 'left'],
  ['ArrowRight', 'right'],
  ['ArrowUp', 'up'],
  ['ArrowDown', 'down'],
]

export function SnackGameScreen() {
  useStatusBar('light', '--background')
  const navigation = useNavigation()
  const snack = useModel(Snack)
  useHeldKeys((held) => {
    const first = arrows.find(([key]) => held.has(key))
    if (first) snack.turnTo(first[1])
  })
  const { score, gameOver } = snack.game.value
  return (
    <main class="relative size-full pt-(--top-inset) text-white/80">
      <Grid game={snack.game.value} />
      <ControlMenu inert={gameOver} onTurn={snack.turnTo} />
      <p class="absolute bottom-[calc(115px+var(--bottom-inset))] left-20 text-18/22">Score : {score}</p>
      {gameOver && (
        <ResultLayer
          class="edge-to-edge bg-black/40"
          text={`Score ${score}`}
          answers={['Back', 'Play Again']}
          onAnswer={(answer) => (answer === 'Back' ? navigation.pop() : snack.reStart())}
        />
      )}
    </main>
  )
}

/** The playing field, as wide as the screen. On short screens it is smaller, to leave space for the arrow buttons. */
const Grid = ({ game }: { game: SnackGame }) => (
  <div
    class="mx-auto grid w-[min(100vw,(100dvh-var(--top-inset)-var(--bottom-inset)-180px)*var(--shape))] gap-2.5 p-2.5"
    dir="ltr"
    style={`--shape:${game.columns / game.rows};grid-template-columns:repeat(${game.columns},1fr)`}
  >
    {Array.from({ length: game.columns * game.rows }, (_, index) => (
      <div key={index} class={`relative aspect-square rounded-2.5 ${gridContainerColor(game, index)}`}>
        {index === game.snackCells[0] && (
          <div class="absolute inset-y-0 right-5 my-auto size-10 rounded-full bg-(--eye)" />
        )}
      </div>
    ))}
  </div>
)

function gridContainerColor({ snackCells, foodIndex }: SnackGame, index: number) {
  if (snackCells.includes(index)) return 'bg-(--snake)'
  return index === foodIndex ? 'bg-(--food)' : 'bg-white/80 transition-colors duration-100'
}

interface ControlMenuProps {
  inert: boolean
  onTurn: (direction: SnackDirection) => void
}

const ControlMenu = ({ inert, onTurn }: ControlMenuProps) => (
  <div
    inert={inert}
    class="absolute inset-x-0 bottom-[calc(15px+var(--bottom-inset))] mx-auto flex w-max flex-col items-center"
    dir="ltr"
  >
    <ControlButton label="Up" icon={UpIcon} onTap={() => onTurn('up')} />
    <div class="flex">
      <ControlButton label="Left" icon={LeftIcon} onTap={() => onTurn('left')} />
      <ControlButton label="Down" icon={DownIcon} onTap={() => onTurn('down')} />
      <ControlButton label="Right" icon={RightIcon} onTap={() => onTurn('right')} />
    </div>
  </div>
)

interface ControlButtonProps {
  label: string
  icon: ComponentType<{ class?: string }>
  onTap: () => void
}

/** Responds on `pointerdown`: waiting until the finger lifts could turn the snake one move too late. */
const ControlButton = ({ label, icon: Icon, onTap }: ControlButtonProps) => (
  <button
    type="button"
    aria-label={label}
    class="raised m-8 flex size-65 touch-none items-center justify-center rounded-20 bg-background"
    onPointerDown={onTap}
    onClick={(event) => {
      const byKeyboard = event.detail === 0
      if (byKeyboard) onTap()
    }}
  >
    <Icon class="text-24" />
  </button>
)
