import { type Signal, useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { Field } from '@/toolkit/controls/Field'
import { Screen } from '@/toolkit/controls/Screen'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { account } from '../shared/account'
import { GradientButton } from '../shared/buttons'
import { PageBar } from '../shared/PlumPage'
import { CURRENCYSYMBOL } from '../shared/texts'
import { PinLabel } from './PinLabel'

export function WithdrawActivity() {
  useStatusBar('dark', '#ffffff')
  const transactionPin = useSignal('')
  const password = useSignal('')
  return (
    <Screen
      class="bg-white"
      appBar={
        <div class="h-[calc(56px+var(--top-inset))]">
          <PageBar closes class="text-primary-container" />
        </div>
      }
    >
      <div class="scroll-y size-full space-y-15 px-column-20 pt-5 pb-[max(20px,var(--bottom-inset))]">
        <Row label="Bank Name">SBI Bank</Row>
        <Row label="Account Name">{account.name}</Row>
        <Row label="Account Number">605040302</Row>
        <Row label="Account Type">Saving</Row>
        <Row label={<PinLabel />}>
          <Secret value={transactionPin} hint="Transaction Pin" />
        </Row>
        <Row label="Password">
          <Secret value={password} hint="Password" />
        </Row>
        <Row label="Account Balance">
          <span class="me-16 border-e border-on-secondary ps-4 pe-16">{CURRENCYSYMBOL}</span>
          {account.bankbalance}
        </Row>
        <GradientButton class="mt-10">Withdraw</GradientButton>
      </div>
    </Screen>
  )
}

const Row = ({ label, children }: { label: ComponentChildren; children: ComponentChildren }) => (
  <div class="title-small space-y-5">
    <div class="font-bold text-black">{label}</div>
    <div class="flex h-48 items-center rounded-8 border border-on-secondary px-12 text-[#777777] focus-within:border-primary">
      {children}
    </div>
  </div>
)

const Secret = ({ value, hint }: { value: Signal<string>; hint: string }) => (
  <div class="grow">
    <Field
      value={value}
      hint={hint}
      passwordChar="*"
      class="h-46"
      inputClass="text-14 font-bold text-primary-container placeholder:text-transparent"
    />
  </div>
)
