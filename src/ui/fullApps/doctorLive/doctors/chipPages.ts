import { useSignal, useSignalEffect } from '@preact/signals'
import { usePager } from '@/toolkit/controls/Pager'

/**
 * Pages with a list each, and chips that name the lists. A chip shows its list on the page at hand, without turning it;
 * a page turned to shows its own.
 */
export function useChipPages(count: number) {
  const pager = usePager(count)
  const chosen = useSignal(0)
  const ownLists = Array.from({ length: count }, (_, page) => page)
  const lists = useSignal(ownLists)
  useSignalEffect(() => {
    lists.value = lists.peek().with(pager.page.peek(), chosen.value)
  })
  // Once they are out of sight, the other pages get their own lists back.
  useSignalEffect(() => {
    if (!pager.moving.value) lists.value = ownLists.with(pager.page.peek(), chosen.peek())
  })
  const turnedTo = (page: number) => {
    chosen.value = page
  }
  return { pager, chosen, lists, turnedTo }
}
