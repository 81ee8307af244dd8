import { Picture } from '../shared/pictures'

/** The user's photo, round and with a white border. */
export function ProfilePhoto({ class: className }: { class: string }) {
  return (
    <Picture
      name="rider"
      alt="Rowan Teller"
      class={`rounded-full border-2 border-white ${className}`}
      errorClass="text-black"
    />
  )
}
