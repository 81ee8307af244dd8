/** Page indicators: a dot for each page, and a longer one for the current page. */
export function Dots({ count, current }: { count: number; current: number }) {
  return (
    <div class="flex gap-5">
      {Array.from({ length: count }, (_, index) => (
        <span key={index} class={`accent-gradient h-10 rounded-20 ${index === current ? 'w-25' : 'w-10'}`} />
      ))}
    </div>
  )
}
