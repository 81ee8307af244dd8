import { useSignal } from '@preact/signals'
import { CodeField } from '@/toolkit/controls/CodeField'
import { useNavigation } from '@/toolkit/pages/navigation'
import { HomeActivityMobile } from '../home/HomeActivityMobile'
import { Continue, SignInPage, TextLink } from './SignInPage'

export function VerificationActivityMobile() {
  const navigation = useNavigation()
  const code = useSignal('')
  // Closes all other pages, even the catalogue.
  const start = () => navigation.replaceAbove('', () => <HomeActivityMobile />)
  return (
    <SignInPage
      title="Verification"
      subtitle="We texted you a code to verify your phone number"
      class=""
      footer={
        <>
          <div class="h-69 sideways:hidden" />
          <TextLink class="text-20 text-on-surface">I did not receive a code</TextLink>
          <div class="h-12 sideways:hidden" />
          <TextLink class="text-20 text-primary">RESEND</TextLink>
          <div class="h-43 sideways:h-20" />
          <Continue onPress={start} />
        </>
      }
    >
      <CodeField
        code={code}
        length={4}
        class="mx-15 gap-16"
        slotClass="h-61 rounded-10 border border-grey bg-white data-[current=true]:border-primary"
      />
    </SignInPage>
  )
}
