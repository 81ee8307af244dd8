import { Options } from '../player/Options'
import { CoverPage } from '../shared/CoverPage'
import type { PlaylistModel, SingerModel } from '../shared/music'
import { SimpleButton } from '../shared/SimpleButton'
import { MusicsList } from './MusicsList'

/** Podcasts also have the type `PlayList`. */
type ViewPlayListProps = { data: PlaylistModel; type: 'PlayList' } | { data: SingerModel; type: 'Singer' }

/** The page of a playlist, podcast or singer. Only the songs can be played: "Play" and "Shuffle" do nothing. */
export function ViewPlayList({ data, type }: ViewPlayListProps) {
  return (
    <CoverPage of={data} blurClass="blur-[5px]">
      <h1 class="px-20 pt-5 text-18/22 font-bold">{data.name}</h1>
      {type === 'PlayList' && <p class="text-14/17">{data.artistName}</p>}
      <div class="flex pt-15">
        <SimpleButton class="h-[max(7dvh,44px)] w-[calc(0.4*var(--form))] bg-primary text-white">
          Play
        </SimpleButton>
        <SimpleButton class="h-[max(7dvh,44px)] w-[calc(0.4*var(--form))] bg-white">Shuffle</SimpleButton>
      </div>
      <Options type="Playlist" />
      <div class="w-full pb-(--bottom-inset)">
        <MusicsList list={data.artistsMusicList} />
      </div>
    </CoverPage>
  )
}
