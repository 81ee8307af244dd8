import { type ReadonlySignal, useComputed } from '@preact/signals'
import { IconButton } from '@/toolkit/controls/IconButton'
import { platform } from '@/toolkit/device/platform'
import { screenSize } from '@/toolkit/device/screen'
import { mix } from '@/toolkit/motion/curves'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import BackIcon from '~icons/ic/sharp-arrow-back'
import { Icon } from '../shared/Icon'
import { RoundIcon } from '../shared/RoundIcon'

/** Returns whether the tab bar stays visible while a card is open (only on iOS). The card then leaves space for it. */
export const keepsBar = () => platform() === 'ios'

interface MenuProps {
  /** How far the open card's menu has slid in, from 0 to 1. */
  menu: ReadonlySignal<number>
}

export function CardTopMenu({ menu, onBack }: MenuProps & { onBack: () => void }) {
  const style = useComputed(
    () => `opacity:${menu.value};transform:translateY(${mix(-30, 30, menu.value).toFixed(1)}px)`,
  )
  const isHidden = useComputed(() => !menu.value)
  return (
    <div
      class="absolute inset-x-[7.5vw] top-[max(0px,var(--top-inset)-24px)] flex h-35 items-center justify-between text-white"
      style={style}
      inert={isHidden}
    >
      <IconButton label="Back" class="-m-12" onTap={onBack}>
        <BackIcon class="rtl:-scale-x-100" />
      </IconButton>
      <div class="flex gap-10">
        <RoundIcon name="fav.svg" class="size-36 bg-background/50" />
        <RoundIcon name="share.svg" class="size-36 bg-background/50" />
      </div>
    </div>
  )
}

/** Returns the style of an element that fades in and slides up by its own height. */
const useRise = (menu: ReadonlySignal<number>) =>
  useComputed(() => `opacity:${menu.value};transform:translateY(${((1 - menu.value) * 100).toFixed(2)}%)`)

const tracks = [
  { title: 'Stretching', time: '10:30' },
  { title: "Let's meditate", time: '08:00' },
  { title: 'The third eye', time: '05:40' },
  { title: 'The Nirvana', time: '05:40' },
]

/** The list of tracks. It is the same for every session, and marks the first track as playing. */
export function CardDetail({ menu }: MenuProps) {
  const style = useRise(menu)
  const isHidden = useComputed(() => !menu.value)
  return (
    <ul
      class={`safe-sides pointer-events-none absolute inset-0 flex flex-col justify-center px-column-10 pt-[calc(100dvh/2.2)] text-19/23 sideways:grid sideways:grid-flow-col sideways:grid-cols-2 sideways:grid-rows-[auto_auto] sideways:content-center sideways:gap-x-40 sideways:px-20 sideways:pb-[calc(100dvh/9.9)] ${keepsBar() ? 'pb-[calc(10dvh+var(--bar-height))]' : ''}`}
      style={style}
      inert={isHidden}
    >
      {tracks.map(({ title, time }, index) => (
        <li key={title} class={`flex items-center gap-20 px-10 py-10 short:py-6 ${index ? '' : 'font-bold'}`}>
          {index ? (
            <Icon name="unplayed.svg" class="size-24" />
          ) : (
            <TintedIcon
              src="assets/images/fullApps/meditationApp/playbutton.svg"
              class="size-24 text-quiet"
            />
          )}
          <span class="grow text-quiet">{title}</span>
          <span class="pe-10 text-muted">{time}</span>
        </li>
      ))}
    </ul>
  )
}

/** The strip at the bottom of the open card, with a round play button in its notch. */
export function NowPlaying({ menu, onPlay }: MenuProps & { onPlay: () => void }) {
  const style = useRise(menu)
  const clip = useComputed(() => `clip-path:path("${customClipperImage(screenSize.value)}")`)
  return (
    <div class={`absolute inset-x-0 ${keepsBar() ? 'bottom-(--bar-height)' : 'bottom-0'}`} style={style}>
      <div
        class="safe-sides flex h-[calc(100dvh/9.9+var(--bottom-inset))] items-center justify-between bg-[#a8a8ba]/50 px-20 pb-(--bottom-inset) text-14 text-quiet"
        style={clip}
      >
        <span>{'00:45 / 10:30 '}</span>
        <span>Stretching</span>
      </div>
      <button
        type="button"
        aria-label="Play"
        class="ink absolute inset-x-0 -top-28 mx-auto flex size-57 items-center justify-center rounded-50 button-shadow-play-color"
        onClick={onPlay}
      >
        <Icon name="playbutton.svg" class="size-40" />
      </button>
    </div>
  )
}

/**
 * Returns the strip's outline as an SVG path, with a half circle cut out of the middle of its upper edge. On a tablet,
 * the half circle is no larger than on a large phone.
 */
function customClipperImage({ width, height }: { width: number; height: number }) {
  const notch = 0.124 * Math.min(width, 480)
  return `M0 0V${height}H${width}V0H${width / 2 + notch}A1 1 0 0 1 ${width / 2 - notch} 0Z`
}
