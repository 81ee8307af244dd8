import { createModel, effect, signal } from '@preact/signals'
import { addressOf } from '@/toolkit/device/files'
import { account } from '../shared/account'

export type ProfilePicture = InstanceType<typeof ProfilePicture>

/** The picture that the user is about to take: one of the avatars, or a photo of their own. */
export const ProfilePicture = createModel(() => {
  const shown = signal(account.avatar)
  let choices = 0
  /** The number of the choice shown. A photo takes its time; a later choice may have overtaken it. */
  let taken = 0
  const take = (choice: number, picture: string) => {
    taken = choice
    shown.value = picture
  }

  const chooseAvatar = (avatar: string) => take(++choices, avatar)
  /** A file that is no picture changes nothing. */
  const chooseFile = async (file: File) => {
    const choice = ++choices
    const address = await addressOf(file)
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
