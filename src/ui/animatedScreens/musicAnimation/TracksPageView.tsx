import { useComputed } from '@preact/signals'
import { useRef } from 'preact/hooks'
import { Pager } from '@/toolkit/controls/Pager'
import { screenSize } from '@/toolkit/device/screen'
import { useDrag } from '@/toolkit/touch/drag'
import ChevronIcon from '~icons/ic/baseline-arrow-back-ios-new'
import StarIcon from '~icons/ic/round-star'
import { sinkingCards, trackCard } from './choreography'
import type { Player } from './player'
import { type Track, tracks } from './tracks'

export function TracksPageView({ player }: { player: Player }) {
  const style = useComputed(() => sinkingCards(player.selectedDragCardAnimationController.progress.value))
  return (
    <div
      inert={player.isTrackOpen}
      class="absolute inset-x-0 top-0 h-[58dvh] will-change-transform"
      style={style}
    >
      <Pager pager={player.pageController} fraction={0.75} class="size-full" label="Tracks">
        {(index) => <TrackCard track={tracks[index] as Track} index={index} player={player} />}
      </Pager>
    </div>
  )
}

function TrackCard({ track, index, player }: { track: Track; index: number; player: Player }) {
  const card = useRef<HTMLButtonElement>(null)
  useDragToOpen(card, index, player)
  const tabIndex = useComputed(() => (player.pageController.chosen.value === index ? 0 : -1))
  const styles = useComputed(() => trackCard(Math.abs(index - player.pageController.position.value)))
  return (
    <button
      ref={card}
      type="button"
      tabIndex={tabIndex}
      class="measured absolute inset-x-10 inset-y-0 rounded-20"
      onClick={({ detail }) => {
        const byKeyboard = detail === 0
        if (byKeyboard) player.openCurrentTrack(index)
      }}
    >
      <div
        class="absolute inset-0 origin-top rounded-20 bg-surface shadow-[0_40px_45px_20px_#0000001f] will-change-transform"
        style={useComputed(() => styles.value.surface)}
      />
      <div
        class="absolute inset-x-20 top-20 flex flex-col items-center text-center will-change-transform"
        style={useComputed(() => styles.value.content)}
      >
        <div class="aspect-[690/750] h-[50cqh] max-w-full overflow-hidden rounded-20">
          <img
            src={track.imageAsset}
            alt=""
            class="size-full object-cover will-change-transform"
            style={useComputed(() => styles.value.picture)}
          />
        </div>
        <p class="mt-[3.5cqh] max-w-full truncate text-18/21">{track.name}</p>
        <p class="mt-[1.75cqh] max-w-full truncate text-20/24 font-bold">{track.albumName}</p>
        <p class="mt-[1.25cqh] flex text-24 text-on-secondary">
          {Array.from({ length: track.stars }, (_, star) => (
            <StarIcon key={star} />
          ))}
        </p>
        <div
          class="absolute inset-x-0 top-full bottom-[calc(100%+40px-100cqh)] flex flex-col items-center justify-center gap-[1.25cqh] text-18/21 sideways:start-[65%] sideways:inset-y-0"
          style={useComputed(() => styles.value.hint)}
        >
          Drag to listen
          <ChevronIcon class="shrink-0 -rotate-90" />
        </div>
      </div>
    </button>
  )
}

/**
 * Lets the user drag the middle card down, and all other cards with it. When the card is released, its track opens,
 * however short the drag was.
 */
function useDragToOpen(card: { current: HTMLElement | null }, index: number, player: Player) {
  const { selectedDragCardAnimationController, pageController, openCurrentTrack } = player
  const lastY = useRef(0)
  useDrag(card, {
    axis: 'y',
    onStart({ y }) {
      lastY.current = y
    },
    onMove({ y }) {
      const distance = (y - lastY.current) / screenSize.peek().height
      lastY.current = y
      if (pageController.position.peek() === index)
        selectedDragCardAnimationController.set(
          selectedDragCardAnimationController.progress.peek() + 3 * distance,
        )
    },
    onEnd: () => openCurrentTrack(index),
  })
}
