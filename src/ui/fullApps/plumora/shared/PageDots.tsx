/** The current page's dot is a longer one. */
export function PageDots({ count, current }: { count: number; current: number }) {
  return (
    <div class="flex justify-center gap-6">
      {Array.from({ length: count }, (_, index) => (
        <span
          key={index}
          class={`h-10 rounded-20 shadow-[0_0_5px_#00000047] ${index === current ? 'w-30 bg-white' : 'w-10 bg-white/30'}`}
        />
      ))}
    </div>
  )
}
