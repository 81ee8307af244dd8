import { Icon } from '../shared/Icon'
import { Heading, LibraryPage } from './LibraryPage'
import { meditation1List, meditation2List, meditationList, type Timed } from './records'
import { SessionGrid, SessionTile } from './SessionTile'

export function MeditationActivity() {
  return (
    <LibraryPage>
      <Heading>Meditations</Heading>
      <ul class="grid grid-cols-2 gap-x-5 pt-10">
        {meditationList.map((session) => (
          <SessionTile
            key={session.name}
            session={session}
            class="aspect-[0.89] w-[calc(100%-10px)] max-h-[calc(100dvh/3.8-20px)]"
          />
        ))}
      </ul>
      <ul>
        <SessionTile
          session={meditation1List[0] as Timed}
          class="mt-15 aspect-[1.8] w-[calc(100%-10px)] max-h-[calc(100dvh/3.5)]"
        />
      </ul>
      <PremiumBanner />
      <SessionGrid list={meditation2List} />
    </LibraryPage>
  )
}

const PremiumBanner = () => (
  <section class="mx-8 mt-20 mb-5 flex items-center gap-[calc(100dvh/28)] rounded-10 bg-[linear-gradient(to_right,#4c7edd_0%,#b4cceb_200%)] p-[calc(100dvh/30)] text-18/23 font-bold text-white">
    <Icon name="unlock.svg" class="size-32" />
    <p class="line-clamp-2">Try 7 days for free and get Premium access</p>
  </section>
)
