/** In a sunken ring; plum in the one that is chosen. */
export function Dot({ filled }: { filled: boolean }) {
  return (
    <span class="rounded-full p-6 new-inner-decoration">
      <span
        class={`block size-16 rounded-full transition-colors duration-300 ${filled ? 'bg-primary' : 'bg-white'}`}
      />
    </span>
  )
}
