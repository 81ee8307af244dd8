import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { BackBox } from '../shared/BackBox'
import { teal } from '../shared/colors'
import { ShowDown } from '../shared/ShowDown'
import { LoginPage } from './LoginPage'
import { SlabButton, SlabField, SlabPasswordField } from './slabs'

export function RegistrationPage() {
  useStatusBar('dark', '--background')
  const navigation = useNavigation()
  return (
    <main class="scroll-y size-full pt-[calc(var(--top-inset)+10px)] pb-[calc(10px+var(--bottom-inset))]">
      <ShowDown delay={300}>
        <BackBox />
      </ShowDown>
      <div class="px-column-0 sideways:px-0">
        <ShowDown delay={400}>
          <h1 class="app-large-text ps-20 pt-[calc(10*var(--h))] text-22 sideways:pt-0">
            Let sign up to VodoDod
          </h1>
        </ShowDown>
        <ShowDown delay={500} class="mb-[calc(3*var(--h))]">
          <p class="app-text ps-20 pt-(--h)">We cover all categories</p>
        </ShowDown>
        <div class="sideways:grid sideways:grid-cols-2">
          <ShowDown delay={600}>
            <SlabField hint="Name" />
          </ShowDown>
          <ShowDown delay={700}>
            <SlabField hint="E-mail Address" type="email" />
          </ShowDown>
          <ShowDown delay={800}>
            <SlabPasswordField hint="Password" eyeClass="text-[#0fa3b8]" />
          </ShowDown>
          <ShowDown delay={900}>
            <SlabPasswordField hint="Confirm Password" eyeClass="text-[#0fa3b8]" />
          </ShowDown>
        </div>
        <ShowDown delay={1000} class="mt-[calc(9*var(--h))] sideways:mt-0">
          {/* Opens a new login page on top of this page, instead of going back to the previous one. */}
          <SlabButton
            class="ms-60 me-55"
            color={teal.faceColor}
            onPressed={() => navigation.push(() => <LoginPage />)}
          >
            <span class="app-large-text">Login</span>
          </SlabButton>
        </ShowDown>
      </div>
    </main>
  )
}
