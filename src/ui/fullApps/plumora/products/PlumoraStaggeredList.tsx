import { Screen } from '@/toolkit/controls/Screen'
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
