import { useSignal } from '@preact/signals'
import { IconButton } from '@/toolkit/controls/IconButton'
import { useNavigation } from '@/toolkit/pages/navigation'
import ZoomInIcon from '~icons/ic/baseline-zoom-in'
import { SlideIn, useEntrance } from '../shared/entrance'
import { LogoRow } from '../shared/LogoRow'
import { LevelRow } from '../workouts/LevelRow'
import { WorkoutList } from '../workouts/WorkoutList'
import { type Level, workoutsByLevel } from '../workouts/workouts'

export function DiscoverPage() {
  const navigation = useNavigation()
  const selectedLevel = useSignal<Level>(1)
  const rising = { entrance: useEntrance(800), y: 1 }
  return (
    <main class="scroll-y size-full px-20 pt-[calc(10px+var(--top-inset))]">
      <SlideIn {...rising}>
        <LogoRow title="Fitness">
          <IconButton label="Search" class="-me-10" onTap={() => navigation.push('serchscreen')}>
            <ZoomInIcon />
          </IconButton>
        </LogoRow>
      </SlideIn>
      <SlideIn {...rising} y={2} class="my-[1dvh]">
        <LevelRow selectedLevel={selectedLevel} class="text-black" />
      </SlideIn>
      <WorkoutList workouts={workoutsByLevel[selectedLevel.value]} entrance={rising.entrance} />
    </main>
  )
}
