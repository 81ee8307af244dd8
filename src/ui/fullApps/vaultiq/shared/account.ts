/** The demo's user, as shown on the home page, in the drawer and on many other pages. */
export const account = {
  name: 'harbex',
  email: 'harbex02@example.com',
  mobile: '+919876543210',
  avatar: 'assets/images/fullApps/vaultiq/avatar/avatar-12.svg',
  walletbalance: '2750',
  bankbalance: '458',
  airtimepoints: '6',
}
