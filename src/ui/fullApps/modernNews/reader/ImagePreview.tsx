import { Pager, usePager } from '@/toolkit/controls/Pager'
import { Zoom } from '@/toolkit/controls/Zoom'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { imagePath } from '../news/News'
import { BackBox } from '../shared/NewsPage'

/** Shows an article's pictures in full screen, with zoom. */
export function ImagePreview({ index, images }: { index: number; images: readonly string[] }) {
  useStatusBar('dark', '#eeeeee')
  const pager = usePager(images.length, { first: index })
  return (
    <main class="relative size-full bg-[#eee]">
      <Pager pager={pager} class="size-full overflow-hidden" label="Pictures">
        {(page) => (
          <Zoom>
            <img src={`${imagePath}${images[page]}`} alt="" class="max-h-[90%] w-[90%] object-contain" />
          </Zoom>
        )}
      </Pager>
      <BackBox class="absolute start-10 top-[max(30px,calc(10px+var(--top-inset)))]" />
      {images.length > 1 && (
        <div class="pointer-events-none absolute inset-x-25 bottom-[calc(10px+var(--bottom-inset))] flex items-center justify-center">
          {images.map((image, page) => (
            <span
              key={image}
              class={
                page === pager.page.value
                  ? 'mx-5 size-10 rounded-full bg-primary shadow-[0_0_2px_#9e9e9e]'
                  : 'mx-3 size-8 rounded-full bg-primary/40'
              }
            />
          ))}
        </div>
      )}
    </main>
  )
}
