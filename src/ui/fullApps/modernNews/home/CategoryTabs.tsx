import { useRef } from 'preact/hooks'
import type { PagerModel } from '@/toolkit/controls/Pager'
import { TabStrip } from '@/toolkit/controls/TabStrip'
import { catList } from '../news/categories'

interface CategoryTabsProps {
  pager: PagerModel
  chosenChip: number
  onChip: (index: number) => void
}

/**
 * A sticky bar above the lists of articles, with a tab for each category and a chip for each sub-category of the
 * current one. The chips overflow the bar onto the top padding of the list below. This way, the bar has the same height
 * for categories without chips, and the lists don't shift when the category changes.
 */
export function CategoryTabs({ pager, chosenChip, onChip }: CategoryTabsProps) {
  const bar = useRef<HTMLDivElement>(null)
  const chips = catList[pager.chosen.value]?.subCatList ?? []
  return (
    <div ref={bar} class="sticky top-0 z-1 -mx-15 h-34 bg-background">
      <TabStrip
        tabs={catList.map(({ categoryName }) => categoryName)}
        chosen={pager.chosen}
        position={pager.position}
        label="Categories"
        class="h-32 px-15"
        tabClass="title-small h-32 px-14 opacity-80 transition-colors aria-selected:text-primary aria-selected:opacity-100 aria-selected:[-webkit-text-stroke:0.4px]"
        lineClass="h-full -z-1 rounded-5 bg-primary/8"
      />
      {chips.length > 0 && (
        <div class="scroll-x flex h-37 gap-8 bg-background px-15 pt-8">
          {chips.map(({ id, subCatName }, index) => (
            <button
              key={id}
              type="button"
              aria-pressed={index === chosenChip}
              class="ink h-27 shrink-0 rounded-5 bg-on-background/13 px-12 text-12 transition-colors aria-pressed:bg-primary/7 aria-pressed:font-semibold aria-pressed:text-primary"
              onClick={() => {
                onChip(index)
                if (bar.current) scrollToListStart(bar.current)
              }}
            >
              {subCatName}
            </button>
          ))}
        </div>
      )}
    </div>
  )
}

/** Scrolls back to the start of the list below the bar, because its articles have just changed. */
function scrollToListStart(bar: HTMLElement) {
  const list = bar.nextElementSibling as HTMLElement
  const hidden = bar.getBoundingClientRect().bottom - list.getBoundingClientRect().top
  if (hidden > 0) bar.parentElement?.scrollBy(0, -hidden)
}
