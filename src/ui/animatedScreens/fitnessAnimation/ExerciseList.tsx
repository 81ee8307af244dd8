import { useComputed } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import type { AnimationControls } from '@/toolkit/motion/animation'
import { useWait } from '@/toolkit/motion/wait'
import { exerciseRow } from './choreography'
import type { DailySession } from './dailySession'
import { dailyExercise } from './exercises'

/** The scrolling list of a session's exercises. Its rows fade out at the top edge. */
export function ExerciseList({ session }: { session: DailySession }) {
  return (
    <ul class="scroll-y top-[45dvh] h-[50dvh] w-full px-[7.5vw] pt-[2.5dvh] pb-[7.5dvh] [mask-image:linear-gradient(transparent,#000_2.5%)]">
      {session.dailyExerciseContainerAnimationControllers.value.map((controller, index) => (
        <ExerciseDetailsContainer key={index} index={index} controller={controller} session={session} />
      ))}
    </ul>
  )
}

interface ExerciseDetailsContainerProps {
  index: number
  controller: AnimationControls
  session: DailySession
}

/** A row of the list. It appears after the rows above it, or not at all if the session is closed before that. */
function ExerciseDetailsContainer({ index, controller, session }: ExerciseDetailsContainerProps) {
  const wait = useWait()
  useEffect(() => {
    const enter = async () => {
      await wait(750 + 200 * index)
      if (session.phase.peek() !== 'closing') controller.forward()
    }
    enter()
  }, [])
  const style = useComputed(() => exerciseRow(controller.progress.value))
  return (
    <li class="mb-15 flex h-[11.25dvh] items-center font-bold will-change-[transform,opacity]" style={style}>
      <img src={dailyExercise.imageUrl} alt="" class="h-full w-[30%] max-w-[20dvh] rounded-20 object-cover" />
      <div class="ms-[5%] w-[45%]">
        <p class="truncate text-16/20 short:text-14 max-[359px]:text-14">STEADY EXERCISE</p>
        <p class="mt-5 truncate text-14/18 text-grey">BODY WEIGHT</p>
      </div>
      <p class="w-1/5 truncate text-end text-18">
        <bdi>5 MIN</bdi>
      </p>
    </li>
  )
}
