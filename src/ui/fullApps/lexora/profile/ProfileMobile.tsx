import { type Signal, useComputed, useSignal } from '@preact/signals'
import { useRef } from 'preact/hooks'
import { BackButton } from '@/toolkit/controls/BackButton'
import { ScrollArea } from '@/toolkit/controls/ScrollArea'
import { CollapsingHeader } from '../shared/CollapsingHeader'
import { DisplayCourseImage } from '../shared/pictures'
import { TopBack } from '../shared/TopBack'
import { floatingAvatar } from './floatingAvatar'

const rows = [
  { title: 'Edit Profile', icon: 'assets/images/fullApps/lexora/profile_a.svg' },
  { title: 'Instructors', icon: 'assets/images/fullApps/lexora/profile_b.svg' },
  { title: 'Class Reminder', icon: 'assets/images/fullApps/lexora/profile_c.svg' },
  { title: 'Question Bank', icon: 'assets/images/fullApps/lexora/profile_d.svg' },
  { title: 'Chat', icon: 'assets/images/fullApps/lexora/profile_e.svg' },
  { title: 'Settings', icon: 'assets/images/fullApps/lexora/profile_f.svg' },
  { title: 'Help', icon: 'assets/images/fullApps/lexora/profile_g.svg' },
  { title: 'Contact Us', icon: 'assets/images/fullApps/lexora/profile_h.svg' },
]

// Preloads the icons, so that the rows are complete when the tab opens.
for (const { icon } of rows) new Image().src = icon

export function ProfileMobile({ onBack }: { onBack: () => void }) {
  const offset = useSignal(0)
  return (
    <div class="relative size-full overflow-clip">
      <ScrollArea offset={offset} class="beside-header size-full">
        <CollapsingHeader
          floats
          offset={offset}
          background={<TopBack />}
          bar={<ProfileBar onBack={onBack} />}
        >
          <p class="absolute inset-x-0 top-2/3 px-column-25 text-16/22 text-white sideways:top-190 sideways:px-0 sideways:text-center">
            <span class="block ps-125 text-24/28 sideways:ps-0">Lexora</span>
            <span class="block ps-125 sideways:ps-0">lexora@example.com</span>
          </p>
        </CollapsingHeader>
        <Menu />
      </ScrollArea>
      <Avatar offset={offset} />
    </div>
  )
}

const ProfileBar = ({ onBack }: { onBack: () => void }) => (
  <div class="flex h-56 items-center justify-between ps-4 pe-20">
    <BackButton class="text-white" onTap={onBack} />
    <button type="button" class="ink h-40 w-78 rounded-30 bg-white text-center text-16">
      Logout
    </button>
  </div>
)

const Menu = () => (
  <ul class="card mx-column-20 mt-30 sideways:mt-20 mb-[calc(90px+var(--bottom-inset))] py-20">
    {rows.map(({ title, icon }) => (
      <li key={title} class={title === 'Settings' ? 'border-t-2 border-surface' : ''}>
        <button
          type="button"
          class="ink flex h-48 w-full items-center gap-20 px-16 text-start text-18 text-black"
        >
          <img src={icon} alt="" class="size-25" />
          {title}
        </button>
      </li>
    ))}
  </ul>
)

/** The profile picture on the header's bottom edge. It scrolls with the page, and disappears close to the app bar. */
function Avatar({ offset }: { offset: Signal<number> }) {
  const box = useRef<HTMLDivElement>(null)
  const style = useComputed(() => {
    const { top, scale } = floatingAvatar(box.current?.offsetTop ?? Number.POSITIVE_INFINITY, offset.value)
    return `transform:translateY(${top}px) scale(${scale})`
  })
  return (
    <div
      ref={box}
      class="pointer-events-none absolute inset-x-0 top-[calc(var(--header)*0.8-4px)] z-3 px-column-25 sideways:start-(--start-inset) sideways:end-auto sideways:top-75 sideways:flex sideways:w-[calc(0.4*var(--safe-width))] sideways:justify-center sideways:px-0"
    >
      <div
        style={style}
        class="size-104 sideways:transform-none! overflow-hidden rounded-full border-5 border-white bg-white"
      >
        <DisplayCourseImage name="user" />
      </div>
    </div>
  )
}
