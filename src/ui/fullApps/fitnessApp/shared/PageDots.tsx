import type { PagerModel } from '@/toolkit/controls/Pager'

interface PageDotsProps {
  pager: PagerModel
  /** Classes of the row: its position. */
  class: string
  /** Classes of each dot: its colour. `aria-[current=true]:` styles the dot of the current page. */
  dotClass: string
}

/** A row with a dot for each page. The current page's dot is wider than the others. */
export function PageDots({ pager, dotClass, ...props }: PageDotsProps) {
  return (
    <div class={`pointer-events-none flex justify-center gap-5 ${props.class}`}>
      {pager.distances.map((_, page) => (
        <span
          key={page}
          aria-current={page === pager.page.value}
          class={`h-7 w-7 rounded-10 aria-[current=true]:w-25 ${dotClass}`}
        />
      ))}
    </div>
  )
}
