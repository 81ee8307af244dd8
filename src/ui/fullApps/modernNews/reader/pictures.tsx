import { Pager, usePager } from '@/toolkit/controls/Pager'
import { useNavigation } from '@/toolkit/pages/navigation'
import { type BreakingNewsModel, imagePath, type News } from '../news/News'
import { ImagePreview } from './ImagePreview'

const box = 'h-[42dvh] w-full'

export function BreakingPicture({ news }: { news: BreakingNewsModel }) {
  return <img src={`${imagePath}${news.image}`} alt="" class={`object-cover ${box}`} />
}

/** An article's pictures, cropped to the same size. A tap opens the whole picture. */
export function ArticlePictures({ news }: { news: News }) {
  const navigation = useNavigation()
  const allImages = [news.image, ...news.imageData]
  const pager = usePager(allImages.length)
  const picture = (index: number) => (
    <button
      type="button"
      aria-label={`Picture ${index + 1}`}
      class="size-full"
      onClick={() =>
        navigation.push(() => <ImagePreview index={index} images={allImages} />, { animation: 'none' })
      }
    >
      <img src={`${imagePath}${allImages[index]}`} alt="" class="size-full object-cover" />
    </button>
  )
  // A single picture has no pager, so that a swipe on it turns to the next article.
  if (allImages.length === 1) return <div class={box}>{picture(0)}</div>
  return (
    <div class="relative">
      <Pager pager={pager} class={`overflow-hidden ${box}`} label="Pictures">
        {picture}
      </Pager>
      <div class="pointer-events-none absolute inset-x-0 top-[calc(100dvh/2.6-23px)] flex h-10 items-center justify-center gap-6">
        {allImages.map((image, index) => (
          <span
            key={image}
            class={`rounded-full bg-[#eee] ${index === pager.page.value ? 'size-10' : 'size-8 opacity-50'}`}
          />
        ))}
      </div>
    </div>
  )
}
