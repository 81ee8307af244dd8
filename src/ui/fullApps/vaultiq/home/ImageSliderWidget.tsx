import { useEffect } from 'preact/hooks'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { ease } from '@/toolkit/motion/curves'
import FilledDotIcon from '~icons/ic/baseline-circle'
import DotIcon from '~icons/ic/outline-circle'
import { Picture } from '../shared/pictures'

const pictures = Array.from({ length: 5 }, (_, index) => `slider${index + 1}`)

/** A carousel of pictures. After 15 seconds, it starts to advance by itself every five seconds. */
export function ImageSliderWidget() {
  const pager = usePager(pictures.length)
  useEffect(() => {
    const showNext = () => {
      if (!pager.moving.peek()) pager.go((pager.page.peek() + 1) % pictures.length, 300, ease)
    }
    let timer = setTimeout(() => {
      timer = setInterval(showNext, 5000)
    }, 10_000)
    return () => clearTimeout(timer) // also clears an interval
  }, [])
  return (
    <div class="px-20">
      {/*
       * The carousel has nearly the aspect ratio of its pictures, so that their text isn't cut off. The maximum width
       * therefore limits the height, too, to about 45 % of the screen's height.
       */}
      <Pager
        pager={pager}
        class="mx-auto aspect-372/180 max-w-[max(93dvh,340px)] overflow-hidden rounded-15 bg-[#f1f1f1] elevation-1"
        label="News"
      >
        {(index) => <Picture name={pictures[index] as string} />}
      </Pager>
      <div class="my-10 flex justify-center gap-10 text-11 text-primary-container">
        {pictures.map((name, index) =>
          index === pager.page.value ? <FilledDotIcon key={name} /> : <DotIcon key={name} />,
        )}
      </div>
    </div>
  )
}
