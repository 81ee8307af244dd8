import { useSignal } from '@preact/signals'
import { Field, type FieldProps } from '@/toolkit/controls/Field'
import { Screen } from '@/toolkit/controls/Screen'
import { useWait } from '@/toolkit/motion/wait'
import { useBackTo } from '@/toolkit/pages/BackGuard'
import EditIcon from '~icons/ic/baseline-edit'
import LocationIcon from '~icons/ic/baseline-my-location'
import { PlumoraHome } from '../home/PlumoraHome'
import { AppBtn, useButtonController } from '../shared/AppBtn'
import { PageBar } from '../shared/PageBar'
import { Picture } from '../shared/pictures'

/** The profile page. Its button doesn't save anything. */
export function PlumoraProfile() {
  const email = useSignal('')
  const button = useButtonController()
  const wait = useWait()
  // The back arrow closes the page, but the system back button replaces it with a new `PlumoraHome`.
  useBackTo(() => <PlumoraHome />)
  const update = async () => {
    button.forward()
    await wait(2000)
    button.reverse()
  }
  return (
    <Screen appBar={<PageBar title="Profile" />} class="bg-[#e8e8e8]">
      <form
        class="scroll-y flex size-full flex-col gap-20 px-column-40 pt-10 pb-[calc(20px+var(--bottom-inset))]"
        onSubmit={(event) => event.preventDefault()}
      >
        <ProfileImage />
        <ProfileField hint="User name" />
        <ProfileField value={email} hint="Email" type="email" />
        <ProfileField hint="Mobile number" type="tel" readOnly />
        <div class="flex gap-10">
          <div class="min-w-0 grow">
            <ProfileField hint="Address" />
          </div>
          <button
            type="button"
            aria-label="Use my location"
            class="ink w-60 shrink-0 rounded-10 bg-white text-24 text-black/60"
          >
            <LocationIcon class="mx-auto" />
          </button>
        </div>
        <ProfileField hint="Pincode" keyboard="numeric" />
        <AppBtn title="Update Profile" controller={button} onPressed={update} />
      </form>
    </Screen>
  )
}

const ProfileImage = () => (
  <div class="relative mx-auto mt-30 mb-20 size-100 shrink-0">
    <Picture name="profile" class="size-full rounded-full" />
    <button
      type="button"
      aria-label="Edit picture"
      class="ink absolute end-1 bottom-1 size-30 rounded-20 border border-primary bg-white text-15 text-primary"
    >
      <EditIcon class="mx-auto" />
    </button>
  </div>
)

const ProfileField = (field: FieldProps) => (
  <Field
    nextOnEnter
    {...field}
    class="h-52 rounded-10 bg-white px-30"
    inputClass="text-16 text-[#909090] placeholder:text-[#909090]"
  />
)
