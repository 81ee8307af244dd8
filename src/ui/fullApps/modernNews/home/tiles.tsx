import type { ComponentChildren } from 'preact'
import { toChildArray } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import type { BreakingNewsModel, News } from '../news/News'
import { openNews } from '../reader/openNews'
import { CardButton, CardPicture, LikeDisc, SaveAndShare, Tags } from '../shared/ArticleCard'

interface TileRowProps {
  title: string
  /** Text shown if there are no tiles. */
  empty?: string
  children: ComponentChildren
}

export function TileRow({ title, empty, children }: TileRowProps) {
  return (
    <section class="mt-20">
      <h2 class="title-medium mb-10 font-semibold">{title}</h2>
      {toChildArray(children).length ? (
        <div class="scroll-x -mx-15 flex gap-6 px-15">{children}</div>
      ) : (
        empty && <p class="py-20 text-center">{empty}</p>
      )}
    </section>
  )
}

/** Classes of a tile. Its width leaves space for part of a third tile next to the first two. */
const tile = 'relative isolate h-250 sideways:h-190 w-[min(193px,44vw)] shrink-0 overflow-hidden rounded-10'
const panel =
  'pointer-events-none absolute inset-x-7 bottom-7 rounded-10 bg-white/85 text-[#5c5c5c] backdrop-blur-[15px]'

export function BreakingTile({
  news,
  list,
}: {
  news: BreakingNewsModel
  list: readonly BreakingNewsModel[]
}) {
  const navigation = useNavigation()
  return (
    <article class={tile}>
      <CardPicture news={news} />
      <CardButton title={news.title} onOpen={() => openNews(navigation, news, list)} />
      <div class={`flex h-62 items-center px-8 ${panel}`}>
        <h3 class="line-clamp-3 grow text-center text-12/16 font-semibold">{news.title}</h3>
      </div>
    </article>
  )
}

export function ArticleTile({ news, list }: { news: News; list: readonly News[] }) {
  const navigation = useNavigation()
  return (
    <article class={tile}>
      <CardPicture news={news} />
      <CardButton title={news.title} onOpen={() => openNews(navigation, news, list)} />
      <div class={`flex h-99 flex-col px-8 py-6 ${panel}`}>
        <p class="text-10/14">{news.date}</p>
        <h3 class="mt-3 line-clamp-3 text-12/15 font-semibold">{news.title}</h3>
        <div class="mt-auto flex items-center gap-4">
          <Tags news={news} maxCount={2} class="w-45 px-1 text-9/16" />
          <SaveAndShare news={news} class="ms-auto gap-8" iconClass="size-15" />
        </div>
      </div>
      <LikeDisc news={news} class="start-[65%] bottom-85 size-40" iconClass="size-19" />
    </article>
  )
}
