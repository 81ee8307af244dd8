import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import PersonIcon from '~icons/ic/outline-person'
import { BaskettaAppbar } from '../shared/BaskettaAppbar'
import { PrimaryButton } from '../shared/PrimaryButton'
import { BaskettaMobInput } from './BaskettaMobInput'
import { EmailField, FormField, MobileField, PassField } from './formFields'
import { SignInButton } from './SignInButton'

export function BaskettaSignup() {
  const navigation = useNavigation()
  const person = <PersonIcon class="text-24 text-primary" />
  return (
    <Screen appBar={<BaskettaAppbar title="" />}>
      <div class="scroll-y size-full px-column-20 py-20">
        <h1 class="title-large text-heading">Register</h1>
        <div class="flex justify-between py-10">
          <SignInButton with="apple" class="w-[46.5%]" />
          <SignInButton with="google" class="w-[46.5%]" />
        </div>
        <EmailField />
        <FormField hint="First Name" trailing={person} />
        <FormField hint="Last Name" trailing={person} />
        <MobileField />
        <PassField />
        <PassField hint="Confirm Password" />
        <PrimaryButton class="my-50 h-48 w-full" onTap={() => navigation.push(() => <BaskettaMobInput />)}>
          Create Account
        </PrimaryButton>
      </div>
    </Screen>
  )
}
