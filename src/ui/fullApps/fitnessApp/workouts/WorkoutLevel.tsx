import { useSignal } from '@preact/signals'
import { SlideIn, useEntrance } from '../shared/entrance'
import { Page, TitleRow } from '../shared/Page'
import { LevelRow } from './LevelRow'
import { WorkoutList } from './WorkoutList'
import { type Level, workoutsByLevel } from './workouts'

export function WorkoutLevel() {
  const selectedLevel = useSignal<Level>(1)
  return (
    <Page class="scroll-y px-18 pb-(--bottom-inset)">
      <div class="sticky clock-ground z-1 -mb-(--top-inset) bg-white/90" />
      <TitleRow title="Workout Level" class="text-20 font-medium" />
      {/* Clips the levels while they slide down, so that they appear from behind the title. */}
      <div class="my-10 overflow-y-clip">
        <SlideIn entrance={useEntrance(800)} y={-1}>
          <LevelRow selectedLevel={selectedLevel} middle="Intermediate" />
        </SlideIn>
      </div>
      <SlideIn entrance={useEntrance(1000)} x={1} class="mt-[2dvh]">
        <WorkoutList
          workouts={workoutsByLevel[selectedLevel.value]}
          nameClass="text-[min(28px,6.8vw)] font-bold"
        />
      </SlideIn>
    </Page>
  )
}
