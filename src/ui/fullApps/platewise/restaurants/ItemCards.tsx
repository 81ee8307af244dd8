import { useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { useWait } from '@/toolkit/motion/wait'
import { ItemCard, type ItemCardProps } from './ItemCard'
import type { Item } from './items'

interface ItemCardsProps extends Pick<ItemCardProps, 'plus' | 'onPlus' | 'pictureClass'> {
  items: readonly Item[]
  /** How the cards are laid out. */
  class: string
}

/** A screenful of cards at once, the others little by little when the page has come in: they never hold it up. */
export function ItemCards({ items, class: className, ...card }: ItemCardsProps) {
  const shown = useSignal(8)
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
