import { useEffect } from 'preact/hooks'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { ease } from '@/toolkit/motion/curves'
import { RemotePicture } from '@/toolkit/pictures/RemotePicture'
import FilledDotIcon from '~icons/ic/baseline-circle'
import DotIcon from '~icons/ic/outline-circle'
import { blurHashes } from '../blurHashes'

const pictures = Array.from({ length: 5 }, (_, index) => `vaultiq/slider${index + 1}.webp`)

/** Views of money. They wait ten seconds before they begin to turn, one every five. */
export function ImageSliderWidget() {
  const pager = usePager(pictures.length)
  useEffect(() => {
    const turn = () => {
      if (!pager.moving.peek()) pager.go((pager.page.peek() + 1) % pictures.length, 300, ease)
    }
    let timer = setTimeout(() => {
      timer = setInterval(turn, 5000)
    }, 10_000)
    return () => clearTimeout(timer) // ends either kind
  }, [])
  return (
    <div class="px-20">
      {/* As broad as the pictures, whose words would be cut off otherwise, and never higher than 45 % of the phone. */}
      <Pager
        pager={pager}
        class="mx-auto aspect-372/180 max-w-[max(93dvh,340px)] overflow-hidden rounded-15 bg-[#f1f1f1] elevation-1"
        label="News"
      >
        {(index) => {
          const file = pictures[index] as string
          return <RemotePicture file={file} blurHash={blurHashes[file]} class="size-full object-cover" />
        }}
      </Pager>
      <div class="my-10 flex justify-center gap-10 text-11 text-primary-container">
        {pictures.map((file, index) =>
          index === pager.page.value ? <FilledDotIcon key={file} /> : <DotIcon key={file} />,
        )}
      </div>
    </div>
  )
}
