import { useNavigation } from '@/toolkit/pages/navigation'
import { LetsGetStartActivityMobile } from './LetsGetStartActivityMobile'
import { Continue, InputBox, InputRow, PasswordRow, SignInPage, TextLink } from './SignInPage'

export function CreateNewAccountActivityMobile() {
  const navigation = useNavigation()
  return (
    <SignInPage
      title="New Account"
      subtitle="Start by entering your email address below."
      footer={
        <>
          <div class="h-35 sideways:hidden" />
          <Continue onPress={() => navigation.push(() => <LetsGetStartActivityMobile />)} />
          <p class="mt-[5vw] text-center text-18 text-on-surface sideways:mt-20">Already have an account?</p>
          <TextLink onTap={() => navigation.pop()}>SIGN IN</TextLink>
        </>
      }
    >
      <InputBox>
        <InputRow hint="Email" type="email" />
      </InputBox>
      <div class="h-35 sideways:h-20" />
      <InputBox>
        <PasswordRow />
      </InputBox>
    </SignInPage>
  )
}
