import { expect, type Phone, test } from '@/toolkit/testing/phone'

const FOOD = '/fullApps/platewise'

/** Opens an entry of the drawer. With reduced motion, the test needn't wait for the entries to slide in one by one. */
async function fromDrawer(phone: Phone, entry: string) {
  await phone.page.emulateMedia({ reducedMotion: 'reduce' })
  await phone.tap('Menu')
  await phone.wait(400)
  await phone.go(entry)
}

test('splash screen, three slides, and a login that works without any input', async ({ phone }) => {
  await phone.open(FOOD)
  await phone.sees('Platewise')
  await phone.wait(4100)
  await phone.wait(500)
  for (const slide of ['Best Food & Extreme Delivery', 'Best Delivery', 'Arrange Now']) {
    await phone.sees(slide)
    await phone.go('Next')
  }
  await phone.sees('Welcome to Platewise', 'Skip', 'Sign in with Google')
  await phone.go('Start with email')
  await phone.sees('Confirm Password')
  await phone.go('Sign In')
  await phone.go('Sign Up')
  await phone.go('Sign In')
  await phone.sees('Login', 'Your email', 'Forgot Password ?', 'Sign in with Google')
  await phone.expectPages(4)
  await phone.tapTwice('Login', 1)
  await phone.wait(900)
  await phone.sees('Hi, Corwin', 'Search items...', 'The Long Table Grill')
  await phone.expectPages(1)
  await phone.back()
  await phone.seesCatalogue()
})

test('the sign-up form shows the terms and leads to the main page', async ({ phone }) => {
  await phone.begin(FOOD, 'LoginHomePage')
  await phone.go('Sign In')
  await phone.go('Sign Up')
  await phone.sees('Name', 'Your email', 'Mobile Number', 'Confirm Password', 'I Accept')
  await phone.go('Terms And Condition')
  await phone.sees('Terms and Conditions')
  await phone.back()
  await phone.tap('Sign Up', 1)
  await phone.wait(900)
  await phone.sees('Hi, Corwin')
})

test('a swipe moves the page aside, and going back closes the drawer first', async ({ phone }) => {
  await phone.begin(FOOD, 'MainHomePage')
  const page = () => phone.page.locator('[data-no-swipe-back] > div').nth(1)
  const edge = async () => (await page().boundingBox())?.x ?? Number.NaN
  await phone.swipe([100, 500], [300, 500])
  await phone.wait(300)
  expect(await edge()).toBe(0)
  await phone.swipe([10, 500], [210, 500], { hold: true })
  expect(await edge()).toBeCloseTo(200, 0)
  await phone.release()
  await phone.wait(400)
  await phone.sees('Close menu')
  await phone.back()
  await phone.sees('Fast Food')
  expect(await edge()).toBe(0)
  await fromDrawer(phone, 'Terms And Condition')
  await phone.sees('Terms and Conditions')
  await phone.back()
  expect(await edge()).toBe(0)
})

test('each entry of the drawer opens its page, and logging out opens the welcome page', async ({ phone }) => {
  await phone.begin(FOOD, 'MainHomePage')
  const pages = {
    'My Profile': ['E-mail', 'Mobile Number', 'Update'],
    Restaurants: ['Back', 'The Long Table Grill', '5:00 AM - 11:00 PM'],
    'My Orders': ['$150.0'],
    'Delivery Address': ['8 Maple Corner', 'Add New Address'],
    Notifications: ['New Restaurant Arrived in Platewise', 'Top Restaurant'],
    Favourite: ['Food Items', 'The Long Table Grill'],
    'Terms And Condition': ['Terms and Conditions'],
    'Privacy Policy': ['Terms and Conditions'],
  }
  for (const [entry, texts] of Object.entries(pages)) {
    await fromDrawer(phone, entry)
    await phone.sees(...texts)
    await phone.back()
  }
  await fromDrawer(phone, 'LOGOUT')
  await phone.sees('Skip', 'Start with email')
})

