import { type ReadonlySignal, useComputed } from '@preact/signals'
import { screenSize } from '@/toolkit/device/screen'
import { easeInOutSine, mix, part } from '@/toolkit/motion/curves'
import PlayIcon from '~icons/ic/baseline-play-arrow'
import type { HomeModel } from '../session/homeList'
import { Picture } from '../shared/pictures'
import { positionInStack, positionWhileOpen } from './cardPositions'
import type { CardStack } from './cardStack'

interface SessionCardProps {
  session: HomeModel
  card: number
  stages: CardStack['stages']
  selectedCard: ReadonlySignal<number | undefined>
  /** How far the selected card is open, from 0 to 1. */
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
    const closedPosition = positionInStack(card, { first: stage('first'), second: stage('second') })
    return mix(closedPosition, positionWhileOpen(card, selectedCard.value ?? card), opened.value)
  })
  const style = useComputed(() => `transform:translateY(${(top.value * 100).toFixed(3)}dvh)`)
  const isOffScreen = useComputed(() => top.value <= -0.5 || top.value >= 1)
  // While the card is off-screen, these values stay constant, so that its styles aren't updated on each frame.
  const openedOnScreen = useComputed(() => (isOffScreen.value ? 0 : opened.value))
  const clip = useComputed(() => (isOffScreen.value ? '' : outline.value))
  const shadow = useComputed(() => `opacity:${1 - openedOnScreen.value}`)
  return (
    <button
      type="button"
      aria-label={session.name}
      inert={isOffScreen}
      class="absolute inset-x-0 top-0 pointer-events-none h-[50dvh] text-white will-change-transform"
      style={style}
      onClick={onTap}
    >
      {/*
        This card's shadow. It is visible on the card behind, where this card's upper corner is cut off. The shadow
        fades out while the card opens, because an open card has no card behind it.
      */}
      <span
        class="absolute inset-0 translate-y-25 group-data-[opening=true]:will-change-[opacity] bg-black/16 blur-[15px]"
        style={shadow}
      />
      {/*
        Taps on the cut-off corner reach the card behind. In right-to-left layouts, this element is mirrored to flip the
        outline, and its child mirrors the content back.
      */}
      <span class="pointer-events-auto absolute inset-0 cursor-pointer rtl:-scale-x-100" style={clip}>
        <span class="absolute inset-0 overflow-hidden bg-night rtl:-scale-x-100">
          <CardPicture session={session} opened={openedOnScreen} />
          <ClosedTexts session={session} opened={openedOnScreen} />
          <OpenTexts session={session} opened={openedOnScreen} />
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
 * The card's picture. A closed card shows only the section around the picture's subject, beside the title. An open card
 * shows nearly the whole picture, moved up if the title would otherwise cover the subject. In right-to-left layouts,
 * the picture is mirrored, because the title is on the other side.
 */
function CardPicture({ session, opened }: PartProps) {
  const style = useComputed(() => {
    const { width, height } = screenSize.value
    const closedSize = Math.max(1.55 * width, height / 2)
    const openSize = Math.max(width, height / 2)
    const x = mix(0, (width - openSize) / 2, opened.value)
    // `Math.max` limits how far the picture moves up: its lower edge has to stay where `OpenTexts` darkens the card.
    const aboveTitle = Math.max(0.21 * height - session.subjectY * openSize, 0.4 * height - openSize)
    const y = mix(height / 10 - session.subjectY * closedSize, Math.min(0, aboveTitle), opened.value)
    return `width:${closedSize}px;transform:translate(calc(var(--forward)*${x}px),${y}px) scale(${mix(1, openSize / closedSize, opened.value)})`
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
 * The texts of a closed card. They fade out in the first half of the opening, before the texts of the open card fade
 * in. A tall status bar pushes the `GreetingBar` down. These texts then move down only half as far, so that the next
 * card doesn't cover them.
 */
function ClosedTexts({ session, opened }: PartProps) {
  const style = useComputed(() => `opacity:${1 - part(opened.value, 0, 0.5)}`)
  return (
    <span
      class="absolute inset-0 flex group-data-[opening=true]:will-change-[opacity] bg-linear-to-r from-black/55 to-black/15 rtl:bg-linear-to-l pt-[calc(100dvh/8+max(0px,var(--top-inset)-100dvh/25.9)/2)] sideways:pt-[6dvh]"
      style={style}
    >
      {/* The font sizes depend on the screen's height, so that the texts fit above the next card on every phone. */}
      <span class="flex flex-col items-center gap-[0.44dvh] ps-[calc(100vw/18)] sideways:ps-[30vw] leading-[1.22]">
        <span class="font-heading text-[length:min(30px,3.3dvh)] font-bold sideways:text-20">
          {session.name}
        </span>
        <span class="text-[length:min(16px,2dvh)] sideways:text-13">{session.subtitle}</span>
        <span class="flex items-center gap-4 text-[length:min(14px,1.85dvh)] sideways:text-12">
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
        class="absolute inset-x-0 top-0 sideways:-top-[12dvh] group-data-[opening=true]:will-change-transform flex flex-col items-start ps-[max(100vw/18,8px+var(--start-inset))]"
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
