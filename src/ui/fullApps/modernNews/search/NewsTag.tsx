import { useNavigation } from '@/toolkit/pages/navigation'
import { text } from '../language/texts'
import { recentNewsList } from '../news/articles'
import { tagsOf } from '../news/News'
import { openNews } from '../reader/openNews'
import { ArticleCard, cardColumns } from '../shared/ArticleCard'
import { BackBox, NewsPage } from '../shared/NewsPage'

export function NewsTag({ tag }: { tag: string }) {
  const navigation = useNavigation()
  const tagNewsList = recentNewsList.filter((news) => tagsOf(news).includes(tag))
  return (
    <NewsPage title={tag} leading={<BackBox />}>
      {tagNewsList.length ? (
        <div class={`scroll-y size-full px-13 pt-15 pb-[calc(10px+var(--bottom-inset))] ${cardColumns}`}>
          {tagNewsList.map((news) => (
            <ArticleCard key={news.id} news={news} onOpen={() => openNews(navigation, news, tagNewsList)} />
          ))}
        </div>
      ) : (
        <p class="title-medium flex size-full items-center justify-center opacity-80">{text('no_news')}</p>
      )}
    </NewsPage>
  )
}