test('the profile leads to the form for a new password, and saving it leads to the main page', async ({
  phone,
}) => {
  await phone.begin(FOOD, 'UserInfoPage')
  await phone.go('Change Password')
  await phone.sees('Enter Old Password', 'Enter New Password', 'Enter Confirm Password', 'Change')
  await phone.back()
  await phone.tap('Update')
  await phone.wait(900)
  await phone.sees('Hi, Corwin')
})

test('a notification opens on a page of its own', async ({ phone }) => {
  await phone.begin(FOOD, 'NotificationList')
  await phone.tap('Top Restaurant')
  await phone.wait(900)
  await phone.sees('Top Restaurant of this week.')
  await phone.misses('Most Order Item')
})

test('selecting a city filters the restaurants on all pages, until a category is selected', async ({
  phone,
}) => {
  await phone.begin(FOOD, 'MainHomePage')
  const cards = () => phone.top.getByRole('button', { name: /Table|Vino|Stack|Tile|Bird|Oven|Corner|Plank/ })
  await phone.tap('Filter')
  await phone.wait(400)
  await phone.go('Queens')
  await expect(cards()).toHaveCount(1)
  await phone.sees('Vino & Fire Pasta')
  await phone.go('Search items...')
  await expect(cards()).toHaveCount(1)
  await phone.tap('Filter')
  await phone.wait(900)
  await phone.go('Albany')
  await expect(cards()).toHaveCount(0)
  await phone.tap('Filter')
  await phone.wait(900)
  await phone.go('Clear')
  await expect(cards()).toHaveCount(8)
  await phone.back()
  await phone.tap('Filter')
  await phone.wait(400)
  await phone.go('Queens')
  await expect(cards()).toHaveCount(1)
  await phone.tap('Dessert')
  await expect(cards()).toHaveCount(2)
})

test('the cart on the main page has a dish in it from the start', async ({ phone }) => {
  await phone.begin(FOOD, 'MainHomePage')
  await phone.tap('Cart')
  await phone.wait(900)
  await phone.sees(
    'peeled tomatoes, mozzarella salad,...',
    'Chicken Feast Pizza',
    'Apply Promo Code',
    'Total payment',
  )
})

test('ordering a dish: from its sheet, which stays open below the cart, to the payment', async ({
  phone,
}) => {
  await phone.begin(FOOD, 'MainHomePage')
  await phone.tap('The Long Table Grill')
  await phone.wait(1500)
  await phone.sees('Back', '14 Harbor Street, Brooklyn, NY 11201', 'Delivery: 45 Min', '0 (5)', 'Pizza')
  await phone.tap(phone.top.getByRole('button', { name: /^Taco with beef/ }).first())
  await phone.wait(400)
  await phone.sees('$ 3.99', 'Delivery: 35 Min')
  await phone.tap('Add To Card')
  await phone.wait(900)
  await phone.back()
  await phone.sees('Add To Card')
  await phone.tap('Add To Card')
  await phone.wait(900)
  const checkout = phone.top.getByRole('button', { name: 'Proceed to checkout' })
  await phone.sees('$ 3.99')
  const more = phone.find('More Chicken Supreme Pizza')
  expect((await more.boundingBox())?.width, 'width of the touch area').toBeGreaterThanOrEqual(44)
  await phone.tap(more)
  await phone.tap(more)
  await phone.sees('$ 280.0', 'Free', 'Included')
  await phone.tap(phone.top.getByRole('button', { name: /^Taco with beef/ }))
  await phone.wait(900)
  await phone.sees('2 x Chicken Supreme Pizza $280.00', '1 x $3.99 + $280.00 = $283.99')
  await phone.misses('$0.00')
  await phone.back()
  await phone.tap(checkout)
  await phone.wait(900)
  await phone.sees('Shipping to', '6 Harbor Street, Brooklyn, NY 11201', 'Credit Card', '$283.99')
  await phone.tapTwice('Make a Payment')
  await phone.wait(900)
  await phone.back()
  await phone.sees('Cart')
  await phone.tap(checkout)
  await phone.wait(900)
  await phone.tap('Make a Payment')
  await phone.wait(900)
  await phone.sees('Order Placed')
  await phone.tap('Continue Shopping')
  await phone.wait(900)
  await phone.sees('Hi, Corwin')
  await phone.expectPages(1)
})

