/** The mark of a radio button: a dot in a sunken ring, plum if the option is selected, else white. */
export function Dot({ filled }: { filled: boolean }) {
  return (
    <span class="rounded-full p-6 new-inner-decoration">
      <span
        class={`block size-16 rounded-full transition-colors duration-300 ${filled ? 'bg-primary' : 'bg-white'}`}
      />
    </span>
  )
}
