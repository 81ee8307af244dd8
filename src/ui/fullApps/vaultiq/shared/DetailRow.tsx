/** A row of a `dl`, with a name and its value. */
export function DetailRow({ name, children }: { name: string; children: string }) {
  return (
    <div class="flex">
      <dt class="w-2/5">{name}</dt>
      <dd class="w-3/5">: {children}</dd>
    </div>
  )
}
