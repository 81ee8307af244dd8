import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { ViewPlayList } from '../lists/ViewPlayList'
import { CoverCard } from '../shared/CoverCard'
import { Grid } from '../shared/Grid'
import { getAppBar } from '../shared/getAppBar'
import { singerList, tagOf } from '../shared/music'
import { SearchBar } from '../shared/SearchBar'
import { SingerCell } from '../shared/SingerCell'
import { categoriesList } from './categories'
import { podcastList } from './podcasts'

export function Explore() {
  const navigation = useNavigation()
  return (
    <Screen appBar={getAppBar('Explore')}>
      <div class="scroll-y size-full pb-15">
        <SearchBar />
        <Title>Podcast</Title>
        <div class="scroll-x flex h-[max(25dvh,170px)] p-10">
          {podcastList.slice(0, 5).map((podcast) => (
            <CoverCard
              key={podcast.id}
              of={podcast}
              tag={tagOf(podcast)}
              class="w-[min(40vw,max(25dvh,170px))]"
              onTap={() => navigation.push(() => <ViewPlayList data={podcast} type="PlayList" />)}
            />
          ))}
        </div>
        <Title>Category</Title>
        <div class="px-15 pt-15">
          <Grid insets={30}>
            {categoriesList.map(({ name, imgurl }) => (
              <div key={name} class="relative flex aspect-2/1 items-center justify-center">
                <img src={imgurl} alt="" class="absolute size-full rounded-15 object-cover opacity-90" />
                <div class="absolute inset-0 rounded-15 bg-black/25" />
                <span class="relative text-16/20 font-bold text-white [text-shadow:0_1px_8px_#000000b3]">
                  {name}
                </span>
              </div>
            ))}
          </Grid>
        </div>
        <Title>Top Singers</Title>
        <div class="px-15 pt-15">
          <Grid insets={30}>
            {singerList.map((singer) => (
              <SingerCell key={singer.id} singer={singer} />
            ))}
          </Grid>
        </div>
      </div>
    </Screen>
  )
}

const Title = ({ children }: { children: string }) => (
  <h2 class="px-15 pt-10 text-20/24 font-bold">{children}</h2>
)
