import { useSignal } from '@preact/signals'
import { showDatePicker } from '@/toolkit/controls/DatePicker'
import { required } from '@/toolkit/controls/Field'
import { type Form, useForm } from '@/toolkit/controls/form'
import { IconButton } from '@/toolkit/controls/IconButton'
import { Screen } from '@/toolkit/controls/Screen'
import { useAnimation } from '@/toolkit/motion/animation'
import { Entrance } from '@/toolkit/motion/Entrance'
import { useNavigation } from '@/toolkit/pages/navigation'
import { formatDate } from '@/toolkit/texts/dates'
import { DoctorCongratsScreen } from '../entry/DoctorCongratsScreen'
import { AppBar, BottomButton, Button, FieldLabel, Line } from '../shared/DoctorDesignConfig'
import { DoctorIcon } from '../shared/DoctorIcon'
import { GenderDropDown } from '../shared/GenderDropDown'
import { SlideAnimation } from '../shared/motion'
import { TextFieldWithBoxShadow } from '../shared/TextFieldWithBoxShadow'
import { ProfilePhoto, profileImage, UploadPhoto } from './ProfilePhoto'

/** The form for the user's profile. It is empty each time it opens: only the photo is kept. */
export function DoctorProfileScreen() {
  const navigation = useNavigation()
  const form = useForm()
  const slide = useAnimation(2000)
  const confirm = () => form.validate() && navigation.replace(() => <DoctorCongratsScreen />)
  return (
    <Screen
      appBar={<AppBar title={<span class="text-24 font-bold text-black">Profile</span>} />}
      bottomBar={
        <Entrance delay={700}>
          <SlideAnimation slideDirection="fromBottom" animationController={slide}>
            <BottomButton>
              <Button onTap={confirm}>Confirm</Button>
            </BottomButton>
          </SlideAnimation>
        </Entrance>
      }
    >
      <div class="scroll-y size-full px-column-[6vw] pt-10 pb-12">
        <Entrance delay={100}>
          {profileImage.value ? (
            <div class="flex justify-center">
              <ProfilePhoto image={profileImage.value} />
            </div>
          ) : (
            <UploadPhoto />
          )}
          <Line class="mt-16 mb-14" />
        </Entrance>
        <Entrance delay={200}>
          <FieldLabel class="mb-6">Full Name</FieldLabel>
          <TextFieldWithBoxShadow hint="Full Name" check={required('Enter valid data')} form={form} />
        </Entrance>
        <Entrance delay={300}>
          <FieldLabel class="mb-6">Email</FieldLabel>
          <TextFieldWithBoxShadow
            hint="Email"
            keyboard="email"
            trailing={<DoctorIcon name="email.svg" class="me-14 size-22 text-grey" />}
            check={required('Enter valid email')}
            form={form}
          />
        </Entrance>
        <Entrance delay={400}>
          <FieldLabel class="mb-6">Gender</FieldLabel>
          <GenderDropDown form={form} />
        </Entrance>
        <Entrance delay={500}>
          <FieldLabel class="mb-6">Date of Birth</FieldLabel>
          <DateOfBirth form={form} />
        </Entrance>
        <Entrance delay={600}>
          <FieldLabel class="mb-6">Address</FieldLabel>
          <TextFieldWithBoxShadow hint="Address" check={required('Enter valid data')} form={form} />
        </Entrance>
      </div>
    </Screen>
  )
}

/** The date can be typed, in any format, or selected in a calendar. */
function DateOfBirth({ form }: { form: Form }) {
  const navigation = useNavigation()
  const text = useSignal('')
  const date = useSignal<Date | undefined>(undefined)
  const selectDate = async () => {
    const picked = await showDatePicker(navigation, {
      initial: date.value,
      first: new Date(1900, 0, 1),
      last: new Date(2040, 0, 1),
      class: 'w-full rounded-24 bg-white elevation-24 [--primary:#2196f3]',
    })
    if (!picked) return
    date.value = picked
    text.value = formatDate(picked, 'MMM d, y')
  }
  return (
    <TextFieldWithBoxShadow
      value={text}
      hint="Date of Birth"
      trailing={
        <IconButton label="Choose a date" class="text-grey" onTap={selectDate}>
          <DoctorIcon name="calender.svg" class="size-22" />
        </IconButton>
      }
      check={required('Enter valid date')}
      form={form}
    />
  )
}
