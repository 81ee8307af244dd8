interface SectionTitleProps {
  children: string
  /** Says that there is more; nothing opens it. */
  more?: string
  /** Room and size of its letters. */
  class: string
  moreClass?: string
}

export function SectionTitle({ children, more = 'See all', ...props }: SectionTitleProps) {
  return (
    <div class={`flex items-center justify-between ${props.class}`}>
      <h2 class="font-bold">{children}</h2>
      <span class={props.moreClass ?? 'text-secondary/60'}>{more}</span>
    </div>
  )
}
