import { createModel, effect, signal } from '@preact/signals'
import { photoUrl } from '@/toolkit/device/files'
import { account } from '../shared/account'

export type ProfilePicture = InstanceType<typeof ProfilePicture>

/** The profile picture that the user has selected: one of the avatars, or a photo of their own. */
export const ProfilePicture = createModel(() => {
  const shown = signal(account.avatar)
  let choices = 0
  /** Number of the choice that is shown. A photo takes a while to load, and must not replace a later choice. */
  let taken = 0
  const take = (choice: number, picture: string) => {
    taken = choice
    shown.value = picture
  }

  const chooseAvatar = (avatar: string) => take(++choices, avatar)
  /** Shows the user's photo. A file that isn't a picture is ignored. */
  const chooseFile = async (file: File) => {
    const choice = ++choices
    const address = await photoUrl(file)
    if (!address) return
    if (choice > taken) take(choice, address)
    else URL.revokeObjectURL(address)
  }
  effect(() => {
    const address = shown.value
    return () => {
      if (address.startsWith('blob:')) URL.revokeObjectURL(address)
    }
  })
  return { shown, chooseAvatar, chooseFile }
})
