import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { getAppBar } from '../shared/getAppBar'
import type { PlaylistModel } from '../shared/music'
import { ListPanel } from './MusicsList'
import { ViewPlayList } from './ViewPlayList'

export function PlaylistList({ title, list }: { title: string; list: readonly PlaylistModel[] }) {
  const navigation = useNavigation()
  return (
    <Screen appBar={getAppBar(title)}>
      <div class="scroll-y size-full pb-(--bottom-inset)">
        <ListPanel
          list={list}
          onTap={(data) => navigation.push(() => <ViewPlayList data={data} type="PlayList" />)}
        />
      </div>
    </Screen>
  )
}
