import { PullToRefresh } from '@/toolkit/controls/PullToRefresh'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import { MusicList } from '../lists/MusicList'
import { PlaylistList } from '../lists/PlaylistList'
import { SingerList } from '../lists/SingerList'
import { ViewPlayList } from '../lists/ViewPlayList'
import { PlayMusic } from '../player/PlayMusic'
import { CoverCard } from '../shared/CoverCard'
import { type MusicModel, musicsList, playList, singerList } from '../shared/music'
import { SearchBar } from '../shared/SearchBar'
import { SongRow } from '../shared/SongRow'
import { AnimationFromRightSide } from '../shared/slideIns'
import { Section, Strip } from './Section'
import { SingerCard } from './SingerCard'

const firstFive = <Item,>(list: readonly Item[]) => list.slice(0, 5)

export function HomeScreen() {
  useStatusBar('dark')
  const navigation = useNavigation()
  const play = (music: MusicModel) => navigation.push(() => <PlayMusic music={music} />)
  const viewSongs = (title: string) => navigation.push(() => <MusicList title={title} list={musicsList} />)
  return (
    <Screen appBar={<Heading />}>
      <div class="scroll-y size-full">
        <PullToRefresh onRefresh={() => {}} class="pb-20">
          <SearchBar />
          <Section
            title="Popular Playlist"
            onViewAll={(title) => navigation.push(() => <PlaylistList title={title} list={playList} />)}
          >
            <AnimationFromRightSide delay={400}>
              <Strip class="h-[max(25dvh,160px)] sideways:h-130">
                {firstFive(playList).map((list) => (
                  <CoverCard
                    key={list.id}
                    of={list}
                    class="w-[min(40vw,max(25dvh,160px))]"
                    onTap={() => navigation.push(() => <ViewPlayList data={list} type="PlayList" />)}
                  />
                ))}
              </Strip>
            </AnimationFromRightSide>
          </Section>
          <Section title="Recently Played" onViewAll={viewSongs}>
            <AnimationFromRightSide delay={500}>
              <Strip class="h-[max(20dvh,136px)]">
                {firstFive(musicsList).map((music) => (
                  <CoverCard
                    key={music.id}
                    of={music}
                    class="w-[min(30vw,max(20dvh,136px))] ink"
                    onTap={() => play(music)}
                  />
                ))}
              </Strip>
            </AnimationFromRightSide>
          </Section>
          <Section
            title="Popular Singer"
            onViewAll={(title) => navigation.push(() => <SingerList title={title} list={singerList} />)}
          >
            <AnimationFromRightSide delay={600}>
              <Strip class="h-[max(20dvh,136px)]">
                {firstFive(singerList).map((singer) => (
                  <SingerCard
                    key={singer.id}
                    singer={singer}
                    onTap={() => navigation.push(() => <ViewPlayList data={singer} type="Singer" />)}
                  />
                ))}
              </Strip>
            </AnimationFromRightSide>
          </Section>
          <Section title="Songs For you" onViewAll={viewSongs}>
            <Strip class="h-[max(10dvh,64px)]">
              {firstFive(musicsList).map((music) => (
                <SongRow
                  key={music.id}
                  of={music}
                  class="mx-10 w-[min(60vw,360px)]"
                  onTap={() => play(music)}
                />
              ))}
            </Strip>
          </Section>
          <Section title="Today's Hits" onViewAll={viewSongs}>
            <div class="flex flex-col px-10">
              {firstFive(musicsList).map((music) => (
                <SongRow
                  key={music.id}
                  of={music}
                  class="mx-10 my-5 h-[max(10dvh,64px)]"
                  onTap={() => play(music)}
                />
              ))}
            </div>
          </Section>
        </PullToRefresh>
      </div>
    </Screen>
  )
}

const Heading = () => (
  <header class="bg-white pt-(--top-inset)">
    <div class="flex h-56 items-center px-10 sideways:h-44">
      <TintedIcon src="assets/images/fullApps/music/logo.svg" class="size-36 text-primary" />
      <h1 class="grow px-10 font-brand text-30/36 text-primary">Music</h1>
      <img src="assets/images/fullApps/music/singer7.jpg" alt="" class="size-36 rounded-20" />
    </div>
  </header>
)
