import { useNavigation } from '@/toolkit/pages/navigation'
import DotsIcon from '~icons/ic/baseline-more-vert'
import { PlayMusic } from '../player/PlayMusic'
import { type MusicModel, type PlaylistModel, tagOf } from '../shared/music'
import { SongRow } from '../shared/SongRow'

/** All songs of a list, to play. */
export function MusicsList({ list }: { list: readonly MusicModel[] }) {
  const navigation = useNavigation()
  return <ListPanel list={list} onTap={(music) => navigation.push(() => <PlayMusic music={music} />)} />
}

interface ListPanelProps<Item> {
  list: readonly Item[]
  onTap: (item: Item) => void
}

export const ListPanel = <Item extends MusicModel | PlaylistModel>({ list, onTap }: ListPanelProps<Item>) => (
  <div class="mx-column-10 rounded-10 bg-white/70 py-5">
    {list.map((item) => (
      <SongRow
        key={item.id}
        of={item}
        tag={tagOf(item)}
        class="mx-10 my-10 h-[max(10dvh,64px)] w-[calc(100%-20px)]"
        onTap={() => onTap(item)}
      >
        <DotsIcon class="me-5 text-24" />
      </SongRow>
    ))}
  </div>
)
