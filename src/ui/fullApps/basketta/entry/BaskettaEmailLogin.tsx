import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { BaskettaHome } from '../home/BaskettaHome'
import { BaskettaAppbar } from '../shared/BaskettaAppbar'
import { PrimaryButton } from '../shared/PrimaryButton'
import { EmailField, PassField } from './formFields'
import { SignInButton } from './SignInButton'

export function BaskettaEmailLogin() {
  const navigation = useNavigation()
  return (
    <Screen appBar={<BaskettaAppbar title="" />}>
      <div class="scroll-y size-full px-column-20 pt-20 pb-[calc(20px+var(--bottom-inset))] sideways:pt-8">
        <h1 class="headline-small">Hello,</h1>
        <p class="text-quiet">Welcome back</p>
        <div class="pt-50 sideways:pt-0">
          <EmailField />
        </div>
        <div class="py-8">
          <PassField />
        </div>
        {/* This button closes all other pages, so that going back from the shop doesn't lead to a sign-in page. */}
        <PrimaryButton
          class="my-50 h-48 w-full sideways:my-15"
          onTap={() => navigation.replaceAbove('', () => <BaskettaHome />)}
        >
          Sign In
        </PrimaryButton>
        <p class="text-center">or</p>
        <SignInButton with="apple" class="mt-45 mb-15 w-full">
          Sign in with apple
        </SignInButton>
        <SignInButton with="google">Sign in with Google</SignInButton>
      </div>
    </Screen>
  )
}
