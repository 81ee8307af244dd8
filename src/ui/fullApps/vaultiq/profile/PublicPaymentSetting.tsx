import { signal, useSignal } from '@preact/signals'
import { SettingsPage, SwitchRow } from './SettingsPage'

export function PublicPaymentSetting() {
  return (
    <SettingsPage>
      <SwitchRow setting={useSignal(true)}>Public Payment Page Status</SwitchRow>
      <p class="body-small mt-5 ms-8 rounded-8 border border-[#f5c6cb] bg-[#f8d7da] p-12 text-[#721c24]">
        If you deactivate this then no one will be able to see your Public Payment Page
      </p>
      <hr class="my-12 ms-8 h-1 border-0 bg-black/12" />
      <SwitchRow setting={useSignal(false)}>Paxful Bitcoin</SwitchRow>
      <SwitchRow setting={useSignal(false)}>ETH</SwitchRow>
      <SwitchRow setting={useSignal(false)}>LTC</SwitchRow>
      <SwitchRow setting={useSignal(false)}>BTC</SwitchRow>
      <SwitchRow setting={useSignal(false)}>Perfect Money</SwitchRow>
      <SwitchRow setting={useSignal(false)}>USDT</SwitchRow>
      <div inert class="opacity-50">
        <SwitchRow setting={alwaysOff}>Bank Transfer</SwitchRow>
      </div>
      <p class="body-small px-10 text-error">
        Complete KYC Level 1 to enable Bank Transfer in Public Payment Page.
      </p>
    </SettingsPage>
  )
}

const alwaysOff = signal(false)
