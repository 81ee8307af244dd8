import { useComputed, useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { type AnimationControls, createAnimation, useAnimation } from '@/toolkit/motion/animation'
import { useWait } from '@/toolkit/motion/wait'
import type { Exercise } from './exercises'

/** The exercise whose session is open, and the controllers of the animations that open and close the session. */
export type DailySession = ReturnType<typeof useDailySession>

export function useDailySession() {
  const toggleDailySessionContainerAnimationController = useAnimation(800)
  const hideBottomNavigationAnimationController = useAnimation(500)
  const dailyLessonDetailsAnimationController = useAnimation(1500)
  /** One controller for each row of the session. */
  const dailyExerciseContainerAnimationControllers = useSignal<readonly AnimationControls[]>([])
  const currentlySelectedExercise = useSignal<Exercise>()
  const phase = useSignal<'closed' | 'opening' | 'open' | 'closing'>('closed')
  const isExerciseScreenOpen = useComputed(
    () => phase.value === 'opening' || currentlySelectedExercise.value !== undefined,
  )
  const wait = useWait()

  const disposeRows = () => {
    for (const row of dailyExerciseContainerAnimationControllers.peek()) row.dispose()
  }
  useEffect(() => disposeRows, [])

  const openDailySession = async (exercise: Exercise) => {
    if (phase.peek() !== 'closed') return
    phase.value = 'opening'
    await toggleDailySessionContainerAnimationController.forward()
    disposeRows()
    dailyExerciseContainerAnimationControllers.value = Array.from({ length: exercise.numberOfExercise }, () =>
      createAnimation(400),
    )
    currentlySelectedExercise.value = exercise
    hideBottomNavigationAnimationController.forward()
    await dailyLessonDetailsAnimationController.forward()
    phase.value = 'open'
  }

  /** Fades out the rows, the last one first, then reverses all other animations, even if they are still running. */
  const closeDailySession = async () => {
    if (phase.peek() === 'closed' || phase.peek() === 'closing') return
    phase.value = 'closing'
    for (const row of dailyExerciseContainerAnimationControllers.peek().toReversed()) {
      if (row.phase.peek() === 'atStart') continue // this row hasn't appeared yet
      row.reverse()
      await wait(200)
    }
    await dailyLessonDetailsAnimationController.reverse()
    currentlySelectedExercise.value = undefined
    await hideBottomNavigationAnimationController.reverse()
    await toggleDailySessionContainerAnimationController.reverse()
    phase.value = 'closed'
  }

  return {
    toggleDailySessionContainerAnimationController,
    hideBottomNavigationAnimationController,
    dailyLessonDetailsAnimationController,
    dailyExerciseContainerAnimationControllers,
    currentlySelectedExercise,
    isExerciseScreenOpen,
    phase,
    openDailySession,
    closeDailySession,
  }
}
