import type { ComponentChildren } from 'preact'

/** A section with a title, and a line that separates it from the content above. */
export function Section({ title, children }: { title: string; children: ComponentChildren }) {
  return (
    <section class="border-t border-line pt-10 pb-14">
      <h2 class="pb-10 text-14">{title}</h2>
      {children}
    </section>
  )
}
