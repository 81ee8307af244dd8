import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { AppButton } from '../shared/AppButton'
import { Divider } from '../shared/Divider'
import { LinkRow } from '../shared/LinkRow'
import { SocialMediaButtons } from '../shared/SocialMediaButtons'

export function SignInScreen() {
  return (
    <SignInOptions
      title="Let's you in!" // sic
      button={{ text: 'Signing with password', page: '/loginWithPasswordScreen' }} // sic
      linkRow={{ text: "Don't have an account?", link: ' Sign up', page: '/signupScreen' }}
    />
  )
}

export function SignUpScreen() {
  return (
    <SignInOptions
      title="Sign up!"
      button={{ text: 'Create Account', page: '/signUpManuallyScreen' }}
      linkRow={{ text: 'Already have an account?', link: ' Sign in', page: '/signInScreen' }}
    />
  )
}

interface SignInOptionsProps {
  title: string
  /** The button to sign in or sign up without a social media account. */
  button: { text: string; page: string }
  /** The link from the sign-in page to the sign-up page, or the other way round. */
  linkRow: { text: string; link: string; page: string }
}

function SignInOptions({ title, button, linkRow }: SignInOptionsProps) {
  useStatusBar('dark', '--background')
  const navigation = useNavigation()
  return (
    <main class="scroll-y size-full px-(--side) pt-100 pb-20 sideways:grid sideways:grid-cols-2 sideways:content-center sideways:gap-x-50 sideways:pt-20 sideways:[--side:40px]">
      <h1 class="mb-30 text-center text-40/52 font-bold">{title}</h1>
      <div class="flex flex-col gap-15 sideways:col-start-2 sideways:row-span-3 sideways:row-start-1">
        <SocialMediaButtons labelled />
      </div>
      <div class="my-50 sideways:hidden">
        <Divider text="or" />
      </div>
      <AppButton text={button.text} onTap={() => navigation.push(button.page)} />
      <div class="mt-40 sideways:mt-20">
        <LinkRow text={linkRow.text} link={linkRow.link} onTap={() => navigation.replace(linkRow.page)} />
      </div>
    </main>
  )
}
