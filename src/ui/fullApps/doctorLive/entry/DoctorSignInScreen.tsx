import { Entrance } from '@/toolkit/motion/Entrance'
import { useNavigation } from '@/toolkit/pages/navigation'
import { DoctorHomeScreen } from '../home/DoctorHomeScreen'
import { DoctorForgotPass } from './DoctorForgotPass'
import { DoctorSignUpScreen } from './DoctorSignUpScreen'
import { LinkButton, SignForm } from './SignForm'

export function DoctorSignInScreen() {
  const navigation = useNavigation()
  return (
    <SignForm
      title="Sign in to your account"
      passwordMessage="Enter valid Password!"
      action="Sign In"
      onSubmit={() => navigation.replace(() => <DoctorHomeScreen />)}
      slideDuration={2000}
      link={
        <Entrance delay={550} class="mt-4 text-center">
          <LinkButton onTap={() => navigation.push(() => <DoctorForgotPass />)}>
            Forgot the password?
          </LinkButton>
        </Entrance>
      }
    >
      Don't have an account?
      <LinkButton onTap={() => navigation.push(() => <DoctorSignUpScreen />)}>Sign Up</LinkButton>
    </SignForm>
  )
}
