import { useSignal } from '@preact/signals'
import { SettingsPage, SwitchRow } from './SettingsPage'

export function NotificationSettings() {
  return (
    <SettingsPage>
      <SwitchRow setting={useSignal(false)}>Notify me about my sales</SwitchRow>
      <SwitchRow setting={useSignal(false)}>Notify me about news</SwitchRow>
      <SwitchRow setting={useSignal(false)}>Notify me about unusual activity</SwitchRow>
    </SettingsPage>
  )
}
