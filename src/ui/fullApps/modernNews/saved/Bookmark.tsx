import { text } from '../language/texts'
import { bookmarkList } from '../news/articles'
import { ArticleCard, cardColumns } from '../shared/ArticleCard'
import { PageTitle } from '../shared/NewsPage'

/** Display only: the articles can't be opened, and their buttons do nothing. */
export function Bookmark() {
  return (
    <div class="flex size-full flex-col pt-[calc(20px+var(--top-inset))]">
      <PageTitle class="py-10 text-center">{text('bookmark_lbl')}</PageTitle>
      {bookmarkList.length ? (
        <div class={`scroll-y min-h-0 grow px-13 pt-10 pb-[calc(10px+var(--bar))] ${cardColumns}`}>
          {bookmarkList.map((news) => (
            <ArticleCard key={news.id} news={news} />
          ))}
        </div>
      ) : (
        <p class="m-auto">{text('bookmark_nt_avail')}</p>
      )}
    </div>
  )
}
