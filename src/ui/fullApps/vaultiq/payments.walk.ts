import { expect, test } from '@/toolkit/testing/phone'

const WALLET = '/fullApps/vaultiq'

test('each page in the drawer opens, and going back from it returns to the main page', async ({ phone }) => {
  test.slow() // opens 17 pages and goes back from each
  await phone.begin(WALLET, 'MainActivity')
  for (const [tile, ...texts] of [
    ['Profile', '₦ 2750', 'Personal Details'],
    ['Sell / Buy Coins', 'Choose the coins you wish to sell below', 'Perfect Money'],
    ['Withdraw', 'SBI Bank', 'Transaction Pin', 'Password', 'Account Balance'],
    ['History', 'Transactions', 'Credit Completed ₦19084 Dec 16, 2020'],
    ['Banking', '₦458', 'KYC Level 3 Completed', ': SBI', 'TOPUP FEES - ₦50'],
    ['Transaction Pin', 'Password', 'Submit'],
    ['Hall Of Fame', 'Ines Okafor', 'Wren Castell'],
    ['Recharge Mode', 'Airtime Points : 6', 'Set Phone Number', 'Country: India', 'Mobile Number'],
    ['Free Gift', 'Your Total Sell Trade : 49942.72', 'Email Address', 'Confirm My Orders'],
    ['Public Payment', 'Get Other Users for Payment', 'Username'],
    ['Rate Calculator', 'Enter Amount', 'LTCT'],
    ['Invite Friend', 'Refer your Friends and Earn', 'Invite'],
    ['Referral', 'Email', '125'],
    ['Notification', 'Bitcoin Saga'],
    ['Support Ticket', 'Closed'],
    ['Terms And Condition', 'Terms And Condition test data'],
    ['Privacy Policy', 'Privacy Policy test data'],
  ] as const) {
    await phone.go('Menu')
    await phone.go(tile)
    await phone.sees(...texts)
    if (tile === 'Profile') await phone.back()
    else await phone.go(tile === 'Withdraw' ? 'Close' : 'Back')
    await phone.sees('Menu')
    await phone.misses('Support Ticket')
  }
})

test('the drawer opens dialogs for KYC, a rating and the logout, and only the one for KYC leads to a page', async ({
  phone,
}) => {
  await phone.begin(WALLET, 'MainActivity')
  for (const [tile, text] of [
    ['Rate Us', 'Rate Your Experience'],
    ['Logout', 'Are you sure , you want to Logout from Application ?'],
  ] as const) {
    await phone.go('Menu')
    await phone.go(tile)
    await phone.sees(text)
    await phone.go(phone.top.getByRole('button', { name: tile }))
    await phone.sees('Good Morning')
  }
  await phone.go('Menu')
  await phone.sees('harbex02@example.com')
  await phone.go('KYC Application')
  await phone.sees('KYC Verification')
  await phone.go('Continue')
  await phone.sees('KYC Level 1')
})

for (const [page, link, ...texts] of [
  ['BankingActivity', 'Banking Wallet Transactions', 'Search', 'Final ₦', '20/03/2021 11:15 am'],
  ['BankingActivity', 'Upgrade to Level 4', 'KYC Level 1'],
  ['HallOfFameUserList', 'Amara Lindqvist', 'Followers : 3', 'Follow'],
  ['GiftItemPageActivity', 'Gift Orders', 'School Bag', 'delivered'],
  ['GiftOrderListActivity', 'Wrist Watch', 'shipped', 'Username : Mira', 'Address : Lindholm'],
  ['UsernameForPayment', 'Find', 'Perfect Money', 'Pay Now', ': 730518264'],
  ['SupportTicketListActivity', 'Create Ticket', 'Enter Ticket Title', 'Tell us about your problems...'],
  ['KYCApplicationActivity', 'Documents needed', 'Your personal Phone number. ( for level 1 )'],
] as const)
  test(`"${link}" opens its page or dialog`, async ({ phone }) => {
    await phone.begin(WALLET, page)
    await phone.go(link)
    await phone.wait(500)
    await phone.sees(...texts)
  })

test('a withdrawal asks for the transaction PIN and the password, and shows neither', async ({ phone }) => {
  await phone.begin(WALLET, 'WithdrawActivity')
  for (const name of ['Transaction Pin', 'Password']) {
    const field = phone.top.getByRole('textbox', { name })
    await phone.type(field, '1234')
    await expect(field).toHaveAttribute('data-mark', '*')
  }
})

test("the account's level is shown as a filled bar", async ({ phone }) => {
  await phone.begin(WALLET, 'BankingActivity')
  const levels = phone.find('Your Account Status').locator('+ div')
  await expect(levels).toHaveCSS('background-color', 'rgb(66, 35, 67)')
  // Level 3 is filled, too: its part of the bar is transparent, so that the bar's colour shows through.
  await expect(levels.locator('> :nth-child(3)')).toHaveCSS('background-color', 'rgba(0, 0, 0, 0)')
})

