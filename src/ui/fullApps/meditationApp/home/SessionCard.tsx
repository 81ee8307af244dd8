import { type ReadonlySignal, useComputed } from '@preact/signals'
import { screenSize } from '@/toolkit/device/screen'
import { easeInOutSine, mix, part } from '@/toolkit/motion/curves'
import PlayIcon from '~icons/ic/baseline-play-arrow'
import type { HomeModel } from '../session/homeList'
import { Picture } from '../shared/pictures'
import { placeBesideOpened, placeInStack } from './cardPlaces'
import type { CardStack } from './cardStack'

interface SessionCardProps {
  session: HomeModel
  card: number
  stages: CardStack['stages']
  selectedCard: ReadonlySignal<number | undefined>
  /** How far a card of the stack is open, 0 to 1. */
  opened: ReadonlySignal<number>
  outline: ReadonlySignal<string>
  onTap: () => void
}

export function SessionCard({
  session,
  card,
  stages,
  selectedCard,
  opened,
  outline,
  onTap,
}: SessionCardProps) {
  const stage = (name: 'first' | 'second') => easeInOutSine(stages[name][card]?.progress.value ?? 0)
  const top = useComputed(() => {
    const place = placeInStack(card, { first: stage('first'), second: stage('second') })
    return mix(place, placeBesideOpened(card, selectedCard.value ?? card), opened.value)
  })
  const style = useComputed(() => `transform:translateY(${(top.value * 100).toFixed(3)}dvh)`)
  const isAway = useComputed(() => top.value <= -0.5 || top.value >= 1)
  // Out of sight nothing is restyled.
  const bent = useComputed(() => (isAway.value ? 0 : opened.value))
  const clip = useComputed(() => (isAway.value ? '' : outline.value))
  const shadow = useComputed(() => `opacity:${1 - bent.value}`)
  return (
    <button
      type="button"
      aria-label={session.name}
      inert={isAway}
      class="absolute inset-x-0 top-0 pointer-events-none h-[50dvh] text-white will-change-transform"
      style={style}
      onClick={onTap}
    >
      {/* Falls on the card behind, also where this one is cut away; an open card has none behind it. */}
      <span
        class="absolute inset-0 translate-y-25 group-data-[opening=true]:will-change-[opacity] bg-black/16 blur-[15px]"
        style={shadow}
      />
      {/* Where it is cut away, the finger meets the card behind. Right-to-left the outline turns round, but not what it holds. */}
      <span class="pointer-events-auto absolute inset-0 cursor-pointer rtl:-scale-x-100" style={clip}>
        <span class="absolute inset-0 overflow-hidden bg-night rtl:-scale-x-100">
          <CardPicture session={session} opened={bent} />
          <ClosedTexts session={session} opened={bent} />
          <OpenTexts session={session} opened={bent} />
        </span>
      </span>
    </button>
  )
}

interface PartProps {
  session: HomeModel
  opened: ReadonlySignal<number>
}

/**
 * Closed, a piece of the picture stands beside the title, above the next card; opening shows it whole, and moves what it
 * is about up from behind the title. Right-to-left it is mirrored, as that would lie under the title.
 */
function CardPicture({ session, opened }: PartProps) {
  const style = useComputed(() => {
    const { width, height } = screenSize.value
    const large = Math.max(1.55 * width, height / 2)
    const whole = Math.max(width, height / 2)
    const x = mix(0, (width - whole) / 2, opened.value)
    // No further than to where the picture's end is lost in the dark behind the title.
    const aboveTitle = Math.max(0.21 * height - session.sight * whole, 0.4 * height - whole)
    const y = mix(height / 10 - session.sight * large, Math.min(0, aboveTitle), opened.value)
    return `width:${large}px;transform:translate(calc(var(--forward)*${x}px),${y}px) scale(${mix(1, whole / large, opened.value)})`
  })
  return (
    <span
      class="absolute start-0 top-0 block group-data-[opening=true]:will-change-transform origin-[var(--start)_top]"
      style={style}
    >
      <Picture
        name={session.picture}
        class="aspect-square rtl:-scale-x-100 mask-[linear-gradient(#000_65%,#0000)]"
      />
    </span>
  )
}

/**
 * Fade before the card has made half its way, and give way to those of the open card. Where a phone's clock pushes the
 * greeting down they go half as far along, which is all that the next card leaves them.
 */
function ClosedTexts({ session, opened }: PartProps) {
  const style = useComputed(() => `opacity:${1 - part(opened.value, 0, 0.5)}`)
  return (
    <span
      class="absolute inset-0 flex group-data-[opening=true]:will-change-[opacity] bg-linear-to-r from-black/55 to-black/15 rtl:bg-linear-to-l pt-[calc(100dvh/8+max(0px,var(--top-inset)-100dvh/25.9)/2)] flat:pt-[6dvh]"
      style={style}
    >
      {/* As tall as the next card leaves it, on every phone. */}
      <span class="flex flex-col items-center gap-[0.44dvh] ps-[calc(100vw/18)] flat:ps-[30vw] leading-[1.22]">
        <span class="font-heading text-[length:min(30px,3.3dvh)] font-bold flat:text-20">{session.name}</span>
        <span class="text-[length:min(16px,2dvh)] flat:text-13">{session.subtitle}</span>
        <span class="flex items-center gap-4 text-[length:min(14px,1.85dvh)] flat:text-12">
          <PlayIcon class="text-[1.4em]" />
          {session.duration}
        </span>
      </span>
    </span>
  )
}

function OpenTexts({ session, opened }: PartProps) {
  const veil = useComputed(() => `opacity:${opened.value}`)
  const style = useComputed(
    () =>
      `opacity:${part(opened.value, 0.5, 1)};transform:translateY(${(mix(0.05, 0.3, opened.value) * 100).toFixed(3)}dvh)`,
  )
  return (
    <>
      <span
        class="absolute inset-0 group-data-[opening=true]:will-change-[opacity] bg-linear-to-b from-black/20 from-50% via-black/60 via-67% to-black/84"
        style={veil}
      />
      <span
        class="absolute inset-x-0 top-0 flat:-top-[12dvh] group-data-[opening=true]:will-change-transform flex flex-col items-start ps-[max(100vw/18,8px+var(--start-inset))]"
        style={style}
        aria-hidden="true"
      >
        <span class="font-heading text-30/36 font-bold">{session.name}</span>
        <span class="pt-4 text-16/20">{session.subtitle}</span>
        <span class="pt-12 text-15/20 font-bold">{session.author}</span>
      </span>
    </>
  )
}
