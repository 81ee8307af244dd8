import type { PagerModel } from '@/toolkit/controls/Pager'

interface PageMarksProps {
  pager: PagerModel
  /** Classes that position the marks. */
  class: string
  /** Classes for the width and colour of the marks. Prefix classes for the current page with `aria-[current=true]:`. */
  markClass?: string
}

/** Page indicators: a mark for each page, and a longer one for the current page. */
export function PageMarks({
  pager,
  class: className,
  markClass = 'bg-quiet aria-[current=true]:w-25 aria-[current=true]:bg-primary',
}: PageMarksProps) {
  return (
    <div class={`pointer-events-none absolute flex gap-5 ${className}`}>
      {pager.distances.map((_, page) => (
        <span
          key={page}
          aria-current={page === pager.page.value}
          class={`h-6 w-7 rounded-5 transition-[width,background-color] duration-300 ease-linear ${markClass}`}
        />
      ))}
    </div>
  )
}
