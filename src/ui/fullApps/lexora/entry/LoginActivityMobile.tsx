import { useNavigation } from '@/toolkit/pages/navigation'
import { HomeActivityMobile } from '../home/HomeActivityMobile'
import { CreateNewAccountActivityMobile } from './CreateNewAccountActivityMobile'
import { CreateNewPasswordActivityMobile } from './CreateNewPasswordActivityMobile'
import { Continue, InputBox, InputRow, SignInPage, TextLink } from './SignInPage'

export function LoginActivityMobile() {
  const navigation = useNavigation()
  return (
    <SignInPage
      title="Log in"
      subtitle="Enter your login details to access your account"
      footer={
        <>
          <div class="h-43 sideways:hidden" />
          <Continue onPress={() => navigation.replace(() => <HomeActivityMobile />)} />
          <p class="mt-[5vw] text-center text-18 text-on-surface sideways:mt-20">Don't have Account ?</p>
          <TextLink onTap={() => navigation.push(() => <CreateNewAccountActivityMobile />)}>Sign Up</TextLink>
        </>
      }
    >
      <InputBox>
        <InputRow hint="Email" type="email" />
        <Divider />
        <InputRow hint="Password" keyboard="email" passwordChar="•" />
        <Divider />
        <button
          type="button"
          class="ink h-61 w-full px-10 text-end text-18 text-on-surface"
          onClick={() => navigation.push(() => <CreateNewPasswordActivityMobile />)}
        >
          Forgot Password
        </button>
      </InputBox>
    </SignInPage>
  )
}

const Divider = () => <hr class="border-t-2 border-surface" />
