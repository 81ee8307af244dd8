import { useNavigation } from '@/toolkit/pages/navigation'
import { LineField } from '../shared/InputCard'
import { MainButton } from '../shared/MainButton'
import { PanelPage } from '../shared/PanelPage'
import { address, user } from '../shared/people'
import { Picture } from '../shared/pictures'

/** A form for the user's profile. "Save Profile" only closes the page: the profile isn't changed. */
export function KavriEditProfile() {
  const navigation = useNavigation()
  return (
    <PanelPage
      title="Edit Profile"
      class="scroll-y space-y-20 pt-20 pb-[calc(30px+var(--bottom-inset))] sideways:grid sideways:grid-cols-2 sideways:gap-y-12 sideways:space-y-0 sideways:pt-15 sideways:pb-10"
    >
      <div class="relative mx-auto mb-40 size-89 sideways:row-span-2 sideways:my-auto">
        <Picture name={user.image} class="size-full rounded-10" />
        <img
          src="assets/images/fullApps/nestora/pro.pic_update.svg"
          alt=""
          class="absolute -end-10 -bottom-10 size-30"
        />
      </div>
      <LineField label="Full Name" hint={user.name} />
      <LineField label="Email ID" hint="rowan.teller@example.com" />
      <LineField label="Phone Number" hint={user.phone} />
      <LineField label="Address" hint={address(35)} />
      <div class="px-column-30 pt-5 sideways:col-span-2">
        <MainButton onTap={() => navigation.pop()}>Save Profile</MainButton>
      </div>
    </PanelPage>
  )
}
