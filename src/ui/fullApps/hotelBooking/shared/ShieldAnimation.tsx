import { Lottie } from '@/toolkit/pictures/Lottie'

/** Plays once. */
export const ShieldAnimation = ({ class: className }: { class: string }) => (
  <Lottie
    src="assets/images/fullApps/hotelBookingApp/lottiefiles/shield_animation.json"
    loop={false}
    class={className}
  />
)
