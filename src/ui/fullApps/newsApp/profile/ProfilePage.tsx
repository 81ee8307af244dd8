import { type Signal, useComputed, useSignal } from '@preact/signals'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { PressButton } from '@/toolkit/controls/PressButton'
import { Parallax, ScrollArea } from '@/toolkit/controls/ScrollArea'
import { TabStrip } from '@/toolkit/controls/TabStrip'
import { part } from '@/toolkit/motion/curves'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import AddIcon from '~icons/ic/baseline-add-circle'
import { Picture } from '../shared/pictures'
import { svgFolder } from '../shared/svgFolder'
import { NewArticle } from '../writing/NewArticle'
import { AudioPost, BookmarkPost, TextPost, VideoPost } from './posts'

/** Scroll distance in px after which only the app bar is left of the header. */
const COLLAPSE_DISTANCE = 160

const tabs = ['text_post.svg', 'video_post.svg', 'audio_post.svg', 'bookmark_post.svg']
const labels = ['Texts', 'Videos', 'Sounds', 'Bookmarks']

export function ProfilePage() {
  const offset = useSignal(0)
  const collapsed = useComputed(() => offset.value > COLLAPSE_DISTANCE).value
  const pager = usePager(tabs.length)
  return (
    <ScrollArea offset={offset} class="edge-to-edge h-full">
      <CollapsedBar collapsed={collapsed} offset={offset} />
      {/* 217 px: the app bar's 56 px, and the 161 px that the user has to scroll until `collapsed` is true. */}
      <Parallax class="safe-sides h-[calc(217px+var(--top-inset))] bg-primary">
        <ProfileHeader offset={offset} />
      </Parallax>
      <TabStrip
        tabs={tabs.map((icon, index) => (
          <span key={icon} class="flex justify-center">
            <TintedIcon src={svgFolder + icon} class="size-[calc(100vw/18)] max-h-32 max-w-32" />
            <span class="sr-only">{labels[index]}</span>
          </span>
        ))}
        chosen={pager.chosen}
        position={pager.position}
        label="Posts"
        class={`safe-sides sticky top-[calc(56px+var(--top-inset))] z-1 transition-colors ${collapsed ? 'bg-white elevation-2' : 'bg-[#bec5f5]'}`}
        tabClass="grow basis-0 py-12 text-on-background transition-colors aria-selected:text-secondary"
        lineClass="h-2 bg-secondary"
      />
      <Pager pager={pager} autoHeight>
        {(page) => (
          <div class="safe-sides p-10">
            {[<TextPost />, <VideoPost />, <AudioPost />, <BookmarkPost />][page]}
          </div>
        )}
      </Pager>
    </ScrollArea>
  )
}

function CollapsedBar({ collapsed, offset }: { collapsed: boolean; offset: Signal<number> }) {
  useStatusBar('light', '--primary')
  const scale = useComputed(() => `transform:scale(${Math.min(1, (offset.value / 300) * 2)})`)
  return (
    <header
      class={`safe-sides pointer-events-none sticky top-0 z-2 -mb-[calc(56px+var(--top-inset))] flex h-[calc(56px+var(--top-inset))] items-center justify-end px-12 pt-(--top-inset) text-white transition-opacity ${collapsed ? 'bg-primary' : 'opacity-0'}`}
    >
      <h1 class="absolute inset-x-56 text-center text-20/26">{collapsed && 'Profile'}</h1>
      <div style={scale}>
        <Picture name="profile" class="size-36 rounded-full border-2 border-white/70" />
      </div>
    </header>
  )
}

function ProfileHeader({ offset }: { offset: Signal<number> }) {
  const navigation = useNavigation()
  const fades = useComputed(() => `opacity:${1 - part(offset.value, 30, 130)}`)
  return (
    <div class="flex size-full flex-col justify-end gap-8 pt-(--top-inset) pb-14 text-white" style={fades}>
      <PressButton
        label="Write Article"
        class="relative me-20 self-end hit-slop-12"
        onPress={() => navigation.push(() => <NewArticle />)}
      >
        <img src={`${svgFolder}upload.svg`} alt="" class="size-[calc(100vw/18)] max-h-32 max-w-32" />
      </PressButton>
      <div class="flex items-center gap-14 ps-20">
        <div class="relative rounded-full bg-secondary p-5">
          <Picture name="profile" class="size-60 rounded-full" />
          <AddIcon class="absolute end-0 bottom-0 text-24" />
        </div>
        <div>
          <h1 class="title-medium font-bold">Harbex</h1>
          <p>harbex@worldnews.example</p>
        </div>
      </div>
      <dl class="label-large flex justify-center gap-20 pt-10 text-center">
        <Count count="20k">followers</Count>
        <Count count="128">following</Count>
        <Count count="10">posts</Count>
      </dl>
    </div>
  )
}

const Count = ({ count, children }: { count: string; children: string }) => (
  <div class="flex flex-col-reverse">
    <dt class="font-normal">{children}</dt>
    <dd class="font-bold">{count}</dd>
  </div>
)
