import { Screen } from '@/toolkit/controls/Screen'
import { PageBar } from '../shared/PageBar'
import { listUrl } from './products'
import { StaggeredGrid } from './StaggeredGrid'

export function PlumoraStaggeredList() {
  return (
    <Screen appBar={<PageBar title={<span class="text-black/87">All Products</span>} />}>
      <div class="scroll-y size-full p-4">
        <StaggeredGrid tiles={listUrl} />
      </div>
    </Screen>
  )
}
