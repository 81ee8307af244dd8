import type { ComponentChildren } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import InfoIcon from '~icons/ic/outline-info'
import { KYCApplicationActivity } from '../kyc/KYCApplicationActivity'
import { DarkButton } from '../shared/buttons'
import { PlumPage } from '../shared/PlumPage'
import { CURRENCYSYMBOL } from '../shared/texts'
import { BankDetail, BankingBalance, Fees } from './BankDetail'
import { BankingWalletTransactionActivity } from './BankingWalletTransactionActivity'
import { TransferBankMoneyActivity } from './TransferBankMoneyActivity'

export function BankingActivity() {
  return (
    <PlumPage title="Banking" top={56} bottomBar={<TransactionsButton />}>
      <div class="scroll-y edge-to-edge flex h-full flex-col rounded-t-18 pt-20">
        <div class="px-column-20 pb-20 text-white">
          <BankingBalance />
          <Hint>
            {/* "recieve": sic */}
            You can send money to any bank in Nigeria from your banking balance and also you can recieve money
            to your unique bank account generated for you. You can also use your banking wallet to save money
            and prevent fraudulent charges from your bank. With your zentrac unique bank account, you have
            control over your money and we will never deduct any charges for any reason from your balance.
          </Hint>
        </div>
        <div class="grow space-y-20 rounded-t-18 bg-white px-column-20 py-20">
          <AccountStatus />
          <hr class="h-1 border-0 bg-black/12" />
          <h2 class="title-medium mb-10 font-bold text-primary">Your Unique Bank Account Details</h2>
          <BankDetail currency={CURRENCYSYMBOL} />
          <Fees />
          <hr class="h-1 border-0 bg-black/12" />
          <div class="rounded-8 bg-on-secondary px-12 pb-12 text-white">
            <Hint>
              To TOP-UP your banking balance please deposit or transfer funds into the following bank account.
              Upon successful deposit into your account we will credit your banking wallet instantly.
            </Hint>
          </div>
        </div>
      </div>
    </PlumPage>
  )
}

const Hint = ({ children }: { children: ComponentChildren }) => (
  <p class="body-small flex gap-10 pt-12 font-medium">
    <InfoIcon class="shrink-0 text-20" />
    {children}
  </p>
)

/** The user's KYC level. It is already the highest, but the page still offers an upgrade to level 4. */
const KYC_LEVEL = 3

function AccountStatus() {
  const navigation = useNavigation()
  return (
    <section>
      <h2 class="title-medium font-bold text-primary">Your Account Status</h2>
      <div
        class="mt-12 flex h-14 divide-x divide-white/50 rounded-full bg-primary-container py-2 *:flex-1"
        aria-hidden="true"
      >
        <div />
        <div />
        <div />
      </div>
      <div class="title-small flex justify-between pt-5 text-black/60">
        <span>Level1</span>
        <span>Level2</span>
        <span>Level3</span>
      </div>
      <p class="title-medium pt-10 font-bold text-black">KYC Level {KYC_LEVEL} Completed</p>
      <div class="flex flex-col items-end">
        <Link onTap={() => navigation.push(() => <TransferBankMoneyActivity />)}>Transfer Money</Link>
        <Link onTap={() => navigation.push(() => <KYCApplicationActivity />)}>
          Upgrade to Level {KYC_LEVEL + 1}
        </Link>
      </div>
    </section>
  )
}

const Link = ({ onTap, children }: { onTap: () => void; children: ComponentChildren }) => (
  <button type="button" class="dims title-small min-h-36 font-bold text-primary underline" onClick={onTap}>
    {children}
  </button>
)

function TransactionsButton() {
  const navigation = useNavigation()
  return (
    <div class="bg-white px-column-20 pt-8 pb-[max(12px,var(--bottom-inset))]">
      <DarkButton
        class="title-medium h-50 rounded-10"
        onTap={() => navigation.push(() => <BankingWalletTransactionActivity />)}
      >
        Banking Wallet Transactions
      </DarkButton>
    </div>
  )
}
