import { useComputed, useSignal } from '@preact/signals'
import { useEffect, useRef } from 'preact/hooks'
import { Field } from '@/toolkit/controls/Field'
import { useNavigation } from '@/toolkit/pages/navigation'
import { matchesSearch } from '@/toolkit/texts/matchesSearch'
import CloseIcon from '~icons/ic/baseline-close'
import { text } from '../language/texts'
import { recentNewsList } from '../news/articles'
import { imagePath, type News } from '../news/News'
import { openNews } from '../reader/openNews'
import { IconTap } from '../shared/Icon'
import { usePageStatusBar } from '../shared/NewsPage'

/** Finds the articles whose headline contains the typed text, ignoring case. */
export function Search() {
  usePageStatusBar()
  const navigation = useNavigation()
  const typed = useSignal('')
  const searchResult = useComputed(() =>
    typed.value ? recentNewsList.filter(({ title }) => matchesSearch(title, typed.value)) : [],
  )
  const bar = useRef<HTMLElement>(null)
  useEffect(() => bar.current?.querySelector('input')?.focus(), [])
  const open = (news: News) => {
    ;(document.activeElement as HTMLElement | null)?.blur() // close the on-screen keyboard first
    openNews(navigation, news, searchResult.value)
  }
  return (
    <main class="flex size-full flex-col pt-(--top-inset)">
      <header ref={bar} class="flex h-56 shrink-0 items-center gap-4 ps-10 text-primary">
        <IconTap
          icon="back_icon.svg"
          label="back icon"
          class="size-35"
          iconClass="size-20 rtl:-scale-x-100"
          onTap={() => navigation.pop()}
        />
        <div class="grow">
          <Field
            value={typed}
            hint="Search"
            class="h-48 border-b border-white dark:border-[#5c5c5c]"
            inputClass="title-medium text-on-background placeholder:text-soft/50"
          />
        </div>
        <button
          type="button"
          aria-label="Clear"
          class="ink flex size-48 shrink-0 items-center justify-center rounded-full text-24"
          // Keep the focus in the field, so that the on-screen keyboard stays open.
          onMouseDown={(event) => event.preventDefault()}
          onClick={() => {
            typed.value = ''
          }}
        >
          <CloseIcon />
        </button>
      </header>
      {searchResult.value.length ? (
        <ul class="scroll-y min-h-0 grow px-10 pt-27 pb-[calc(5px+var(--bottom-inset))]">
          {searchResult.value.map((news) => (
            <li key={news.id} class="mb-7">
              <button
                type="button"
                class="ink flex w-full items-center gap-15 rounded-7 px-5 py-5"
                onClick={() => open(news)}
              >
                <img
                  src={`${imagePath}${news.image}`}
                  alt=""
                  class="size-80 shrink-0 rounded-7 object-cover"
                />
                <span class="title-small line-clamp-2 font-semibold">{news.title}</span>
              </button>
            </li>
          ))}
        </ul>
      ) : (
        <p class="flex grow items-center justify-center">{text('no_news')}</p>
      )}
    </main>
  )
}
