import { CountryPicker, Flag } from '@/toolkit/controls/CountryPicker'
import { useNavigation } from '@/toolkit/pages/navigation'
import ArrowIcon from '~icons/ic/baseline-expand-more'
import { Continue, InputBox, InputRow, SignInPage } from './SignInPage'
import { VerificationActivityMobile } from './VerificationActivityMobile'

export function LetsGetStartActivityMobile() {
  const navigation = useNavigation()
  return (
    <SignInPage
      title="Let's Get Started"
      subtitle="Enter your mobile number for verification."
      footer={
        <>
          <div class="h-[10vw] max-h-60 sideways:hidden" />
          <Continue onPress={() => navigation.push(() => <VerificationActivityMobile />)} />
        </>
      }
    >
      <InputBox>
        <div class="flex">
          <CountryPicker
            initial="IN"
            class="flex h-61 w-2/5 shrink-0 items-center gap-8 ps-10 text-20 font-bold text-black"
            asPage
            searchHint="Search country"
          >
            {({ code, dialCode }) => (
              <>
                <Flag code={code} class="h-15 w-20" />
                {dialCode}
                <ArrowIcon class="text-20 text-on-surface" />
              </>
            )}
          </CountryPicker>
          <div class="min-w-0 grow">
            <InputRow hint="Mobile Number" type="tel" />
          </div>
        </div>
      </InputBox>
    </SignInPage>
  )
}
