import { expect, type Phone, test } from '@/toolkit/testing/phone'

const SHOP = '/fullApps/loomstead'

/** Returns an element's effective opacity, from 0 to 1: its own, multiplied by that of all its ancestors. */
const opacity = (phone: Phone, what: string) =>
  phone.find(what).evaluate((element) => {
    let total = 1
    for (let node: Element | null = element; node; node = node.parentElement)
      total *= Number(getComputedStyle(node).opacity)
    return total
  })

test('splash screen, introduction, login, home page, and back out of the demo', async ({ phone }) => {
  /** Taps a button that opens or closes a page, and waits until all rows of the next page have slid in. */
  const tapAndSettle = async (label: string) => {
    await phone.tap(label)
    await phone.wait(2000)
  }
  await phone.open(SHOP)
  await phone.wait(1600)
  await phone.sees('Office Furniture', 'Chair with minimal style and modern Wooden and plastic material')
  await phone.swipe([350, 400], [50, 400])
  await phone.wait(500)
  await phone.sees('Roof light and lamps we have wide range In all colors and lamps also available')
  await phone.tap('Next')
  expect(await opacity(phone, 'Skip')).toBeLessThan(0.1)
  await phone.wait(1000)
  await phone.sees('Home Furniture')
  await phone.go('Next')
  const pages = {
    'Sign up': ['Sign Up', 'Email address', 'Enter Phone', 'Enter Date of birth'],
    Continue: ['Sign Up'],
    Close: ['Login'],
    Login: ['Email address', 'Enter Password', 'Login with social media'],
    'Forgot Password?': ['Forgot Password', 'Email address'],
  }
  for (const [label, texts] of Object.entries(pages)) {
    await tapAndSettle(label)
    await phone.sees(...texts)
  }
  await phone.back()
  await phone.tapTwice('Continue')
  await phone.wait(500)
  await phone.sees('Explore', 'Categories', 'Notifications, 1')
  await phone.tap('Cart')
  await phone.wait(2000)
  await phone.tap('One more')
  await phone.back()
  await phone.back()
  await phone.seesCatalogue()

  // The cart's quantities are kept when the user leaves the demo and opens it again.
  await phone.wait(3500)
  await phone.go('Furniture App')
  await phone.wait(1600)
  for (const label of ['Skip', 'Login', 'Continue', 'Cart']) await tapAndSettle(label)
  await expect(phone.top.locator('output')).toHaveText(['2', '1', '1'])
})

test('leaving the splash screen early opens no other page, and unlocks the orientation', async ({
  phone,
}) => {
  await phone.page.addInitScript(() => {
    const record = (state: string) => () => {
      document.documentElement.dataset.orientation = state
      return Promise.resolve()
    }
    Object.assign(screen.orientation, { lock: record('locked'), unlock: record('free') })
  })
  const root = phone.page.locator('html')
  await phone.open(SHOP)
  await expect(phone.top.getByAltText('Loomstead')).toBeAttached()
  await phone.wait(50)
  await expect(root).toHaveAttribute('data-orientation', 'locked')
  await phone.back()
  await expect(root).toHaveAttribute('data-orientation', 'free')
  await phone.wait(2000)
  await phone.seesCatalogue()
})

test('the eye button shows the password and replays the entrance animation, at whose end the last row appears', async ({
  phone,
}) => {
  await phone.begin(SHOP, 'SignInActivity')
  await phone.wait(1900)
  expect(await opacity(phone, 'Sign up')).toBe(0)
  await phone.wait(200)
  expect(await opacity(phone, 'Sign up')).toBe(1)
  await phone.type('Enter Password', 'secret')
  await phone.tap('Show password')
  expect(await opacity(phone, 'Login')).toBeLessThan(0.1)
  await phone.wait(2100)
  expect(await opacity(phone, 'Login')).toBe(1)
  await expect(phone.find('Enter Password')).toHaveValue('secret')
  await expect(phone.find('Enter Password')).not.toHaveAttribute('data-mark')
  await phone.sees('Hide password')
})

test('the login form and the sign-up form link to each other', async ({ phone }) => {
  await phone.begin(SHOP, 'SignInActivity')
  await phone.wait(2000)
  await phone.go('Sign up')
  await phone.sees('Sign Up', 'Enter Phone')
  await phone.wait(2000)
  await phone.go('Sign in')
  await phone.sees('Forgot Password?', 'Login with social media')
})

