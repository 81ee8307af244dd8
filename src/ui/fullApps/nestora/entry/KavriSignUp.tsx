import { Entrance } from '@/toolkit/motion/Entrance'
import { useNavigation } from '@/toolkit/pages/navigation'
import { InputCard, PasswordCard } from '../shared/InputCard'
import { MainButton } from '../shared/MainButton'
import { AccountText, EntryPage, SocialMedia } from './EntryPage'
import { KavriSignIn } from './KavriSignIn'

export function KavriSignUp() {
  const navigation = useNavigation()
  return (
    <EntryPage title="Sign Up">
      <div class="sideways:grid sideways:grid-cols-2 sideways:items-center sideways:gap-x-20">
        <Entrance delay={100} class="pb-[3dvh]">
          <InputCard label="User Name" hint="Rowan Teller" />
        </Entrance>
        <Entrance delay={200} class="pb-[3dvh]">
          <InputCard label="Email" hint="rowan@example.com" type="email" />
        </Entrance>
        <Entrance delay={300} class="pb-[3dvh]">
          <InputCard label="Phone" hint="0123456789" />
        </Entrance>
        <Entrance delay={400} class="pb-[3dvh]">
          <PasswordCard />
        </Entrance>
        <Entrance delay={500} class="pb-[3dvh]">
          <PasswordCard label="Confirm Password" />
        </Entrance>
        <Entrance delay={600} class="pb-[4dvh]">
          {/* This button does nothing: no account is created. */}
          <MainButton>Sign Up</MainButton>
        </Entrance>
      </div>
      <Entrance delay={600} class="pb-[2.5dvh] text-center text-12 text-quiet">
        Sign in with social media
      </Entrance>
      <Entrance delay={650} class="pb-[2.5dvh]">
        <SocialMedia />
      </Entrance>
      <Entrance delay={700}>
        <AccountText
          question="already have account?" // sic
          answer="Sign In."
          onTap={() => navigation.replace(() => <KavriSignIn />)}
        />
      </Entrance>
    </EntryPage>
  )
}
