import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { MainActivity } from '../home/MainActivity'
import { PageBar, PeopleActions } from '../shared/PageBar'
import { PersonPicture } from '../shared/PersonPicture'
import { Deck } from './Deck'
import { searchList } from './searchList'

export function DiscoverActivity() {
  return (
    <Screen appBar={<PageBar title="Discover" actions={<PeopleActions />} />} bottomBar={<DeckButtons />}>
      <Deck label="People" count={searchList.length} class="size-full pt-10">
        {(index) => (
          <PersonPicture
            person={searchList[index] as (typeof searchList)[number]}
            class="rounded-20"
            textClass="ps-15 pe-25 pb-15"
            locationClass="text-[#cbcbcb]"
          />
        )}
      </Deck>
    </Screen>
  )
}

function DeckButtons() {
  const navigation = useNavigation()
  // Only this page is replaced: the `MainActivity` that opened it is still open behind the new one.
  const openTab = (tabIndex: number) => navigation.replace(() => <MainActivity tabIndex={tabIndex} />)
  return (
    <div class="flex items-center justify-center pb-(--bottom-inset)">
      <PictureButton label="Close" icon="close.svg" onTap={() => navigation.pop()} />
      <PictureButton label="Favorite" icon="heart.svg" onTap={() => openTab(1)} />
      <PictureButton label="Chat" icon="message.svg" onTap={() => openTab(2)} />
    </div>
  )
}

const PictureButton = ({ label, icon, onTap }: { label: string; icon: string; onTap: () => void }) => (
  <button
    type="button"
    aria-label={label}
    class="rounded-full transition-transform duration-150 active:scale-90"
    onClick={onTap}
  >
    <img src={`assets/images/fullApps/amorly/${icon}`} alt="" />
  </button>
)
