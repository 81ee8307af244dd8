import { Screen } from '@/toolkit/controls/Screen'
import { getAppBar } from '../shared/getAppBar'
import type { MusicModel } from '../shared/music'
import { MusicsList } from './MusicsList'

/** The page with all songs of a section, which "View All" opens. */
export function MusicList({ title, list }: { title: string; list: readonly MusicModel[] }) {
  return (
    <Screen appBar={getAppBar(title)}>
      <div class="scroll-y size-full pb-(--bottom-inset)">
        <MusicsList list={list} />
      </div>
    </Screen>
  )
}
