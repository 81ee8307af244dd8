import type { ComponentChildren } from 'preact'

/** A picture and a few words where there is nothing else to show. */
export const EmptyPage = ({
  picture,
  children,
}: {
  picture: ComponentChildren
  children: ComponentChildren
}) => (
  <div class="scroll-y flex size-full flex-col items-center justify-center gap-24 p-24 flat:gap-12 text-center text-18">
    {picture}
    {children}
  </div>
)
