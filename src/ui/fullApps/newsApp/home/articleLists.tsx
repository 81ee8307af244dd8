import { IconButton } from '@/toolkit/controls/IconButton'
import { useNavigation } from '@/toolkit/pages/navigation'
import BookmarkIcon from '~icons/ic/baseline-bookmark'
import OpenBookmarkIcon from '~icons/ic/baseline-bookmark-border'
import ShareIcon from '~icons/ic/baseline-share'
import { NewsDetail } from '../articles/NewsDetail'
import type { Article } from '../shared/articles'
import { ButtonClickAnimation } from '../shared/ButtonClickAnimation'
import { Picture } from '../shared/pictures'

interface ListProps {
  articles: readonly Article[]
}

function useOpenArticle() {
  const navigation = useNavigation()
  return (article: Article) => navigation.push(() => <NewsDetail article={article} />)
}

/** Articles as large pictures, in a row that scrolls sideways. */
export function TopList({ articles }: ListProps) {
  const open = useOpenArticle()
  return (
    <ul class="scroll-x flex h-220">
      {articles.map((article) => (
        <li key={article.imgurl} class="mx-10 my-20 w-230 shrink-0">
          <ButtonClickAnimation
            label={article.title}
            class="flex size-full flex-col justify-end"
            onPress={() => open(article)}
          >
            <Picture name={article.imgurl} class="absolute inset-0 rounded-20" />
            <div class="relative rounded-10 bg-white p-8 shadow-[0_1px_6px_#19294a33]">
              <h2 class="body-small line-clamp-2 font-bold">{article.title}</h2>
              <p class="body-small text-on-background">{article.date}</p>
            </div>
            <div class="absolute start-0 top-0 z-2 flex overflow-hidden rounded-[20px_0] bg-black/40 text-white">
              <SmallButton label="Bookmark">
                <BookmarkIcon />
              </SmallButton>
              <SmallButton label="Share">
                <ShareIcon />
              </SmallButton>
            </div>
          </ButtonClickAnimation>
        </li>
      ))}
    </ul>
  )
}

const SmallButton = ({ label, children }: { label: string; children: preact.ComponentChild }) => (
  <button type="button" aria-label={label} class="dims flex size-38 items-center justify-center text-22">
    {children}
  </button>
)

export function BottomList({ articles }: ListProps) {
  const open = useOpenArticle()
  return (
    <ul class="px-10 pb-10">
      {articles.map((article) => (
        <li key={article.imgurl}>
          <ButtonClickAnimation label={article.title} class="flex gap-10 py-7" onPress={() => open(article)}>
            <Picture name={article.imgurl} class="h-90 w-100 shrink-0 rounded-15" />
            <div class="min-w-0 grow self-center">
              <h2 class="truncate text-16/21 font-bold">{article.title}</h2>
              <p class="line-clamp-2 text-14/19">{article.shortdesc}</p>
              <p class="flex items-center gap-6 pt-3">
                <span class="rounded-5 bg-error/50 px-6 text-12/17 text-error">{article.tag}</span>
                <span class="line-clamp-2 min-w-0 text-14/19 text-secondary">{article.author}</span>
              </p>
              <p class="body-small text-on-background">{article.date}</p>
            </div>
            <IconButton label="Bookmark" class="relative z-2 -ms-10 -me-6 -mt-6 text-primary">
              <OpenBookmarkIcon />
            </IconButton>
          </ButtonClickAnimation>
        </li>
      ))}
    </ul>
  )
}
