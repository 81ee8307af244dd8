import { type ReadonlySignal, useComputed } from '@preact/signals'
import type { CardDetails } from './cards'
import { backStyle, faceStyle } from './flip'

interface CardContainerProps {
  cardDetails: CardDetails
  isMyCard: boolean
  /** 0 shows the back, 1 the face. */
  cardAnimation: ReadonlySignal<number>
  onTap?: () => void
}

export function CardContainer({ cardDetails, isMyCard, cardAnimation, onTap }: CardContainerProps) {
  const back = useComputed(() => backStyle(cardAnimation.value))
  const face = useComputed(() => faceStyle(cardAnimation.value))
  const open = useComputed(() => cardAnimation.value === 1)
  const { suit, value } = cardDetails
  return (
    <button
      type="button"
      class="relative mx-10 my-5 block aspect-5/7 w-[min(32vw,(100dvh-150px)*0.24)] shrink-0 sideways:mx-5 sideways:w-[min(0.15*var(--safe-width),(100dvh-130px)*0.7)]"
      aria-label={open.value ? `${value} of ${suit}` : isMyCard ? 'Tap here' : 'Face down'}
      disabled={!isMyCard}
      onClick={onTap}
    >
      <img
        src={`assets/images/games/card/${suit}-${value}.svg`}
        alt=""
        class="absolute inset-0 size-full will-change-transform"
        style={face}
      />
      <div class="absolute inset-0 will-change-transform" style={back} hidden={open}>
        <img src="assets/images/games/card/back.svg" alt="" class="size-full" />
        {isMyCard && (
          <p class="absolute inset-x-5 inset-y-[41%] flex items-center justify-center bg-white text-16.5 font-semibold text-black sideways:text-14">
            Tap here
          </p>
        )}
      </div>
    </button>
  )
}
