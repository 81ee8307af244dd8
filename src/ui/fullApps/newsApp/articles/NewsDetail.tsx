import { IconButton } from '@/toolkit/controls/IconButton'
import { PressButton } from '@/toolkit/controls/PressButton'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import BookmarkIcon from '~icons/ic/baseline-bookmark'
import type { Article } from '../shared/articles'
import { NewsAppBar } from '../shared/NewsAppBar'
import { Picture } from '../shared/pictures'
import { svgFolder } from '../shared/svgFolder'
import { CommentList } from './CommentList'
import { FullScreenImage } from './FullScreenImage'

export function NewsDetail({ article }: { article: Article }) {
  const navigation = useNavigation()
  const text = 'text-16/21 tracking-[0.5px] text-on-background'
  return (
    <Screen
      appBar={
        <NewsAppBar
          title="News"
          actions={
            <IconButton label="Bookmark">
              <BookmarkIcon />
            </IconButton>
          }
        />
      }
    >
      <article class="scroll-y size-full">
        <div class="mx-auto max-w-700 px-15 pt-15 pb-[calc(15px+var(--bottom-inset))]">
          <h2 class="title-large font-bold">{article.title}</h2>
          <p class="title-small pt-5 text-on-background">
            {article.author}, PublishedOn: {article.date}
          </p>
          <hr class="my-8 mb-23 border-black/12" />
          <p class={text}>{article.shortdesc}</p>
          <SocialMedia />
          <PressButton
            label="Enlarge picture"
            class="block w-full"
            onPress={() => navigation.push(() => <FullScreenImage imageUrl={article.imgurl} />)}
          >
            <Picture name={article.imgurl} class="h-250 w-full rounded-15" />
          </PressButton>
          <p class={`pt-15 ${text}`}>{article.desc}</p>
        </div>
      </article>
    </Screen>
  )
}

function SocialMedia() {
  const navigation = useNavigation()
  const icon = (label: string, file: string, onPress = () => {}) => (
    <PressButton label={label} class="relative hit-slop-7" onPress={onPress}>
      <img src={svgFolder + file} alt="" class="size-[calc(100vw/18)]" />
    </PressButton>
  )
  return (
    <div class="flex gap-15 pt-20 pb-12">
      {icon('Share on Facebook', 'FB.svg')}
      {icon('Share on WhatsApp', 'WP.svg')}
      {icon('Share on Twitter', 'Twitter.svg')}
      <span class="grow" />
      {icon('Like', 'like.svg')}
      {icon('Comments', 'comment.svg', () => {
        navigation.push(() => <CommentList />)
      })}
    </div>
  )
}
