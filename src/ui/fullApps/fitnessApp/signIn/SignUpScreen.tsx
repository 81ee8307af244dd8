import { useNavigation } from '@/toolkit/pages/navigation'
import { CustomRoundedButton } from '../shared/CustomRoundedButton'
import { CustomYourselfAppBar } from '../shared/CustomYourselfAppBar'
import { SlideIn, useEntrance } from '../shared/entrance'
import { AccountPage } from './AccountPage'
import { EmailField, HiddenField, OrRow, Prompt, RememberRow, SocialMediaRow } from './formParts'

export function SignUpScreen() {
  const navigation = useNavigation()
  const first = { entrance: useEntrance(800), y: 1 }
  const last = { entrance: useEntrance(1000), y: 1 }
  return (
    <AccountPage
      prompt={
        <Prompt link="Sign in" onTap={() => navigation.push('signInscreen')}>
          Already have an account
        </Prompt>
      }
    >
      <SlideIn {...first} class="mb-[0.5dvh]">
        <CustomYourselfAppBar title={'Create Your \n Account'} titleClass="text-40/52" />
      </SlideIn>
      <SlideIn {...first} class="mb-[2dvh]">
        <EmailField />
      </SlideIn>
      <SlideIn {...first} class="mb-[1dvh]">
        <HiddenField />
      </SlideIn>
      <SlideIn {...last} class="mb-[1dvh]">
        <RememberRow />
      </SlideIn>
      <SlideIn {...last} class="mb-[3dvh]">
        <CustomRoundedButton
          title="Sign Up"
          class="h-[6.5dvh] w-full"
          boxClass="rounded-40 text-18"
          onTap={() => navigation.replace('fitnesshomepage')}
        />
      </SlideIn>
      <SlideIn {...first} class="mb-[4dvh]">
        <OrRow class="text-16 tracking-[1px]">or continue with</OrRow>
      </SlideIn>
      <SlideIn {...last}>
        <SocialMediaRow />
      </SlideIn>
    </AccountPage>
  )
}
