import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { MainHomePage } from '../home/MainHomePage'
import { InputField, PasswordInput } from '../shared/fields'
import { PressAndAct } from '../shared/PressAndAct'
import { pictureFiles } from '../shared/pictures'
import { SvgImg } from '../shared/SvgImg'
import { ForgotPassword } from './ForgotPassword'
import { FormButton } from './FormPage'
import { SalonSignup } from './SalonSignup'

/** The first pictures on the home page, which opens after logging in. `data-preload` preloads them. */
const firstPictures = pictureFiles('slider_b', 'user_2', 'user_8')

/** The login page. On a phone in landscape, the fields are beside the greeting. */
export function SalonLogin() {
  useStatusBar('dark', '--background')
  const navigation = useNavigation()
  return (
    <main class="flex size-full flex-col" data-preload={firstPictures}>
      <div class="scroll-y min-h-0 grow px-column-15 py-[max(40px,16px+var(--top-inset))] short:pt-24 short:pb-10 sideways:grid sideways:grid-cols-2 sideways:gap-x-40 sideways:px-30 sideways:pt-16">
        <div>
          <SvgImg name="fulllogo" class="mx-auto h-132 w-200 short:h-92" />
          <h1 class="pt-[clamp(10px,18dvh-108px-var(--top-inset)/3,56px)] text-28/36 font-bold text-primary">
            Welcome
          </h1>
          <p class="pt-8 title-medium tracking-[0.5px] text-on-secondary short:pt-0">
            Let's get start {/* sic */}
          </p>
        </div>
        <div class="sideways:row-span-2">
          <div class="flex flex-col gap-20 pt-20 pb-10 short:gap-14 short:pt-12 short:pb-0">
            <InputField hint="Email Address" type="email" />
            <PasswordInput hint="Password" />
          </div>
          <button
            type="button"
            class="dims ms-auto block py-10 text-primary underline"
            onClick={() => navigation.push(() => <ForgotPassword />)}
          >
            Forgot Password
          </button>
          <FormButton
            class="my-20 headline-small short:my-10"
            onPress={() => navigation.push(() => <MainHomePage />)}
          >
            Sign In
          </FormButton>
        </div>
        <SocialButtons />
      </div>
      <p class="pt-5 pb-[calc(10px+var(--bottom-inset))] text-center title-medium tracking-[0.5px] text-on-secondary">
        <bdi>Don't have an account ? </bdi>
        <button
          type="button"
          class="dims py-10 text-primary underline"
          onClick={() => navigation.push(() => <SalonSignup />)}
        >
          Sign up
        </button>
      </p>
    </main>
  )
}

const socials = [
  { label: 'Facebook', icon: 'facebook' },
  { label: 'Instagram', icon: 'instagram' },
  { label: 'Google', icon: 'google' },
]

const SocialButtons = () => (
  <div>
    <div class="flex items-center pt-10 title-medium tracking-[0.5px] text-on-secondary">
      <hr class="mx-10 grow border-primary" />
      Or Connect With
      <hr class="mx-10 grow border-primary" />
    </div>
    <div class="flex justify-center gap-20 pt-20 short:pt-10">
      {socials.map(({ label, icon }) => (
        <PressAndAct key={icon} label={label} class="rounded-full p-15">
          <SvgImg name={icon} class="size-26" />
        </PressAndAct>
      ))}
    </div>
  </div>
)
