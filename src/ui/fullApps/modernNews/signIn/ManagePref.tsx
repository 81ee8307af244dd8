import { useNavigation } from '@/toolkit/pages/navigation'
import CheckIcon from '~icons/ic/baseline-check'
import { text } from '../language/texts'
import { catList, selectedCategories } from '../news/categories'
import { BackBox, NewsPage } from '../shared/NewsPage'
import { SkipBtn } from './SkipBtn'

interface ManagePrefProps {
  /** Where the page was opened from: 'settings' adds a back button, 'signIn' a skip button. */
  from?: 'settings' | 'signIn'
}

export function ManagePref({ from = 'signIn' }: ManagePrefProps) {
  const navigation = useNavigation()
  const openHome = () => navigation.replaceAbove('', '/home')
  return (
    <NewsPage
      title={text('manage_prefrences')}
      leading={from === 'settings' && <BackBox />}
      trailing={from === 'signIn' && <SkipBtn onTap={openHome} />}
    >
      <div class="scroll-y size-full px-15 pt-30 pb-[calc(20px+var(--bottom-inset))] short:pt-15 sideways:pt-5">
        <h2 class="title-large text-center font-semibold tracking-[0.5px]">{text('sel_pref_cat')}</h2>
        <ul class="mx-auto my-20 grid max-w-480 gap-10 sideways:my-10 sideways:max-w-none sideways:grid-cols-2">
          {catList.map(({ id, categoryName }) => (
            <CategoryRow key={id} id={id} name={categoryName} />
          ))}
        </ul>
        <button
          type="button"
          class="ink sticky bottom-[calc(10px+var(--bottom-inset))] mx-auto block h-45 w-190 rounded-15 bg-primary text-center text-21/28 font-semibold text-white"
          onClick={openHome}
        >
          {text('save_lbl')}
        </button>
      </div>
    </NewsPage>
  )
}

function CategoryRow({ id, name }: { id: string; name: string }) {
  const isSelected = selectedCategories.value.has(id)
  const toggle = () => {
    const others = [...selectedCategories.value].filter((other) => other !== id)
    selectedCategories.value = new Set(isSelected ? others : [...others, id])
  }
  return (
    <li class="rounded-10 bg-surface lifted">
      <button
        type="button"
        aria-pressed={isSelected}
        class="ink flex h-65 sideways:h-50 w-full items-center justify-between rounded-10 ps-20 pe-15 text-18/24 font-semibold tracking-[0.5px] [--ink:var(--primary)]"
        onClick={toggle}
      >
        {name}
        <span
          class={`flex size-40 items-center justify-center rounded-10 bg-[#eee] text-24 text-primary inset-ring-primary transition ${isSelected ? 'inset-ring-2' : ''}`}
        >
          {isSelected && <CheckIcon />}
        </span>
      </button>
    </li>
  )
}
