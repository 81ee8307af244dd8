import type { ComponentChildren } from 'preact'

/** Classes of the app's bottom sheets. */
export const sheetClass = 'rounded-t-25 bg-background pb-(--bottom-inset) elevation-5'

export function SheetTitle({ children }: { children: ComponentChildren }) {
  return (
    <h2 class="mx-10 mb-15 border-b-1 border-secondary pt-40 pb-25 text-center text-20/26 font-bold sideways:pt-16 sideways:pb-12">
      {children}
    </h2>
  )
}
