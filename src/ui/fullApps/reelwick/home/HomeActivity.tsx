import { useMemo } from 'preact/hooks'
import { BackButton } from '@/toolkit/controls/BackButton'
import { IconButton } from '@/toolkit/controls/IconButton'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { AppBar, Screen } from '@/toolkit/controls/Screen'
import { TabStrip } from '@/toolkit/controls/TabStrip'
import { platform } from '@/toolkit/device/platform'
import { shuffled } from '@/toolkit/device/random'
import { useNavigation } from '@/toolkit/pages/navigation'
import NotificationsIcon from '~icons/ic/baseline-notifications'
import { NotificationActivity } from '../more/NotificationActivity'
import { stills } from '../movies/films'
import { genres } from '../movies/genres'
import { AccountActions } from '../shared/AccountActions'
import { Rows } from './rows'
import { SLIDES, Slider } from './Slider'

export function HomeActivity() {
  const genre = usePager(genres.length)
  const slide = usePager(SLIDES)
  // Each genre shows the films in its own random order. They are shuffled again each time this tab is opened.
  const sliderLists = useMemo(() => genres.map(() => shuffled(Object.values(stills))), [])
  return (
    <Screen appBar={<HomeBar />}>
      <div class="scroll-y size-full">
        <TabStrip
          tabs={genres}
          chosen={genre.chosen}
          position={genre.position}
          label="Genres"
          class="sticky top-0 z-1 bg-background"
          tabClass="px-16 py-14 text-15 text-secondary transition-colors aria-selected:text-primary"
        />
        <Pager pager={genre} autoHeight offscreenPageLimit={1}>
          {(index) => (
            <div class="pb-40">
              <Slider label={`${genres[index]} films`} films={sliderLists[index] ?? []} pager={slide} />
              <Rows />
            </div>
          )}
        </Pager>
      </div>
    </Screen>
  )
}

function HomeBar() {
  const navigation = useNavigation()
  return (
    <AppBar
      class="bg-background"
      statusIcons="light"
      leading={
        <>
          {platform() === 'ios' && <BackButton />}
          <IconButton label="Notifications" onTap={() => navigation.push(() => <NotificationActivity />)}>
            <NotificationsIcon />
          </IconButton>
        </>
      }
      title="Home"
      centered
      actions={<AccountActions />}
    />
  )
}
