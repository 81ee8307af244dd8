/** A row of dots, one for each page of a `Pager`. The current page's dot is highlighted. */
export function PageDots({ count, current }: { count: number; current: number }) {
  return (
    <div class="flex justify-center gap-6 py-10">
      {Array.from({ length: count }, (_, index) => (
        <span
          key={index}
          class={`size-10 rounded-full bg-primary-container transition-opacity ${index === current ? '' : 'opacity-30'}`}
        />
      ))}
    </div>
  )
}
