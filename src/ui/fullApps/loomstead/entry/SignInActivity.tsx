import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { MainActivity } from '../home/MainActivity'
import { useEntrance } from '../shared/entrance'
import { ForgotPasswordActivity } from './ForgotPasswordActivity'
import { ArrowButton, FormScreen, LinkRow } from './FormScreen'
import { EmailField, PasswordRow } from './formFields'
import { SignupActivity } from './SignupActivity'

/** The login form. Its arrow button opens the shop, whatever the fields contain. */
export function SignInActivity() {
  const navigation = useNavigation()
  const entrance = useEntrance(10)
  const { slide, replay } = entrance
  return (
    <FormScreen title="Login" entrance={entrance}>
      <SlideAnimation {...slide(3, 'fromRight')} class="pb-24 sideways:pb-15">
        <EmailField />
      </SlideAnimation>
      <SlideAnimation {...slide(4, 'fromRight')}>
        <PasswordRow onEye={replay} />
      </SlideAnimation>
      <SlideAnimation {...slide(5, 'fromRight')} class="flex justify-end">
        <button
          type="button"
          class="ink h-44 rounded-8 px-4 text-14 text-heading underline"
          onClick={() => navigation.push(() => <ForgotPasswordActivity />)}
        >
          Forgot Password?
        </button>
      </SlideAnimation>
      <SlideAnimation {...slide(6, 'fromRight')} class="pt-16 sideways:pt-0">
        <ArrowButton onTap={() => navigation.replace(() => <MainActivity />)} />
      </SlideAnimation>
      <SlideAnimation {...slide(7, 'fromRight')} class="pt-30">
        <p class="text-center text-15 text-quiet">Login with social media</p>
      </SlideAnimation>
      <div class="flex justify-center gap-16 pt-16">
        <SlideAnimation {...slide(8, 'fromRight')}>
          <SocialIcon file="fb.svg" />
        </SlideAnimation>
        <SlideAnimation {...slide(9, 'fromRight')}>
          <SocialIcon file="google.svg" />
        </SlideAnimation>
      </div>
      <SlideAnimation {...slide(10, 'fromBottom')} class="mt-auto pt-20">
        <LinkRow
          text="Don't have account?"
          link="Sign up"
          onTap={() => navigation.push(() => <SignupActivity />)}
        />
      </SlideAnimation>
    </FormScreen>
  )
}

const SocialIcon = ({ file }: { file: string }) => (
  <span class="flex h-48 w-84 items-center justify-center rounded-30 bg-secondary/30">
    <img src={`assets/images/fullApps/loomstead/${file}`} alt="" class="size-24" />
  </span>
)
