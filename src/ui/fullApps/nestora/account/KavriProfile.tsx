import { useNavigation } from '@/toolkit/pages/navigation'
import ForwardIcon from '~icons/ic/baseline-arrow-forward-ios'
import { PanelPage } from '../shared/PanelPage'
import { address, user } from '../shared/people'
import { Picture } from '../shared/pictures'
import { KavriEditProfile } from './KavriEditProfile'
import { KavriPasswordUpdate } from './KavriPasswordUpdate'

export function KavriProfile() {
  return (
    <PanelPage title="Profile" class="scroll-y px-column-20 pt-20 pb-[calc(20px+var(--bottom-inset))]">
      <ProfileShow />
      <h2 class="border-t border-line pt-10 pb-6 text-16 font-semibold">Personal Details</h2>
      <Detail image="edit.user.png" text={user.name} />
      <Detail image="edit.mail.png" text={user.email} />
      <Detail image="edit.phone.png" text={user.phone} />
      <Password />
      <h2 class="mt-10 border-t border-line pt-10 pb-6 text-16 font-semibold">Address</h2>
      <Detail image="edit.address.png" text={address(35)} />
    </PanelPage>
  )
}

function ProfileShow() {
  const navigation = useNavigation()
  return (
    <div class="flex flex-col items-center pb-4">
      <Picture name={user.image} class="size-70 rounded-10" />
      <p class="pt-8 text-18 font-semibold">{user.name}</p>
      <button
        type="button"
        class="dims min-h-44 px-16 text-12 text-[#565656]"
        onClick={() => navigation.push(() => <KavriEditProfile />)}
      >
        Edit Profile
      </button>
    </div>
  )
}

const Detail = ({ image, text }: { image: string; text: string }) => (
  <p class="flex min-h-44 items-center gap-15 text-14">
    <img src={`assets/images/fullApps/nestora/images/${image}`} alt="" class="size-30" />
    {text}
  </p>
)

function Password() {
  const navigation = useNavigation()
  return (
    <button
      type="button"
      aria-label="Change Password"
      class="ink flex w-full items-center justify-between rounded-8 pe-8"
      onClick={() => navigation.push(() => <KavriPasswordUpdate />)}
    >
      <Detail image="edit.password.png" text="●●●●●●●●●" />
      <ForwardIcon class="text-15 text-black rtl:-scale-x-100" />
    </button>
  )
}
