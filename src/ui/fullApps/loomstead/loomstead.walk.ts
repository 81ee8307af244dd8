import { expect, type Phone, test } from '@/toolkit/testing/phone'

const SHOP = '/fullApps/loomstead'

/** How far each of these is from its place and from being wholly there. */
const opacity = (phone: Phone, what: string) =>
  phone.find(what).evaluate((element) => {
    let shown = 1
    for (let at: Element | null = element; at; at = at.parentElement)
      shown *= Number(getComputedStyle(at).opacity)
    return shown
  })

test('from the splash through introduction and sign-in to the home, and back out of the shop', async ({
  phone,
}) => {
  await phone.open(SHOP)
  await phone.wait(1600)
  await phone.sees('Chair with minimal style and modern Wooden and plastic material')
  await phone.swipe([350, 400], [50, 400])
  await phone.wait(500)
  await phone.sees('Roof light and lamps we have wide range In all colors and lamps also available')
  await phone.tap('Next')
  expect(await opacity(phone, 'Skip')).toBeLessThan(0.1)
  await phone.wait(1000)
  await phone.go('Next')
  await phone.go('Sign up')
  await phone.sees('Date of birth')
  await phone.go('Close')
  await phone.go('Login')
  await phone.go('Forgot Password?')
  await phone.sees('Forgot Password')
  await phone.go('Continue')
  await phone.tapTwice('Continue')
  await phone.wait(500)
  await phone.sees('Categories')
  await phone.back()
  await phone.sees('NFT App')
})

test('a splash left early leads nowhere, and the phone may be turned again', async ({ phone }) => {
  await phone.page.addInitScript(() => {
    const tell = (now: string) => () => {
      document.documentElement.dataset.orientation = now
      return Promise.resolve()
    }
    Object.assign(screen.orientation, { lock: tell('locked'), unlock: tell('free') })
  })
  const root = phone.page.locator('html')
  await phone.open(SHOP)
  await expect(phone.top.getByAltText('Loomstead')).toBeAttached()
  await phone.wait(50)
  await expect(root).toHaveAttribute('data-orientation', 'locked')
  await phone.back()
  await expect(root).toHaveAttribute('data-orientation', 'free')
  await phone.wait(2000)
  await phone.sees('NFT App')
})

test('the last row of a form waits for the end, and the eye shows the password', async ({ phone }) => {
  await phone.begin(SHOP, 'SignInActivity')
  await phone.wait(1900)
  expect(await opacity(phone, 'Sign up')).toBe(0)
  await phone.wait(200)
  expect(await opacity(phone, 'Sign up')).toBe(1)
  await phone.type('Enter Password', 'secret')
  await phone.tap('Show password')
  expect(await opacity(phone, 'Login')).toBe(1)
  await expect(phone.find('Enter Password')).toHaveValue('secret')
  await phone.sees('Hide password')
})

