import './fitness.css'
import { useComputed } from '@preact/signals'
import { BackGuard } from '@/toolkit/pages/BackGuard'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import AddIcon from '~icons/ic/baseline-add'
import HeadphonesIcon from '~icons/ic/baseline-headphones'
import HomeIcon from '~icons/ic/baseline-home'
import PlayIcon from '~icons/ic/baseline-play-arrow'
import { AppBar } from './AppBar'
import { bottomNavigation } from './choreography'
import { type DailySession, useDailySession } from './dailySession'
import { GymSchedule } from './GymSchedule'

/** Lists the week's exercises. Tapping one opens its session: the app bar grows until it fills the screen. */
export function FitnessHomeScreen() {
  useStatusBar('light')
  const session = useDailySession()
  const onBack = () => {
    if (!session.isExerciseScreenOpen.peek()) return true
    session.closeDailySession()
    return false
  }
  return (
    <BackGuard onBack={onBack}>
      <main class="relative size-full overflow-clip border-x-0 text-white">
        <GymSchedule session={session} />
        <AppBar session={session} />
        <BottomNavigation session={session} />
      </main>
    </BackGuard>
  )
}

const BottomNavigation = ({ session }: { session: DailySession }) => (
  <div
    class="safe-sides absolute inset-x-0 bottom-0 box-content flex h-[7.5dvh] pb-(--bottom-inset) items-center justify-evenly bg-black text-24"
    style={useComputed(() =>
      bottomNavigation(session.hideBottomNavigationAnimationController.progress.value),
    )}
  >
    <HomeIcon />
    <AddIcon />
    <HeadphonesIcon />
    <PlayIcon />
  </div>
)
