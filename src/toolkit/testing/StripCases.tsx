import { useSignal } from '@preact/signals'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { CaseButton, Cases } from './Cases'

/** Rows that scroll horizontally, on a page that scrolls vertically, inside a pager. */
export function StripCases() {
  const pager = usePager(2)
  const taps = useSignal(0)
  return (
    <>
      <Pager pager={pager} class="size-full overflow-hidden">
        {(page) => (
          <Cases>
            <h1 class="text-24">Page {page + 1}</h1>
            <Strip label="Long strip" cards={10} />
            <Strip label="Short strip" cards={2} />
            <div class="scroll-y h-100 bg-black/10">
              <p class="h-120">A list that nearly fits</p>
            </div>
            <div class="h-1500 bg-linear-to-b from-black/5 to-black/20" />
          </Cases>
        )}
      </Pager>
      <div class="absolute end-16 top-12">
        <CaseButton onTap={() => taps.value++}>{`Over the list: ${taps.value}`}</CaseButton>
      </div>
    </>
  )
}

const Strip = ({ label, cards }: { label: string; cards: number }) => (
  <section class="scroll-x -mx-16 flex gap-8 px-16" aria-label={label}>
    {Array.from({ length: cards }, (_, card) => (
      <button key={card} type="button" class="ink h-120 w-100 shrink-0 rounded-8 bg-black/10">
        {card + 1}
      </button>
    ))}
  </section>
)
