import { createModel, effect, signal } from '@preact/signals'
import { photoUrl } from '@/toolkit/device/files'
import { account } from '../shared/account'

export type ProfilePicture = InstanceType<typeof ProfilePicture>

/** The profile picture that the user has selected: one of the avatars, or a photo of their own. */
export const ProfilePicture = createModel(() => {
  const url = signal(account.avatar)
  let choices = 0
  /** Sequence number of the choice that is shown. A photo that loads slowly must not replace a later choice. */
  let shownChoice = 0
  const show = (choice: number, pictureUrl: string) => {
    shownChoice = choice
    url.value = pictureUrl
  }

  const chooseAvatar = (avatar: string) => show(++choices, avatar)
  /** Shows the user's photo. A file that isn't a picture is ignored. */
  const chooseFile = async (file: File) => {
    const choice = ++choices
    const fileUrl = await photoUrl(file)
    if (!fileUrl) return
    if (choice > shownChoice) show(choice, fileUrl)
    else URL.revokeObjectURL(fileUrl)
  }
  effect(() => {
    const shownUrl = url.value
    return () => {
      if (shownUrl.startsWith('blob:')) URL.revokeObjectURL(shownUrl)
    }
  })
  return { url, chooseAvatar, chooseFile }
})
