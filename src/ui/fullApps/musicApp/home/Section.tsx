import type { ComponentChildren } from 'preact'

interface SectionProps {
  title: string
  /** Called with `title` when the user taps "View All", to open a page with the whole list. */
  onViewAll: (title: string) => void
  children: ComponentChildren
}

export function Section({ title, onViewAll, children }: SectionProps) {
  return (
    <section aria-label={title}>
      <div class="flex items-center p-10 sideways:py-0">
        <h2 class="grow text-20/24 font-bold">{title}</h2>
        <button type="button" class="dims py-12 text-14/20 text-primary" onClick={() => onViewAll(title)}>
          View All
        </button>
      </div>
      {children}
    </section>
  )
}

/** A row of cards that scrolls horizontally. `class` sets its height. */
export function Strip({ class: className, children }: { class: string; children: ComponentChildren }) {
  return <div class={`scroll-x flex px-10 ${className}`}>{children}</div>
}
