import { useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { useWait } from '@/toolkit/motion/wait'
import { ItemCard, type ItemCardProps } from './ItemCard'
import type { Item } from './items'

interface ItemCardsProps extends Pick<ItemCardProps, 'plus' | 'onPlus' | 'pictureClass'> {
  items: readonly Item[]
  /** Classes that lay out the cards. */
  class: string
}

/**
 * Renders the first screenful of cards immediately. The others follow a few at a time once the page has slid in, so
 * that rendering them doesn't delay the page.
 */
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
