import { useNavigation } from '@/toolkit/pages/navigation'
import { LoginActivityMobile } from './LoginActivityMobile'
import { Continue, InputBox, PasswordRow, SignInPage, TextLink } from './SignInPage'

export function CreateNewPasswordActivityMobile() {
  const navigation = useNavigation()
  const signIn = () => navigation.replace(() => <LoginActivityMobile />)
  return (
    <SignInPage
      title="Create Password"
      subtitle="Enter your login details to access your account"
      footer={
        <>
          <div class="h-69 sideways:hidden" />
          <TextLink class="text-20 text-on-surface">Already have an account?</TextLink>
          <div class="h-12 sideways:hidden" />
          <TextLink class="text-20 text-primary" onTap={signIn}>
            SIGN IN
          </TextLink>
          <div class="h-43 sideways:h-20" />
          <Continue onPress={signIn} />
        </>
      }
    >
      <InputBox>
        <PasswordRow />
      </InputBox>
    </SignInPage>
  )
}
