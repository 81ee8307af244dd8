import { useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { useWait } from '@/toolkit/motion/wait'
import { ItemCard, type ItemCardProps } from './ItemCard'
import type { Item } from './items'

interface ItemCardsProps extends Pick<ItemCardProps, 'plusLabel' | 'onPlus' | 'pictureClass'> {
  items: readonly Item[]
  /** Classes that lay out the cards. */
  class: string
}

/**
 * Renders the first screenful of cards immediately. The others follow a few at a time once the page has slid in, so
 * that rendering them doesn't delay the page.
 */
export function ItemCards({ items, class: className, ...card }: ItemCardsProps) {
  const shownCount = useSignal(8)
  const wait = useWait()
  useEffect(() => {
    const showMore = async () => {
      await wait(600)
      for (; shownCount.peek() < items.length; await wait(32)) shownCount.value += 2
    }
    showMore()
  }, [])
  return (
    <div class={className}>
      {items.slice(0, shownCount.value).map((item) => (
        <ItemCard key={item.image} item={item} {...card} />
      ))}
    </div>
  )
}
