import { type ReadonlySignal, useComputed } from '@preact/signals'
import { Clip } from '@/toolkit/media/Clip'
import { easeInOut } from '@/toolkit/motion/curves'
import { topVideoLayer } from './transitions'
import type { Travel } from './travel'

/** The opened card. It starts exactly over the card in the row, and grows from there. */
export function TopLayerVideoContainer({ travel }: { travel: Travel }) {
  const styles = useComputed(() =>
    topVideoLayer(
      travel.animationController.progress.value,
      travel.placeStoryViewAnimationController.progress.value,
    ),
  )
  const box = useComputed(() =>
    travel.detailsCountryIndex.value === -1 ? 'visibility: hidden' : styles.value.box,
  )
  const isIdle = useComputed(() => !travel.isDetailsContainerActive.value)
  const label = useComputed(() => (travel.isStoryView.value ? 'Next place' : 'Show the story'))
  const onTap = () =>
    travel.isStoryView.peek() ? travel.playNextCountryPlaceVideo() : travel.moveToStoryView()
  return (
    <button
      type="button"
      aria-label={label}
      inert={isIdle}
      class="absolute overflow-hidden text-white contain-strict"
      style={box}
      onClick={onTap}
    >
      <span class="absolute inset-0 bg-white/60" style={useComputed(() => styles.value.story)} />
      <Clip player={travel.topLayerVideoController} class="absolute inset-0 size-full object-cover" />
      <span
        class="absolute inset-0 bg-linear-to-b/srgb from-white/0 via-grey/10 to-[#000000b3]"
        style={useComputed(() => styles.value.darkShade)}
      />
      <span
        class="absolute inset-0 bg-linear-to-b/srgb from-white/0 via-grey/10 to-black/0"
        style={useComputed(() => styles.value.lightShade)}
      />
      <PlaceTexts travel={travel} styles={styles} />
      <StoryProgress travel={travel} styles={styles} />
    </button>
  )
}

interface CardPartProps {
  travel: Travel
  styles: ReadonlySignal<ReturnType<typeof topVideoLayer>>
}

const PlaceTexts = ({ travel, styles }: CardPartProps) => (
  <>
    <span
      class="absolute start-0 top-0 ps-30 pb-[calc(9.375dvh+30px)] text-30/35 font-bold whitespace-nowrap [text-shadow:0_1px_10px_#0009] will-change-transform"
      style={useComputed(() => styles.value.name)}
    >
      {travel.place.value.name}
    </span>
    <span
      class="absolute start-0 top-0 ps-35 pt-10 pb-[4.6875dvh] text-20/23 whitespace-nowrap [text-shadow:0_1px_8px_#0009] will-change-transform"
      style={useComputed(() => styles.value.country)}
    >
      {travel.country.value.name}
    </span>
    <span
      class="absolute start-30 end-15 bottom-20 h-[9.375dvh] text-16/19 text-white/80"
      style={useComputed(() => styles.value.description)}
    >
      <span dir="auto" class="line-clamp-3 sideways:line-clamp-2 rtl:text-right">
        {travel.place.value.description}
      </span>
    </span>
  </>
)

/** A progress bar for each place of the country. The current place's bar grows while its clip plays. */
const StoryProgress = ({ travel, styles }: CardPartProps) => (
  <span
    class="absolute inset-x-[5%] bottom-[min(25px,3.1dvh)] flex justify-around"
    style={useComputed(() => styles.value.story)}
  >
    {travel.country.value.places.map((place, index, { length }) => (
      <VideoDurationContainer key={place.name} travel={travel} index={index} width={100 / (length + 0.5)} />
    ))}
  </span>
)

interface VideoDurationContainerProps {
  travel: Travel
  index: number
  /** The width of the bar, in vw. */
  width: number
}

function VideoDurationContainer({ travel, index, width }: VideoDurationContainerProps) {
  const played = useComputed(() => {
    const currentIndex = travel.currentPlaceIndexes.value[travel.currentCountryIndex.value] ?? 0
    const fraction =
      index === currentIndex
        ? easeInOut(travel.topLayerVideoController.progress.value)
        : +(index < currentIndex)
    return `width: ${fraction * 100}%`
  })
  return (
    <span class="h-[2.5px] overflow-hidden rounded-[2.5px] bg-white/60" style={`width: ${width}vw`}>
      <span class="block h-full rounded-[2.5px] bg-white" style={played} />
    </span>
  )
}
