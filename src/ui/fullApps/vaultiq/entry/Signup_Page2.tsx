import { useModel } from '@preact/signals'
import { chooseFile } from '@/toolkit/device/files'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import AddIcon from '~icons/ic/baseline-add-circle'
import { goToMainPage } from '../frame/MainActivity'
import { EnDisButton } from '../shared/buttons'
import { PageBar } from '../shared/PlumPage'
import { pictureFiles } from '../shared/pictures'
import { ProfilePicture } from './profilePicture'
import type { TraderLevel } from './Signup_Page1'

const avatars = Array.from(
  { length: 12 },
  (_, index) => `assets/images/fullApps/vaultiq/avatar/avatar-${index + 1}.svg`,
)

/** The last step of the sign-up: the user selects a profile picture. Also opened from the profile, without `type`. */
export function Signup_Page2({ type = '' }: { type?: TraderLevel }) {
  useStatusBar('dark', '--background')
  const navigation = useNavigation()
  const picture = useModel(ProfilePicture)
  const pickFile = async () => {
    const file = await chooseFile()
    if (file) picture.chooseFile(file)
  }
  return (
    <main
      data-preload={pictureFiles('slider1')}
      class="scroll-y relative flex size-full flex-col items-center bg-background pt-[calc(56px+var(--top-inset))] *:shrink-0"
    >
      <PageBar class="text-primary-container" />
      <h1 class="title-medium font-bold text-primary-container">Add a Profile Picture</h1>
      <p class="body-small font-bold text-primary">This is your visual identity</p>
      <button
        type="button"
        aria-label="Choose a picture"
        class="dims relative mt-20 mb-30 size-110 shrink-0"
        onClick={pickFile}
      >
        <img src={picture.url.value} alt="" class="size-full rounded-full object-cover" />
        <AddIcon class="absolute end-0 bottom-0 rounded-full bg-background text-35 text-primary" />
      </button>
      <EnDisButton onPress={() => goToMainPage(navigation)}>{type ? 'CONTINUE' : 'UPDATE'}</EnDisButton>
      <hr class="my-16 h-2 w-[calc(100%-70px)] shrink-0 border-0 bg-primary-container" />
      <h2 class="title-medium font-bold text-[#777]">Or Select an Avatar</h2>
      <div class="grid w-full grid-cols-3 gap-x-5 gap-y-10 px-column-20 pt-20 pb-[calc(20px+var(--bottom-inset))]">
        {avatars.map((avatar, index) => (
          <button
            key={avatar}
            type="button"
            aria-label={`Avatar ${index + 1}`}
            class="dims flex aspect-2/1 justify-center"
            onClick={() => picture.chooseAvatar(avatar)}
          >
            <img src={avatar} alt="" class="h-full" />
          </button>
        ))}
      </div>
    </main>
  )
}
