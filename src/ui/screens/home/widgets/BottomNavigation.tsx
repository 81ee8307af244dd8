import { useComputed } from '@preact/signals'
import type { AnimationControls } from '@/toolkit/motion/animation'
import { easeIn, easeInOut, easeOut, part } from '@/toolkit/motion/curves'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'

interface BottomNavItem {
  label: string
  activeIcon: string
  inactiveIcon: string
}

const item = (label: string, icon: string): BottomNavItem => ({
  label,
  activeIcon: `assets/images/${icon}.svg`,
  inactiveIcon: `assets/images/de_${icon}.svg`,
})

export const bottomNavItems: readonly BottomNavItem[] = [
  item('Applications', 'home'),
  item('Animations', 'animation'),
  item('Snippets', 'snippets'),
  item('Games', 'games'),
]

interface BottomNavigationProps {
  /** Whether the bar has slid in. Before that, the buttons are too small to see, so their icons are not rendered. */
  entered: boolean
  scales: readonly AnimationControls[]
  swings: readonly AnimationControls[]
  currentIndex: number
  onTap: (index: number) => void
}

export function BottomNavigation({ entered, scales, swings, currentIndex, onTap }: BottomNavigationProps) {
  return (
    <nav
      data-bottom-bar
      class="bar-enters absolute inset-x-0 bottom-0 box-content flex h-75 pb-(--bottom-inset) items-center justify-around bg-background px-15 shadow-[0_-3px_6px_#00000029]"
    >
      {bottomNavItems.map((bottomNavItem, index) => (
        <BottomNavigationItemContainer
          key={bottomNavItem.label}
          bottomNavItem={bottomNavItem}
          entered={entered}
          selected={index === currentIndex}
          scaleAnimationController={scales[index] as AnimationControls}
          contentAnimationController={swings[index] as AnimationControls}
          onTap={() => onTap(index)}
        />
      ))}
    </nav>
  )
}

/** Returns the icon's rotation in degrees: it starts tilted to the left, swings to the right and ends upright. */
const iconAngle = (p: number) =>
  -45 * (1 - part(p, 0, 0.33, easeIn)) + 45 * part(p, 0.33, 0.66, easeOut) - 45 * part(p, 0.66, 1, easeIn)

interface ItemProps {
  bottomNavItem: BottomNavItem
  entered: boolean
  selected: boolean
  scaleAnimationController: AnimationControls
  contentAnimationController: AnimationControls
  onTap: () => void
}

function BottomNavigationItemContainer({
  bottomNavItem,
  entered,
  selected,
  onTap,
  ...controllers
}: ItemProps) {
  const { scaleAnimationController, contentAnimationController } = controllers
  const scale = useComputed(() => `scale:${easeInOut(scaleAnimationController.progress.value)}`)
  const rotation = useComputed(() => `rotate:${iconAngle(contentAnimationController.progress.value)}deg`)
  return (
    <button
      type="button"
      aria-label={bottomNavItem.label}
      aria-current={selected ? 'page' : undefined}
      class={`ink size-50 rounded-full bg-linear-to-br p-12.5 text-primary ${
        selected ? 'from-primary/38 to-primary-container/38' : 'from-on-surface/95 to-on-surface'
      }`}
      style={scale}
      onClick={onTap}
    >
      <span class="block size-25" style={rotation}>
        {entered && selected && <TintedIcon src={bottomNavItem.activeIcon} class="size-full" />}
        {entered && !selected && <img src={bottomNavItem.inactiveIcon} alt="" class="size-full" />}
      </span>
    </button>
  )
}
