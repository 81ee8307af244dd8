import { type Signal, useSignal } from '@preact/signals'
import { required } from '@/toolkit/controls/Field'
import { type Form, useForm } from '@/toolkit/controls/form'
import { Screen } from '@/toolkit/controls/Screen'
import { Entrance } from '@/toolkit/motion/Entrance'
import { useNavigation } from '@/toolkit/pages/navigation'
import EyeIcon from '~icons/ic/baseline-visibility'
import StruckEyeIcon from '~icons/ic/baseline-visibility-off'
import { AppBar, BottomButton, Button, FieldLabel } from '../shared/DoctorDesignConfig'
import { PasswordFieldWithBoxShadow } from '../shared/TextFieldWithBoxShadow'
import { DoctorSignInScreen } from './DoctorSignInScreen'
import { RememberMe } from './SignForm'

/** Doesn't check whether the two passwords match. */
export function DoctorResetPassScreen() {
  const navigation = useNavigation()
  const form = useForm()
  const hides = useSignal(true)
  const save = () => form.validate() && navigation.replace(() => <DoctorSignInScreen />)
  return (
    <Screen
      appBar={<AppBar title="Reset Password" />}
      bottomBar={
        <Entrance delay={500}>
          <BottomButton>
            <Button onTap={save}>Save</Button>
          </BottomButton>
        </Entrance>
      }
    >
      <div class="scroll-y size-full px-column-[6vw] pt-[3dvh] sideways:grid sideways:grid-cols-2 sideways:content-start sideways:gap-x-20 sideways:px-[6vw]">
        <Entrance delay={100} class="mb-20 text-16 font-semibold text-on-background sideways:col-span-2">
          Create a New Password
        </Entrance>
        <Entrance delay={200}>
          <NewPassword hint="New Password" hides={hides} form={form} />
        </Entrance>
        <Entrance delay={300}>
          <NewPassword hint="Confirm New Password" hides={hides} form={form} />
        </Entrance>
        <Entrance delay={400} class="font-bold">
          <RememberMe checked={false} />
        </Entrance>
      </div>
    </Screen>
  )
}

/**
 * The eye button of either field shows or hides both passwords. Unlike on the sign-in page, the eye is struck through
 * while they are hidden.
 */
function NewPassword({ hint, hides, form }: { hint: string; hides: Signal<boolean>; form: Form }) {
  return (
    <div class="flex flex-col gap-6">
      <FieldLabel>{hint}</FieldLabel>
      <PasswordFieldWithBoxShadow
        hint={hint}
        hides={hides}
        eye={(hidden) => (hidden ? <StruckEyeIcon /> : <EyeIcon />)}
        check={required('Enter valid password')}
        form={form}
      />
    </div>
  )
}
