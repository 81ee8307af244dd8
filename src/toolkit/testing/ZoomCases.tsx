import { Pager, usePager } from '@/toolkit/controls/Pager'
import { Zoom } from '@/toolkit/controls/Zoom'

const pictures = ['01', '02', '03']

/** Pictures that can be swiped through and zoomed. */
export function ZoomCases() {
  const pager = usePager(pictures.length)
  return (
    <div class="relative size-full bg-black">
      <Pager pager={pager} class="size-full overflow-hidden" label="Pictures">
        {(index) => (
          <Zoom label={`Picture ${index + 1}`}>
            <div class="flex h-300 w-[90vw] items-center justify-center bg-linear-to-br from-primary to-error text-60 text-white">
              {pictures[index]}
            </div>
          </Zoom>
        )}
      </Pager>
      <p class="absolute bottom-24 start-24 text-white">Picture: {pager.page}</p>
    </div>
  )
}
