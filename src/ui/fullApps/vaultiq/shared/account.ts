import { signal } from '@preact/signals'

/** The demo's user, as the home, the drawer and the payment pages show them. */
export const account = {
  name: 'harbex',
  email: 'harbex02@example.com',
  mobile: '+919876543210',
  walletbalance: '2750',
  bankbalance: '458',
  airtimepoints: '6',
}

/** The user's picture; one of their own choice stays until the app is closed. */
export const avatar = signal('assets/images/fullApps/vaultiq/avatar/avatar-12.svg')
