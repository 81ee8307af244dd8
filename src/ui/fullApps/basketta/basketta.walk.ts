import { expect, type Phone, test } from '@/toolkit/testing/phone'

const GROCERY = '/fullApps/basketta'

const enter = (phone: Phone) => phone.begin(GROCERY, 'BaskettaHome')
const pageMark = (phone: Phone, page: number) => phone.top.locator('[aria-current]').nth(page)

test('three slides lead from the splash to the sign-up page, and going back leads to the catalogue', async ({
  phone,
}) => {
  await phone.open(GROCERY)
  await phone.wait(1500)
  await phone.sees('Exiting Offers', 'Skip')
  const bar = phone.find('Next').locator('..')
  await expect(bar).toHaveCSS('background-color', 'rgb(82, 196, 98)')
  // Until a swipe is halfway, the next page also shows the current page's text.
  await phone.swipe([350, 400], [200, 400], { hold: true })
  await expect(phone.find('Exiting Offers', 1)).toBeVisible()
  await phone.swipe([350, 400], [60, 400])
  await phone.wait(500)
  await expect(bar).toHaveCSS('background-color', 'rgb(251, 85, 104)')
  await phone.tap('Next')
  await phone.sees('1000+ Products')
  await phone.go('Next')
  await phone.sees('Sign up with apple', 'Sign up with Google', 'Login Here')
  await phone.back()
  await phone.seesCatalogue()
})

test('going back during the splash keeps the next page from opening', async ({ phone }) => {
  await phone.open(GROCERY)
  await phone.back()
  await phone.wait(2000)
  await phone.seesCatalogue()
})

test('after an empty registration, the shop is the only page, and going back opens the catalogue', async ({
  phone,
}) => {
  await phone.begin(GROCERY, 'BaskettaSignupMain')
  await phone.go('Sign Up')
  await phone.sees('Continue with google', 'Email Address', 'First Name', 'Last Name', 'Mobile Number')
  await phone.type('Password', 'secret')
  await phone.tap('Show password')
  await expect(phone.find('Password')).not.toHaveAttribute('data-mark')
  await expect(phone.find('Confirm Password')).toHaveAttribute('data-mark')
  await phone.go('Create Account')
  await phone.sees('We need to text you the OTP to authenticate your account', '+91')
  await phone.go('Next')
  await phone.sees('Verifying Your Number', 'One-time code', 'Resend OTP')
  await phone.tapTwice('Next')
  await phone.wait(600)
  await phone.sees('Maplewood')
  await phone.expectPages(1)
  await phone.back()
  await phone.seesCatalogue()
})

test('the sign-in page leads to the registration, and with an e-mail address to the shop as the only page', async ({
  phone,
}) => {
  await phone.begin(GROCERY, 'BaskettaLogin')
  await phone.sees('Welcome', 'Sign in with apple', 'Sign in with Google')
  await phone.go('Signup Here')
  await phone.sees('Register', 'First Name')
  await phone.back()
  await phone.go('Continue with email')
  await phone.sees('Welcome back', 'Email Address', 'Password', 'Sign in with apple')
  await phone.go('Sign In')
  await phone.sees('Maplewood')
  await phone.expectPages(1)
})

test('signing in with a Google or Apple account replaces only the current page with the shop', async ({
  phone,
}) => {
  await phone.begin(GROCERY, 'BaskettaSignupMain')
  await phone.go('Login Here')
  await phone.go('Continue with email')
  await phone.go('Sign in with Google')
  await phone.sees('Maplewood')
  await phone.back()
  await phone.go('Sign up with apple')
  await phone.sees('Maplewood')
  await phone.back()
  await phone.seesCatalogue()
})

