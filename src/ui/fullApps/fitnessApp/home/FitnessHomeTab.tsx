import { useSignal } from '@preact/signals'
import { IconButton } from '@/toolkit/controls/IconButton'
import { useNavigation } from '@/toolkit/pages/navigation'
import BookmarkIcon from '~icons/ic/baseline-bookmark-border'
import NotificationsIcon from '~icons/ic/outline-notifications'
import { SlideIn, useEntrance } from '../shared/entrance'
import { LogoRow } from '../shared/LogoRow'
import { firstName } from '../shared/user'
import { LevelRow } from '../workouts/LevelRow'
import { WorkoutCard } from '../workouts/WorkoutCard'
import { WorkoutList } from '../workouts/WorkoutList'
import { type Level, workout, workoutsByLevel } from '../workouts/workouts'

export function FitnessHomeTab() {
  const navigation = useNavigation()
  const selectedLevel = useSignal<Level>(1)
  const rising = { entrance: useEntrance(800), y: 1 }
  return (
    <main class="scroll-y size-full px-15 pt-[calc(10px+var(--top-inset))]">
      <SlideIn {...rising}>
        <LogoRow title="Fitness">
          <IconButton label="Notifications" onTap={() => navigation.push('notification')}>
            <NotificationsIcon />
          </IconButton>
          <IconButton label="Bookmarks" class="-me-10" onTap={() => navigation.push('bookmark')}>
            <BookmarkIcon />
          </IconButton>
        </LogoRow>
      </SlideIn>
      <SlideIn {...rising} class="my-[2dvh] text-25/33 font-bold">
        Morning, {firstName}{' '}
        <img src="assets/images/emoji/waving-hand.webp" alt="👋" class="inline size-[1.1em]" />
      </SlideIn>
      <SlideIn {...rising} class="mb-[1dvh] text-17 font-bold">
        Featured Workout
      </SlideIn>
      {/* While these cards slide up, they pass in front of the content below them. */}
      <SlideIn {...rising} y={3} class="relative z-1">
        <div class="scroll-x -mx-15 flex gap-15 px-15">
          {workout.map((featured) => (
            <WorkoutCard
              key={featured.name}
              workout={featured}
              class="h-[max(35dvh,210px)] w-[60vw] max-w-300 shrink-0"
              nameClass="text-[min(20px,4.8vw)]"
              factsClass="text-13"
              onTap={() => navigation.push('workoutdetailscreen', { args: { Model: featured } })}
            />
          ))}
        </div>
      </SlideIn>
      <SlideIn {...rising} class="mt-[1dvh] flex items-center justify-between">
        <h2 class="text-17 font-bold">Workout level</h2>
        <button
          type="button"
          class="ink -me-8 h-44 rounded-10 px-8"
          onClick={() => navigation.push('workoutlevelscreen')}
        >
          See All
        </button>
      </SlideIn>
      <SlideIn {...rising} class="mb-[1.5dvh]">
        <LevelRow selectedLevel={selectedLevel} />
      </SlideIn>
      <SlideIn {...rising}>
        <WorkoutList
          workouts={workoutsByLevel[selectedLevel.value]}
          entrance={rising.entrance}
          nameClass="text-20"
          factsClass="text-13"
        />
      </SlideIn>
    </main>
  )
}