test('a transfer form keeps its values when dialogs open and close', async ({ phone }) => {
  await phone.begin(WALLET, 'BankingActivity')
  await phone.go('Transfer Money')
  await phone.sees('₦458', ': Naira', 'TRANSFER FEES - ₦100', 'Transfer Amount')
  await phone.tap('Bank Name: HDFC Bank')
  await phone.wait(300)
  await phone.type('Search', 'DIAMOND')
  await phone.misses('SBI Bank')
  await phone.tap('Access Bank (Diamond)')
  await phone.wait(300)
  const pin = phone.top.getByPlaceholder('Transaction Pin')
  await phone.type(pin, '1234')
  await expect(pin).toHaveAttribute('data-mark', '*')
  await phone.tap('Reset-Pin ?')
  await phone.wait(400)
  await phone.sees('Send Request')
  await phone.tap('Cancel')
  await phone.wait(400)
  await phone.tapTwice('Transfer Now')
  await phone.sees('Bank Name: Access Bank (Diamond)')
  await expect(pin).toHaveValue('1234')
})

test('a recharge requires a valid number and an operator, and converts between points and naira', async ({
  phone,
}) => {
  await phone.begin(WALLET, 'PhoneNumberScreen')
  await phone.type('Mobile Number', '987654321')
  await phone.tap('Next')
  await phone.wait(500)
  await phone.sees('Enter Valid Mobile Number.')
  await phone.type('Mobile Number', ' 9876543210 ')
  await phone.tapTwice('Next')
  await phone.wait(1000)
  await phone.misses('Next')
  await phone.sees('Select Operator')
  await phone.tap('Talkini India')
  await phone.tap('Next')
  await phone.wait(1000)
  await phone.sees('Select Recharge Amount', '1 Airtime Point = ₦50.0')
  const points = phone.top.getByRole('textbox', { name: 'Airtime Points' })
  const naira = phone.top.getByRole('textbox', { name: 'Naira Amount' })
  await phone.tap('₹7.47')
  await expect(naira).toHaveValue('7.47')
  await expect(points).toHaveValue('0.1494')
  await phone.type(points, '1.2.')
  await expect(naira).toHaveValue('60.0')
  await expect(points).toHaveValue('1.2.')
  await phone.type(naira, '135.15')
  await expect(points).toHaveValue('2.7030000000000003')
  await phone.back()
  await phone.tap('Talkini India Bundles')
  await phone.tap('Next')
  await phone.wait(1000)
  await phone.sees('Submit')
  await phone.misses('Select Recharge Amount')
})

test('read notifications turn grey until they are received again', async ({ phone }) => {
  const BLUE = 'rgb(231, 246, 253)'
  await phone.begin(WALLET, 'MainActivity')
  const card = () => phone.top.getByRole('button', { name: /Top Cryptocurrency Gainers/ })
  await phone.go('2 Notifications')
  await expect(card()).toHaveCSS('background-color', BLUE)
  await phone.go(card())
  await phone.sees('06-04-2020 02:58:57')
  await phone.back()
  await expect(card()).not.toHaveCSS('background-color', BLUE)
  for (const _ of [1, 2]) {
    await phone.back()
    await phone.go('2 Notifications')
  }
  await phone.go(card())
  await phone.back()
  await expect(card()).toHaveCSS('background-color', BLUE)
})

test('only an open ticket has a reply field, and "Close Ticket" does not close it', async ({ phone }) => {
  await phone.begin(WALLET, 'SupportTicketListActivity')
  await phone.go(phone.top.getByRole('button', { name: /Is it legal/ }))
  await phone.sees('Nadia Brook', 'Closed')
  await phone.misses('Close Ticket', 'Type Your Message')
  await phone.back()
  await phone.go(phone.top.getByRole('button', { name: /How are/ }))
  await phone.sees('08:17 am', 'Nadia Brook')
  await phone.tap('Close Ticket')
  await phone.wait(300)
  await phone.tap(phone.top.getByRole('button', { name: 'Close Ticket' }))
  await phone.wait(300)
  await phone.type('Type Your Message', 'Thanks')
  await phone.tap('Send')
  await expect(phone.find('Type Your Message')).toHaveValue('Thanks')
})

test('the invitation says "Copied" only when the code was copied', async ({ phone, context }) => {
  await phone.begin(WALLET, 'ReferpageActivity')
  await phone.page.evaluate(() => {
    navigator.clipboard.writeText = () => Promise.reject(new Error('refused'))
  })
  await phone.tap('cdd337baa030')
  await expect(phone.page.getByRole('status')).toHaveText('The code could not be copied')
  await phone.wait(5000)
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await phone.page.evaluate(() => {
    Reflect.deleteProperty(navigator.clipboard, 'writeText')
  })
  await phone.tap("Here's my code cdd337baa030")
  await expect(phone.page.getByRole('status')).toHaveText('Copied')
  expect(await phone.page.evaluate(() => navigator.clipboard.readText())).toBe('cdd337baa030')
})
