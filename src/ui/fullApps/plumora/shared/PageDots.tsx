/** A dot for each page, longer for the current one. Their dark background makes them stand out on white pictures. */
export function PageDots({ count, current }: { count: number; current: number }) {
  return (
    <div class="mx-auto flex w-fit justify-center gap-6 rounded-full bg-black/30 p-5">
      {Array.from({ length: count }, (_, index) => (
        <span
          key={index}
          class={`h-10 rounded-20 ${index === current ? 'w-30 bg-white' : 'w-10 bg-white/30'}`}
        />
      ))}
    </div>
  )
}
