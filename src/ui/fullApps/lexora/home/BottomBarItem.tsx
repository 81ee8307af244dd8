import { type Signal, useComputed, useSignal, useSignalEffect } from '@preact/signals'
import type { ComponentType } from 'preact'
import { TabBar } from '@/toolkit/controls/TabFrame'
import { useAnimation } from '@/toolkit/motion/animation'
import LessonsIcon from '~icons/ic/baseline-book'
import HomeIcon from '~icons/ic/baseline-home'
import NotificationIcon from '~icons/ic/baseline-notifications'
import ProfileIcon from '~icons/ic/baseline-person'
import CourseIcon from '~icons/ic/outline-live-tv'
import { LessonsList } from '../lessons/lessons'
import { pictureFiles } from '../shared/pictures'
import { movingCircle, SLIDE_MS } from './movingCircle'

const tabs: readonly { title: string; icon: ComponentType }[] = [
  { title: 'Home', icon: HomeIcon },
  { title: 'Lessons', icon: LessonsIcon },
  { title: 'Course', icon: CourseIcon },
  { title: 'Notification', icon: NotificationIcon },
  { title: 'Profile', icon: ProfileIcon },
]

/** A white tab bar. Its top edge bulges around a circle, which shows the icon of the selected tab. */
export function BottomBarItem({ selectedIndex }: { selectedIndex: Signal<number> }) {
  return (
    // Touches on the transparent area beside the circle reach the page behind it.
    <div
      data-bottom-bar
      class="pointer-events-none relative -mt-45 pt-45"
      data-preload={pictureFiles(...LessonsList)}
    >
      <TabBar
        chosen={selectedIndex}
        labels={tabs.map(({ title }) => title)}
        class="pointer-events-auto h-70 items-start bg-white shadow-[0_-1px_8px_#0000001f]"
        tabClass="relative h-60 min-w-0 grow basis-0 overflow-hidden"
      >
        {(index, isChosen) => <TabItem {...(tabs[index] as (typeof tabs)[number])} selected={isChosen} />}
      </TabBar>
      <MovingCircle selectedIndex={selectedIndex} />
    </div>
  )
}

interface TabItemProps {
  title: string
  icon: ComponentType
  selected: boolean
}

/** A tab's icon and title. When the tab is selected, the icon slides out at the top and the title in from below. */
const TabItem = ({ title, icon: Icon, selected }: TabItemProps) => (
  <>
    <span
      class={`absolute inset-x-0 bottom-8 text-center text-10/12 font-semibold transition-transform duration-300 ease-linear ${selected ? '' : 'translate-y-32'}`}
    >
      {title}
    </span>
    <span
      class={`absolute inset-x-0 top-18 flex justify-center text-24 text-grey transition-[translate,opacity] duration-300 [transition-timing-function:var(--ease-in),linear] ${selected ? '-translate-y-54 opacity-0' : ''}`}
    >
      <Icon />
    </span>
  </>
)

/** The circle with the selected tab's icon. A tap on another tab redirects the circle, even while it is sliding. */
function MovingCircle({ selectedIndex }: { selectedIndex: Signal<number> }) {
  const animation = useAnimation(SLIDE_MS, { value: 1 })
  const slide = useSignal({ from: selectedIndex.peek(), to: selectedIndex.peek() })
  const circle = useComputed(() => movingCircle(animation.progress.value, slide.value.from, slide.value.to))
  useSignalEffect(() => {
    const to = selectedIndex.value
    if (to === slide.peek().to) return
    slide.value = { from: circle.peek().position, to }
    animation.forward(0)
  })
  const { icon: Icon } = tabs[selectedIndex.value] as (typeof tabs)[number]
  return (
    <div
      class="absolute start-0 top-0 flex h-90 w-1/5 justify-center"
      style={useComputed(
        () => `transform:translateX(calc(var(--forward) * ${circle.value.position * 100}%))`,
      )}
    >
      <div class="relative w-90 shrink-0">
        <div class="absolute inset-x-0 top-0 h-45 overflow-hidden">
          <div
            class="pointer-events-auto mx-auto mt-10 size-70 rounded-full bg-white shadow-[0_0_8px_#0000001f]"
            // If the circle slides away from under the finger, the tap would otherwise hit the page behind it.
            onTouchStart={(event) => event.preventDefault()}
          />
        </div>
        {/* Rounds the corners between the bar's top edge and the bulge. */}
        <svg class="absolute top-10 left-0 fill-white" width="90" height="36" aria-hidden="true">
          <path d="M12 30H10A5 5 0 0 1 5 35V36H85V35A5 5 0 0 1 80 30H78A35 35 0 0 0 12 30Z" />
        </svg>
        <div class="accent-gradient absolute top-15 left-15 flex size-60 items-center justify-center rounded-full text-24 text-white">
          <span style={useComputed(() => `opacity:${circle.value.iconOpacity}`)}>
            <Icon />
          </span>
        </div>
      </div>
    </div>
  )
}
