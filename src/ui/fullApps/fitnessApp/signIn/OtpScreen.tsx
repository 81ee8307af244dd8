import { useSignal } from '@preact/signals'
import { CodeField } from '@/toolkit/controls/CodeField'
import { useNavigation } from '@/toolkit/pages/navigation'
import { CustomRoundedButton } from '../shared/CustomRoundedButton'
import { Page } from '../shared/Page'

/** Accepts any code, even an empty one. */
export function OtpScreen() {
  const navigation = useNavigation()
  const code = useSignal('')
  return (
    <Page class="mx-auto flex flex-col items-center">
      <div class="flex w-(--form) grow flex-col justify-center gap-[2.5dvh] px-30">
        <h1 class="text-center text-15">Code has been send to +91 76****08,</h1>
        <CodeField
          code={code}
          length={4}
          class="justify-between"
          slotClass="h-50! w-40! grow-0! rounded-10 border-[1.5px] border-primary text-primary! transition-colors data-[filled=true]:border-primary/10"
          digitClass="digit-slides"
        />
      </div>
      <CustomRoundedButton
        title="Verify"
        class="mb-[calc(25px+var(--bottom-inset))] h-[8.2dvh] w-[84%] max-w-(--form)"
        onTap={() => navigation.push('passwordscreen')}
      />
    </Page>
  )
}
