import { useComputed, useSignal } from '@preact/signals'
import StarIcon from '~icons/ic/baseline-star'
import { whiteLayer, whitePanel } from './transitions'
import type { Travel } from './travel'

/** The white panel below the opened card, with the details of the place. */
export function TopLayerWhiteContainer({ travel }: { travel: Travel }) {
  const progress = travel.whiteLayerAnimationController.progress
  const story = travel.placeStoryViewAnimationController.progress
  const layer = useComputed(() => whiteLayer(progress.value, story.value))
  const panel = useComputed(() => whitePanel(progress.value))
  const content = useComputed(
    () => `opacity: ${travel.placeDetailsOpacityAnimationController.progress.value}`,
  )
  const isIdle = useComputed(() => !travel.isDetailsContainerActive.value)
  return (
    <div class="pointer-events-none absolute inset-0" style={layer} inert={isIdle}>
      <div class="absolute h-[62.5dvh] bg-white" style={panel} />
      <div
        class="scroll-y pointer-events-auto absolute inset-x-0 top-[45dvh] bottom-0 ps-[7.5vw] pt-25 pb-20 text-16/20 sideways:flex sideways:gap-40 sideways:pt-15 sideways:pe-[7.5vw]"
        style={content}
      >
        <div class="sideways:w-1/2">
          <LocationAndRating travel={travel} />
          <PlaceDetailsMenu />
          <div class="me-15 mt-15 sideways:mt-8">
            <p dir="auto" class="line-clamp-5 sideways:line-clamp-3 rtl:text-right">
              {travel.place.value.description}
            </p>
          </div>
        </div>
        <div class="sideways:w-1/2">
          <TripFigures travel={travel} />
          <PriceAndBooking travel={travel} />
        </div>
      </div>
    </div>
  )
}

const LocationAndRating = ({ travel }: { travel: Travel }) => (
  <>
    <h1 class="text-20/24 font-medium">{travel.place.value.location}</h1>
    <p class="mt-10 flex items-center sideways:mt-4 gap-5 font-medium text-grey">
      <StarIcon class="text-24 text-(--star)" />
      {travel.place.value.rating}
    </p>
  </>
)

/** A tap only highlights the entry: all of them show the same details. */
function PlaceDetailsMenu() {
  const currentSelectedIndex = useSignal(0)
  return (
    <div class="mt-25 flex gap-[7.5vw] sideways:mt-12 sideways:gap-[2.5vw]">
      {['Overview', 'Details', 'Reviews', 'Costs'].map((entry, index) => (
        <button
          key={entry}
          type="button"
          aria-pressed={currentSelectedIndex.value === index}
          class="-my-12 py-12 text-grey aria-pressed:font-medium aria-pressed:text-black"
          onClick={() => {
            currentSelectedIndex.value = index
          }}
        >
          {entry}
        </button>
      ))}
    </div>
  )
}

function TripFigures({ travel }: { travel: Travel }) {
  const { duration, distance, temperature } = travel.place.value
  return (
    <dl class="me-[10vw] mt-20 sideways:me-0 flex justify-between text-center">
      {Object.entries({ Duration: duration, Distance: distance, Temperature: temperature }).map(
        ([caption, value]) => (
          <div key={caption} class="flex flex-col-reverse">
            <dt class="text-14/17 text-grey">{caption}</dt>
            <dd class="font-bold">
              <bdi>{value}</bdi>
            </dd>
          </div>
        ),
      )}
    </dl>
  )
}

const PriceAndBooking = ({ travel }: { travel: Travel }) => (
  <div class="mt-25 flex gap-[7.5vw] sideways:gap-15 *:flex *:h-40 *:items-center *:justify-center *:rounded-20">
    <p class="w-[30vw] sideways:w-2/5 border-[1.5px] border-primary text-primary">
      {travel.place.value.price}
    </p>
    <p class="w-[45vw] sideways:w-3/5 bg-primary font-bold text-white">Book now</p>
  </div>
)
