import { Entrance } from '@/toolkit/motion/Entrance'
import { useNavigation } from '@/toolkit/pages/navigation'
import { goHome } from '../bottombar/BottomPage'
import { InputCard, PasswordCard } from '../shared/InputCard'
import { MainButton } from '../shared/MainButton'
import { PreloadedPictures } from '../shared/PreloadedPictures'
import { AccountText, EntryPage, SocialMedia } from './EntryPage'
import { KavriSignUp } from './KavriSignUp'
import { useForgottenPassword } from './useForgottenPassword'

export function KavriSignIn() {
  const navigation = useNavigation()
  const { resetPassword, blur } = useForgottenPassword()
  return (
    <EntryPage title="Sign In" above={blur}>
      {/* On a phone in landscape, the form is in a second column, beside all other elements. */}
      <div class="sideways:grid sideways:grid-cols-2 sideways:items-start sideways:gap-x-40">
        <Entrance delay={200}>
          <h2 class="text-24/32 font-bold whitespace-pre-line">{'Hi there!\nWelcome Back.'}</h2>
        </Entrance>
        <Entrance delay={200} class="pt-5 text-14 font-semibold text-quiet">
          Continue your Nestora
        </Entrance>
        <div class="sideways:col-start-2 sideways:row-span-5 sideways:row-start-1">
          <Entrance delay={600} class="pt-[8dvh] sideways:pt-0">
            <InputCard label="Email" hint="rowan@example.com" type="email" />
          </Entrance>
          <Entrance delay={800} class="pt-[4dvh]">
            <PasswordCard />
          </Entrance>
          <Entrance delay={1000} class="py-[max(0px,2dvh-12px)] text-end">
            <button type="button" class="dims min-h-44 text-14" onClick={resetPassword}>
              Forgot Password?
            </button>
          </Entrance>
          <Entrance delay={1200}>
            <MainButton onTap={() => goHome(navigation)}>Sign In</MainButton>
          </Entrance>
        </div>
        <Entrance delay={1400} class="pt-[8dvh] text-center text-12 text-quiet sideways:pt-20">
          Sign in with social media
        </Entrance>
        <Entrance delay={1600} class="pt-[5dvh] sideways:pt-10">
          <SocialMedia />
        </Entrance>
        <Entrance delay={1800} class="pt-[9dvh] sideways:pt-5">
          <AccountText
            question="Don't have account?" // sic
            answer="Sign Up."
            onTap={() => navigation.push(() => <KavriSignUp />)}
          />
        </Entrance>
      </div>
      <PreloadedPictures {...homePictures} />
    </EntryPage>
  )
}

const homePictures = {
  pictures: ['greeter', 'user', 'f_img_1', 'f_img_2', 'f_img_3'],
  localFiles: [
    'images/vector_city.png',
    'notification_white_bg.svg',
    'navi.home.svg',
    'navi.fav.svg',
    'navi.chat.svg',
    'navi.setting.svg',
  ],
}
