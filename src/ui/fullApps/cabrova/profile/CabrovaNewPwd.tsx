import { useNavigation } from '@/toolkit/pages/navigation'
import { FormFrame, FormTitle, PasswordField } from '../entry/formFrame'
import { BigButton } from '../shared/BigButton'
import { CabrovaEditProfileShow } from './CabrovaEditProfileShow'

export function CabrovaNewPwd() {
  const navigation = useNavigation()
  return (
    <FormFrame image="new_pass">
      <FormTitle title="New Credentials">Set your new password</FormTitle>
      <div class="space-y-[3dvh] pt-[3dvh] pb-35">
        <PasswordField hint="Old Passsword" /> {/* sic */}
        <PasswordField hint="New Password" />
        <PasswordField hint="Confirm Password" />
      </div>
      <BigButton dark onTap={() => navigation.replace(() => <CabrovaEditProfileShow />)}>
        Update Password
      </BigButton>
    </FormFrame>
  )
}
