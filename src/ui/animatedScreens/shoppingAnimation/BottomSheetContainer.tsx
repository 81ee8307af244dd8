import { useComputed } from '@preact/signals'
import { useEffect, useMemo } from 'preact/hooks'
import { shuffled } from '@/toolkit/device/random'
import { useAnimation } from '@/toolkit/motion/animation'
import { easeInOut, part } from '@/toolkit/motion/curves'
import { useWait } from '@/toolkit/motion/wait'
import { categoryBanner, exploredCategoryImages } from './products'

/** Returns the style at progress `p`: the sheet overshoots its final height and settles, while its banner scales up. */
const sheet = (p: number) => {
  const height = 65 * part(p, 0, 0.6, easeInOut) - 10 * part(p, 0.6, 1, easeInOut)
  const banner = part(p, 0.3, 0.7, easeInOut)
  return `height:${height}dvh;--banner:${banner};--below:${50 - 50 * banner}%`
}

/** The content of the sheet: a banner, and six categories in a different order each time. */
export function BottomSheetContainer() {
  const growth = useAnimation(1000)
  useEffect(() => {
    growth.forward()
  }, [])
  const style = useComputed(() => sheet(growth.progress.value))
  const categoryImages = useMemo(() => shuffled(exploredCategoryImages), [])
  return (
    // Inside this `@container-size` element, 1cqh is 1% of the sheet's current height, which is animated.
    <div class="@container-size overflow-hidden px-30" style={style}>
      {/*
       * On most phones, this box has nearly the same shape as the banner, so the banner is cropped to fill the box. On
       * other screens, the whole banner is shown, on a background of its own colour.
       */}
      <img
        src={categoryBanner}
        alt="New season"
        class="mt-[12.5cqh] mb-[7.5cqh] h-[25cqh] w-full origin-bottom translate-y-(--below) scale-(--banner) rounded-20 bg-[#c4832f] object-contain object-right portrait:min-[360px]:max-[599px]:object-cover portrait:min-[360px]:max-[599px]:object-center"
      />
      <div class="grid grid-cols-3 gap-15 sideways:grid-cols-6">
        {categoryImages.map((image) => (
          <CategoryContainer key={image} image={image} />
        ))}
      </div>
    </div>
  )
}

function CategoryContainer({ image }: { image: string }) {
  const entrance = useAnimation(600)
  const wait = useWait()
  useEffect(() => {
    wait(150).then(() => entrance.forward())
  }, [])
  const style = useComputed(() => {
    const shown = easeInOut(entrance.progress.value)
    return `transform:translateY(${250 - 250 * shown}%) scale(${shown})`
  })
  return (
    <div
      class="grid aspect-square max-h-[12dvh] w-full grid-rows-1 rounded-15 bg-white p-25 short:p-18 sideways:max-h-none sideways:p-15"
      style={style}
    >
      <img src={image} alt="" class="size-full" />
    </div>
  )
}
