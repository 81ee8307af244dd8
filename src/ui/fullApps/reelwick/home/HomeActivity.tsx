import { useSignal } from '@preact/signals'
import { useMemo } from 'preact/hooks'
import { BackButton } from '@/toolkit/controls/BackButton'
import { IconButton } from '@/toolkit/controls/IconButton'
import { usePager } from '@/toolkit/controls/Pager'
import { AppBar, Screen } from '@/toolkit/controls/Screen'
import { TabStrip } from '@/toolkit/controls/TabStrip'
import { platform } from '@/toolkit/device/platform'
import { shuffled } from '@/toolkit/device/random'
import { useNavigation } from '@/toolkit/pages/navigation'
import NotificationsIcon from '~icons/ic/baseline-notifications'
import { AccountActions } from '../AccountActions'
import { NotificationActivity } from '../more/NotificationActivity'
import { stills } from '../movies/films'
import { genres } from '../movies/genres'
import { Rows } from './rows'
import { SLIDES, Slider } from './Slider'

export function HomeActivity() {
  const genre = useSignal(0)
  const slide = usePager(SLIDES)
  // Every genre has an order of its own, a new one each time that the home is opened.
  const sliderLists = useMemo(() => genres.map(() => shuffled(Object.values(stills))), [])
  return (
    <Screen appBar={<HomeBar />}>
      <div class="flex size-full flex-col">
        <TabStrip
          tabs={genres}
          chosen={genre}
          tabClass="px-16 py-14 text-15 text-secondary aria-selected:text-primary"
        />
        <div class="scroll-y min-h-0 grow">
          <Slider films={sliderLists[genre.value] ?? []} pager={slide} />
          <Rows />
        </div>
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
      title="Home"
      centered
      leading={
        <>
          {platform() === 'ios' && <BackButton />}
          <IconButton label="Notifications" onTap={() => navigation.push(() => <NotificationActivity />)}>
            <NotificationsIcon />
          </IconButton>
        </>
      }
      actions={<AccountActions />}
    />
  )
}
