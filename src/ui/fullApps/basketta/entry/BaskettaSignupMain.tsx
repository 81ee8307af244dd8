import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar, Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { PrimaryButton } from '../shared/PrimaryButton'
import { Picture } from '../shared/pictures'
import { BaskettaLogin } from './BaskettaLogin'
import { BaskettaSignup } from './BaskettaSignup'
import { LinkLine } from './LinkLine'
import { SignInButton } from './SignInButton'

export function BaskettaSignupMain() {
  const navigation = useNavigation()
  return (
    <Screen appBar={<AppBar class="" leading={<BackButton />} title="Basketta" />} behindBars>
      <Picture
        name="welcome"
        class="size-full object-[50%_60%] min-[600px]:object-[50%_30%] landscape:first-half"
      />
      <div class="absolute inset-x-0 bottom-(--bottom-inset) landscape:start-1/2">
        <div class="space-y-15 px-column-20">
          <SignInButton with="apple">Sign up with apple</SignInButton>
          <SignInButton with="google">Sign up with Google</SignInButton>
          <PrimaryButton onTap={() => navigation.push(() => <BaskettaSignup />)}>Sign Up</PrimaryButton>
          <LinkLine
            text="Already have an Account? "
            link="Login Here"
            onTap={() => navigation.push(() => <BaskettaLogin />)}
          />
        </div>
      </div>
    </Screen>
  )
}
