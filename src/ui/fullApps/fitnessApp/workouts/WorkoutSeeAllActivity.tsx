import { useNavigation } from '@/toolkit/pages/navigation'
import { GetReady } from '../session/GetReady'
import { Page, TitleRow } from '../shared/Page'
import { MovementRow } from './MovementRow'
import { StartButton } from './StartButton'
import { type Workout, workoutVideo } from './workouts'

/** Lists all exercises of the session. Each is labelled with the workout's name instead of its own. */
export function WorkoutSeeAllActivity({ model }: { model: Workout }) {
  const navigation = useNavigation()
  return (
    <Page class="flex flex-col px-18">
      <TitleRow title="Workout Activity" class="text-17 font-bold" />
      <div class="scroll-y mx-auto w-full max-w-640 grow pb-120">
        {workoutVideo.map(({ image }, index) => (
          <MovementRow
            key={image}
            image={image}
            name={model.name}
            time={model.time}
            onTap={() => navigation.push('mainyogascreen', { args: { index } })}
          />
        ))}
      </div>
      <StartButton onTap={() => navigation.push(() => <GetReady />)} />
    </Page>
  )
}
