import type { MusicModel, PlaylistModel, SingerModel } from '../shared/music'
import { tagOf } from '../shared/music'
import { SongRow } from '../shared/SongRow'
import { letFly } from './tappedCover'

interface CoverCardProps {
  of: MusicModel | PlaylistModel
  class: string
  onTap: () => void
}

/** A playlist or a song of a strip, as high as that. */
export const CoverCard = ({ of, class: className, onTap }: CoverCardProps) => (
  <button
    type="button"
    class={`mx-10 flex h-full shrink-0 cursor-pointer flex-col rounded-10 bg-(--card) ${className}`}
    onClick={(event) => {
      letFly(event.currentTarget, of)
      onTap()
    }}
  >
    <img src={of.imgurl} alt="" class="min-h-0 w-full grow rounded-t-10 object-cover" />
    <span class="line-clamp-2 shrink-0 px-3 pt-5 text-14/17 font-bold">{of.name}</span>
    <span class="w-full shrink-0 truncate px-3 pt-2 pb-5 text-14/17 text-grey">{of.artistName}</span>
  </button>
)

export const SingerCard = ({ singer, onTap }: { singer: SingerModel; onTap: () => void }) => (
  <button
    type="button"
    class="ink mx-10 flex h-full w-[40vw] shrink-0 flex-col items-center rounded-10"
    onClick={onTap}
  >
    <img
      src={singer.imgurl}
      alt=""
      data-shared={tagOf(singer)}
      class="aspect-square min-h-0 grow rounded-full object-cover"
    />
    <span class="max-w-full shrink-0 truncate px-3 pt-5 text-14/17 font-bold">{singer.name}</span>
  </button>
)

interface SongCardProps {
  music: MusicModel
  class: string
  onTap: () => void
}

export const SongCard = ({ music, class: className, onTap }: SongCardProps) => (
  <SongRow
    of={music}
    class={className}
    onTap={(card) => {
      letFly(card, music)
      onTap()
    }}
  />
)
