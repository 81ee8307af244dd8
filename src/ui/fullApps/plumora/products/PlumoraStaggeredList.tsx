import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { PageBar } from '../shared/PageBar'
import { listUrl } from './products'
import { StaggeredGrid } from './StaggeredGrid'

export function PlumoraStaggeredList() {
  return (
    <Screen appBar={<PageBar title={<span class="text-black/87">All Products</span>} />}>
      <div class="scroll-y size-full px-4 pt-4 pb-[calc(4px+var(--bottom-inset))]">
        <StaggeredGrid tiles={listUrl} />
      </div>
    </Screen>
  )
}

/** Opens all products; the page is simply there, without a movement. */
export function useAllProducts() {
  const navigation = useNavigation()
  return () => navigation.push(() => <PlumoraStaggeredList />, { look: 'none', duration: 1000 })
}
