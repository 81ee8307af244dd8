/** The demo's user, as the home, the drawer and the payment pages show them. */
export const account = {
  name: 'harbex',
  email: 'harbex02@example.com',
  mobile: '+919876543210',
  avatar: 'assets/images/fullApps/vaultiq/avatar/avatar-12.svg',
  walletbalance: '2750',
  bankbalance: '458',
  airtimepoints: '6',
}
