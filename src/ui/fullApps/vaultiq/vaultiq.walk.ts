import { expect, type Phone, test } from '@/toolkit/testing/phone'

const WALLET = '/fullApps/vaultiq'
/** Time in ms that a tapped button takes to shrink and spring back. Its `onPress` is called only then. */
const PRESS_MS = 500
/** An entry of the history that isn't listed on the home page. */
const PAYMENT = 'Credit Completed ₦19084 Dec 16, 2020'

const press = async (phone: Phone, what: string) => {
  await phone.tap(what)
  await phone.wait(PRESS_MS + 500)
}
/** Taps a button that opens a file chooser, and selects a file. */
const selectFile = async (phone: Phone, button: string, name: string, content: Buffer) => {
  const chooser = phone.page.waitForEvent('filechooser')
  await phone.tap(button)
  await (await chooser).setFiles({ name, mimeType: '', buffer: content })
}
const pixel = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
)

test('the introduction and the sign-in lead to the main page, and going back from there closes the demo', async ({
  phone,
}) => {
  await phone.open(WALLET)
  await phone.wait(3400)
  await phone.sees('Sell Crypto')
  for (const title of ['No Waiting', 'No Fees']) {
    await press(phone, 'Next')
    await phone.sees(title)
  }
  await press(phone, 'Next')
  await press(phone, 'Get Started')
  await phone.sees('Email Address', 'Password')
  await phone.tap('Forgot Password ?')
  await phone.wait(400)
  await phone.sees('Enter Email')
  await phone.tap('Recover Password')
  await phone.go('Cancel')
  await phone.tapTwice('LOGIN')
  await phone.wait(PRESS_MS + 500)
  await phone.sees('Good Morning', '2750', 'Buy Coins', 'News', 'Perfect Money')
  await phone.sees('Recent Transactions', '$42', 'Trades History', '₦63')
  await phone.expectPages(1)
  await phone.back()
  await phone.seesCatalogue()
})

test('going back during the splash keeps the next page from opening', async ({ phone }) => {
  await phone.open(WALLET)
  await phone.back()
  await phone.wait(4000)
  await phone.seesCatalogue()
})

test('the sign-up keeps the names when the user goes back, and ignores a file that is not a picture', async ({
  phone,
}) => {
  await phone.begin(WALLET, 'LoginActivity')
  await press(phone, 'Create Account')
  await phone.sees('Last Name')
  await phone.type('First Name', 'Ada')
  await phone.go('Terms And Condition')
  await phone.sees('Terms And Condition test data')
  await phone.back()
  await press(phone, 'Pro Expert')
  await press(phone, 'CONTINUE')
  await phone.sees('Add a Profile Picture')
  const picture = phone.find('Choose a picture').locator('img')
  await selectFile(phone, 'Choose a picture', 'notes.txt', Buffer.from('no picture'))
  await phone.page.waitForTimeout(300) // The file is decoded in real time.
  await expect(picture).toHaveAttribute('src', /avatar-12\.svg/)
  await selectFile(phone, 'Choose a picture', 'me.png', pixel)
  await expect(picture).toHaveAttribute('src', /^blob:/)
  await phone.tap('Avatar 3')
  await expect(picture).toHaveAttribute('src', /avatar-3\.svg/)
  await phone.back()
  await expect(phone.find('First Name')).toHaveValue('Ada')
  await press(phone, 'CONTINUE')
  await phone.tap('Avatar 3')
  await press(phone, 'CONTINUE')
  await phone.expectPages(1)
  await expect(phone.top.locator('img[src*="avatar-12.svg"]')).toBeVisible()
  await phone.sees('Good Morning')
})

test('the links on the home page open the coins, the history, and the details of a payment or trade', async ({
  phone,
}) => {
  await phone.begin(WALLET, 'MainActivity')
  for (const [link, index, ...texts] of [
    ['Buy Coins', 0, 'Choose the coins you wish to buy below'],
    ['Sell Coins', 0, 'Choose the coins you wish to sell below'],
    ['More', 0, 'Choose the coins you wish to sell below'],
    ['$42', 0, 'Transaction Details', 'Transaction Type', 'User Details'],
    ['More', 1, PAYMENT],
    ['₦63', 0, 'Trade Details', 'Crypto Amount', 'User Details'],
    ['More', 2, '$80'],
  ] as const) {
    await phone.go(phone.find(link, index))
    await phone.sees(...texts)
    await phone.back()
  }
})

