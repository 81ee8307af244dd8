import { BackButton } from '@/toolkit/controls/BackButton'

/** An app bar with a back button and, on some pages, a title and a text such as "Done" at the other end. */
export function CommonAppBar({ title, actionText }: { title?: string; actionText?: string }) {
  return (
    <header
      class={`relative h-[max(8dvh,44px)] ${title ? '' : 'text-start sideways:absolute sideways:top-[calc(var(--top-inset)+10px)]'}`}
    >
      <BackButton class="-ms-12 -mt-12" />
      {title && (
        <h1 class="pointer-events-none absolute inset-x-40 top-0 truncate text-center text-18/24 font-bold">
          {title}
        </h1>
      )}
      {actionText && <span class="absolute end-0 top-0 text-14/24 font-bold text-primary">{actionText}</span>}
    </header>
  )
}
