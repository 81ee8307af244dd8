import { useComputed } from '@preact/signals'
import { BackButton } from '@/toolkit/controls/BackButton'
import { IconButton } from '@/toolkit/controls/IconButton'
import NotificationsIcon from '~icons/ic/baseline-notifications'
import { openingStyles } from './choreography'
import { DailySessionDetails } from './DailySessionDetails'
import type { DailySession } from './dailySession'

/** The bar at the top. When a session opens, it grows over the whole screen and becomes the session's background. */
export function AppBar({ session }: { session: DailySession }) {
  const { progress } = session.toggleDailySessionContainerAnimationController
  const bar = useComputed(() => openingStyles.bar(progress.value))
  const topRow = useComputed(() => openingStyles.topRow(progress.value))
  const exercise = session.currentlySelectedExercise.value
  return (
    <>
      <div class="absolute inset-0 bg-black will-change-transform" style={bar} />
      <header
        class="safe-sides absolute inset-x-0 top-0 flex h-[11.25dvh] items-end justify-between px-8"
        style={topRow}
      >
        <BackButton />
        <span class="flex h-48 items-center text-16 font-medium">MON 07:02</span>
        <IconButton label="Notifications">
          <NotificationsIcon />
        </IconButton>
      </header>
      {exercise && <DailySessionDetails exercise={exercise} session={session} />}
    </>
  )
}