test('each tab opens its page and is reset when shown again, and the drawer can be swiped in to open other pages', async ({
  phone,
}) => {
  await phone.begin(WALLET, 'MainActivity')
  await phone.go('1$ = ₦100 Paxful Bitcoin')
  await phone.sees('1$ = 100.0')
  await phone.back()
  await phone.tap('Sell / Buy Coins')
  await phone.sees('Choose the coins you wish to sell below')
  await phone.tap('Profile')
  await phone.sees('Personal Details')
  await phone.tap('History')
  await phone.tap('Week')
  await phone.tap('Home')
  await phone.tap('History')
  await expect(phone.find('All')).toHaveAttribute('aria-pressed', 'true')
  await phone.sees('Dec 16, 2020', PAYMENT)
  await phone.tapTwice('Search')
  await phone.wait(500)
  await phone.sees('Search...')
  await phone.tapTwice('Close search')
  await phone.sees('Search')
  await phone.swipe([4, 400], [300, 400])
  await phone.wait(400)
  await phone.go('Privacy Policy')
  await phone.sees('Privacy Policy test data')
  await phone.back()
  await phone.sees('Transactions')
  await phone.expectPages(2)
})

test('the history opens the details of each payment and trade', async ({ phone }) => {
  await phone.begin(WALLET, 'HistoryActivity')
  await phone.go(PAYMENT)
  await phone.sees('Transaction Details', 'Funds credited to wallet on successful sales')
  await phone.go('Close')
  await phone.go('Trades')
  await phone.go('$80')
  await phone.sees('Trade Details', '₦ 84')
})

test('each setting in the profile opens its page or dialog', async ({ phone }) => {
  await phone.begin(WALLET, 'ProfileActivity')
  for (const [entry, ...texts] of [
    ['Bank Account', 'Bank Name: HDFC Bank', 'Account Number'],
    ['Public Payment', 'Public Payment Page Status', 'USDT'],
    ['Notification', 'Notify me about news'],
    ['Change Password', 'Enter Old Password', 'Enter Confirm Password'],
    ['Personal Details', 'KYC verified ?', 'First Name', 'About Me'],
  ] as const) {
    await phone.go(entry)
    await phone.sees(...texts)
    if (entry !== 'Personal Details') await phone.go('Close')
  }
  await phone.go('Change picture')
  await phone.sees('Add a Profile Picture')
})

test('an amount is converted while it is typed, and checked before a trade', async ({ phone }) => {
  await phone.begin(WALLET, 'SellActivity')
  await phone.go('Sell Now 1$ = ₦50 Perfect Money')
  const naira = phone.find('Amount in Naira')
  await phone.sees('1$ = 50.0', '$10.0')
  await expect(naira).toHaveValue('0.0')
  await phone.type('Amount in USD', '9.99')
  await expect(naira).toHaveValue('499.5')
  await phone.tapTwice('OK')
  await phone.wait(PRESS_MS)
  // While a message slides in, the one before it is still there: a second tap that counts would show two.
  await expect(phone.page.getByText('Minimum $10.0 Trade Amount is accepted')).toHaveCount(1)
  await phone.type('Amount in USD', '1,5')
  await expect(naira).toHaveValue('')
})

test('buying coins requires an account that receives them', async ({ phone }) => {
  await phone.begin(WALLET, 'SellActivity')
  await phone.go('Buy Coins')
  await phone.go('Buy Now 1$ = ₦50 Perfect Money')
  await phone.sees('Enter Perfect Money Account ID here')
  await phone.type('Amount in USD', '20')
  await expect(phone.find('Amount in Naira')).toHaveValue('1000.0')
  await press(phone, 'OK')
  await expect(phone.page.getByRole('status')).toHaveText('Enter Pefect Money Account ID')
})

test('the calculator keeps its result while the amount is not a valid number', async ({ phone }) => {
  await phone.begin(WALLET, 'RateCalculatorActivity')
  await phone.sees('₦ 0.0')
  await phone.type('Enter Amount', '1.2.3')
  await phone.sees('₦ 60.0')
  await phone.type('Enter Amount', '1.1')
  await phone.sees('₦ 55.00000000000001')
  await phone.tap('ETH')
  await phone.sees('₦ 88.0')
  await phone.type('Enter Amount', '')
  await phone.sees('₦ 0.0')
})

