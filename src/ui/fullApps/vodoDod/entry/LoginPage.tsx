import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { lavender, mint, pink, teal } from '../common/colors'
import { RoundPicture } from '../common/RoundPicture'
import { ShowDown } from '../common/ShowDown'
import { HomePage } from '../home/HomePage'
import { RegistrationPage } from './RegistrationPage'
import { SlabButton, SlabField, SlabPasswordField } from './slabs'

/** Looks at nothing that is typed: every way in leads home. */
export function LoginPage() {
  useStatusBar('dark', '#f1f2f8')
  const navigation = useNavigation()
  const openHome = () => navigation.push(() => <HomePage />)
  return (
    <main class="scroll-y flex size-full flex-col bg-[#f1f2f8] pt-[calc(var(--top-inset)+10px)] *:shrink-0">
      <ShowDown delay={300}>
        <h1 class="app-large-text ps-20 pt-[14dvh] text-22">Let login to VodoDod</h1>
      </ShowDown>
      <ShowDown delay={400} class="mb-[3dvh]">
        <p class="app-text ps-20 pt-[1dvh]">We cover all categories</p>
      </ShowDown>
      <ShowDown delay={500} class="mb-[0.9dvh]">
        <SlabField hint="E-mail Address" type="email" />
      </ShowDown>
      <ShowDown delay={600} class="mb-[2dvh]">
        <SlabPasswordField hint="Password" eyeClass="text-grey" />
      </ShowDown>
      <ShowDown delay={700} class="mb-[7dvh] flex justify-between px-20">
        <SlabButton
          class="w-[40vw] [--rim:2vw]"
          color={mint.faceColor}
          onPressed={() => navigation.push(() => <RegistrationPage />)}
        >
          <span class="app-large-text">Registration</span>
        </SlabButton>
        <SlabButton class="w-[40vw] [--rim:2vw]" color={lavender.faceColor} onPressed={openHome}>
          <span class="app-large-text">Login</span>
        </SlabButton>
      </ShowDown>
      <div class="min-h-[32dvh] grow bg-on-secondary/20 pt-10 pb-[calc(10px+var(--bottom-inset))]">
        <ShowDown delay={800}>
          <SlabButton color={pink.faceColor} onPressed={openHome}>
            <RoundPicture name="google.jpg" class="h-full w-[7vw]" ringClass="border-2" />
            Continue with Google
          </SlabButton>
        </ShowDown>
        <ShowDown delay={800} class="mb-[5dvh]">
          <SlabButton color={teal.faceColor} onPressed={openHome}>
            <RoundPicture name="fb.jpg" class="h-full w-[7vw]" ringClass="border-2" />
            Continue with Facebook
          </SlabButton>
        </ShowDown>
        <ShowDown delay={900}>
          <p class="text-center">
            by Continuing, you accept our Term and
            <br />
            condition,Privacy policy
          </p>
        </ShowDown>
      </div>
    </main>
  )
}
