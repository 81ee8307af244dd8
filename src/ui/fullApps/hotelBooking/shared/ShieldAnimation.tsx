import { Lottie } from '@/toolkit/pictures/Lottie'

/** Plays once. */
export function ShieldAnimation({ class: className }: { class: string }) {
  return (
    <Lottie
      src="assets/images/fullApps/hotelBookingApp/lottiefiles/shield_animation.json"
      loop={false}
      class={className}
    />
  )
}