test('a pending trade is paid for by sending coins to an address, or on a web page that can only show messages', async ({
  phone,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await context.route('https://pay.example/**', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `Pay here<script>
        try { top.location = 'about:blank' } catch {}
        parent.postMessage({ Toaster: '<b>Paid</b>' }, '*')
      </script>`,
    }),
  )
  const message = phone.page.getByRole('status')
  const pay = async (trade: string) => {
    await phone.go(trade)
    await phone.go('PENDING')
  }
  await phone.begin(WALLET, 'PendingTrades')
  await pay('By address')
  await phone.sees('Current BTC Rate is ₦10 per Dollar!')
  await expect(phone.top.locator('img[src*="placeholder"]'), 'the place of the QR code').toBeVisible()
  await phone.tap('Copy Address')
  await expect(message).toHaveText('Address copied')
  expect(await phone.page.evaluate(() => navigator.clipboard.readText())).toBe('mkJ7tQ2xB9dLw')
  await phone.back()
  for (const trade of ['On no page', 'By a script']) {
    await phone.wait(5000)
    await pay(trade)
    await expect(message).toHaveText('Rediraction Data not Found')
    await phone.go('Close')
  }
  await phone.wait(5000)
  await pay('On a page')
  await expect(phone.page.frameLocator('iframe').getByText('Pay here')).toBeVisible()
  await phone.page.evaluate(() => postMessage({ Toaster: 'From elsewhere' }))
  await phone.wait(100)
  await expect(message).toHaveText('<b>Paid</b>')
  await phone.back()
  await phone.sees('On a page')
})

test('KYC level 1 masks the phone number, and its completed steps cannot be reopened by going back', async ({
  phone,
}) => {
  await phone.begin(WALLET, 'KYCApplicationActivity')
  await phone.sees('Daily Buy Limit : ₦50000')
  await phone.go('Submit Details')
  await phone.sees('Personal Details', 'First Name', 'Address')
  await phone.go('Date of Birth: 26/01/1947')
  await phone.go('OK')
  await phone.sees('Date of Birth: 02/03/2026')
  await phone.type(phone.top.getByRole('textbox', { name: 'Mobile Number' }), '9876543210')
  await phone.go('Next')
  await phone.sees('Enter your BVN number to verify')
  await phone.go('Next')
  await phone.sees('******3210')
  await press(phone, 'VERIFY')
  await phone.sees('Enter OTP')
  await press(phone, 'NEXT')
  await phone.sees('Great job! you have completed the KYC process for Level 1!')
  await phone.back()
  await phone.sees('Good Morning')
  await phone.expectPages(1)
})

test('swiping shows KYC levels 2 and 3, and each asks for its documents', async ({ phone }) => {
  await phone.begin(WALLET, 'KYCApplicationActivity')
  for (const [level, title] of [
    ['KYC Level 2', 'Document Upload'],
    ['KYC Level 3', 'Selfie And Document Upload'],
  ] as const) {
    await phone.swipe([350, 400], [50, 400])
    await phone.wait(500)
    await phone.sees(level)
    await phone.go('Submit Details')
    await phone.sees(title)
    await phone.go('Back')
  }
})

test('KYC level 2 requires exactly three documents and four accepted statements, then returns to the levels', async ({
  phone,
}) => {
  const message = phone.page.getByRole('status')
  await phone.begin(WALLET, 'KYCSecondLevelActivity')
  await phone.sees('Passport', 'Proof of address')
  for (let n = 0; n < 4; n++) await selectFile(phone, 'Select Documents', 'card.png', pixel) // the same file each time
  await phone.go('Submit Details')
  await phone.tap('Process Verification')
  await expect(message).toHaveText('Upload 3 Documents')
  await phone.go('Cancel')
  await phone.wait(5000)
  await phone.tapTwice('Remove document 2')
  await phone.go('Submit Details')
  await phone.tap('Process Verification')
  await phone.sees('Your acceptance needed for Process')
  const textPosition = { x: 60, y: 20 }
  for (const box of await phone.top.getByRole('checkbox').all()) await box.check({ position: textPosition })
  await phone.tap('Process Verification')
  await phone.wait(1000)
  await phone.sees('KYC Level 1')
  await phone.back()
  await phone.sees('Good Morning')
})

test('a bank can be found by any part of its name', async ({ phone }) => {
  await phone.begin(WALLET, 'BankAccountPage')
  await phone.go('Bank Name: HDFC Bank')
  await expect(phone.find('Search')).toBeFocused()
  await phone.type('Search', 'DIAM')
  await phone.misses('SBI Bank')
  await phone.go('Access Bank (Diamond)')
  await phone.go('Bank Name: Access Bank (Diamond)')
  await phone.go('Close')
  await phone.sees('Bank Name: Access Bank (Diamond)')
})
