import { Screen } from '@/toolkit/controls/Screen'
import { PageBar } from '../PageBar'
import { listUrl } from './products'
import { StaggeredGrid } from './StaggeredGrid'

export const PlumoraStaggeredList = () => (
  <Screen appBar={<PageBar title="All Products" />}>
    <div class="scroll-y size-full p-4">
      <StaggeredGrid tiles={listUrl} />
    </div>
  </Screen>
)
