import { useNavigation } from '@/toolkit/pages/navigation'
import { WideButton } from '../shared/buttons'
import { email, LoginBox, password } from '../shared/LoginBox'
import { SecureNft } from '../wallet/SecureNft'
import { ForgetPassword } from './ForgetPassword'
import { FormPage, SocialRow } from './FormPage'
import { SignUp } from './SignUp'

export function LoginPage() {
  const navigation = useNavigation()
  const signUp = (
    <button
      type="button"
      class="dims relative ms-auto self-start rounded-20 bg-primary/30 p-8 text-primary hit-slop-8 sideways:ms-0"
      onClick={() => navigation.push(() => <SignUp />)}
    >
      Sign up
    </button>
  )
  return (
    <FormPage head={signUp} title="Log in!" text="Welcome back! Please enter your details.">
      <LoginBox {...email} topMargin="pt-[6dvh]" />
      <LoginBox {...password} topMargin="pt-[3dvh]" />
      <button
        type="button"
        class="dims mx-auto mt-[calc(13dvh-10px)] mb-10 block p-10 text-16 font-medium text-primary sideways:mt-10"
        onClick={() => navigation.push(() => <ForgetPassword />)}
      >
        Forgot Password!
      </button>
      <WideButton onTap={() => navigation.push(() => <SecureNft />)}>Sign in</WideButton>
      <SocialRow />
    </FormPage>
  )
}
