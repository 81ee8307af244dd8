/** A horizontal line with a short text in the middle. */
export function Divider({ text }: { text: string }) {
  return (
    <p class="flex items-center gap-5 text-on-secondary before:h-2 before:grow before:bg-secondary after:h-2 after:grow after:bg-secondary">
      {text}
    </p>
  )
}