test('a menu keeps its scroll position when the phone is rotated and rotated back', async ({ phone }) => {
  await phone.begin(FOOD, 'MainHomePage')
  await phone.tap('Vino & Fire Pasta')
  // Wait until all dishes are rendered, a few at a time.
  await phone.wait(3000)
  const menu = phone.top.locator('.scroll-y:has(.pager)')
  await menu.evaluate((list) => list.scrollTo(0, 2000))
  await phone.wait(100)
  for (const [width, height] of [
    [683, 325],
    [412, 915],
  ] as const) {
    await phone.page.setViewportSize({ width, height })
    await phone.wait(100)
  }
  await expect(menu).toHaveJSProperty('scrollTop', 2000)
})

test('removing a favourite or an address removes no other one, and the dish stays on the menu', async ({
  phone,
}) => {
  await phone.begin(FOOD, 'MainHomePage')
  await fromDrawer(phone, 'Favourite')
  await phone.tap('Food Items')
  await phone.wait(500)
  await phone.tapTwice('Remove Cheddar Sticks (250g)')
  await phone.wait(900)
  await phone.misses('Remove Cheddar Sticks (250g)')
  await phone.sees('Remove Chicken Taco (250g)')
  await phone.back()
  await phone.tap('The Long Table Grill')
  await phone.wait(900)
  await phone.sees('Add Cheddar Sticks (250g)')
  await phone.back()
  await fromDrawer(phone, 'Delivery Address')
  await phone.tap('Delete', 1)
  await phone.wait(300)
  await phone.go(phone.top.getByRole('button', { name: 'Delete' }))
  await phone.misses('8 Maple Corner')
  await phone.tap('Add New Address')
  await phone.wait(900)
  await phone.type('Address', '1 New Road\nNewtown')
  await phone.tap('Add')
  await phone.wait(900)
  const addresses = phone.top.getByRole('listitem')
  await expect(addresses).toHaveText([/^1 New Road/, /^6 /, /^9 /, /^2 /, /^3 /])
  expect(await addresses.first().innerText(), 'line break kept').toBe('1 New Road\nNewtown')
})

test('a tap rates an order in whole stars, a swipe also in half stars, and the stars glow during the swipe', async ({
  phone,
}) => {
  await phone.begin(FOOD, 'OrderList')
  await phone.tap(phone.top.getByRole('button', { name: /2 Items/ }).first())
  await phone.wait(900)
  await expect(phone.top).toContainText('2 x $50.0 = $100.0- VAT 3% ($3.0)')
  await phone.sees('Large', 'Extras cheese', 'Delivery Charges : $50.0', 'Total : $150.0')
  await phone.sees('#1', 'Call 2125550146', 'Cash on delivery', 'Pickup', 'Marlon')
  await phone.tap('Rate to this Order')
  await phone.wait(600)
  await phone.sees('Add Your Review', 'Message', 'Submit')
  const stars = phone.top.getByRole('slider')
  await expect(stars).toHaveAttribute('aria-valuenow', '0.5')
  await stars.tap({ position: { x: 95, y: 20 } })
  await expect(stars).toHaveAttribute('aria-valuenow', '3')
  const { x, y } = (await stars.boundingBox()) ?? { x: 0, y: 0 }
  await phone.swipe([x + 10, y + 20], [x + 100, y + 20], { hold: true })
  await expect(stars).toHaveCSS('filter', /drop-shadow/)
  await phone.release()
  await expect(stars).toHaveCSS('filter', 'none')
  await expect(stars).toHaveAttribute('aria-valuenow', '2.5')
})