test('the offers advance every 30 seconds from the page last swiped to, even on a resized screen', async ({
  phone,
}) => {
  await enter(phone)
  await phone.page.setViewportSize({ width: 430, height: 932 })
  await phone.wait(29_000)
  await expect(pageMark(phone, 0)).toHaveAttribute('aria-current', 'true')
  await phone.wait(1500)
  await expect(pageMark(phone, 1)).toHaveAttribute('aria-current', 'true')
  await phone.swipe([350, 200], [50, 200])
  await phone.wait(28_000)
  await expect(pageMark(phone, 2)).toHaveAttribute('aria-current', 'true')
  await phone.wait(2000)
  await expect(pageMark(phone, 3)).toHaveAttribute('aria-current', 'true')
  await phone.wait(30_200)
  await expect(pageMark(phone, 0)).toHaveAttribute('aria-current', 'true')
})

test('notifications, sections and offers open from the home tab, and a listed product opens its page', async ({
  phone,
}) => {
  await enter(phone)
  const pages = {
    Notifications: ['Your Order no: 131344588 have been cancelled.', '2 day ago'],
    'View all Exclusive': ['Exclusive', 'Filter', 'Watermelon'],
    'Go nuts for coconuts, 30% off': ['Coconut', 'Filter', 'Watermelon'],
  }
  for (const [entry, texts] of Object.entries(pages)) {
    await phone.go(entry)
    await phone.sees(...texts)
    await phone.back()
  }
  await phone.go('View all Best Selling Items')
  await phone.go('Watermelon')
  await phone.sees('98.86% off', 'BUY $ 25')
})

test('going back from another tab opens a new home page, and tabs are reset when they reopen', async ({
  phone,
}) => {
  await enter(phone)
  await phone.go('Favorite')
  await phone.tap('Favorite Pear')
  await expect(phone.find('Favorite Pear')).toHaveAttribute('aria-pressed', 'false')
  await phone.go('Category')
  await phone.sees('Melon')
  await phone.go('Favorite')
  await expect(phone.find('Favorite Pear')).toHaveAttribute('aria-pressed', 'true')
  await phone.back()
  await phone.sees('Maplewood', 'Best Selling Items')
  await phone.expectPages(2)
  await phone.back()
  await phone.seesCatalogue()
})

test('the scope selected on the search page is also selected on the home tab', async ({ phone }) => {
  await enter(phone)
  await phone.go('Search for product')
  await phone.sees('Trending', 'Masks', 'Recent Searches', 'Biscuits')
  await phone.tap('Categories')
  await phone.wait(300)
  await phone.tap('Product')
  await phone.wait(300)
  await phone.go('Back')
  await phone.sees('Maplewood', 'Product')
})

test("the price range starts between the slider's steps, and neither filtering nor sorting has an effect", async ({
  phone,
}) => {
  await enter(phone)
  await phone.go('Guava')
  await phone.go('Filter')
  await phone.sees('Reset', 'Quantity', '5 kg', 'Type', 'Soft Drinks')
  const from = phone.find('Price, from')
  const to = phone.find('Price, to')
  await expect(from).toHaveAttribute('aria-valuenow', '20')
  await expect(to).toHaveAttribute('aria-valuetext', '100')
  await from.press('ArrowRight')
  await expect(from).toHaveAttribute('aria-valuetext', '20$')
  await expect(to).toHaveAttribute('aria-valuetext', '80$')
  await phone.go('Close')
  await phone.go('Sort')
  await phone.tap('Top Rated')
  await phone.sees('Sort By')
  await phone.go('Price - Low to High')
  await expect(phone.top.locator('article').first()).toContainText('Pineapple')
})

