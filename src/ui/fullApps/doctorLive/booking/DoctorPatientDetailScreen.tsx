import { useSignal } from '@preact/signals'
import { required } from '@/toolkit/controls/Field'
import { useForm } from '@/toolkit/controls/form'
import { Screen } from '@/toolkit/controls/Screen'
import { useAnimation } from '@/toolkit/motion/animation'
import { Entrance } from '@/toolkit/motion/Entrance'
import { useNavigation } from '@/toolkit/pages/navigation'
import { Chips } from '../shared/Chips'
import { AppBar, BottomButton, Button } from '../shared/DoctorDesignConfig'
import { DoctorIcon } from '../shared/DoctorIcon'
import { GenderDropDown } from '../shared/GenderDropDown'
import { SlideAnimation } from '../shared/motion'
import { TextAreaWithBoxShadow, TextFieldWithBoxShadow } from '../shared/TextFieldWithBoxShadow'
import { DoctorPaymentScreen } from './DoctorPaymentScreen'
import { GreyLabel } from './GreyLabel'

const ages = ['10+', '20+', '30+', '40+', '50+']

export function DoctorPatientDetailScreen({ doctor }: { doctor: string }) {
  const navigation = useNavigation()
  const form = useForm()
  const age = useSignal(0)
  const slide = useAnimation(500)
  const next = () => form.validate() && navigation.push(() => <DoctorPaymentScreen doctor={doctor} />)
  return (
    <Screen
      appBar={<AppBar title="Patient Detail" />}
      bottomBar={
        <Entrance delay={600}>
          <BottomButton>
            <Button onTap={next}>Next</Button>
          </BottomButton>
        </Entrance>
      }
    >
      <div class="scroll-y size-full px-column-[6vw] pt-10 pb-12">
        <Entrance delay={100}>
          <GreyLabel>Full Name</GreyLabel>
          <TextFieldWithBoxShadow hint="Full Name" check={required('Enter your name')} form={form} />
        </Entrance>
        <Entrance delay={200}>
          <GreyLabel>Select Your Age Range</GreyLabel>
          <SlideAnimation slideDirection="fromRight" animationController={slide} class="-mx-[6vw] mb-16">
            <Chips chips={ages} chosen={age} label="Age range" chipClass="rounded-20 border" />
          </SlideAnimation>
        </Entrance>
        <Entrance delay={300}>
          <GreyLabel>Phone Number</GreyLabel>
          <TextFieldWithBoxShadow
            hint="Phone Number"
            type="tel"
            keyboard="numeric"
            trailing={<DoctorIcon name="call_02.svg" class="me-14 size-22 text-grey" />}
            check={required('Enter phone number')}
            form={form}
            checkOn="button"
          />
        </Entrance>
        <Entrance delay={400}>
          <GreyLabel>Gender</GreyLabel>
          <GenderDropDown form={form} checkOn="button" />
        </Entrance>
        <Entrance delay={500}>
          <GreyLabel>Write Your Problem</GreyLabel>
          <TextAreaWithBoxShadow
            hint="Tell doctor about your problem"
            lines={4}
            check={required('Enter your problem')}
            form={form}
          />
        </Entrance>
      </div>
    </Screen>
  )
}
