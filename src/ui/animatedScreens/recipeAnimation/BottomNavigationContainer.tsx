import { useComputed, useSignal } from '@preact/signals'
import type { AnimationControls } from '@/toolkit/motion/animation'
import { easeInOutQuad } from '@/toolkit/motion/curves'
import { icon } from '@/toolkit/pictures/icon'
import HeartIcon from '~icons/ic/round-favorite'
import HouseIcon from '~icons/ic/round-home'
import PersonIcon from '~icons/ic/round-person'

interface BottomNavigationContainerProps {
  /** Controls the animation that slides the bar in. */
  controller: AnimationControls
  /** Called on every tap on an entry, even if that entry is already selected. */
  onSelect: () => void
}

export function BottomNavigationContainer({ controller, onSelect }: BottomNavigationContainerProps) {
  const currentSelectedBottomIndex = useSignal(1)
  const style = useComputed(
    () => `transform: translateY(${100 * (1 - easeInOutQuad(controller.progress.value))}%)`,
  )
  return (
    <nav
      data-bottom-bar
      class="accent absolute inset-x-0 bottom-0 box-content flex h-[7.5dvh] pb-(--bottom-inset) justify-center text-24 text-white"
      style={style}
    >
      {entries.map(({ label, Icon }, index) => (
        <button
          key={label}
          type="button"
          aria-label={label}
          aria-current={currentSelectedBottomIndex.value === index + 1}
          class="ink px-[5vw] not-aria-[current=true]:text-white/50"
          onClick={() => {
            currentSelectedBottomIndex.value = index + 1
            onSelect()
          }}
        >
          <Icon />
        </button>
      ))}
    </nav>
  )
}

const SearchCircleIcon = icon(
  '0 0 24 24',
  '<path fill="currentColor" fill-rule="evenodd" d="M12 2a10 10 0 1 1 0 20a10 10 0 0 1 0-20M11 6.5a4.5 4.5 0 1 0 0 9a4.5 4.5 0 0 0 0-9M11 8.1a2.9 2.9 0 1 1 0 5.8a2.9 2.9 0 0 1 0-5.8M14.75 13.61l2.72 2.72a.8.8 0 0 1-1.14 1.14l-2.72-2.72z"/>',
)

const entries = [
  { label: 'Home', Icon: HouseIcon },
  { label: 'Favourites', Icon: HeartIcon },
  { label: 'Search', Icon: SearchCircleIcon },
  { label: 'Profile', Icon: PersonIcon },
]
