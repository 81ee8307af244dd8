import { type ReadonlySignal, useComputed, useSignal } from '@preact/signals'
import { BackButton } from '@/toolkit/controls/BackButton'
import { ScrollArea } from '@/toolkit/controls/ScrollArea'
import { screenSize } from '@/toolkit/device/screen'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { Gallery } from '../shared/Gallery'
import { PeopleActions } from '../shared/PageBar'
import { Photo } from '../shared/Photo'
import { type ProfileModel, profileList } from '../shared/people'
import { panelPosition } from './panelPosition'

/** The radius of the panel's upper corners. */
const PANEL_CORNER = 50

export function UserDetailActivity({ index }: { index: number }) {
  useStatusBar('light')
  const person = profileList[index] as ProfileModel
  const scrolled = useSignal(0)
  const pulled = useSignal(0)
  const offset = useComputed(() => scrolled.value + pulled.value)
  return (
    <div class="relative size-full overflow-clip border-x-0">
      <ScrollArea offset={scrolled} pulled={pulled} class="size-full">
        <LargePicture person={person} offset={offset} />
      </ScrollArea>
      <DetailPanel person={person} offset={offset} />
      <Bar />
    </div>
  )
}

interface PartProps {
  person: ProfileModel
  offset: ReadonlySignal<number>
}

/**
 * Scrolls at half the speed of the panel. When the page is pulled down, the picture grows, so that it still fills the
 * area behind the panel's rounded corners.
 */
function LargePicture({ person, offset }: PartProps) {
  const style = useComputed(() => {
    const { height } = screenSize.value
    const uncoveredHeight = panelPosition(offset.value, height).top + PANEL_CORNER
    return `transform:translateY(${Math.min(0, -offset.value / 2)}px) scale(${Math.max(1, uncoveredHeight / (height / 2))})`
  })
  return (
    <div class="sticky top-0 h-[50dvh] overflow-x-clip">
      <div class="relative size-full origin-top" style={style}>
        {/* In landscape, the whole picture is shown, and this blurred copy fills the space beside it. */}
        <div class="absolute inset-0 hidden blur-[24px] landscape:block">
          <Photo name={person.picture} />
        </div>
        <Photo name={person.picture} alt={person.name} class="relative size-full landscape:object-contain" />
      </div>
    </div>
  )
}

/** The icons are on light discs, and the status bar is on a dark gradient, to be readable on any picture. */
const Bar = () => (
  <>
    <div class="pointer-events-none absolute inset-x-0 top-0 h-[calc(2*var(--top-inset))] bg-linear-to-b from-black/40 to-transparent" />
    <header class="safe-sides absolute inset-x-0 top-(--top-inset) flex h-56 items-center gap-8 px-8 [&>button]:size-40 [&>button]:bg-white/80 [&>button]:text-20">
      <BackButton class="me-auto" />
      <PeopleActions />
    </header>
  </>
)

function DetailPanel({ person, offset }: PartProps) {
  const style = useComputed(() => {
    const { top, scale } = panelPosition(offset.value, screenSize.value.height)
    return `transform:translateY(${top}px) scale(${scale})`
  })
  return (
    <section
      aria-label={person.name}
      class="absolute inset-0 rounded-t-50 bg-background shadow-[0_-8px_30px_#3e3e3e26] will-change-transform"
      style={style}
    >
      {/* No background on this scrolling element: its corners would be square while the page slides in. */}
      <div class="scroll-y safe-sides size-full rounded-t-50">
        {/* The panel's last 40dvh are below the screen. With this padding, its end can be scrolled into view. */}
        <div class="mx-auto max-w-700 px-10 pt-20 pb-[calc(40dvh+var(--bottom-inset))] font-bold">
          <h1 class="px-10 text-26/34">{person.name}</h1>
          <p class="px-10 text-16/24 text-on-secondary">{person.job}</p>
          <Detail name="Location">{person.location}</Detail>
          <Detail name="About you">{person.about}</Detail>
          <h2 class="px-10 pt-20 text-16/24">Interested</h2>
          <ul class="flex flex-wrap gap-x-10 gap-y-4 px-10 pt-10 font-normal">
            {person.interests.slice(0, 10).map(({ name }) => (
              <li key={name} class="rounded-20 border border-on-background p-8 leading-none">
                {name}
              </li>
            ))}
          </ul>
          <div class="pt-10">
            <Gallery />
          </div>
        </div>
      </div>
    </section>
  )
}

const Detail = ({ name, children }: { name: string; children: string }) => (
  <>
    <h2 class="px-10 pt-20 text-16/24">{name}</h2>
    <p class="px-10 text-14/22 text-pretty text-on-secondary">{children}</p>
  </>
)
