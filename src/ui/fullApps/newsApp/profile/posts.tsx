import type { ComponentChildren } from 'preact'
import { PressButton } from '@/toolkit/controls/PressButton'
import { SlidingRow } from '@/toolkit/controls/SlidingRow'
import { useNavigation } from '@/toolkit/pages/navigation'
import DeleteIcon from '~icons/ic/baseline-delete-forever'
import EditIcon from '~icons/ic/baseline-edit'
import ShareIcon from '~icons/ic/baseline-share'
import PlayCircleIcon from '~icons/ic/outline-play-circle'
import PlayIcon from '~icons/ic/round-play-arrow'
import { CommentList } from '../articles/CommentList'
import type { Article } from '../shared/articles'
import { ButtonClickAnimation } from '../shared/ButtonClickAnimation'
import { Picture } from '../shared/pictures'
import { svgFolder } from '../shared/svgFolder'
import { EditNews } from '../writing/EditNews'
import { mypost } from './myPost'

export function TextPost() {
  const navigation = useNavigation()
  return mypost.map((article) => (
    <PostCard key={article.title} article={article}>
      <PostText {...article} />
      <Actions likes="15.5k" comments="5.5k">
        <button
          type="button"
          aria-label="Edit"
          class="relative z-2 -m-12 p-12 text-15 text-on-background/50"
          onClick={() => navigation.push(() => <EditNews article={article} />)}
        >
          <EditIcon />
        </button>
      </Actions>
    </PostCard>
  ))
}

export function VideoPost() {
  return mypost.map((article) => (
    <PostCard
      key={article.title}
      article={article}
      over={
        <span class="absolute inset-0 m-auto flex size-40 items-center justify-center rounded-full bg-[#eee]/40 text-28 text-white">
          <PlayIcon />
        </span>
      }
    >
      <PostText {...article} />
      <Actions likes="15.5k" comments="5.5k" />
    </PostCard>
  ))
}

export function AudioPost() {
  return mypost.map((article) => (
    <PostCard key={article.title} article={article}>
      <PostDate date={article.date} />
      <h2 class="truncate text-16/21 font-bold">{article.title}</h2>
      <div class="flex items-center gap-6 py-6">
        <PressButton label="Play" class="relative z-2 text-28 text-secondary" onPress={() => {}}>
          <PlayCircleIcon />
        </PressButton>
        <img src={`${svgFolder}audio.svg`} alt="" class="h-28 min-w-0 grow object-contain" />
      </div>
      <Actions likes="15.5k" comments="5.5k" />
    </PostCard>
  ))
}

export function BookmarkPost() {
  return mypost.length ? <BookmarkList /> : <NoHistory />
}

const BookmarkList = () =>
  mypost.map((article) => (
    <SlidingRow
      key={article.title}
      start={
        <>
          <RowAction label="Share">
            <ShareIcon />
          </RowAction>
          <RowAction label="Delete">
            <DeleteIcon />
          </RowAction>
        </>
      }
    >
      <PostCard article={article}>
        <PostText {...article} />
        <Actions />
      </PostCard>
    </SlidingRow>
  ))

const NoHistory = () => (
  <div class="flex flex-col items-center gap-10 px-20 py-30 text-center">
    <img src={`${svgFolder}no_bookmark_yet.svg`} alt="" />
    <h2 class="title-large font-bold">No History yet</h2>
    <p class="title-medium text-on-background">
      Hit the bottom button down below to Create your reading collection
    </p>
    <button type="button" class="ink w-full rounded-20 bg-primary py-15 text-center font-bold text-white">
      Start Creating
    </button>
  </div>
)

const RowAction = ({ label, children }: { label: string; children: ComponentChildren }) => (
  <button
    type="button"
    aria-label={label}
    class="dims flex grow basis-0 items-center justify-center text-28 text-secondary"
  >
    {children}
  </button>
)

interface PostCardProps {
  article: Article
  /** Shown on top of the picture. */
  over?: ComponentChildren
  children: ComponentChildren
}

/** The card of a post. It shrinks when tapped, but opens nothing. */
const PostCard = ({ article, over, children }: PostCardProps) => (
  <ButtonClickAnimation class="mb-10 flex gap-10 rounded-15 bg-primary/5 p-6">
    <div class="relative h-110 w-100 shrink-0">
      <Picture name={article.imgurl} class="size-full rounded-15" />
      {over}
    </div>
    <div class="min-w-0 grow self-center pe-4">{children}</div>
  </ButtonClickAnimation>
)

const PostDate = ({ date }: { date: string }) => (
  <p class="body-small text-end text-on-background/50">{date} ,1 hour ago</p>
)

const PostText = ({ title, shortdesc, author, date }: Article) => (
  <>
    <PostDate date={date} />
    <h2 class="truncate pt-5 text-16/21 font-bold">{title}</h2>
    <p class="body-medium mt-5 line-clamp-2 text-on-background">{shortdesc}</p>
    <p class="body-small mt-5 line-clamp-2 text-end text-secondary">{author}</p>
  </>
)

interface ActionsProps {
  likes?: string
  comments?: string
  children?: ComponentChildren
}

function Actions({ likes, comments, children }: ActionsProps) {
  const navigation = useNavigation()
  const icon = 'size-[calc(100vw/20)] max-h-24 max-w-24'
  return (
    <div class="body-small flex items-center justify-between px-10 pt-8 pb-5">
      <span class="flex items-center gap-5">
        <img src={`${svgFolder}like.svg`} alt="Likes" class={icon} />
        {likes}
      </span>
      <PressButton
        label="Comments"
        class="relative z-2 flex items-center gap-5 hit-slop-10"
        onPress={() => navigation.push(() => <CommentList />)}
      >
        <img src={`${svgFolder}comment.svg`} alt="" class={icon} />
        {comments}
      </PressButton>
      {children}
    </div>
  )
}
