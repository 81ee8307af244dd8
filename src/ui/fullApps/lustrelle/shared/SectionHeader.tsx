/** A section's title and a "See all" button, which does nothing. */
export function SectionHeader({ title, class: className = '' }: { title: string; class?: string }) {
  return (
    <div class={`flex items-center justify-between ${className}`}>
      <h2 class="section-title">{title}</h2>
      <button type="button" class="dims -my-10 py-10 title-medium font-bold text-on-secondary">
        See all
      </button>
    </div>
  )
}
