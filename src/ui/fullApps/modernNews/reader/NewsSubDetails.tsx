import { type Signal, useSignal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'
import { ignoreDoubleTap } from '@/toolkit/touch/doubleTapGuard'
import SaveIcon from '~icons/ic/baseline-bookmark-border'
import SavedIcon from '~icons/ic/outline-bookmark'
import { text } from '../language/texts'
import { type BreakingNewsModel, type News, tagsOf } from '../news/News'
import { Tags } from '../shared/ArticleCard'
import { Icon, IconTap } from '../shared/Icon'
import { CommentView } from './CommentView'
import { ArticlePictures, BreakingPicture } from './pictures'
import { ReplyCommentView } from './ReplyCommentView'
import { Story } from './Story'
import { TextSizeSheet } from './TextSizeSheet'

/** The panel's content: the article, its comments, or the replies to the comment with the index `repliesTo`. */
export type PanelMode = 'article' | 'comments' | { repliesTo: number }

/** One article. Breaking news has only a picture and a text, without tags or comments. */
export function NewsSubDetails({ item }: { item: News | BreakingNewsModel }) {
  const navigation = useNavigation()
  const news = 'catId' in item ? item : undefined
  // The status bar needs a background only over text, not over the picture.
  const isOverText = useSignal(false)
  return (
    <article
      class="scroll-y relative size-full bg-background"
      onScroll={({ currentTarget }) => {
        isOverText.value = currentTarget.scrollTop > innerHeight / 3
      }}
    >
      <div
        data-shown={isOverText}
        class="sticky clock-ground z-1 -mb-(--top-inset) bg-black/45 opacity-0 backdrop-blur-[10px] transition-opacity data-[shown=true]:opacity-100"
      />
      {news ? <ArticlePictures news={news} /> : <BreakingPicture news={item} />}
      <GlassButton
        icon="back_icon.svg"
        label="back icon"
        class="start-[max(10px,var(--start-inset))]"
        onTap={() => navigation.pop()}
      />
      {news?.contentType.startsWith('video') && (
        <GlassButton icon="video_icon.svg" label="video icon" class="end-[max(10px,var(--end-inset))]" />
      )}
      <div class="relative -mt-[calc(42dvh-100dvh/2.6)] min-h-[calc(100dvh-100dvh/2.6)] rounded-t-25 bg-background px-[max(20px,calc(50%-340px))] pt-15 pb-[calc(30px+var(--bottom-inset))]">
        {news ? <ArticlePanel news={news} /> : <Story item={item} size={15} />}
      </div>
    </article>
  )
}

interface GlassButtonProps {
  icon: string
  label: string
  onTap?: () => void
  class: string
}

const GlassButton = ({ class: className, ...button }: GlassButtonProps) => (
  <IconTap
    {...button}
    class={`absolute top-[max(30px,calc(10px+var(--top-inset)))] size-35 rounded-10 bg-black/30 text-white backdrop-blur-[10px] ${className}`}
    iconClass="size-18 rtl:-scale-x-100"
  />
)

function ArticlePanel({ news }: { news: News }) {
  /** The value of the text size slider. The text itself is shown in whole px. */
  const chosenSize = useSignal(15)
  const mode = useSignal<PanelMode>('article')
  const comment = useSignal('')
  const reply = useSignal('')
  const currentMode = mode.value
  const show = (next: PanelMode) => {
    mode.value = next
    // The second tap of a double tap must not hit the panel's new content.
    ignoreDoubleTap()
  }
  return (
    <>
      <LikeBtn news={news} />
      <ButtonRow news={news} mode={mode} size={chosenSize} />
      {currentMode === 'article' && (
        <>
          <p class="mt-15 text-12/16 font-semibold opacity-80">{news.date}</p>
          {tagsOf(news).length > 0 && (
            <div class="scroll-x mt-8 flex gap-6 *:shrink-0">
              <Tags news={news} maxCount={Number.POSITIVE_INFINITY} class="w-65 px-4 text-11/20" />
            </div>
          )}
          <Story item={news} size={Math.round(chosenSize.value)} />
        </>
      )}
      {currentMode === 'comments' && <CommentView show={show} typed={comment} />}
      {typeof currentMode === 'object' && (
        <ReplyCommentView show={show} index={currentMode.repliesTo} typed={reply} />
      )}
    </>
  )
}

/** The like button, placed on the upper edge of the panel. */
const LikeBtn = ({ news }: { news: News }) => (
  <div class="absolute start-[73vw] -top-[calc(100dvh/2.6-100dvh/2.84)] flex w-52 flex-col items-center">
    <IconTap
      icon={news.like === '1' ? 'likefilled_button.svg' : 'Like_icon.svg'}
      label="like icon"
      class="size-52 rounded-full bg-primary/70 text-white backdrop-blur-[10px]"
      iconClass="size-24"
    />
    <p class="mt-2 text-9/12 whitespace-nowrap text-primary">
      {news.totalLikes !== '0' && `${news.totalLikes}\t${text('like_lbl')}`}
    </p>
  </div>
)

interface ButtonRowProps {
  news: News
  mode: Signal<PanelMode>
  size: Signal<number>
}

function ButtonRow({ news, mode, size }: ButtonRowProps) {
  const navigation = useNavigation()
  const openComments = () => {
    if (mode.value === 'article') mode.value = 'comments'
  }
  const changeFontSizeSheet = () =>
    showSheet(navigation, () => <TextSizeSheet size={size} />, {
      class: 'rounded-t-50 bg-background elevation-5',
      label: text('txtSize_lbl'),
    })
  return (
    <div class="flex w-[66vw] max-w-400 gap-2 text-soft">
      <RowButton label={text('com_lbl')} onTap={openComments}>
        <Icon name="comment_icon.svg" class="size-16" />
      </RowButton>
      <RowButton label={text('share_lbl')}>
        <Icon name="sharee_icon.svg" class="size-16" />
      </RowButton>
      <RowButton label={text('save_lbl')}>
        {news.bookmark === '1' ? <SavedIcon class="text-16" /> : <SaveIcon class="text-16" />}
      </RowButton>
      <RowButton label={text('txtSize_lbl')} onTap={changeFontSizeSheet}>
        <Icon name="textsize_icon.svg" class="size-16" />
      </RowButton>
      <RowButton label={text('speakLoud_lbl')}>
        <Icon name="speakloud_icon.svg" class="size-16" />
      </RowButton>
    </div>
  )
}

interface RowButtonProps {
  label: string
  onTap?: () => void
  children: ComponentChild
}

const RowButton = ({ label, onTap, children }: RowButtonProps) => (
  <button
    type="button"
    class="ink flex min-h-40 grow basis-0 flex-col items-center gap-4 rounded-6 pt-6 text-center text-9/11"
    onClick={onTap}
  >
    {children}
    <span class="text-on-background opacity-80">{label}</span>
  </button>
)
