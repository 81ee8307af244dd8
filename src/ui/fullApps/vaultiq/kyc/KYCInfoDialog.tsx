import { useNavigation } from '@/toolkit/pages/navigation'
import InfoIcon from '~icons/ic/outline-info'
import { KYCApplicationActivity } from './KYCApplicationActivity'

/** Explains why users have to verify their identity. "Continue" opens the verification. */
export function KYCInfoDialog() {
  const navigation = useNavigation()
  return (
    <div class="scroll-y max-h-[calc(100dvh-48px)] p-15">
      <h2 class="title-small font-bold text-primary">KYC Verification</h2>
      <p class="pt-5 text-[#777]">
        To comply with financial regulations any user who wishes to buy coins from us will have to go through
        indentity verification process (KYC/AML) to prevent fraud cases. Please, complete our fast and secure
        verification process to participate in coins purchase. {/* sic */}
      </p>
      <p class="mt-10 flex gap-5 rounded-3 bg-[#dcb413]/10 p-8 text-[#ff9033]">
        <InfoIcon class="mt-1 text-16 text-[#dcb413]" />
        You have not completed any KYC level. Please Complete any of the following KYC level to enable more
        trading options.
      </p>
      <h3 class="title-small pt-10 font-bold text-primary">Note</h3>
      <p class="body-small text-error">
        Please note that KYC verification is only for users who also want to buy coins or create an zentrac
        bank account, if you just want to sell coins you do not need to complete any KYC process! {/* sic */}
      </p>
      <div class="flex gap-10 pt-20 sideways:sticky sideways:bottom-0 sideways:bg-white sideways:pt-8">
        <Answer class="bg-on-secondary" onTap={() => navigation.pop()}>
          Cancel
        </Answer>
        <Answer class="bg-primary" onTap={() => navigation.replace(() => <KYCApplicationActivity />)}>
          Continue
        </Answer>
      </div>
    </div>
  )
}

const Answer = ({
  class: className,
  onTap,
  children,
}: {
  class: string
  onTap: () => void
  children: string
}) => (
  <button
    type="button"
    class={`ink h-44 grow basis-0 rounded-4 text-center font-bold tracking-[0.5px] text-white ${className}`}
    onClick={onTap}
  >
    {children}
  </button>
)
