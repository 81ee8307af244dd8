import { BackButton } from '@/toolkit/controls/BackButton'
import { useNavigation } from '@/toolkit/pages/navigation'

/** The back arrow and, on some pages, a title with another way to leave opposite the arrow. */
export function CommonAppBar({ title, actionText }: { title?: string; actionText?: string }) {
  const navigation = useNavigation()
  return (
    <header
      class={`relative h-[max(8dvh,44px)] ${title ? '' : 'text-start flat:absolute flat:top-[calc(var(--top-inset)+10px)]'}`}
    >
      <BackButton class="-ms-12 -mt-12" />
      {title && (
        <h1 class="pointer-events-none absolute inset-x-40 top-0 truncate text-center text-18/24 font-bold">
          {title}
        </h1>
      )}
      {actionText && (
        <button
          type="button"
          class="dims absolute end-0 top-0 text-14/24 font-bold text-primary reach-12"
          onClick={() => navigation.pop()}
        >
          {actionText}
        </button>
      )}
    </header>
  )
}
