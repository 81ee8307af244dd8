import { useComputed, useSignalEffect } from '@preact/signals'
import { type Player, useSound } from '@/toolkit/media/player'
import { usePlayStatus } from '@/toolkit/media/playStatus'
import { SeekBar } from '@/toolkit/media/SeekBar'
import { useAnimation } from '@/toolkit/motion/animation'
import { formatDuration } from '@/toolkit/texts/dates'
import RepeatIcon from '~icons/ic/baseline-repeat'
import ShuffleIcon from '~icons/ic/baseline-shuffle'
import NextIcon from '~icons/ic/baseline-skip-next'
import PreviousIcon from '~icons/ic/baseline-skip-previous'
import { CoverPage } from '../shared/CoverPage'
import type { MusicModel } from '../shared/music'
import { Options } from './Options'
import { playAndPause } from './playAndPause'

/** The player for a song. The song stops when the page closes. */
export function PlayMusic({ music }: { music: MusicModel }) {
  const song = useSound(music.musicUrl, {
    title: music.name,
    artist: music.artistName,
    picture: music.imgurl,
  })
  return (
    <CoverPage of={music} blurClass="blur-[7px]">
      <h1 class="px-20 pt-10 text-18/22 font-bold">{music.name}</h1>
      <p class="pt-5 text-14/17">{music.artistName}</p>
      <div class="flex w-full max-w-480 grow flex-col justify-evenly pb-(--bottom-inset)">
        <Options type="Song" />
        <PositionBar song={song} />
        <Transport song={song} />
      </div>
    </CoverPage>
  )
}

/** The seek bar, with the song's duration on the left and the remaining time on the right. */
const PositionBar = ({ song }: { song: Player }) => (
  <div dir="ltr" class="relative px-15 pt-10 pb-14">
    <SeekBar
      player={song}
      class="text-primary"
      trackClass="h-2"
      restClass="bg-(--field)"
      bufferedClass="bg-[#bbdefb]"
    />
    <p class="pointer-events-none absolute inset-x-25 bottom-0 flex justify-between text-14/17 tabular-nums">
      <span>{useComputed(() => formatDuration(song.duration.value))}</span>
      <span>{useComputed(() => formatDuration(song.duration.value - song.position.value))}</span>
    </p>
  </div>
)

/** The playback controls. Only the button in the middle works; the other icons are for display. */
function Transport({ song }: { song: Player }) {
  const playAndPauseAnimationController = useAnimation(500)
  const { playStatus, playOrPause } = usePlayStatus(song)
  useSignalEffect(() => {
    if (playStatus.value) playAndPauseAnimationController.forward()
    else playAndPauseAnimationController.reverse()
  })
  return (
    <div dir="ltr" class="flex items-center justify-around text-24">
      <ShuffleIcon />
      <PreviousIcon />
      <button
        type="button"
        aria-label={playStatus.value ? 'Pause' : 'Play'}
        class="flex size-50 items-center justify-center rounded-10 text-primary"
        onClick={playOrPause}
      >
        <svg viewBox="0 0 24 24" class="size-40" aria-hidden="true">
          <path
            fill="currentColor"
            d={useComputed(() => playAndPause(playAndPauseAnimationController.progress.value))}
          />
        </svg>
      </button>
      <NextIcon />
      <RepeatIcon />
    </div>
  )
}
