import './cardGame.css'
import { useSignal, useSignalEffect } from '@preact/signals'
import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar, Screen } from '@/toolkit/controls/Screen'
import { secureRandom } from '@/toolkit/device/random'
import { type AnimationControls, useAnimations } from '@/toolkit/motion/animation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { showResult } from '@/ui/games/ResultDialog'
import { CardContainer } from './CardContainer'
import { type CardDetails, cardsOf, deal, handOf } from './cards'
import { FLIP_MS } from './flip'
import { determineWinner } from './rules'

export function CardGameScreen() {
  const navigation = useNavigation()
  const dealtCards = useSignal(deal(secureRandom))
  const myCardControllers = useAnimations(3, FLIP_MS)
  const botCardControllers = useAnimations(3, FLIP_MS)
  const controllers = [...myCardControllers, ...botCardControllers]

  /** Turns up one of the user's cards, then the computer's card beside it. */
  const turnUp = async (index: number) => {
    await myCardControllers[index]?.forward()
    await botCardControllers[index]?.forward()
  }

  const initCards = () => {
    for (const controller of controllers) controller.set(0)
    dealtCards.value = deal(secureRandom)
  }

  const showWinner = async () => {
    const [computer, you] = [handOf('computer', dealtCards.peek()), handOf('you', dealtCards.peek())]
    const answer = await showResult(navigation, {
      title: determineWinner(computer, you) === 'You' ? 'You won' : 'Better luck next time',
      answers: ['Play again', 'Exit'],
    })
    if (answer === 'Play again') initCards()
    else navigation.pop()
  }

  useSignalEffect(() => {
    if (!controllers.every((controller) => controller.phase.value === 'atEnd')) return
    const timer = setTimeout(showWinner, 1000)
    return () => clearTimeout(timer)
  })

  return (
    <Screen
      class="text-white"
      appBar={<AppBar title="Card" leading={<BackButton />} class="bg-black" statusIcons="light" />}
    >
      <div class="flex h-full">
        <Column
          title="Computer"
          cards={cardsOf('computer', dealtCards.value)}
          controllers={botCardControllers}
        />
        <Column
          title="You"
          cards={cardsOf('you', dealtCards.value)}
          controllers={myCardControllers}
          onTap={turnUp}
        />
      </div>
    </Screen>
  )
}

interface ColumnProps {
  title: string
  cards: readonly CardDetails[]
  controllers: readonly AnimationControls[]
  /** Left out for the computer's cards, which can't be tapped. */
  onTap?: (index: number) => void
}

const Column = ({ title, cards, controllers, onTap }: ColumnProps) => (
  <section class="scroll-y flex w-1/2 flex-col items-center border-white not-first:border-s">
    <h2 class="text-30/40">{title}</h2>
    <hr class="mb-5 w-full border-white" />
    <div class="sideways:flex sideways:grow sideways:items-center">
      {controllers.map(({ progress }, index) => {
        const card = cards[index]
        if (!card) return null
        return (
          <CardContainer
            key={index}
            cardDetails={card}
            isMyCard={onTap !== undefined}
            cardAnimation={progress}
            onTap={() => onTap?.(index)}
          />
        )
      })}
    </div>
  </section>
)
