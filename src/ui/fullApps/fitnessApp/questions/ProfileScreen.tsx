import { Field } from '@/toolkit/controls/Field'
import { useNavigation } from '@/toolkit/pages/navigation'
import EditIcon from '~icons/ic/baseline-edit'
import MailIcon from '~icons/ic/outline-email'
import { BackNextRow } from '../shared/CustomRoundedButton'
import { CustomYourselfAppBar } from '../shared/CustomYourselfAppBar'
import { SlideIn, useEntrance } from '../shared/entrance'
import { getImagePath } from '../shared/getImagePath'
import { MobileNumberField } from '../shared/MobileNumberField'
import { Page } from '../shared/Page'

export function ProfileScreen() {
  const navigation = useNavigation()
  const entrance = useEntrance(1500)
  return (
    <Page class="scroll-y">
      <div class="flex min-h-full flex-col sideways:h-full">
        <SlideIn entrance={entrance} y={1}>
          <CustomYourselfAppBar
            title="Fill Your Profile "
            substring={"Don't worry, you can always change it later, \n or  you can Skip it  for now"}
          />
        </SlideIn>
        <SlideIn
          entrance={entrance}
          y={1}
          class="mx-auto flex w-full max-w-(--form) grow flex-col gap-[2dvh] px-[7vw] py-[2.5dvh] sideways:min-h-0 sideways:overflow-y-auto"
        >
          <ProfilePicture />
          <Field hint="Full name" {...fieldStyles} />
          <Field hint="Nick name" {...fieldStyles} />
          <Field hint="Email" type="email" trailing={<MailIcon class="text-24" />} {...fieldStyles} />
          <MobileNumberField class="shrink-0 rounded-25 bg-primary/5" />
        </SlideIn>
        <SlideIn entrance={entrance} y={1}>
          <BackNextRow
            class="h-[15vw] max-h-72"
            boxClass="rounded-40 text-20"
            onBack={() => navigation.pop()}
            onNext={() => navigation.push('signinmethod')}
          />
        </SlideIn>
      </div>
    </Page>
  )
}

const ProfilePicture = () => (
  <div class="relative mx-auto size-[clamp(96px,15dvh,30vw)]">
    <img src={getImagePath('profile.jpeg')} alt="" class="size-full rounded-full object-cover" />
    <span class="absolute end-0 bottom-0 flex size-[max(8vw,28px)] max-h-40 max-w-40 items-center justify-center rounded-[3vw] bg-primary/70 text-18 text-white backdrop-blur-[5px]">
      <EditIcon />
    </span>
  </div>
)

const fieldStyles = {
  class:
    'h-56 rounded-25 border border-transparent bg-primary/5 px-18 transition-colors focus-within:border-primary',
  inputClass: 'text-16 placeholder:text-on-secondary',
}
