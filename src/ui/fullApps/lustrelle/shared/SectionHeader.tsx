/** A title, and a way to more of it that the demo doesn't have. */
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
