/** A line with a word in its middle. */
export const Divider = ({ text }: { text: string }) => (
  <p class="flex items-center gap-5 text-on-secondary before:h-2 before:grow before:bg-secondary after:h-2 after:grow after:bg-secondary">
    {text}
  </p>
)
