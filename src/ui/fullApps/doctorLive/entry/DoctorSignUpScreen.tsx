import { useNavigation } from '@/toolkit/pages/navigation'
import { DoctorProfileScreen } from '../profile/DoctorProfileScreen'
import { DoctorSignInScreen } from './DoctorSignInScreen'
import { LinkButton, SignForm } from './SignForm'

export function DoctorSignUpScreen() {
  const navigation = useNavigation()
  return (
    <SignForm
      title="Sign up for free"
      passwordMessage="Enter valid password"
      action="Sign Up"
      onSubmit={() => navigation.replace(() => <DoctorProfileScreen />)}
      slideDuration={1000}
    >
      Already have an Account?
      <LinkButton onTap={() => navigation.push(() => <DoctorSignInScreen />)}>Sign In</LinkButton>
    </SignForm>
  )
}
