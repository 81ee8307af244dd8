import { useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import { useNavigation } from '@/toolkit/pages/navigation'
import { KavriSearchProperty } from '../search/KavriSearchProperty'

interface SearchPillProps {
  hint: string
  /** Whether a button at the end of the field opens the filters. */
  filters?: boolean
  class?: string
}

/** A search field. What is typed has no effect. */
export function SearchPill({ hint, filters = false, class: className = '' }: SearchPillProps) {
  const navigation = useNavigation()
  const text = useSignal('')
  return (
    <div class={`soft-shadow relative rounded-30 bg-white ${className}`}>
      <Field
        value={text}
        hint={hint}
        keyboard="email"
        leading={<img src="assets/images/fullApps/nestora/search.svg" alt="" class="size-20" />}
        class={`h-48 ps-16 ${filters ? 'pe-52' : 'pe-16'}`}
        inputClass="text-14 placeholder:text-[#565656]"
      />
      {filters && (
        <button
          type="button"
          aria-label="Filter"
          class="ink absolute end-0 top-0 flex size-48 items-center justify-center rounded-full"
          onClick={() => navigation.push(() => <KavriSearchProperty />)}
        >
          <img src="assets/images/fullApps/nestora/filter.svg" alt="" class="size-36" />
        </button>
      )}
    </div>
  )
}
