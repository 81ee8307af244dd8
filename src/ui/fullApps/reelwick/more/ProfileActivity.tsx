import { useSignal } from '@preact/signals'
import { IconButton } from '@/toolkit/controls/IconButton'
import { Screen } from '@/toolkit/controls/Screen'
import MailIcon from '~icons/ic/baseline-email'
import PhoneIcon from '~icons/ic/baseline-phone'
import CameraIcon from '~icons/ic/outline-camera-alt'
import PersonIcon from '~icons/ic/round-person'
import { LineField } from '../shared/LineField'
import { PageBar } from '../shared/PageBar'
import { Picture } from '../shared/pictures'
import { YellowButton } from '../shared/YellowButton'

export function ProfileActivity() {
  const name = useSignal('Corwin')
  const mobile = useSignal('+49 1713920073')
  const email = useSignal('corwin@example.com')
  return (
    <Screen appBar={<PageBar />}>
      <div class="scroll-y flex size-full px-20 pt-8 pb-28">
        <div class="m-auto flex w-full max-w-480 flex-col gap-20 rounded-20 bg-white/20 px-24 py-40">
          <Portrait />
          <LineField value={name} hint="User Name" leading={<PersonIcon />} />
          <LineField value={mobile} hint="Phone Number" type="tel" leading={<PhoneIcon />} />
          <LineField value={email} hint="Email Address" type="email" leading={<MailIcon />} />
          <YellowButton class="mt-12 rounded-10">Logout</YellowButton>
        </div>
      </div>
    </Screen>
  )
}

const Portrait = () => (
  <div class="relative mb-8 self-center">
    <Picture name="profile" class="size-120 rounded-full" />
    <IconButton label="Change picture" class="absolute -end-8 -bottom-8">
      <span class="flex size-36 items-center justify-center rounded-full bg-white text-20 text-background elevation-4">
        <CameraIcon />
      </span>
    </IconButton>
  </div>
)
