import { useEffect } from 'preact/hooks'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { linear } from '@/toolkit/motion/curves'
import { useWait } from '@/toolkit/motion/wait'
import { PageMarks } from '../shared/PageMarks'
import { Picture } from '../shared/pictures'

const slides = [
  { image: 'slider_a', alt: 'Fresh fruit every day' },
  { image: 'slider_b', alt: 'Farm to front door' },
  { image: 'slider_c', alt: 'Sweet summer' },
  { image: 'slider_d', alt: 'Packed for you, free delivery' },
]

const PAUSE_MS = 30_000
const TURN_MS = 200

/**
 * A carousel that turns its pages automatically. If the user swipes, it continues from the page shown after the swipe.
 * From the last page, it slides all the way back to the first.
 */
export function OfferSlider() {
  const pager = usePager(slides.length)
  const wait = useWait()
  const play = async () => {
    await wait(PAUSE_MS)
    // Don't turn the page while the user is swiping.
    if (!pager.moving.peek()) pager.go((pager.page.peek() + 1) % slides.length, TURN_MS, linear)
    await wait(TURN_MS)
    play()
  }
  useEffect(() => {
    play()
  }, [])
  return (
    <div class="relative mx-auto aspect-2/1 w-[min(100%-40px,100dvh)]">
      <Pager pager={pager} class="size-full overflow-hidden rounded-10" label="Offers">
        {(page) => <Picture name={slides[page]?.image ?? ''} alt={slides[page]?.alt} class="size-full" />}
      </Pager>
      {/* The page marks are on the left even in right-to-left layouts, as the pictures' right side is too busy. */}
      <PageMarks pager={pager} class="bottom-10 left-30" />
    </div>
  )
}
