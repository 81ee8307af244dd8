import { Heading, LibraryPage } from './LibraryPage'
import { musicList, sleepSound2List, sleepSoundList } from './records'
import { SessionGrid } from './SessionTile'
import { SoundRow } from './SoundRow'

export function MusicActivity() {
  return (
    <LibraryPage>
      <Heading>Nature</Heading>
      <SoundRow sounds={sleepSoundList} />
      <div class="min-h-[calc(100dvh/7)] pb-20">
        <SoundRow sounds={sleepSound2List} />
      </div>
      <Heading>Music</Heading>
      <SessionGrid list={musicList} />
    </LibraryPage>
  )
}
