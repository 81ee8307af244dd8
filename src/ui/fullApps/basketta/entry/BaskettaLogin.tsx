import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { Logo } from '../shared/Logo'
import { PrimaryButton } from '../shared/PrimaryButton'
import { BaskettaEmailLogin } from './BaskettaEmailLogin'
import { BaskettaSignup } from './BaskettaSignup'
import { LinkLine } from './LinkLine'
import { SignInButton } from './SignInButton'

/** The sign-in page. It has no app bar: the user goes back with the system back button or gesture. */
export function BaskettaLogin() {
  useStatusBar('light', '--primary')
  const navigation = useNavigation()
  return (
    <main class="flex size-full flex-col bg-primary pt-(--top-inset) landscape:flex-row">
      <div class="flex min-h-0 grow items-center justify-center py-10">
        <Logo class="max-h-full" />
      </div>
      <section class="scroll-y -me-(--end-inset) flex max-h-full shrink-0 rounded-t-25 bg-surface pt-20 pe-(--end-inset) pb-(--bottom-inset) landscape:h-full landscape:w-[calc(50%+var(--end-inset))] landscape:rounded-e-none landscape:rounded-s-25">
        <div class="m-auto w-full px-column-20">
          <h1 class="title-large pb-10 text-heading">Welcome</h1>
          <p class="title-small pb-10 text-quiet">
            If you are already have Basketta account, then you can signin from below options {/* sic */}
          </p>
          <div class="space-y-15">
            <PrimaryButton onTap={() => navigation.replace(() => <BaskettaEmailLogin />)}>
              Continue with email
            </PrimaryButton>
            <SignInButton with="apple">Sign in with apple</SignInButton>
            <SignInButton with="google">Sign in with Google</SignInButton>
          </div>
          <LinkLine
            text="Don't have an account? "
            link="Signup Here"
            onTap={() => navigation.push(() => <BaskettaSignup />)}
          />
        </div>
      </section>
    </main>
  )
}
