import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { HomePage } from '../home/HomePage'
import { lavender, mint, pink, teal } from '../shared/colors'
import { RoundPicture } from '../shared/RoundPicture'
import { ShowDown } from '../shared/ShowDown'
import { RegistrationPage } from './RegistrationPage'
import { SlabButton, SlabField, SlabPasswordField } from './slabs'

/** The fields aren't checked: every login button opens the home page. */
export function LoginPage() {
  useStatusBar('dark', '#f1f2f8')
  const navigation = useNavigation()
  const openHome = () => navigation.push(() => <HomePage />)
  return (
    <main class="scroll-y flex size-full flex-col border-x-0 bg-[#f1f2f8] pt-[calc(var(--top-inset)+10px)] *:shrink-0 sideways:flex-row sideways:pt-0 sideways:*:w-1/2">
      <div class="safe-sides border-e-0 px-column-0 sideways:px-0 sideways:pt-[calc(var(--top-inset)+10px)]">
        <ShowDown delay={300}>
          <h1 class="app-large-text ps-20 pt-[calc(14*var(--h))] text-22 sideways:pt-0">
            Let login to VodoDod
          </h1>
        </ShowDown>
        <ShowDown delay={400} class="mb-[calc(3*var(--h))]">
          <p class="app-text ps-20 pt-(--h)">We cover all categories</p>
        </ShowDown>
        <ShowDown delay={500} class="mb-[calc(0.9*var(--h))]">
          <SlabField hint="E-mail Address" type="email" />
        </ShowDown>
        <ShowDown delay={600} class="mb-[calc(2*var(--h))]">
          <SlabPasswordField hint="Password" eyeClass="text-grey" />
        </ShowDown>
        <ShowDown delay={700} class="mb-[calc(7*var(--h))] flex justify-between px-20 sideways:mb-0">
          <SlabButton
            class="w-[44%] [--rim:calc(2*var(--w))]"
            color={mint.faceColor}
            onPressed={() => navigation.push(() => <RegistrationPage />)}
          >
            <span class="app-large-text">Registration</span>
          </SlabButton>
          <SlabButton
            class="w-[44%] [--rim:calc(2*var(--w))]"
            color={lavender.faceColor}
            onPressed={openHome}
          >
            <span class="app-large-text">Login</span>
          </SlabButton>
        </ShowDown>
      </div>
      <div class="safe-sides border-s-0 px-column-0 min-h-[calc(32*var(--h))] grow sideways:px-0 sideways:pt-[calc(var(--top-inset)+10px)] bg-on-secondary/20 pt-10 pb-[calc(10px+var(--bottom-inset))]">
        <ShowDown delay={800}>
          <SlabButton color={pink.faceColor} onPressed={openHome}>
            <RoundPicture name="google.jpg" class="h-full w-[calc(7*var(--w))]" ringClass="border-2" />
            Continue with Google
          </SlabButton>
        </ShowDown>
        <ShowDown delay={800} class="mb-[calc(5*var(--h))]">
          <SlabButton color={teal.faceColor} onPressed={openHome}>
            <RoundPicture name="fb.jpg" class="h-full w-[calc(7*var(--w))]" ringClass="border-2" />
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
