import { TaxiPicture } from '../shared/TaxiPicture'

/** Round, in a white ring. */
export const ProfilePhoto = ({ class: className }: { class: string }) => (
  <TaxiPicture
    name="rider"
    alt="Rowan Teller"
    class={`rounded-full border-2 border-white object-cover ${className}`}
    errorClass="text-black"
  />
)
