import { useNavigation } from '@/toolkit/pages/navigation'
import PlayIcon from '~icons/ic/baseline-play-arrow'
import { toggleInterest } from '../shared/categoryList'
import { Picture } from '../shared/pictures'
import { Heading, LibraryPage } from './LibraryPage'
import {
  type Credited,
  popularStoriesList,
  recommendedList,
  sleepList,
  sleepSound2List,
  sleepSoundList,
} from './records'
import { SoundRow } from './SoundRow'

/**
 * Odd, but intended: a tap on a sleep track opens a product of another demo, the furniture shop, and a tap on a popular
 * story selects or deselects the interest with the same index in `categoryList`.
 */
export function SleepActivity() {
  const navigation = useNavigation()
  return (
    <LibraryPage>
      <Heading>Sleep</Heading>
      <ul class="scroll-x -mx-10 flex min-h-[calc(100dvh/2.8)] gap-15 px-10 pt-15 pb-10">
        {sleepList.map((track, index) => (
          <SleepTrack
            key={track.name}
            track={track}
            onTap={() => navigation.push('/exploredProduct/loomstead', { args: index })}
          />
        ))}
      </ul>
      <Heading>Popular Stories</Heading>
      <ul class="grid grid-cols-[repeat(auto-fill,minmax(min(180px,45%),1fr))] gap-x-5 gap-y-16 pt-10 pb-24">
        {popularStoriesList.map((story, index) => (
          <Story key={story.name} story={story} onTap={() => toggleInterest(index)} />
        ))}
      </ul>
      <Heading>Recommended for you</Heading>
      <ul class="flex flex-col gap-10 pt-10 pb-24">
        {recommendedList.map((session) => (
          <Recommended key={session.name} session={session} />
        ))}
      </ul>
      <Heading>Sleep Sounds</Heading>
      <SoundRow sounds={sleepSoundList} />
      <SoundRow sounds={sleepSound2List} />
    </LibraryPage>
  )
}

const SleepTrack = ({ track, onTap }: { track: Credited; onTap: () => void }) => (
  <li class="w-[max(calc(100dvh/5.9),106px)] shrink-0">
    <button type="button" class="ink block w-full rounded-t-10 pb-4 text-black" onClick={onTap}>
      <Picture name={track.picture} class="aspect-[4/5.9] w-full rounded-10" />
      <span class="mt-6 line-clamp-2 text-14/18 font-bold tracking-[0.5px]">{track.name}</span>
      <span class="mt-5 block truncate text-11/14 text-black/70">{track.author}</span>
    </button>
  </li>
)

const Story = ({ story, onTap }: { story: Credited; onTap: () => void }) => (
  <li>
    <button type="button" class="ink block w-full rounded-t-10 pb-4 text-black" onClick={onTap}>
      <Picture name={story.picture} class="h-[calc(100dvh/5)] w-full rounded-10" />
      <span class="mt-10 block truncate text-14/18 font-bold">{story.name}</span>
      <span class="mt-6 block truncate text-10/13">{story.author}</span>
    </button>
  </li>
)

const Recommended = ({ session }: { session: Credited }) => (
  <li class="flex items-center gap-16 text-black">
    <Picture
      name={session.picture}
      class="h-[calc(100dvh/3.1/3-14px)] min-h-60 w-[calc(100vw/7)] max-w-80 shrink-0 rounded-10"
    />
    <div class="min-w-0 grow">
      <h2 class="truncate text-14/18 font-bold">{session.name}</h2>
      <p class="pt-2 text-10/14">{session.author}</p>
    </div>
    <span class="flex size-30 shrink-0 items-center justify-center rounded-full bg-white text-20">
      <PlayIcon />
    </span>
  </li>
)
