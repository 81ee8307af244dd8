import './music.css'
import { useComputed } from '@preact/signals'
import { BackButton } from '@/toolkit/controls/BackButton'
import { BackGuard } from '@/toolkit/pages/BackGuard'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { CurrentTrackPanel } from './CurrentTrackPanel'
import { fadeOut } from './choreography'
import { type Player, usePlayer } from './player'
import { TracksPageView } from './TracksPageView'

/** Songs on cards. Dragging a card down opens its track, and going back returns to the cards. */
export function MusicPlayerUxScreen() {
  useStatusBar('light', '--background')
  const player = usePlayer()
  return (
    <BackGuard onBack={player.onBackButtonPress}>
      <main class="relative size-full overflow-hidden border-x-0 text-white">
        <MusicLogoAndBackButton player={player} />
        <TracksPageView player={player} />
        <MusicPlayerContainer player={player} />
        <CurrentTrackPanel player={player} />
      </main>
    </BackGuard>
  )
}

const useFadeOut = (player: Player) =>
  useComputed(() => fadeOut(player.currentSelectedTrackAnimationController.progress.value))

const MusicLogoAndBackButton = ({ player }: { player: Player }) => (
  <header
    class="absolute inset-x-[5vw] top-[7.5dvh] flex items-center pt-10 sideways:top-[1dvh]"
    style={useFadeOut(player)}
  >
    <BackButton class="size-40! bg-primary/15 text-17.5!" />
    <img
      src="assets/images/animatedScreens/musicAnimation/music_logo.svg"
      alt="ondaro"
      class="absolute inset-x-0 mx-auto"
    />
  </header>
)

/** A small player. Display only: it always shows the same song, and nothing in it responds to taps. */
const MusicPlayerContainer = ({ player }: { player: Player }) => (
  <footer
    class="absolute inset-x-[5vw] bottom-25 flex h-[11.25dvh] items-center rounded-15 bg-secondary px-15 py-5"
    style={useFadeOut(player)}
  >
    <div class="flex h-3/4 w-1/5 items-center justify-center sideways:h-full">
      <img
        src="assets/images/animatedScreens/musicAnimation/music_d.jpg"
        alt=""
        class="max-h-full max-w-full rounded-15 sideways:rounded-5"
      />
    </div>
    <div class="ms-[7.5%] min-w-0 grow">
      <p class="truncate text-18/21 font-semibold">Tidelines</p>
      <p class="mt-7.5 truncate text-12/14 text-on-secondary">Open Water</p>
    </div>
    <div class="flex size-50 shrink-0 items-center justify-center rounded-full bg-surface sideways:size-32">
      <img src="assets/images/animatedScreens/musicAnimation/pause.svg" alt="" class="sideways:scale-75" />
    </div>
  </footer>
)
