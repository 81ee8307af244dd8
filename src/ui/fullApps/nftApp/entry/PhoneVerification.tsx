import { useSignal } from '@preact/signals'
import { CodeField } from '@/toolkit/controls/CodeField'
import { useNavigation } from '@/toolkit/pages/navigation'
import { WideButton } from '../shared/buttons'
import { CloseButton, FormPage } from './FormPage'

export function PhoneVerification() {
  const navigation = useNavigation()
  return (
    <FormPage head={<CloseButton />} title="Verify!" text="Check your email and enter code">
      <div class="px-(--side) pt-[6dvh]">
        <CodeBoxes />
      </div>
      <WideButton class="pt-[23dvh]" onTap={() => navigation.popUntil('loginPage')}>
        Continue
      </WideButton>
    </FormPage>
  )
}

const CodeBoxes = () => (
  <CodeField
    code={useSignal('')}
    length={4}
    class="justify-between"
    slotClass="h-58 max-w-62 rounded-10 bg-on-background text-18! font-bold text-secondary data-[filled=false]:before:text-primary/30 data-[filled=false]:before:content-['0']"
  />
)
