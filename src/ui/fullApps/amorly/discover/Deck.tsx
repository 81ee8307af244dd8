import { useModel } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { useRef } from 'preact/hooks'
import { arrowDirection } from '@/toolkit/touch/direction'
import { useDrag } from '@/toolkit/touch/drag'
import { DeckModel } from './DeckModel'
import { frontAfterSwipe } from './pile'

interface DeckProps {
  label: string
  count: number
  /** Renders the content of the card at `index`. */
  children: (index: number) => ComponentChild
  class?: string
}

/** An endless pile of cards. A swipe in one direction shows the next card, a swipe in the other the previous one. */
export function Deck({ label, count, children, class: className = '' }: DeckProps) {
  const deck = useModel(() => new DeckModel(count))
  const element = useRef<HTMLElement>(null)
  const card = useRef<HTMLDivElement>(null)
  const startPosition = useRef({ x: 0, y: 0 })
  const cardWidth = () => card.current?.offsetWidth ?? 0
  const grab = () => deck.grab(((element.current?.offsetWidth ?? 0) + cardWidth()) / 2 + 60)

  useDrag(element, {
    axis: 'both',
    onStart() {
      startPosition.current = grab()
    },
    onMove: ({ x, y }) => deck.dragTo({ x: startPosition.current.x + x, y: startPosition.current.y + y }),
    onEnd({ x, speedX }) {
      const front = frontAfterSwipe(startPosition.current.x + x, speedX, cardWidth())
      if (front === 'current') deck.springBack()
      else deck.throwAway(front === 'next' ? 1 : -1)
    },
  })
  const turn = (event: KeyboardEvent) => {
    const direction = arrowDirection(event)
    if (!direction) return
    grab()
    deck.throwAway(direction)
  }
  return (
    <section
      ref={element}
      class={`relative isolate flex justify-center ${className}`}
      aria-label={label}
      aria-roledescription="carousel"
      tabIndex={0}
      onKeyDown={turn}
    >
      <div ref={card} class="relative h-full w-[max(300px,min(60vw,55dvh))]">
        {deck.styles.map((style, index) => (
          <div
            key={index}
            class="absolute inset-0 rounded-20 shadow-[0_8px_24px_#3e3e3e2e] will-change-transform"
            style={style}
            aria-hidden={index !== deck.front.value}
          >
            {children(index)}
          </div>
        ))}
      </div>
    </section>
  )
}
