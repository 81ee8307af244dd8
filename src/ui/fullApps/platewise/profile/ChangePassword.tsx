import { FormPage, LabelledPassword } from '../shared/formParts'
import { MainButton } from '../shared/parts'

export function ChangePassword() {
  return (
    <FormPage>
      <h1 class="title-large pt-10 font-bold text-black">Change Password</h1>
      <LabelledPassword label="Enter Old Password" hint="Enter Old Password" />
      <LabelledPassword label="Enter New Password" hint="Enter New Password" />
      <LabelledPassword label="Enter Confirm Password" hint="Enter Confirm Password" />
      <MainButton class="mt-30 h-67" onPress={() => {}}>
        Change
      </MainButton>
    </FormPage>
  )
}
