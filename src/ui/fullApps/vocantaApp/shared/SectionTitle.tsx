interface SectionTitleProps {
  children: string
  /** Says that there is more. */
  more?: string
  /** Without it that is only said. */
  onMore?: () => void
  /** Room and size of its letters. */
  class: string
  moreClass?: string
}

export function SectionTitle({ children, more = 'See all', onMore, ...props }: SectionTitleProps) {
  const moreClass = props.moreClass ?? 'text-secondary/60'
  return (
    <div class={`flex items-center justify-between ${props.class}`}>
      <h2 class="font-bold">{children}</h2>
      {onMore ? (
        <button
          type="button"
          aria-label={`${more}: ${children}`}
          class={`dims relative reach-12 ${moreClass}`}
          onClick={onMore}
        >
          {more}
        </button>
      ) : (
        <span class={moreClass}>{more}</span>
      )}
    </div>
  )
}
