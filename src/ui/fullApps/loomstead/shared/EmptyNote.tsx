/** What a list says while nothing is in it. */
export const EmptyNote = ({ children }: { children: string }) => (
  <p class="m-auto p-40 text-center text-16/24 text-quiet">{children}</p>
)
