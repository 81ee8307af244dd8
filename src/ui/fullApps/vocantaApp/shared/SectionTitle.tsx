interface SectionTitleProps {
  children: string
  /** The text at the end of the row, such as "See all". It can't be tapped. */
  more?: string
  /** Classes that set the row's padding or margin, and its font size. */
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
