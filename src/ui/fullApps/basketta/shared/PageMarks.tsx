import type { PagerModel } from '@/toolkit/controls/Pager'

interface PageMarksProps {
  pager: PagerModel
  /** Their place. */
  class: string
  /** Width and colour; `aria-[current=true]:` names those of the page shown. */
  markClass?: string
}

/** A mark for each page; that of the page shown is a longer one. */
export function PageMarks({
  pager,
  class: className,
  markClass = 'bg-quiet aria-[current=true]:w-25 aria-[current=true]:bg-primary',
}: PageMarksProps) {
  return (
    <div class={`pointer-events-none absolute flex gap-5 ${className}`}>
      {pager.away.map((_, page) => (
        <span
          key={page}
          aria-current={page === pager.page.value}
          class={`h-6 w-7 rounded-5 transition-[width,background-color] duration-300 ease-linear ${markClass}`}
        />
      ))}
    </div>
  )
}
