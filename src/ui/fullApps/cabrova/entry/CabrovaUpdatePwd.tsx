import { useNavigation } from '@/toolkit/pages/navigation'
import { BigButton } from '../shared/BigButton'
import { FormFrame, FormTitle, PasswordField } from './formFrame'
import { PasswordUpdatedSuccess } from './PasswordUpdatedSuccess'

export function CabrovaUpdatePwd() {
  const navigation = useNavigation()
  return (
    <FormFrame image="new_pass" showBackBtn={false}>
      <FormTitle title="New Credentials">
        {/* sic */}
        Your identify has been verified! Set your new password
      </FormTitle>
      <div class="space-y-[3dvh] pt-[2dvh] pb-35">
        <PasswordField hint="New Password" />
        <PasswordField hint="Confirm Password" />
      </div>
      <BigButton dark onTap={() => navigation.push(() => <PasswordUpdatedSuccess />)}>
        Update Password
      </BigButton>
    </FormFrame>
  )
}
