import { type Signal, useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { Picture } from '../shared/pictures'

const sliderList = ['slider_b', 'slider_c', 'slider_a', 'slider_d', 'slider_e'].map((name) => ({
  picture: name,
  title: 'Hurry up! Valid till 5th July',
}))

const SLIDE_MS = 5000

/** Shows one promotion at a time, and the next one every few seconds. A tap on a number shows that promotion. */
export function PromotionSlider() {
  const slideIndex = useSignal(0)
  useEffect(() => {
    const slidertimer = setInterval(() => {
      slideIndex.value = (slideIndex.value + 1) % sliderList.length
    }, SLIDE_MS)
    return () => clearInterval(slidertimer)
  }, [])
  return (
    <>
      {/* On a phone in landscape, the promotion is beside the search field and the numbers. */}
      <div class="relative mt-20 h-180 tablet:h-300 sideways:col-start-1 sideways:row-span-2 sideways:row-start-1 sideways:mt-0 sideways:h-130 rounded-10 p-6 new-inner-decoration">
        {/* All promotions are rendered from the start, so that each picture has already loaded when it is shown. */}
        {sliderList.map((slide, index) => (
          <figure
            key={slide.picture}
            class={`absolute inset-6 ${index === slideIndex.value ? '' : 'invisible'}`}
          >
            <Picture name={slide.picture} class="size-full rounded-10 object-right" />
            <figcaption class="absolute inset-x-0 bottom-0 rounded-b-10 px-15 pt-40 pb-10 font-bold text-white dusk">
              {slide.title}
            </figcaption>
          </figure>
        ))}
      </div>
      <Numbers slideIndex={slideIndex} />
    </>
  )
}

const Numbers = ({ slideIndex }: { slideIndex: Signal<number> }) => (
  <div class="flex flex-wrap justify-center gap-15 pt-20">
    {sliderList.map(({ picture }, index) => (
      <button
        key={picture}
        type="button"
        aria-current={index === slideIndex.value}
        class="size-36 text-center font-bold text-secondary outer-circular-decoration transition duration-300 aria-[current=true]:text-primary aria-[current=true]:new-inner-decoration"
        onClick={() => {
          slideIndex.value = index
        }}
      >
        {index + 1}
      </button>
    ))}
  </div>
)
