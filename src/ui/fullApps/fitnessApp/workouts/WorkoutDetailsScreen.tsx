import { BackButton } from '@/toolkit/controls/BackButton'
import { IconButton } from '@/toolkit/controls/IconButton'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { useNavigation } from '@/toolkit/pages/navigation'
import BookmarkIcon from '~icons/ic/baseline-bookmark-border'
import CircleIcon from '~icons/ic/baseline-circle'
import { GetReady } from '../session/GetReady'
import { getImagePath } from '../shared/getImagePath'
import { Page } from '../shared/Page'
import { PageDots } from '../shared/PageDots'
import { MovementRow } from './MovementRow'
import { StartButton } from './StartButton'
import { type Workout, workoutVideo } from './workouts'

export function WorkoutDetailsScreen({ model }: { model: Workout }) {
  const navigation = useNavigation()
  return (
    <Page class="flex flex-col landscape:flex-row">
      <WorkoutPictures images={model.images} />
      <div class="absolute inset-x-10 top-[calc(10px+var(--top-inset))] flex gap-10 landscape:end-[calc(50%+10px)]">
        <BackButton class={iconClass} />
        <IconButton label="Bookmark" class={`ms-auto ${iconClass}`}>
          <BookmarkIcon />
        </IconButton>
        <span class={`flex items-center justify-center rounded-full ${iconClass}`}>
          <CircleIcon />
        </span>
      </div>
      <div class="relative flex min-h-0 min-w-0 grow flex-col">
        <div class="mx-auto flex min-h-0 w-full max-w-640 grow flex-col px-18">
          <h1 class="mt-10 text-20/26 font-bold">{model.name}</h1>
          <div class="-mx-5 mt-5 flex">
            {[model.level, model.time, `${workoutVideo.length} Workouts`].map((fact) => (
              <p
                key={fact}
                class="m-5 flex h-40 grow basis-0 items-center justify-center rounded-20 border border-black text-[min(14px,3.5vw)] text-primary"
              >
                {fact}
              </p>
            ))}
          </div>
          <div class="mt-[1.5dvh] flex items-center justify-between">
            <h2 class="text-17 font-bold">Workout Activity</h2>
            <button
              type="button"
              class="ink -me-8 h-44 rounded-10 px-8"
              onClick={() => navigation.push('workoutallactivity', { args: { Model: model } })}
            >
              See All
            </button>
          </div>
          <div class="scroll-y grow pb-120">
            {workoutVideo.map(({ name, image }, index) => (
              <MovementRow
                key={name}
                image={image}
                name={name}
                time={model.time}
                onTap={() => navigation.push('mainyogascreen', { args: { index } })}
              />
            ))}
          </div>
        </div>
        <StartButton onTap={() => navigation.push(() => <GetReady />)} />
      </div>
    </Page>
  )
}

/** Classes of the icons over the picture. Their background makes them stand out on dark and on light pictures. */
const iconClass = 'size-40! bg-white/60 text-20!'

function WorkoutPictures({ images }: { images: readonly string[] }) {
  const pager = usePager(images.length)
  return (
    <div class="relative shrink-0 landscape:first-half">
      <Pager
        pager={pager}
        class="h-[max(30dvh,min(58vw,40dvh))] w-full overflow-hidden rounded-b-25 landscape:h-full landscape:rounded-none"
        label="Pictures"
      >
        {(page) => (
          <div class="relative size-full overflow-clip">
            {/*
             * In landscape, a blurred copy fills the space above and below the picture. Enlarging the picture would
             * crop the person's arms.
             */}
            <img
              src={getImagePath(images[page] ?? '')}
              alt=""
              class="absolute size-full scale-150 object-cover object-left blur-[60px] portrait:hidden"
            />
            <img
              src={getImagePath(images[page] ?? '')}
              alt=""
              class="size-full object-cover object-[80%_35%] landscape:absolute landscape:top-1/2 landscape:right-0 landscape:h-auto landscape:w-[130%] landscape:max-w-none landscape:-translate-y-1/2 landscape:mask-y-from-80%"
            />
            <div class="shaded absolute inset-0" />
          </div>
        )}
      </Pager>
      <PageDots
        pager={pager}
        class="absolute inset-x-0 bottom-20"
        dotClass="bg-primary aria-[current=true]:bg-white"
      />
    </div>
  )
}
