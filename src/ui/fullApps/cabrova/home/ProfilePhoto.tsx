import { Picture } from '../shared/pictures'

/** Round, in a white ring. */
export const ProfilePhoto = ({ class: className }: { class: string }) => (
  <Picture
    name="rider"
    alt="Rowan Teller"
    class={`rounded-full border-2 border-white ${className}`}
    errorClass="text-black"
  />
)
