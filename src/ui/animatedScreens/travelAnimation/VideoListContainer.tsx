import { type ReadonlySignal, useComputed, useSignalEffect } from '@preact/signals'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { Clip } from '@/toolkit/media/Clip'
import { countries } from './countries'
import { loadedPicture } from './pictures'
import type { Travel } from './travel'
import { useVideoController } from './videoController'

/** The row of cards, one for each country. */
export function VideoListContainer({ travel }: { travel: Travel }) {
  const pager = usePager(countries.length)
  const isCardOpen = useComputed(() => travel.detailsCountryIndex.value !== -1)
  return (
    <div class="absolute inset-x-0 top-[25dvh] h-[62.5dvh]" inert={isCardOpen}>
      <Pager
        pager={pager}
        fraction={0.825}
        class="size-full"
        label="Countries"
        onPage={(index) => {
          travel.currentCountryIndex.value = index
        }}
      >
        {(index) => <VideoContainer travel={travel} index={index} position={pager.position} />}
      </Pager>
    </div>
  )
}

interface VideoContainerProps {
  travel: Travel
  index: number
  /** The pager's position, as a fractional page index. The further a card is from the centre, the smaller it gets. */
  position: ReadonlySignal<number>
}

function VideoContainer({ travel, index, position }: VideoContainerProps) {
  const place = useComputed(() => travel.currentPlaces.value[index] ?? travel.place.value)
  const controller = useVideoController(place)
  const isOpen = useComputed(() => travel.detailsCountryIndex.value === index)
  // Hide this card only when its opened copy (`TopLayerVideoContainer`) grows: the copy's clip appears with a delay.
  const isHidden = useComputed(() => isOpen.value && travel.animationController.progress.value > 0.15)
  const shouldPlay = useComputed(
    () =>
      travel.currentCountryIndex.value === index &&
      !isOpen.value &&
      loadedPicture(place.value.imagePath) !== '',
  )
  useSignalEffect(() => (shouldPlay.value ? controller.play() : controller.pause()))
  useSignalEffect(() => {
    if (isOpen.value) controller.rewind()
  })

  const style = useComputed(
    () =>
      `scale: ${1 - 0.1 * Math.min(1, Math.abs(position.value - index))}; opacity: ${isHidden.value ? 0 : 1}`,
  )
  return (
    <button
      type="button"
      class="relative size-full overflow-hidden rounded-25 bg-linear-to-b from-[#4d7a78] to-[#1d3533] text-white"
      style={style}
      onClick={travel.moveToDetailsContainer}
    >
      <Clip player={controller} class="absolute inset-0 size-full object-cover" />
      {/* A hex colour, because Firefox renders `black/70` as a milky grey after another colour in a gradient. */}
      <span class="absolute inset-0 bg-linear-to-b/srgb from-white/0 via-grey/10 to-[#000000b3]" />
      <span class="absolute start-30 bottom-[calc(9.375dvh+30px)] text-30/35 font-bold">
        {place.value.name}
      </span>
      <span class="absolute start-30 end-15 bottom-20 h-[9.375dvh] text-16/19 text-white/80">
        <span dir="auto" class="line-clamp-3 sideways:line-clamp-2 rtl:text-right">
          {place.value.description}
        </span>
      </span>
    </button>
  )
}
