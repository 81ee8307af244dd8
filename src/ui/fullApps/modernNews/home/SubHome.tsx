import { type Signal, useSignal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import { text } from '../language/texts'
import type { Category } from '../news/categories'
import type { News } from '../news/News'
import { openNews } from '../reader/openNews'
import { ArticleCard, cardColumns } from '../shared/ArticleCard'
import { newsOf, withQuestions } from './categoryNews'

/** The articles of a category, with survey questions in between. */
export function SubHome({ category, subcatId }: { category: Category; subcatId: string }) {
  const navigation = useNavigation()
  /** The selected answer. Stored here, because sub-categories with fewer than three articles show no `SurveyCard`. */
  const selectedOptionId = useSignal('')
  const newsList = newsOf(category, subcatId)
  const paddingForChips = category.subCatList.length ? 'pt-52' : 'pt-15'
  if (!newsList.length) return <p class="title-medium py-80 text-center opacity-80">{text('no_news')}</p>
  return (
    <div class={`${cardColumns} px-15 pb-[calc(15px+var(--bar))] ${paddingForChips}`}>
      {withQuestions(newsList).map((news) =>
        news.type === 'survey' ? (
          <SurveyCard key={`question ${news.id}`} survey={news} selectedOptionId={selectedOptionId} />
        ) : (
          <ArticleCard key={news.id} news={news} onOpen={() => openNews(navigation, news, newsList)} />
        ),
      )}
    </div>
  )
}

/** A survey question. The selected answer is only highlighted, and never sent. */
const SurveyCard = ({ survey, selectedOptionId }: { survey: News; selectedOptionId: Signal<string> }) => (
  <section class="col-span-full rounded-10 bg-panel px-column-10 py-10 text-soft">
    <h2 class="title-large mt-4 text-center leading-none">{survey.question}</h2>
    <ul class="mx-7 mt-15 space-y-10">
      {survey.options.map(({ id, optionText }) => (
        <li key={id}>
          <button
            type="button"
            aria-pressed={selectedOptionId.value === id}
            class="ink title-small h-50 w-full rounded-10 bg-background text-center transition-colors aria-pressed:bg-primary/10 aria-pressed:text-primary"
            onClick={() => {
              selectedOptionId.value = id
            }}
          >
            {optionText}
          </button>
        </li>
      ))}
    </ul>
    <button
      type="button"
      class="ink title-medium mx-auto mt-15 block h-40 w-[35vw] max-w-200 rounded-7 bg-white text-center font-semibold tracking-[0.6px] text-primary"
    >
      {text('submit_btn')}
    </button>
  </section>
)
