import { useComputed } from '@preact/signals'
import type { ComponentChildren, ComponentType, RefObject } from 'preact'
import { useLayoutEffect, useRef } from 'preact/hooks'
import { BackButton } from '@/toolkit/controls/BackButton'
import type { AnimationControls } from '@/toolkit/motion/animation'
import { useNavigation } from '@/toolkit/pages/navigation'
import ChevronIcon from '~icons/ic/baseline-arrow-back-ios-new'
import BookmarkIcon from '~icons/ic/baseline-bookmark'
import QueueIcon from '~icons/ic/baseline-queue-music'
import GearIcon from '~icons/ic/baseline-settings'
import { albumFace, enteringRow, pictureFace, songImage, trackPanel } from './choreography'
import type { Player } from './player'
import { type Track, tracks } from './tracks'

/** The panel of the open track, which grows from the dragged card until it fills the screen. */
export function CurrentTrackPanel({ player }: { player: Player }) {
  const { currentSelectedTrackAnimationController, selectedDragCardAnimationController } = player
  const style = useComputed(() =>
    trackPanel(
      currentSelectedTrackAnimationController.progress.value,
      selectedDragCardAnimationController.progress.value,
    ),
  )
  // Render a track even while none is open, so that the panel is ready to move as soon as the user opens one.
  const track = tracks[Math.max(0, player.currentTrackIndex.value)] as Track
  return (
    <section
      class={`measured absolute top-0 overflow-hidden will-change-transform ${player.isTrackOpen.value ? '' : 'invisible'}`}
      style={style}
    >
      <CurrentTrack track={track} player={player} />
    </section>
  )
}

function CurrentTrack({ track, player }: { track: Track; player: Player }) {
  const navigation = useNavigation()
  const backButton = useComputed(
    () => `opacity:${player.currentTrackBackButtonAnimationController.progress.value}`,
  )
  const rows = player.currentTrackContentAnimationController
  const scroller = useRef<HTMLDivElement>(null)
  useFocusFromCard(scroller, player.isTrackOpen.value)
  return (
    <div ref={scroller} tabIndex={-1} class="scroll-y size-full outline-none">
      {/* On a phone in landscape, the picture is beside the texts and controls. */}
      <div class="relative flex min-h-full flex-col gap-[2.5cqh] overflow-clip pt-[7.5cqh] pb-20 sideways:justify-center sideways:py-0 sideways:ps-[54cqw] sideways:pe-[8cqw]">
        <div
          class="ms-[5vw] self-start sideways:absolute sideways:start-0 sideways:top-[5cqh]"
          style={backButton}
        >
          <BackButton class="size-40! bg-primary/15 text-17.5!" onTap={() => navigation.back()} />
        </div>
        <CurrentTrackImageAndArtistDetailsContainer track={track} player={player} />
        <EnteringRow controller={rows} from={0} class="px-[10vw] pt-20 sideways:p-0">
          <h1 class="text-20/24 font-bold">{track.name}</h1>
          <p class="text-16/19 font-medium text-on-secondary">{track.albumName}</p>
        </EnteringRow>
        <EnteringRow controller={rows} from={0.2} class="px-[10vw] pt-10 sideways:px-0">
          <CurrentTrackDuration track={track} />
        </EnteringRow>
        <EnteringRow controller={rows} from={0.4}>
          <ControlButtons />
        </EnteringRow>
        <EnteringRow controller={rows} from={0.6} class="flex flex-col items-center pt-20 sideways:hidden">
          <p class="text-16/19 font-medium">Tracks</p>
          <ChevronIcon class="-rotate-90 text-17.5" />
        </EnteringRow>
      </div>
    </div>
  )
}

/** Moves the focus to the track's panel when it opens, and back to the card when it closes. */
function useFocusFromCard(panel: RefObject<HTMLElement | null>, isOpen: boolean) {
  const card = useRef<HTMLElement>(null)
  useLayoutEffect(() => {
    if (isOpen) card.current = document.activeElement as HTMLElement
    const next = isOpen ? panel : card
    next.current?.focus({ preventScroll: true })
  }, [isOpen])
}

