import { useComputed, useSignal } from '@preact/signals'
import { type Player, useSound } from '@/toolkit/media/player'
import { usePlayStatus } from '@/toolkit/media/playStatus'
import { SeekBar } from '@/toolkit/media/SeekBar'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { remoteUrl } from '@/toolkit/pictures/store'
import { formatDuration } from '@/toolkit/texts/dates'
import CloseIcon from '~icons/ic/baseline-clear'
import { CornerButton } from '../shared/CornerButton'
import { Icon } from '../shared/Icon'
import { Picture } from '../shared/pictures'
import { RoundIcon } from '../shared/RoundIcon'
import { type HomeModel, homeList } from './homeList'

/** Plays the same sound of the sea for every session. A tap outside the controls hides them, another shows them. */
export function PlayMeditationActivity({ index = 9 }: { index?: number }) {
  useStatusBar('light', '--slate')
  const navigation = useNavigation()
  const session = homeList[index] as HomeModel
  const player = useSound(remoteUrl('meditationApp/shore.mp3'), {
    title: session.name,
    artist: session.author,
    picture: remoteUrl(`meditationApp/${session.picture}.webp`),
  })
  const showControls = useSignal(true)
  const { playStatus, playOrPause } = usePlayStatus(player)
  return (
    <main class="relative size-full border-x-0 text-center text-white">
      <Picture name={session.picture} class="size-full rtl:-scale-x-100" />
      <button
        type="button"
        aria-label={showControls.value ? 'Hide controls' : 'Show controls'}
        class={`absolute inset-0 text-center font-heading text-38/44 font-bold ${showControls.value ? 'bg-black/55' : 'bg-linear-to-b from-primary/75 to-primary-container/75'}`}
        onClick={() => {
          showControls.value = !showControls.value
        }}
      >
        {!showControls.value && session.duration}
      </button>
      {showControls.value && (
        <>
          <Controls name={session.name} player={player} isPlaying={playStatus.value} onPlay={playOrPause} />
          <CornerButton label="Close" onTap={() => navigation.pop()}>
            <CloseIcon />
          </CornerButton>
        </>
      )}
    </main>
  )
}

interface ControlsProps {
  name: string
  player: Player
  isPlaying: boolean
  onPlay: () => void
}

/**
 * Only the play button and the seek bar respond to taps. All other taps reach the full-screen button behind the
 * controls, which hides them. On short screens, the gaps between the controls shrink.
 */
const Controls = ({ name, player, isPlaying, onPlay }: ControlsProps) => (
  <div class="pointer-events-none absolute inset-0 flex flex-col px-column-[0px] pt-(--top-inset) pb-[calc(16px+var(--bottom-inset))]">
    <span class="h-[calc(100dvh/15)]" />
    <h1 class="line-clamp-2 shrink-0 px-60 font-heading text-38/44 font-bold">{name}</h1>
    <p class="shrink-0 pt-15 text-18/22">Stretching</p>
    <span class="h-[calc(100dvh/3.9)]" />
    <div dir="ltr" class="flex shrink-0 items-center justify-center gap-10">
      <RoundIcon name="backward.svg" class="size-40 bg-background/55" />
      <button
        type="button"
        aria-label={isPlaying ? 'Pause' : 'Play'}
        class="ink pointer-events-auto flex size-100 items-center justify-center rounded-full bg-background/55"
        onClick={onPlay}
      >
        <Icon name={isPlaying ? 'pause.big.svg' : 'play.big.svg'} class="size-44" />
      </button>
      <RoundIcon name="forward.svg" class="size-40 bg-background/55" />
    </div>
    <span class="h-[calc(100dvh/5)]" />
    <SeekRow player={player} />
    <span class="h-[calc(100dvh/15)]" />
    <div class="flex shrink-0 justify-end gap-10 pe-20">
      <RoundIcon name="fav.svg" class="size-38 bg-background/55" />
      <RoundIcon name="share.svg" class="size-38 bg-background/55" />
    </div>
  </div>
)

function SeekRow({ player }: { player: Player }) {
  const elapsed = useComputed(() => formatDuration(player.position.value))
  const remaining = useComputed(() => formatDuration(player.duration.value - player.position.value))
  return (
    <div dir="ltr" class="pointer-events-auto shrink-0 px-6">
      <SeekBar
        player={player}
        class="text-primary"
        trackClass="h-2"
        restClass="bg-[#e0e0e0]"
        bufferedClass="bg-[#bbdefb]"
      />
      <p class="-mt-6 flex justify-between px-10 text-14/18 tabular-nums">
        <span>{elapsed}</span>
        <span>{remaining}</span>
      </p>
    </div>
  )
}
