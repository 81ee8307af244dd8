import { useComputed } from '@preact/signals'
import { IconButton } from '@/toolkit/controls/IconButton'
import BookmarkIcon from '~icons/ic/baseline-bookmark'
import UploadIcon from '~icons/ic/baseline-cloud-upload'
import { openingStyles } from './choreography'
import type { DailySession } from './dailySession'
import { dailyExercise, dayExerciseList, type Exercise } from './exercises'

/** The list of exercises, which scrolls between the app bar and the bottom navigation. */
export function GymSchedule({ session }: { session: DailySession }) {
  return (
    <div
      class="scroll-y isolate size-full pt-[11.25dvh] pb-[calc(7.5dvh+var(--bottom-inset))]"
      inert={session.phase.value !== 'closed'}
    >
      <DailyLesson session={session} />
      {dayExerciseList.map((exercise) => (
        <ExerciseContainer
          key={exercise.title}
          exercise={exercise}
          onTap={() => session.openDailySession(exercise)}
        />
      ))}
    </div>
  )
}

/** The daily exercise. It fills the space between the bars, so the user has to scroll to the other exercises. */
function DailyLesson({ session }: { session: DailySession }) {
  const captions = useComputed(() =>
    openingStyles.captions(session.toggleDailySessionContainerAnimationController.progress.value),
  )
  return (
    <article class="h-[calc(81.25dvh-var(--bottom-inset))]">
      <button
        type="button"
        class="ink block h-7/8 w-full"
        onClick={() => session.openDailySession(dailyExercise)}
      >
        <img src={dailyExercise.imageUrl} alt="" class="size-full object-cover" />
        <span
          class="safe-sides absolute inset-x-0 bottom-0 bg-linear-to-t from-black/60 to-transparent px-20 pt-60 pb-20 will-change-[opacity]"
          style={captions}
        >
          <span class="block text-16/20 text-grey/80">{dailyExercise.title}</span>
          <span class="block text-26/32 font-medium">{dailyExercise.subTitle}</span>
        </span>
      </button>
      <div class="safe-sides flex h-1/8 items-center ps-20 pe-8 will-change-[opacity]" style={captions}>
        <p class="me-auto text-18 font-bold">
          <bdi>{dailyExercise.time}</bdi>
        </p>
        <UploadAndBookmark />
      </div>
    </article>
  )
}

const ExerciseContainer = ({ exercise, onTap }: { exercise: Exercise; onTap: () => void }) => (
  <article class="relative">
    <p class="safe-sides px-20 pt-10 text-14/18 text-grey/80">
      <bdi>{exercise.time}</bdi>
    </p>
    <div class="relative -top-10">
      <div class="safe-sides flex items-center ps-20 pe-8 text-20">
        <h2 class="me-auto">{exercise.subTitle}</h2>
        <UploadAndBookmark />
      </div>
      <img src={exercise.imageUrl} alt="" class="h-[40dvh] w-full object-cover" />
    </div>
    <button
      type="button"
      aria-label={exercise.title}
      class="ink absolute inset-0 size-full"
      onClick={onTap}
    />
  </article>
)

/** `z-1` keeps these buttons above the transparent button that covers the whole `ExerciseContainer`. */
const UploadAndBookmark = () => (
  <div class="relative z-1 flex">
    <IconButton label="Upload">
      <UploadIcon />
    </IconButton>
    <IconButton label="Bookmark">
      <BookmarkIcon />
    </IconButton>
  </div>
)
