import { Screen } from '@/toolkit/controls/Screen'
import { getAppBar } from '../shared/getAppBar'
import type { MusicModel } from '../shared/music'
import { MusicsList } from './MusicsList'

/** All songs of a section. */
export function MusicList({ title, list }: { title: string; list: readonly MusicModel[] }) {
  return (
    <Screen appBar={getAppBar(title)}>
      <div class="scroll-y size-full pb-(--bottom-inset)">
        <MusicsList list={list} />
      </div>
    </Screen>
  )
}
