import { useNavigation } from '@/toolkit/pages/navigation'
import { imagePath, type News, tagsOf } from '../news/News'
import { NewsTag } from '../search/NewsTag'
import { IconTap } from './Icon'

/** Classes of a list of `ArticleCard`s. Two columns on wide screens keep the pictures from being cropped to strips. */
export const cardColumns = 'grid content-start gap-15 min-[700px]:grid-cols-2'

interface ArticleCardProps {
  news: News
  /** Called when the card is tapped. If left out, neither the card nor its tags open anything. */
  onOpen?: () => void
}

/** An article in a list: its picture, with a frosted panel over the lower part. */
export function ArticleCard({ news, onOpen }: ArticleCardProps) {
  return (
    <article class="relative isolate h-320 overflow-hidden rounded-10">
      <CardPicture news={news} />
      <CardButton title={news.title} onOpen={onOpen} />
      <div class="pointer-events-none absolute inset-x-10 bottom-10 flex h-123 flex-col rounded-10 bg-white/85 px-10 py-8 text-[#5c5c5c] backdrop-blur-[15px]">
        <p class="text-13/16">{news.date}</p>
        <h2 class="mt-6 line-clamp-3 text-15/17 font-semibold opacity-90">{news.title}</h2>
        <div class="mt-auto flex items-center gap-4">
          <Tags news={news} maxCount={3} linked={Boolean(onOpen)} class="w-65 px-4 text-12/23" />
          <SaveAndShare news={news} class="ms-auto gap-13" iconClass="size-19" />
        </div>
      </div>
      <LikeDisc news={news} class="start-[72%] bottom-103 size-55" iconClass="size-24" />
    </article>
  )
}

export function CardPicture({ news }: { news: Pick<News, 'image'> }) {
  return (
    <img
      src={`${imagePath}${news.image}`}
      alt=""
      loading="lazy"
      decoding="async"
      class="absolute inset-0 size-full bg-panel object-cover"
    />
  )
}

/** Makes the whole card a button. The card's other buttons are in front of it. */
export function CardButton({ title, onOpen }: { title: string; onOpen?: () => void }) {
  return onOpen ? (
    <button
      type="button"
      aria-label={title}
      class="ink absolute inset-0 rounded-[inherit] [--ink:white]"
      onClick={onOpen}
    />
  ) : null
}

interface TagsProps {
  news: News
  maxCount: number
  /** Whether a tap on a tag opens the articles with that tag. */
  linked?: boolean
  class: string
}

export function Tags({ news, maxCount, linked = true, class: className }: TagsProps) {
  const navigation = useNavigation()
  return tagsOf(news)
    .slice(0, maxCount)
    .map((tag) => (
      <button
        key={tag}
        type="button"
        // The touch area is taller than the tag: otherwise, a tap just above or below the tag would open the article.
        class="pointer-events-auto -my-8 min-w-0 py-8"
        onClick={() => linked && navigation.push(() => <NewsTag tag={tag} />)}
      >
        <span
          class={`block max-w-full truncate rounded-3 bg-primary/8 text-center text-primary ${linked ? 'ink' : ''} ${className}`}
        >
          {tag}
        </span>
      </button>
    ))
}

interface CardIconsProps {
  news: News
  class: string
  iconClass: string
}

export function SaveAndShare({ news, class: className, iconClass }: CardIconsProps) {
  return (
    <div class={`pointer-events-auto flex items-center text-primary ${className}`}>
      <IconTap
        icon={news.bookmark === '1' ? 'bookmarkfilled_icon.svg' : 'bookmark_icon.svg'}
        label="bookmark icon"
        iconClass={iconClass}
      />
      <IconTap icon="share_icon.svg" label="share icon" iconClass={iconClass} />
    </div>
  )
}

export function LikeDisc({ news, class: className, iconClass }: CardIconsProps) {
  return (
    <IconTap
      icon={news.like === '1' ? 'likefilled_button.svg' : 'Like_icon.svg'}
      label="like icon"
      class={`absolute rounded-full bg-white/50 text-primary shadow-[0_1px_6px_#0000002e] backdrop-blur-[10px] ${className}`}
      iconClass={iconClass}
    />
  )
}
