import { type Signal, useComputed, useSignalEffect } from '@preact/signals'
import { useRef } from 'preact/hooks'
import { TabBar } from '@/toolkit/controls/TabFrame'
import { useAnimation } from '@/toolkit/motion/animation'
import { easeInOut, mix, part } from '@/toolkit/motion/curves'
import { LiveVideoList } from '../live/LiveVideoList'
import { ProfilePage } from '../profile/ProfilePage'
import { SettingPage } from '../settings/SettingPage'
import { pictureFiles } from '../shared/pictures'
import { svgFolder } from '../shared/svgFolder'
import { HomePage } from './HomePage'

export const tabs = [
  { label: 'Home', icon: 'home.svg', page: () => <HomePage /> },
  { label: 'Settings', icon: 'setting.svg', page: () => <SettingPage /> },
  { label: 'Live', icon: 'live.svg', page: () => <LiveVideoList /> },
  { label: 'Profile', icon: 'bt_feedback.svg', page: () => <ProfilePage /> },
]

/** The tab bar. A black box crawls to the selected tab like a snake: its head moves first, then its tail follows. */
export function BottomNav({ chosen }: { chosen: Signal<number> }) {
  const snake = useSnake(chosen)
  return (
    <div
      data-preload={pictureFiles('live1', 'live2', 'live3', 'profile')}
      class="edge-to-edge safe-sides relative bg-primary"
    >
      <span class="absolute inset-y-0 start-0 origin-[var(--start)_center] bg-black" style={snake} />
      <TabBar
        chosen={chosen}
        labels={tabs.map(({ label }) => label)}
        class="relative h-(--bottom-bar) text-white"
      >
        {(index, isChosen) => (
          <>
            <img
              src={svgFolder + tabs[index]?.icon}
              alt=""
              class={`size-24 transition-transform ${isChosen ? '' : 'translate-y-8'}`}
            />
            <span class={`text-12/16 transition-opacity ${isChosen ? '' : 'opacity-0'}`}>
              {tabs[index]?.label}
            </span>
          </>
        )}
      </TabBar>
    </div>
  )
}

function useSnake(chosen: Signal<number>) {
  const crawl = useAnimation(300, { value: 1 })
  const from = useRef(chosen.peek())
  const to = useRef(chosen.peek())
  useSignalEffect(() => {
    if (chosen.value === to.current) return
    from.current = to.current
    to.current = chosen.value
    crawl.forward(0)
  })
  return useComputed(() => {
    const p = crawl.progress.value
    const head = mix(from.current, to.current, part(p, 0, 0.65, easeInOut))
    const tail = mix(from.current, to.current, part(p, 0.35, 1, easeInOut))
    const start = Math.min(head, tail)
    return `width:${100 / tabs.length}%;transform:translateX(calc(var(--forward) * ${start * 100}%)) scaleX(${1 + Math.abs(head - tail)})`
  })
}