test('buying a product replaces its page with the cart, and ends with only the shop and the catalogue open', async ({
  phone,
}) => {
  await enter(phone)
  await phone.go('Apple')
  await phone.sees('Apple', 'Pictures', '15.00% off', '$1700', 'Similar Items', 'Fresh Kiwi')
  await phone.go('BUY $ 1700')
  await phone.sees('$ 2620.0')
  await phone.misses('Apple')
  await phone.tap('More Pear')
  await phone.back()
  await phone.sees('Maplewood')
  await phone.go('Cart')
  await phone.sees('$ 2620.0', '$ 2710.0')
  await expect(phone.top.locator('s').first()).toHaveText('$50')
  await phone.tap('More Pineapple')
  await phone.go('CHECKOUT')
  await phone.sees('Shipping to', 'Add New Address', '9:00 am-2:00pm', 'Payment Method', '$2755.00')
  await expect(phone.top).toContainText('Total 6 items in cart')
  await phone.tap('Sat, 13 Mar')
  await phone.wait(300)
  await phone.tap('Fri, 19 Mar')
  await phone.wait(300)
  await phone.tap('Stripe')
  await phone.go('Edit 48 Harbour Street')
  await phone.sees('Add Address', 'Locate me', 'Ahmdabad', 'State', 'Default Address', 'Save')
  await phone.tap('Office')
  await phone.find('Name').press('Enter')
  await expect(phone.find('Mobile Number')).toBeFocused()
  await phone.type('Pincode', 'a9b7')
  await expect(phone.find('Pincode')).toHaveValue('97')
  await phone.go('Back')
  await expect(phone.top.getByRole('radio', { checked: true })).toHaveCount(1)
  await phone.sees('Fri, 19 Mar')
  await phone.go('PLACE ORDER')
  await phone.sees('Your order has been placed successfully!')
  await phone.go('Continue Shopping')
  await phone.sees('Maplewood')
  await phone.expectPages(2)
  await phone.back()
  await phone.seesCatalogue()
})

test('two quick swipes remove the two rows that were swiped', async ({ phone }) => {
  await phone.begin(GROCERY, 'BaskettaCart')
  for (const _ of ['the second', 'the third', 'one too many']) await phone.tap('More Tomato')
  await phone.tap('Less Tomato')
  await phone.swipe([60, 116], [380, 116])
  await phone.wait(300)
  await phone.sees('Pineapple')
  // The second swipe starts before the first row has been removed.
  await phone.swipe([380, 220], [60, 220], { steps: 4 })
  await phone.swipe([380, 324], [60, 324], { steps: 4 })
  await phone.wait(1000)
  await phone.misses('Strawberry', 'Pear')
  await phone.sees('Pineapple', 'Avocado', 'Tomato', '3', '$ 4945.0')
  for (const y of [324, 220, 116]) {
    await phone.swipe([380, y], [60, y])
    await phone.wait(1000)
  }
  await phone.sees('Your Cart Is Empty')
  await phone.go('Shop Now')
  await phone.expectPages(2)
  await phone.sees('Maplewood')
})

test('the profile leads to the orders, and tracking one shows its delivery time, address and timeline', async ({
  phone,
}) => {
  await enter(phone)
  await phone.go('Profile')
  await phone.sees('maren@example.com', 'Profile Edit', 'Manage Address', 'Setting', 'Coupons', 'Logout')
  await phone.go('My Orders')
  await phone.sees('awaiting', '$230979')
  await phone.go(phone.top.getByText('Track Your Order').nth(8))
  await phone.sees('Order #887', 'Amount : $210', 'Change Time', 'Order Cancelled', '16-03-2021 12:48:52pm')
  await phone.sees('2021-03-08 Morning 9 AM to 1 PM', '12 Orchard Lane, Millbrook, Maplewood, Oregon, 97124')
  await phone.misses('Order Delivered')
  await phone.go('Back')
  await phone.go('Past Orders')
  await phone.sees('Write Review')
  await phone.back()
  await phone.sees('Hi,Maren')
})

test("categories don't overlap, even on a small phone", async ({ phone }) => {
  await phone.page.setViewportSize({ width: 360, height: 640 })
  await enter(phone)
  await phone.go('Category')
  const guava = await phone.top.getByText('Guava', { exact: true }).boundingBox()
  const lemon = await phone.find('Lemon').boundingBox()
  expect(lemon?.y).toBeGreaterThan((guava?.y ?? 0) + (guava?.height ?? 0))
})
