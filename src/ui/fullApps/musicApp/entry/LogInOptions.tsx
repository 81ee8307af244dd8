import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { SimpleButton } from '../shared/SimpleButton'
import { LogIn } from './LogIn'
import { Or } from './Or'
import { SignUp } from './SignUp'
import { SimpleImageButton } from './SimpleImageButton'

/** Offers four ways to sign in, of which two do nothing. On a phone in landscape, they are beside the picture. */
export function LogInOptions() {
  useStatusBar('dark')
  return (
    <main class="scroll-y size-full">
      <div class="flex min-h-full flex-col items-center justify-center pb-(--bottom-inset) sideways:flex-row">
        <div class="contents sideways:block">
          <div class="flex h-[39dvh] max-w-full shrink-0 justify-center px-20 pt-[10dvh] sideways:h-[50dvh] sideways:pt-0">
            <img
              src="assets/images/fullApps/music/music_banner_girl.jpg"
              alt=""
              class="h-full min-w-0 rounded-10 object-cover"
            />
          </div>
          <h1 class="mx-20 mt-10 font-brand text-18/24 font-bold">
            <span class="block text-center">Find The best music</span>
            <span class="block text-center">around the World</span>
          </h1>
        </div>
        <SignInButtons />
      </div>
    </main>
  )
}

function SignInButtons() {
  const navigation = useNavigation()
  return (
    <div class="flex w-full flex-col items-center sideways:w-auto">
      <SimpleImageButton picture="apple_logo">Sign In with Apple</SimpleImageButton>
      <SimpleImageButton picture="google_logo">Sign In with Google</SimpleImageButton>
      <Or />
      <SimpleButton
        class="form-row bg-primary text-white"
        onButtonPressed={() => navigation.replace(() => <SignUp />)}
      >
        Sign Up
      </SimpleButton>
      <SimpleButton
        class="form-row border-white bg-white"
        onButtonPressed={() => navigation.push(() => <LogIn />)}
      >
        Log In
      </SimpleButton>
    </div>
  )
}
