import { useNavigation } from '@/toolkit/pages/navigation'
import DotsIcon from '~icons/ic/baseline-more-vert'
import { PlayMusic } from '../player/PlayMusic'
import { type MusicModel, type PlaylistModel, tagOf } from '../shared/music'
import { SongRow } from '../shared/SongRow'

/** A list of songs. A tap on a song opens its player. */
export function MusicsList({ list }: { list: readonly MusicModel[] }) {
  const navigation = useNavigation()
  return <ListPanel list={list} onTap={(music) => navigation.push(() => <PlayMusic music={music} />)} />
}

interface ListPanelProps<Item> {
  list: readonly Item[]
  onTap: (item: Item) => void
}

export function ListPanel<Item extends MusicModel | PlaylistModel>({ list, onTap }: ListPanelProps<Item>) {
  return (
    <div class="mx-column-10 flex flex-col rounded-10 bg-white/70 py-5">
      {list.map((item) => (
        <SongRow
          key={item.id}
          of={item}
          tag={tagOf(item)}
          class="mx-10 my-5 h-[max(10dvh,64px)]"
          onTap={() => onTap(item)}
        >
          <DotsIcon class="me-5 text-24" />
        </SongRow>
      ))}
    </div>
  )
}
