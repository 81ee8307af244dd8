import { useSignal } from '@preact/signals'
import { CodeField } from '@/toolkit/controls/CodeField'
import { useNavigation } from '@/toolkit/pages/navigation'
import { Explanation, FormPage, Headline } from '../shared/FormPage'
import { WideButton } from '../shared/WideButton'
import { ProfilePictureActivity } from '../signUp/ProfilePictureActivity'

/** Accepts any code, even none. Where supported, the code from a text message is filled in automatically. */
export function OtpCodeActivity() {
  const navigation = useNavigation()
  const code = useSignal('')
  return (
    <FormPage
      head={
        <>
          <div class="my-50 sideways:my-15">
            <Headline>
              Enter Your <br />
              Code
            </Headline>
          </div>
          <Explanation>
            Enter 4 digit code, That we have send to you at{' '}
            <span class="whitespace-nowrap text-primary">+91 0000 000 000</span>
          </Explanation>
        </>
      }
    >
      <CodeField
        code={code}
        length={4}
        class="mx-40 my-50 gap-16"
        slotClass="h-61! rounded-10 border border-primary bg-white text-primary! data-[current=true]:shadow-[0_0_0_3px_#e7266f26]"
      />
      <WideButton onTap={() => navigation.replace(() => <ProfilePictureActivity />)}>Continue</WideButton>
    </FormPage>
  )
}
