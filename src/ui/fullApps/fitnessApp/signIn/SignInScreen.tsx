import { useNavigation } from '@/toolkit/pages/navigation'
import { CustomRoundedButton } from '../shared/CustomRoundedButton'
import { CustomYourselfAppBar } from '../shared/CustomYourselfAppBar'
import { SlideIn, useEntrance } from '../shared/entrance'
import { AccountPage } from './AccountPage'
import { EmailField, HiddenField, OrRow, Prompt, RememberRow, SocialMediaRow } from './formParts'

export function SignInScreen() {
  const navigation = useNavigation()
  const upper = { entrance: useEntrance(800), y: 1 }
  const lower = { entrance: useEntrance(1000), y: 1 }
  return (
    <AccountPage
      prompt={
        <Prompt link="Sign Up" onTap={() => navigation.push('signupscreen')}>
          {"Don't Have AAccount " /* sic */}
        </Prompt>
      }
    >
      <SlideIn {...upper} class="mb-[1.5dvh]">
        <CustomYourselfAppBar title={'Login  to Your \n Account'} titleClass="text-33/43" /> {/* sic */}
      </SlideIn>
      <SlideIn {...upper} class="mb-[2dvh]">
        <EmailField />
      </SlideIn>
      <SlideIn {...upper} class="mb-[1.5dvh]">
        <HiddenField />
      </SlideIn>
      <SlideIn {...lower} class="mb-[1dvh]">
        <RememberRow />
      </SlideIn>
      <SlideIn {...lower} class="mb-[1dvh]">
        <CustomRoundedButton
          title="Sign In"
          class="h-[6dvh] w-full"
          boxClass="rounded-40 text-20"
          onTap={() => navigation.replace('fitnesshomepage')}
        />
      </SlideIn>
      <SlideIn {...lower} class="mb-[3dvh] text-center">
        <button
          type="button"
          class="ink h-44 rounded-10 px-10 font-bold text-primary"
          onClick={() => navigation.push('forgerpassword')}
        >
          Forgt the password? {/* sic */}
        </button>
      </SlideIn>
      <SlideIn {...lower} class="mb-[3dvh]">
        <OrRow class="text-15">or continue with</OrRow>
      </SlideIn>
      <SlideIn {...lower}>
        <SocialMediaRow />
      </SlideIn>
    </AccountPage>
  )
}
