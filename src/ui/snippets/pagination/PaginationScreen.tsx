import './pagination.css'
import { useSignal } from '@preact/signals'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { heavyImpact, vibrate } from '@/toolkit/device/haptics'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { Counter } from './Counter'
import { DotBar } from './DotBar'
import { GoToPage } from './GoToPage'
import { NumberBar } from './NumberBar'

const PAGES = 5

/** A pager with pictures, and four controls that turn its pages. */
export function PaginationScreen() {
  useStatusBar('dark', '--background')
  const currentIndex = useSignal(0)
  const typed = useSignal('1')
  const pager = usePager(PAGES)

  const select = (index: number) => {
    currentIndex.value = index
    typed.value = String(index + 1)
    heavyImpact()
    vibrate()
  }
  const onTap = (index: number) => {
    select(index)
    pager.jump(index)
  }
  const bar = { count: PAGES, currentIndex: currentIndex.value, onTap }
  return (
    <main class="scroll-y size-full pt-60 pb-20">
      <Pager
        pager={pager}
        label="Pictures"
        class="h-[calc(100dvh/3)] min-h-213 overflow-hidden"
        // Selects the page after a swipe. If one of the controls turns the page, `onTap` has already selected it.
        onPage={(index) => index !== currentIndex.peek() && select(index)}
      >
        {(index) => (
          <img
            src={`assets/images/pagination/pagination${index}.jpg`}
            alt={`Page ${index + 1}`}
            class="size-full object-cover px-10"
          />
        )}
      </Pager>
      <div class="flex flex-col gap-20 px-10 pt-20">
        <NumberBar {...bar} />
        <DotBar {...bar} />
        <Counter {...bar} />
        <GoToPage {...bar} typed={typed} />
      </div>
    </main>
  )
}
