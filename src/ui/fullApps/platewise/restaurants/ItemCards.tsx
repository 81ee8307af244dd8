import { type Signal, useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { useWait } from '@/toolkit/motion/wait'
import { ItemCard, type ItemCardProps } from './ItemCard'
import type { Item } from './items'

interface ItemCardsProps extends Pick<ItemCardProps, 'plus' | 'onPlus' | 'pictureClass'> {
  items: readonly Item[]
  /** How many are drawn by now, for who keeps that while the cards are away. */
  drawn?: Signal<number>
  /** How the cards are laid out. */
  class: string
}

/** A screenful of cards. */
export const AT_ONCE = 8

/** A screenful of cards at once, the others little by little when the page has come in: they never hold it up. */
export function ItemCards({ items, drawn, class: className, ...card }: ItemCardsProps) {
  const own = useSignal(AT_ONCE)
  const shown = drawn ?? own
  const wait = useWait()
  useEffect(() => {
    const more = async () => {
      await wait(600)
      for (; shown.peek() < items.length; await wait(32)) shown.value += 2
    }
    more()
  }, [])
  return (
    <div class={className}>
      {items.slice(0, shown.value).map((item) => (
        <ItemCard key={item.image} item={item} {...card} />
      ))}
    </div>
  )
}
