import { useComputed, useSignal } from '@preact/signals'
import { useRef } from 'preact/hooks'
import { useAnimation } from '@/toolkit/motion/animation'
import { easeInOutSine } from '@/toolkit/motion/curves'
import { BackGuard } from '@/toolkit/pages/BackGuard'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { ignoreDoubleTap } from '@/toolkit/touch/doubleTapGuard'
import { useDrag } from '@/toolkit/touch/drag'
import { DetailsMeditationActivity } from '../session/DetailsMeditationActivity'
import { homeList } from '../session/homeList'
import { useCardOutlines } from './cardOutline'
import { useCardStack } from './cardStack'
import { GreetingBar } from './GreetingBar'
import { CardDetail, CardTopMenu, NowPlaying } from './OpenedCard'
import { SessionCard } from './SessionCard'

interface HomeActivityProps {
  /** Called with `true` when a card starts to open, and with `false` once it has closed. */
  onCardDetailsChanged: (isOpen: boolean) => void
}

/**
 * The home tab: a stack of session cards. A fling replaces the cards on the screen with the next group. A tap opens a
 * card in place, and a second tap opens the session's page.
 */
export function HomeActivity({ onCardDetailsChanged }: HomeActivityProps) {
  useStatusBar('light', '--slate')
  const navigation = useNavigation()
  const cards = useRef<HTMLDivElement>(null)
  const { stages, onVerticalDragEnd, onWheel } = useCardStack()
  useDrag(cards, { axis: 'y', onEnd: ({ speedY }) => onVerticalDragEnd(speedY) })

  /** The index of the card that is opening, open or closing. */
  const selectedCard = useSignal<number | undefined>(undefined)
  const isOpen = selectedCard.value !== undefined
  const toggle = useAnimation(750)
  const topMenu = useAnimation(400)
  const opened = useComputed(() => easeInOutSine(toggle.progress.value))
  const menu = useComputed(() => easeInOutSine(topMenu.progress.value))
  const night = useComputed(() => `opacity:${1 - opened.value}`)
  const outlines = useCardOutlines(opened)

  const openCardDetails = async (card: number) => {
    selectedCard.value = card
    onCardDetailsChanged(true)
    // Ignore the second tap of a double tap: it would open the session's page.
    ignoreDoubleTap()
    await toggle.forward()
    topMenu.forward()
  }
  const closeCardDetails = async () => {
    // Ignore the second tap of a double tap: the back button has moved away by then, so the tap would hit the card.
    ignoreDoubleTap()
    await topMenu.reverse()
    await toggle.reverse()
    selectedCard.value = undefined
    onCardDetailsChanged(false)
  }
  const openSession = () => {
    const index = selectedCard.peek()
    if (index !== undefined) navigation.push(() => <DetailsMeditationActivity index={index} />)
  }
  const onTap = (card: number) => {
    if (isOpen) openSession()
    else openCardDetails(card)
    console.log(`Card index ${card}`)
  }

  return (
    <BackGuard
      active={topMenu.phase.value === 'atEnd'}
      onBack={() => {
        closeCardDetails()
        return false
      }}
    >
      <main class="relative edge-to-edge h-full overflow-hidden">
        <div class="absolute inset-0 bg-night" style={night} />
        <div ref={cards} class="group absolute inset-0" data-opening={isOpen} onWheel={onWheel}>
          {homeList.map((session, card) => (
            <SessionCard
              key={session.name}
              session={session}
              card={card}
              stages={stages}
              selectedCard={selectedCard}
              opened={opened}
              outline={outlines[card % 4 ? 'other' : 'firstOfGroup']}
              onTap={() => onTap(card)}
            />
          ))}
        </div>
        {!isOpen && <GreetingBar />}
        <CardTopMenu menu={menu} onBack={closeCardDetails} />
        <CardDetail menu={menu} />
        {isOpen && <NowPlaying menu={menu} onPlay={openSession} />}
      </main>
    </BackGuard>
  )
}