interface EnteringRowProps {
  controller: AnimationControls
  /** The controller's progress, 0 to 1, at which the row starts to move. */
  from: number
  /** How far the row rises, as a multiple of its height. */
  distance?: number
  class?: string
  children: ComponentChildren
}

const EnteringRow = ({
  controller,
  from,
  distance = 8,
  class: className = '',
  children,
}: EnteringRowProps) => (
  <div
    class={`will-change-transform ${className}`}
    style={useComputed(() => enteringRow(controller.progress.value, from, distance))}
  >
    {children}
  </div>
)

/** The track's picture, with the album's details on its back. A tap flips it. */
function CurrentTrackImageAndArtistDetailsContainer({ track, player }: { track: Track; player: Player }) {
  const { albumDetailsAnimationController, albumDetailsContentAnimationController } = player
  const size = useComputed(() => songImage(player.currentSelectedTrackAnimationController.progress.value))
  const picture = useComputed(() => pictureFace(albumDetailsAnimationController.progress.value))
  const album = useComputed(() => albumFace(albumDetailsAnimationController.progress.value))
  return (
    <div
      class="relative shrink-0 self-center max-w-[36.8dvh] sideways:max-w-none sideways:aside *:absolute *:inset-0 *:size-full *:rounded-20"
      style={size}
    >
      <button
        type="button"
        class="measured purple flex flex-col items-center justify-center"
        style={album}
        onClick={player.showPicture}
      >
        <EnteringRow controller={albumDetailsContentAnimationController} from={0} distance={1}>
          <p class="mb-[2.5cqh] text-20/24 font-bold">{track.albumName}</p>
        </EnteringRow>
        <EnteringRow controller={albumDetailsContentAnimationController} from={0.25} distance={1}>
          <p class="mb-[2.5cqh] line-clamp-6 px-10 text-center text-16/19 whitespace-pre-line">{ABOUT}</p>
        </EnteringRow>
        <EnteringRow
          controller={albumDetailsContentAnimationController}
          from={0.5}
          distance={1}
          class="flex px-8 pt-[5cqh]"
        >
          <CircularButtonContainer icon={GearIcon} />
          <CircularButtonContainer icon={BookmarkIcon} />
          <CircularButtonContainer icon={QueueIcon} />
        </EnteringRow>
      </button>
      <button
        type="button"
        aria-label={`About ${track.albumName}`}
        style={picture}
        onClick={player.showAlbum}
      >
        <img
          src={track.imageAsset}
          alt=""
          class="size-full rounded-20 object-cover landscape:object-[50%_35%]"
          decoding="sync"
        />
      </button>
    </div>
  )
}

const ABOUT = `
It is a long established fact that a reader will be distracted by the first good song.
These were written on night trains, between two cities and two winters, on a guitar that nobody has ever asked us to bring back, not even the uncle who lent it.
Play them loud, and in order: the last one answers the first.`

const CircularButtonContainer = ({ icon: Icon }: { icon: ComponentType<{ class: string }> }) => (
  <span class="mx-12.5 flex size-40 items-center justify-center rounded-full bg-secondary text-on-secondary">
    <Icon class="text-20" />
  </span>
)

/** Always `ltr`: playback bars run from left to right in right-to-left languages, too. */
const CurrentTrackDuration = ({ track }: { track: Track }) => (
  <div dir="ltr">
    <div class="h-5 overflow-hidden rounded-3 bg-background">
      <div class="purple h-full w-5/8 rounded-3" />
    </div>
    <p class="flex justify-between pt-10 text-16/19 font-medium text-on-secondary">
      <span>00:00</span>
      <span>{track.duration}</span>
    </p>
  </div>
)

const ControlButtons = () => (
  <div dir="ltr" class="flex items-center justify-center gap-25 sideways:gap-[2.6vw]">
    <ControlIcon name="previous" />
    <ControlIcon name="backword" />
    <div class="purple flex size-60 shrink-0 items-center justify-center rounded-full shadow-[0_2.5px_12.5px_#5d15b9]">
      <ControlIcon name="playbutton" />
    </div>
    <ControlIcon name="forward" />
    <ControlIcon name="next" />
  </div>
)

const ControlIcon = ({ name }: { name: string }) => (
  <img src={`assets/images/animatedScreens/musicAnimation/${name}.svg`} alt="" />
)
