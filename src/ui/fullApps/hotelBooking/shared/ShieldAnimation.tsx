import { Lottie } from '@/toolkit/pictures/Lottie'

/** A shield animation that plays once. */
export function ShieldAnimation({ class: className }: { class: string }) {
  return (
    <Lottie
      src="assets/images/fullApps/hotelBookingApp/lottiefiles/shield_animation.json"
      loop={false}
      class={className}
    />
  )
}