test('the bottom bar goes with the header and comes back with it, and lists keep their place', async ({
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
  await phone.sees('Explore', 'Cart')
})

test('a heart puts its product on the wish list, until it is emptied', async ({ phone }) => {
  await phone.begin(SHOP, 'MainActivity')
  await phone.wait(2000)
  await phone.tap('Remove from favourites')
  await phone.go('Open Wooden Table')
  await phone.wait(2000)
  await phone.sees('Add to favourites')
  await phone.go('Back')
  await phone.go('Open Study Table')
  await phone.wait(2000)
  await phone.tap('Add to favourites')
  await phone.go('Back')
  await phone.swipe([200, 300], [200, 700])
  await phone.wait(1000)
  await phone.tap('Wishlist')
  await phone.wait(2000)
  await phone.sees('Yellow Chair', 'Study Table')
  await phone.misses('Wooden Table')
  // It can still be taken back, and stays till the page is left.
  await phone.tap('Remove from favourites')
  await phone.sees('Study Table')
  await phone.tap('Home')
  await phone.tap('Wishlist')
  await phone.misses('Study Table')
})

test('a search finds by name, favourites open from the profile, and who logs out is out', async ({
  phone,
}) => {
  await phone.begin(SHOP, 'MainActivity')
  await phone.wait(2000)
  await phone.go('Search')
  await phone.type('Search', 'sofa')
  await phone.sees('Living Room Sofa', 'Blue Sofa')
  await phone.misses('Round Chair')
  await phone.go('Cancel')
  await phone.tap('Profile')
  await phone.wait(2000)
  await phone.go('My Favourites')
  await phone.sees('Wishlist', 'Yellow Chair')
  await phone.tap('Profile')
  await phone.wait(2000)
  await phone.go('Logout')
  await phone.expectPages(2)
  await phone.back()
  await phone.sees('NFT App')
})

test('the cart holds what was put into it, and adds it up', async ({ phone }) => {
  await phone.begin(SHOP, 'MainActivity')
  await phone.wait(2000)
  await phone.go('Open Office Table')
  await phone.wait(2000)
  await phone.tapTwice('One more')
  await phone.tap('One less')
  await phone.go('Add to Cart')
  const amounts = phone.top.locator('output')
  await expect(amounts).toHaveText(['2', '1', '1', '1'])
  await phone.sees('$109.00')
  await phone.wait(2000)
  await phone.tap('One less')
  await phone.tap('Remove Yellow Chair')
  await phone.sees('$66.00')
  await phone.back()
  await phone.tap('Cart')
  await expect(amounts).toHaveText(['1', '1', '1'])
  await phone.wait(2000)
  for (const name of ['Office Table', 'Chair Living Room', 'Round Chair']) {
    await phone.tap(`Remove ${name}`)
    await phone.wait(400)
  }
  await phone.sees('Your cart is empty')
  await phone.misses('Checkout')
})

test('an order: address, another card, payment, back to the address chosen, and on to the shop', async ({
  phone,
}) => {
  await phone.begin(SHOP, 'CheckoutActivity')
  await phone.wait(2000)
  await phone.tap('Work')
  await phone.go('Change')
  await phone.wait(1400)
  expect(await opacity(phone, 'Add more card')).toBe(0)
  await phone.wait(600)
  await phone.go('Add more card')
  await phone.wait(2000)
  await phone.tap('Visa')
  await expect(phone.find('Visa')).toHaveAttribute('aria-pressed', 'true')
  await phone.type('Enter Card holder', '')
  await phone.go('Add Card')
  await phone.sees('Saved Cards')
  await phone.go('Back')
  await phone.go('Add Location')
  await phone.go('Save Address')
  await phone.go('Pay now')
  await phone.sees('$63.00')
  await phone.go('Close')
  await expect(phone.top.getByRole('radio', { name: 'Work' })).toBeChecked()
  await phone.go('Pay now')
  await phone.go('Continue Shopping')
  await phone.expectPages(2)
  await phone.tap('Cart')
  await phone.sees('Your cart is empty')
})

test('orders are tracked by how far they have come; cancelled ones keep their number', async ({ phone }) => {
  await phone.begin(SHOP, 'MyOrdersActivity')
  await phone.go('Details')
  await phone.sees('Your order is Delivery')
  await phone.go('Back')
  await phone.swipe([350, 500], [50, 500])
  await phone.wait(500)
  await expect(phone.find('Processing')).toHaveAttribute('aria-selected', 'true')
  await phone.go(phone.top.getByText('Details').nth(5))
  await phone.sees('Order No : 12991215', 'Your order is Out for Delivery')
  await phone.go('Back')
  await phone.tap('Cancelled')
  await phone.wait(500)
  const cancelled = phone.top.locator('article').filter({ hasText: 'Cancelled' })
  await expect(cancelled.getByRole('heading')).toHaveText(
    ['4157487', '12991215', '4157487', '7683456722'].map((number) => `Order No : ${number}`),
  )
})
