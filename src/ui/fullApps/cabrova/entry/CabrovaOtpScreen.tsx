import { useSignal } from '@preact/signals'
import { CodeField } from '@/toolkit/controls/CodeField'
import { useNavigation } from '@/toolkit/pages/navigation'
import { BigButton } from '../shared/BigButton'
import { CabrovaUpdatePwd } from './CabrovaUpdatePwd'
import { FormFrame, FormTitle } from './formFrame'

/** Asks for the reset code. Any code is accepted, even an empty one. */
export function CabrovaOtpScreen() {
  const navigation = useNavigation()
  const code = useSignal('')
  return (
    <FormFrame image="forgot_password">
      <FormTitle title="Reset Code">Enter the 4 digit code sent to your email address</FormTitle>
      <CodeField
        code={code}
        length={4}
        digitClass="animate-[digit-appears_300ms]"
        class="mx-[calc(var(--side)+2vw)] my-[5dvh] justify-between"
        slotClass="max-w-60 min-h-44 rounded-5 border-2 border-[#707070] bg-white data-[filled=true]:border-black data-[current=true]:border-black"
      />
      <BigButton dark onTap={() => navigation.push(() => <CabrovaUpdatePwd />)}>
        Verify Code
      </BigButton>
    </FormFrame>
  )
}
