import type { PagerModel } from '@/toolkit/controls/Pager'

interface PageDotsProps {
  pager: PagerModel
  /** Their place. */
  class: string
  /** Their colours; `aria-[current=true]:` names that of the page shown. */
  dotClass: string
}

/** The dot of the page shown is a dash. */
export function PageDots({ pager, dotClass, ...props }: PageDotsProps) {
  return (
    <div class={`pointer-events-none flex justify-center gap-5 ${props.class}`}>
      {pager.away.map((_, page) => (
        <span
          key={page}
          aria-current={page === pager.page.value}
          class={`h-7 w-7 rounded-10 aria-[current=true]:w-25 ${dotClass}`}
        />
      ))}
    </div>
  )
}