test('each tab and category opens its page, and each link on the tabs leads to the next one', async ({
  phone,
}) => {
  await phone.begin(SHOP, 'MainActivity')
  await phone.wait(2000)
  const categories = { Chair: 'Big Chair', Sofa: 'Moden Sofa', Bed: 'Cotton Bed', Table: 'Office Table' }
  for (const [category, product] of Object.entries(categories)) {
    await phone.tap(category)
    await phone.wait(500)
    await phone.sees(product)
  }
  const tabs = {
    Home: ['Explore', 'Explore Yellow Chair', 'Categories'],
    Profile: ['corwin.hale@example.com', 'My Favourites', 'Gift Cards & Vouchers', 'Logout'],
    Cart: ['My Cart', 'Yellow Chair', '$63.00', 'Checkout'],
    Wishlist: ['Bad Room Chair', 'Move to Cart'],
  }
  const links: Record<string, Record<string, string[]>> = {
    Home: {
      Search: ['Cancel', 'Top Keywords', 'Bar stools', 'Recent search', 'Round Chair'],
      'Notifications, 1': ['Clear all', 'Your order 2 Accent Chairs has been shipped!'],
      'Explore Round Chair': ['Item Description', 'Color', 'Brown', 'Quantity'],
    },
    Profile: {
      'My Cart': ['My Orders', 'Delivered on 23 Sep'],
      'Shipping Address': ['Your Location', 'Save Address'],
      'My Saved Cards': ['Google pay', 'Saved Cards'],
    },
  }
  for (const [tab, texts] of Object.entries(tabs)) {
    await phone.tap(tab)
    await phone.wait(2000)
    await phone.sees(...texts)
    for (const [link, nextTexts] of Object.entries(links[tab] ?? {})) {
      await phone.go(link)
      await phone.sees(...nextTexts)
      await phone.back()
    }
  }
})

test('the tab bar hides and reappears with the header, and stays hidden when another list is selected', async ({
  phone,
}) => {
  await phone.begin(SHOP, 'MainActivity')
  await phone.wait(2000)
  await phone.swipe([200, 700], [200, 600])
  await phone.wait(500)
  await phone.misses('Cart')
  await phone.swipe([200, 700], [200, 100])
  await phone.wait(1000)
  await phone.tap('Chair')
  await phone.wait(500)
  await phone.sees('Mordan Chair Stand')
  await phone.misses('Cart')
  for (const _ of ['to the top of the list', 'and of the page']) {
    await phone.swipe([200, 200], [200, 800])
    await phone.wait(1000)
  }
  await phone.sees('Cart')
})

test("a colour can be selected on a product's page", async ({ phone }) => {
  await phone.begin(SHOP, 'MainActivity')
  await phone.wait(2000)
  await phone.go('Explore Round Chair')
  await phone.tap('Green')
  await expect(phone.find('Green')).toHaveAttribute('aria-pressed', 'true')
})

test('each list has its own hearts and quantities, and keeps them after the page closes', async ({
  phone,
}) => {
  await phone.begin(SHOP, 'MainActivity')
  await phone.wait(2000)
  await phone.tap(phone.top.getByLabel('Remove from favourites').first())
  await phone.wait(50)
  expect(await opacity(phone, 'Explore')).toBe(1)
  await phone.go('Open Wooden Table')
  await phone.sees('Add to favourites', 'Wooden Table', 'Item Description')
  await phone.go('Back')
  await phone.swipe([200, 300], [200, 700])
  await phone.wait(1000)

  await phone.tap('Wishlist')
  await phone.wait(2000)
  await expect(phone.top.getByLabel('Remove from favourites')).toHaveCount(4)
  await phone.tap('Remove from favourites')
  expect(await opacity(phone, 'Open Chair Living Room')).toBeLessThan(0.1)
  await phone.wait(2000)
  await phone.go('Open Chair Living Room')
  await phone.wait(2000)
  await phone.tap('One more')
  await phone.tap('One more')
  await phone.tap('One less')
  await expect(phone.top.locator('output')).toHaveText('2')
  await phone.go('Add to Cart')

  const amounts = phone.top.locator('output')
  await expect(amounts).toHaveText(['1', '1', '1'])
  await phone.wait(2000)
  // A quantity can't go below 1.
  await phone.tap('One less', 2)
  await expect(amounts).toHaveText(['1', '1', '1'])
  await phone.tap('One more', 2)
  await phone.back()
  await phone.tap('Cart')
  await expect(amounts).toHaveText(['1', '1', '2'])
  await phone.sees('$83.00')

  // "Add to Cart" has replaced the product's page with a second `MainActivity`. The first one, below it, still shows
  // the wish list.
  await phone.back()
  await phone.back()
  await phone.sees('Wishlist')
  await expect(phone.top.getByLabel('Remove from favourites')).toHaveCount(3)
})

