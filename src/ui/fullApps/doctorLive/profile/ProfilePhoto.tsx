import { signal } from '@preact/signals'
import { choosePhoto, photoUrl } from '@/toolkit/device/files'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'
import { showSnackBar } from '@/toolkit/pages/snackBars'
import CameraIcon from '~icons/ic/round-photo-camera'
import LibraryIcon from '~icons/ic/round-photo-library'
import { DoctorIcon } from '../shared/DoctorIcon'

/** URL of the photo that the user has chosen. It is shown on all profile pages until the app is closed. */
export const profileImage = signal<string | undefined>(undefined)

/** A round photo with a button that changes it. */
export function ProfilePhoto({ image }: { image: string }) {
  const navigation = useNavigation()
  return (
    <div class="relative size-104 shrink-0">
      <img src={image} alt="You" class="size-full rounded-full border-2 border-white object-cover" />
      <button
        type="button"
        aria-label="Change photo"
        class="absolute -end-8 -bottom-8 flex size-48 items-center justify-center"
        onClick={() => showPicker(navigation)}
      >
        <span class="ink flex size-32 items-center justify-center rounded-full border-2 border-white bg-primary text-white">
          <DoctorIcon name="edit.svg" class="size-16" />
        </span>
      </button>
    </div>
  )
}

/** A button to choose a photo, shown while there is none. */
export function UploadPhoto() {
  const navigation = useNavigation()
  return (
    <div class="flex h-[max(14dvh,116px)] flex-col items-center justify-center gap-10 rounded-10 border border-black/12 bg-white text-secondary shadow-[0_0_10px_#0000000f]">
      <button
        type="button"
        aria-label="Choose a photo"
        class="ink flex size-56 items-center justify-center rounded-full bg-primary-container text-primary"
        onClick={() => showPicker(navigation)}
      >
        <DoctorIcon name="upload.svg" class="size-28" />
      </button>
      Upload Photo Profile
    </div>
  )
}

const showPicker = (navigation: Navigation) =>
  showDialog(navigation, () => <PhotoSources />, {
    label: 'Photo',
    class: 'bg-white rounded-20 elevation-24',
  })

const sources = [
  { name: 'Photo Library', from: 'gallery', icon: LibraryIcon },
  { name: 'Camera', from: 'camera', icon: CameraIcon },
] as const

function PhotoSources() {
  const navigation = useNavigation()
  return (
    <div class="flex flex-col items-center justify-center gap-8 py-20 font-['Times_New_Roman',var(--font-sans)] text-18 font-bold text-primary">
      {sources.map(({ name, from, icon: Icon }) => (
        <button
          key={name}
          type="button"
          class="ink flex h-48 items-center gap-10 rounded-10 px-20"
          onClick={() => {
            pickPhoto(from)
            navigation.pop()
          }}
        >
          <Icon />
          {name}
        </button>
      ))}
    </div>
  )
}

/** Lets the user choose a photo. If they cancel, or the browser can't display the file, the old photo stays. */
async function pickPhoto(from: 'camera' | 'gallery') {
  const photo = await choosePhoto(from)
  if (!photo) return
  const url = await photoUrl(photo)
  if (!url) return showSnackBar("This browser can't show that photo")
  if (profileImage.value) URL.revokeObjectURL(profileImage.value)
  profileImage.value = url
}
