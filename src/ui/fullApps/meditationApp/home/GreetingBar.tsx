import { Field } from '@/toolkit/controls/Field'
import SearchIcon from '~icons/ic/baseline-search'
import { Icon } from '../shared/Icon'
import { Picture } from '../shared/pictures'

export function GreetingBar() {
  return (
    <header class="safe-sides absolute inset-x-0 top-0 flex items-center gap-16 ps-20 pe-[calc(100vw/16)] pt-[max(calc(100dvh/25.9),var(--top-inset))] text-white">
      <div class="relative shrink-0">
        <Picture name="corwin" class="size-52 rounded-full border-2 border-white" />
        <span class="absolute start-40 -top-4 flex size-22 items-center justify-center rounded-full bg-slate">
          <Icon name="notification.svg" class="size-13" />
        </span>
      </div>
      <p class="shrink-0 font-heading text-12/16 font-bold whitespace-pre-line">{'Hi\nCorwin Dale'}</p>
      <div class="min-w-0 max-w-320 grow ms-auto sideways:max-w-[calc(0.35*var(--safe-width))]">
        <Field
          hint=""
          label="Search"
          type="search"
          class="h-[calc(100dvh/21)] min-h-36 rounded-18 bg-[#a8a8ba]/75 ps-14 pe-10"
          inputClass="text-11 text-black caret-black"
          trailing={<SearchIcon class="text-20 text-white" />}
        />
      </div>
    </header>
  )
}
