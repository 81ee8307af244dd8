import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'
import { BackNextRow } from '../shared/CustomRoundedButton'
import { SlideIn, useEntrance } from '../shared/entrance'
import { Page, TitleRow } from '../shared/Page'
import { WorkoutCard } from './WorkoutCard'
import { bookmarkList, type Workout } from './workouts'

const cardStyles = { nameClass: 'text-15 font-bold', factsClass: 'text-10 font-bold', gap: ' | ' }

export function BookmarkScreen() {
  const navigation = useNavigation()
  const entrance = useEntrance(1000)
  return (
    <Page class="scroll-y px-11 pb-(--bottom-inset)">
      <div class="sticky top-0 z-1 bg-white">
        <TitleRow title="My Bookmark" class="text-17 font-bold" />
      </div>
      <div class="grid grid-cols-2 gap-15 pt-[2dvh]">
        {bookmarkList.map((workout, index) => (
          <SlideIn key={workout.name} entrance={entrance} x={index % 2 ? 1 : -1}>
            <WorkoutCard
              workout={workout}
              class="h-200"
              onTap={() => showRemoveSheet(navigation, workout)}
              {...cardStyles}
            />
          </SlideIn>
        ))}
      </div>
    </Page>
  )
}

/** Asks whether to remove the bookmark. Both answers only close the sheet: the workout stays bookmarked. */
const showRemoveSheet = (navigation: Navigation, workout: Workout) =>
  showSheet(navigation, () => <RemoveSheet workout={workout} />, {
    label: 'Remove From Bookmrk?', // sic
    class: 'rounded-t-50 bg-white',
    tall: true,
  })

function RemoveSheet({ workout }: { workout: Workout }) {
  const navigation = useNavigation()
  const close = () => navigation.pop()
  return (
    <>
      <h2 class="py-[3dvh] text-center">Remove From Bookmrk?</h2> {/* sic */}
      <WorkoutCard
        workout={workout}
        class="mx-auto mb-[3dvh] h-[max(13dvh,110px)] w-[84%] max-w-(--form)"
        {...cardStyles}
      />
      <BackNextRow class="h-[15vw] max-h-72" onBack={close} onNext={close} />
    </>
  )
}
