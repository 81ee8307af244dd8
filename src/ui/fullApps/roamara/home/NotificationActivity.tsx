import { FloatingBar, GlassBackButton } from '../shared/buttons'
import { GlassBoxFull } from './GlassBoxFull'

export function NotificationActivity() {
  return (
    <GlassBoxFull>
      <FloatingBar>
        <GlassBackButton />
      </FloatingBar>
      <div class="flex min-h-full flex-col items-center justify-center px-column-30 pt-80 pb-20 text-center sideways:flex-row sideways:gap-40 sideways:px-80 sideways:pt-20">
        <img src="assets/images/fullApps/roamara/svg/no_notification.svg" alt="" />
        <div class="w-full">
          <h1 class="p-10 text-center text-25/32 font-bold">No notification found</h1>
          <p class="p-10 text-center text-18/24">We did not found any notification</p> {/* sic */}
          <button
            type="button"
            class="ink mt-30 w-full rounded-20 bg-primary py-15 text-center text-18 text-white"
          >
            Lets's start exploring {/* sic */}
          </button>
        </div>
      </div>
    </GlassBoxFull>
  )
}
