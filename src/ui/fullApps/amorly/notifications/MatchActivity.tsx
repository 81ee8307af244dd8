import { Screen } from '@/toolkit/controls/Screen'
import { PageBar, PeopleActions } from '../shared/PageBar'
import { Avatar } from '../shared/Photo'

export function MatchActivity({ friend }: { friend: string }) {
  return (
    <Screen appBar={<PageBar title="Match" actions={<PeopleActions />} />}>
      <div class="scroll-y size-full">
        <div class="mx-auto flex min-h-full max-w-600 flex-col justify-center py-35 sideways:max-w-none sideways:flex-row sideways:items-center sideways:py-10">
          <TwoFaces friend={friend} />
          <div class="flex flex-col sideways:w-1/2">
            <h2 class="mt-60 sideways:mt-0 px-20 text-center text-balance text-40/50 sideways:text-30/38 font-bold tracking-[-0.02em] text-primary">
              Congrats you are now friends
            </h2>
            <button
              type="button"
              class="ink warm mx-20 mt-60 rounded-50 py-15 sideways:mt-24 sideways:py-10 text-center text-20/30 font-bold text-white"
            >
              Send Message
            </button>
            <button
              type="button"
              class="ink mx-20 mt-20 rounded-50 border sideways:mt-12 sideways:py-10 border-on-background py-15 text-center text-20/30 font-bold"
            >
              Find new friend
            </button>
          </div>
        </div>
      </div>
    </Screen>
  )
}

/** The pictures of the user and the friend, slightly overlapping, with a heart in the middle. */
const TwoFaces = ({ friend }: { friend: string }) => (
  <div class="relative mx-auto h-160 w-300 shrink-0">
    <div class="absolute start-0 top-0">
      <Avatar name="user" class="size-160 ring-4 ring-white shadow-[0_8px_24px_#3e3e3e2e]" />
    </div>
    <div class="absolute end-0 top-0">
      <Avatar name={friend} class="size-160 ring-4 ring-white shadow-[0_8px_24px_#3e3e3e2e]" />
    </div>
    <img
      src="assets/images/fullApps/amorly/heart.svg"
      alt=""
      class="absolute top-1/2 left-1/2 size-100 -translate-1/2"
    />
  </div>
)
