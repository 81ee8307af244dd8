/** A spinner in the text colour, to show while something is loading. */
export function Spinner({ class: className = 'size-36' }: { class?: string }) {
  return (
    <svg viewBox="0 0 40 40" class={`spinner ${className}`} role="progressbar" aria-label="Loading">
      <circle cx="20" cy="20" r="18" fill="none" stroke="currentColor" stroke-width="4" pathLength="100" />
    </svg>
  )
}
