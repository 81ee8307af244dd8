import { type Signal, useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { Screen } from '@/toolkit/controls/Screen'
import { Spinner } from '@/toolkit/controls/Spinner'
import { TabBar } from '@/toolkit/controls/TabFrame'
import { useAnimation } from '@/toolkit/motion/animation'
import { useWait } from '@/toolkit/motion/wait'
import { DoctorMyAppointment } from '../appointment/DoctorMyAppointment'
import { DoctorHistory } from '../history/DoctorHistory'
import { DoctorProfileTab } from '../profile/DoctorProfileTab'
import { TwoIcons } from '../shared/DoctorIcon'
import { DoctorHomeTab } from './DoctorHomeTab'

const tabs = [
  { label: 'Home', icon: 'home.svg', chosenIcon: 'home_active.svg' },
  { label: 'Appointment', icon: 'calender.svg', chosenIcon: 'calender_active.svg' },
  { label: 'History', icon: 'history.svg', chosenIcon: 'history_active.svg' },
  { label: 'Profile', icon: 'account.svg', chosenIcon: 'user_active.svg' },
] as const

export function DoctorHomeScreen() {
  const pager = usePager(tabs.length, { jumps: true })
  const searchText = useSignal('')
  const rowsAnimation = useAnimation(1000)
  const loaded = useSignal(false)
  const wait = useWait()
  useEffect(() => {
    wait(1000).then(() => {
      loaded.value = true
    })
  }, [])
  return (
    <Screen bottomBar={<BottomBar chosen={pager.chosen} />}>
      {loaded.value ? (
        <Pager pager={pager} offscreenPageLimit={0} class="size-full overflow-hidden" label="Dr. Live">
          {(page) =>
            [
              <DoctorHomeTab key="home" searchText={searchText} rowsAnimation={rowsAnimation} />,
              <DoctorMyAppointment key="appointment" />,
              <DoctorHistory key="history" />,
              <DoctorProfileTab key="profile" />,
            ][page]
          }
        </Pager>
      ) : (
        <div class="flex size-full items-center justify-center">
          <Spinner class="size-36 text-primary" />
        </div>
      )}
    </Screen>
  )
}

const BottomBar = ({ chosen }: { chosen: Signal<number> }) => (
  <TabBar
    chosen={chosen}
    labels={tabs.map(({ label }) => label)}
    class="h-64 rounded-t-25 bg-white px-[3vw] shadow-[0_-4px_20px_#3a50f014]"
    tabClass="flex min-w-0 grow basis-0 items-center justify-center transition-[flex-grow] duration-300 aria-[current=page]:grow-[1.9]"
  >
    {(index, isChosen) => {
      const { label, icon, chosenIcon } = tabs[index] as (typeof tabs)[number]
      return (
        <span
          class={`flex h-42 items-center justify-center gap-8 rounded-10 bg-primary-container text-primary ${isChosen ? 'px-12' : 'w-42'}`}
        >
          <TwoIcons idle={icon} chosen={chosenIcon} isChosen={isChosen} />
          {isChosen && <span class="truncate text-13 font-bold">{label}</span>}
        </span>
      )
    }}
  </TabBar>
)
