import type { Signal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import { boxShadow } from './boxShadow'
import { clampPageNumber, typedPageIndex } from './pageNumbers'

interface GoToPageProps {
  count: number
  typed: Signal<string>
  onTap: (index: number) => void
}

export function GoToPage({ count, typed, onTap }: GoToPageProps) {
  const go = () => {
    const index = typedPageIndex(typed.value, count)
    if (index !== undefined) onTap(index)
  }
  return (
    <div
      class={`flex h-150 items-center gap-20 rounded-30 bg-background px-20 whitespace-nowrap ${boxShadow}`}
    >
      <span>Go to page</span>
      <div class="min-w-0 grow">
        <Field
          value={typed}
          hint=""
          label="Page"
          keyboard="numeric"
          filter={(text) => clampPageNumber(text, count)}
          onSubmit={go}
          class="h-48 rounded-full border border-primary bg-background px-12"
          inputClass="text-center text-16 text-primary"
        />
      </div>
      <button
        type="button"
        class="ink h-40 shrink-0 rounded-full bg-primary px-16 font-medium text-background elevation-2"
        onClick={go}
      >
        Go to page
      </button>
    </div>
  )
}
