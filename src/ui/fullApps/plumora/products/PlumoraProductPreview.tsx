import { BackButton } from '@/toolkit/controls/BackButton'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { LargePicture } from '../shared/LargePicture'

/** Shows a product's pictures in full screen. Always starts with the first one, whichever was tapped. */
export function PlumoraProductPreview({ imageList }: { imageList: readonly string[] }) {
  const pager = usePager(imageList.length)
  return (
    <main class="relative size-full">
      <Pager pager={pager} class="edge-to-edge h-full" label="Pictures">
        {(index) => <LargePicture name={imageList[index] as string} />}
      </Pager>
      <BackButton class="absolute start-0 top-[max(34px,var(--top-inset))] text-primary" />
      <SelectedPhoto dotCount={imageList.length} activeIndex={pager.page.value} />
    </main>
  )
}

const SelectedPhoto = ({ dotCount, activeIndex }: { dotCount: number; activeIndex: number }) => (
  <div class="pointer-events-none absolute inset-x-25 bottom-[calc(10px+var(--bottom-inset))] flex items-center justify-center">
    {Array.from({ length: dotCount }, (_, index) => (
      <span
        key={index}
        class={
          index === activeIndex
            ? 'mx-5 h-10 w-30 rounded-5 bg-primary shadow-[0_0_2px_#9e9e9e]'
            : 'mx-3 size-8 rounded-4 bg-primary/40'
        }
      />
    ))}
  </div>
)
