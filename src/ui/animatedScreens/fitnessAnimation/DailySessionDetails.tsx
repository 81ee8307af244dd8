import { useComputed } from '@preact/signals'
import { BackButton } from '@/toolkit/controls/BackButton'
import { IconButton } from '@/toolkit/controls/IconButton'
import BookmarkIcon from '~icons/ic/baseline-bookmark-border'
import UploadIcon from '~icons/ic/baseline-cloud-upload'
import { sessionStyles } from './choreography'
import type { DailySession } from './dailySession'
import { ExerciseList } from './ExerciseList'
import type { Exercise } from './exercises'

interface DailySessionDetailsProps {
  exercise: Exercise
  session: DailySession
}

export function DailySessionDetails({ exercise, session }: DailySessionDetailsProps) {
  const { progress } = session.dailyLessonDetailsAnimationController
  const picture = useComputed(() => sessionStyles.picture(progress.value))
  const title = useComputed(() => sessionStyles.title(progress.value))
  const timeAndLevel = useComputed(() => sessionStyles.timeAndLevel(progress.value))
  const topMenu = useComputed(() => sessionStyles.topMenu(progress.value))
  const start = useComputed(() => sessionStyles.start(progress.value))
  return (
    <>
      <section class="absolute inset-x-0 top-(--top-inset) *:absolute *:will-change-[transform,opacity]">
        <div class="h-[35dvh] w-full" style={picture}>
          <img src={exercise.imageUrl} alt="" class="size-full object-cover" decoding="sync" />
          <div class="absolute inset-0 bg-linear-to-b from-transparent via-black/35 to-black/90" />
        </div>
        <div class="start-[7.5vw] top-[min(22.5dvh,32.5dvh-62px)]" style={title}>
          <p class="text-16/20 text-grey/80">{exercise.title}</p>
          <h1 class="text-26/32 font-medium">{exercise.subTitle}</h1>
        </div>
        <dl
          class="inset-x-[7.5vw] top-[32.5dvh] flex h-[10dvh] min-h-50 items-center justify-around rounded-15 bg-white/25"
          style={timeAndLevel}
        >
          <DailyLessonDetailsWithTitle title="Exercise" value={exercise.numberOfExercise} />
          <DailyLessonDetailsWithTitle title="Time" value={exercise.time} />
          <DailyLessonDetailsWithTitle title="Level" value={exercise.level} />
        </dl>
        <nav
          class="safe-sides inset-x-[2.5vw] top-[1.25dvh] flex drop-shadow-[0_0_3px_#0009]"
          style={topMenu}
        >
          <BackButton class="me-auto" onTap={session.closeDailySession} />
          <IconButton label="Upload">
            <UploadIcon />
          </IconButton>
          <IconButton label="Bookmark">
            <BookmarkIcon />
          </IconButton>
        </nav>
        <ExerciseList session={session} />
      </section>
      <p
        class="absolute inset-x-0 bottom-0 box-content flex h-[7.5dvh] pb-(--bottom-inset) items-center justify-center bg-black text-18 font-bold"
        style={start}
      >
        START
      </p>
    </>
  )
}

const DailyLessonDetailsWithTitle = ({ title, value }: { title: string; value: string | number }) => (
  <div class="flex w-[31%] flex-col-reverse text-center">
    <dt class="text-14/18 text-white/70">{title}</dt>
    <dd class="text-18/24 font-bold">
      <bdi>{value}</bdi>
    </dd>
  </div>
)