test('fast taps all count, even while the cards slide in again under the finger', async ({ phone }) => {
  await phone.begin(SHOP, 'MainActivity')
  await phone.tap('Cart')
  await phone.wait(2000)
  await phone.tapTwice('One more', 1)
  await expect(phone.top.locator('output')).toHaveText(['1', '3', '1'])
  await phone.tap('Wishlist')
  await phone.wait(2000)
  await phone.tapTwice('Remove from favourites')
  await phone.wait(2000)
  await phone.sees('Wishlist')
  await expect(phone.top.getByLabel('Remove from favourites')).toHaveCount(4)
})

test('ordering: the selected address is kept while the user adds a card and pays', async ({ phone }) => {
  await phone.begin(SHOP, 'CartActivity')
  await phone.go('Checkout')
  await phone.wait(2000)
  await phone.sees('$63.00', 'Home', 'Other', 'To pay', 'Apple Pay')
  await phone.tap('Work')
  await phone.go('Change')
  await phone.wait(1400)
  expect(await opacity(phone, 'Add more card')).toBe(0)
  await phone.wait(600)
  await phone.sees('Google pay', 'Saved Cards', 'xxxx 5558')
  await phone.go('Add more card')
  await phone.wait(2000)
  await phone.sees('Enter Card number', 'Enter CVV', 'Save card data')
  await phone.tap('Visa')
  await expect(phone.find('Visa')).toHaveAttribute('aria-pressed', 'true')
  await phone.type('Enter Card holder', '')
  await phone.go('Add to Cart')
  await phone.sees('Saved Cards')
  await phone.go('Back')
  await phone.go('Add Location')
  await phone.sees('Shipping Address', 'Your Location', 'Tag this location for later')
  await phone.go('Save Address')
  await phone.go('Pay now')
  await phone.sees(
    'Your payment is complete Please check the delivery status at Order Tracking page',
    'Continue Shopping',
  )
  await phone.tap('Continue Shopping')
  await phone.sees('$63.00')
  await phone.go('Close')
  await expect(phone.top.getByRole('radio', { name: 'Work' })).toBeChecked()
})

test("tracking shows an order's status, and cancelled orders are listed by number", async ({ phone }) => {
  await phone.begin(SHOP, 'MyOrdersActivity')
  await phone.sees('My Orders', 'TN3894013248', 'Delivered on 23 Sep')
  await phone.go('Details')
  await phone.sees('Track Orders', '4 of 5 stars', 'Your order is Delivery')
  await phone.go('Back')
  await phone.swipe([350, 500], [50, 500])
  await phone.wait(500)
  await expect(phone.find('Processing')).toHaveAttribute('aria-selected', 'true')
  await phone.sees('Dispatch on 23 Sep')
  // The tapped "Details" button must have lost the focus: browsers ignore `aria-hidden` on an element that contains it.
  await expect(phone.page.locator('[aria-hidden=true] :focus')).toHaveCount(0)
  await phone.go(phone.top.getByText('Details').nth(5))
  await phone.sees('Order No : 12991215', 'Your order is Out for Delivery')
  await phone.go('Back')
  await phone.tap('Cancelled')
  await phone.wait(500)
  // The orders on the other tabs are hidden from screen readers, and so from `getByRole()`, too.
  await expect(phone.top.getByRole('article').getByRole('heading')).toHaveText(
    ['4157487', '12991215', '4157487', '7683456722'].map((number) => `Order No : ${number}`),
  )
  // Cancelled orders have no buttons, so the Tab key focuses their page as a whole. From there, the arrow keys turn the
  // pages.
  for (const key of ['Tab', 'Tab', 'ArrowLeft', 'ArrowLeft']) {
    await phone.page.keyboard.press(key)
    await phone.wait(500)
  }
  await expect(phone.find('Delivered')).toHaveAttribute('aria-selected', 'true')
})
