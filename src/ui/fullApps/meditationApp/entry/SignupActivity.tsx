import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar, Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { categoryList } from '../shared/categoryList'
import { Icon } from '../shared/Icon'
import { MainButton } from '../shared/MainButton'
import { pictureFiles } from '../shared/pictures'
import { CategoryActivity } from './CategoryActivity'
import { ShowEmail, ShowName, ShowPassword } from './formFields'
import { LoginActivity } from './LoginActivity'

export function SignupActivity() {
  const navigation = useNavigation()
  const enter = () => navigation.push(() => <CategoryActivity />)
  return (
    <Screen
      appBar={
        <AppBar
          class="bg-background"
          leading={<BackButton class="text-black" />}
          actions={
            <button
              type="button"
              class="ink h-48 rounded-24 px-12 font-heading text-18 text-black uppercase"
              onClick={enter}
            >
              Skip
            </button>
          }
        />
      }
    >
      <div class="scroll-y size-full px-column-[calc(100vw/12)] pb-[calc(20px+var(--bottom-inset))] font-heading">
        <h1 class="pt-10 pb-8 text-24/29 text-black">Create An Account</h1>
        <div class="sideways:grid sideways:grid-cols-2 sideways:gap-x-20">
          <ShowEmail type="email" />
          <ShowName />
          <ShowPassword />
          <ShowPassword hint="RePassword" />
        </div>
        <MainButton preload={pictureFiles(...categoryList)} class="mt-26 w-full rounded-30" onTap={enter}>
          {'Get Started '}
        </MainButton>
        <div class="my-22 flex items-center gap-10 text-14 text-quiet">
          Or sign in with
          <hr class="h-2 grow border-0 bg-line" />
        </div>
        <SocialButton icon="google.svg" class="bg-[#3963c7]">
          Sign up with Google
        </SocialButton>
        <SocialButton icon="facebook.svg" class="mt-16 bg-[#d0422a]">
          Sign up with Facebook
        </SocialButton>
        <p class="pt-16 text-center text-18 text-quiet">
          Have an account?{' '}
          <button
            type="button"
            class="ink h-44 rounded-4 text-link underline"
            onClick={() => navigation.push(() => <LoginActivity />)}
          >
            Sign In
          </button>
        </p>
      </div>
    </Screen>
  )
}

interface SocialButtonProps {
  icon: string
  children: string
  class: string
}

const SocialButton = ({ icon, children, class: className }: SocialButtonProps) => (
  <button
    type="button"
    class={`ink flex h-[calc(100dvh/14)] min-h-44 w-full items-center justify-center gap-10 rounded-30 text-18 text-white ${className}`}
  >
    <Icon name={icon} />
    {children}
  </button>
)
