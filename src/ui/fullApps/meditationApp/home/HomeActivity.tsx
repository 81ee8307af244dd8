import { useComputed, useSignal } from '@preact/signals'
import { useRef } from 'preact/hooks'
import { useController } from '@/toolkit/motion/controller'
import { easeInOutSine } from '@/toolkit/motion/curves'
import { BackGuard } from '@/toolkit/pages/BackGuard'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { noteArrival } from '@/toolkit/touch/doubleTapGuard'
import { useDrag } from '@/toolkit/touch/drag'
import { DetailsMeditationActivity } from '../session/DetailsMeditationActivity'
import { homeList } from '../session/homeList'
import { useCardOutlines } from './cardOutline'
import { useCardStack } from './cardStack'
import { GreetingBar } from './GreetingBar'
import { CardDetail, CardTopMenu, NowPlaying } from './OpenedCard'
import { SessionCard } from './SessionCard'

interface HomeActivityProps {
  /** Told `true` as a card begins to open, and `false` once it has closed. */
  onCardDetailsChanged: (isOpen: boolean) => void
}

/** A tall stack of sessions. A fling sweeps it on, a tap opens a card in place, another one its page. */
export function HomeActivity({ onCardDetailsChanged }: HomeActivityProps) {
  useStatusBar('light', '--slate')
  const navigation = useNavigation()
  const cards = useRef<HTMLDivElement>(null)
  const { stages, onVerticalDragEnd, onWheel } = useCardStack()
  useDrag(cards, { axis: 'y', onEnd: ({ speedY }) => onVerticalDragEnd(speedY) })

  /** The open card, also while it opens or closes. */
  const selectedCard = useSignal<number | undefined>(undefined)
  const isOpen = selectedCard.value !== undefined
  const toggle = useController(750)
  const topMenu = useController(400)
  const opened = useComputed(() => easeInOutSine(toggle.progress.value))
  const menu = useComputed(() => easeInOutSine(topMenu.progress.value))
  const night = useComputed(() => `opacity:${1 - opened.value}`)
  const outlines = useCardOutlines(opened)

  const openCardDetails = async (card: number) => {
    selectedCard.value = card
    onCardDetailsChanged(true)
    // A double tap only opens the card.
    noteArrival()
    await toggle.forward()
    topMenu.forward()
  }
  const closeCardDetails = async () => {
    // The arrow moves away from under the finger: a second tap must not hit the card.
    noteArrival()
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
