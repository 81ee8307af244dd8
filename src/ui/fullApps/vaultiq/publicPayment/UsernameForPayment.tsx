import { useSignal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import { account } from '../shared/account'
import { EnDisButton } from '../shared/buttons'
import { OutlineField } from '../shared/OutlineField'
import { PlumPage, PlumSheet } from '../shared/PlumPage'
import { PublicPaymentTypes } from './PublicPaymentTypes'

export function UsernameForPayment() {
  const navigation = useNavigation()
  const username = useSignal(account.name)
  return (
    <PlumPage title="Public Payment">
      <PlumSheet class="bg-white px-column-20 py-10">
        <h2 class="title-large pt-5 pb-30 font-bold text-primary-container">Get Other Users for Payment</h2>
        <p class="title-small pb-5 font-bold text-on-secondary">Username</p>
        <OutlineField value={username} hint="Username" />
        <div class="pt-45">
          <EnDisButton onPress={() => navigation.push(() => <PublicPaymentTypes />)}>Find</EnDisButton>
        </div>
      </PlumSheet>
    </PlumPage>
  )
}
